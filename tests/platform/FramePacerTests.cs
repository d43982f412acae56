using Korvan.Platform;

namespace Korvan.Tests;

/// <summary>The logic's rate against the display's.</summary>
public sealed class FramePacerTests
{
    [Theory]
    [InlineData(60, 144)]
    [InlineData(60, 59.94)]
    [InlineData(60, 24)]
    [InlineData(30, 60)]
    public void LogicKeepsItsRateWhateverTheDisplayDoes(int rate, double picturesPerSecond)
    {
        var pacer = new FramePacer();
        int frames = 0;
        for (double now = 0; now < 10; now += 1 / picturesPerSecond)
            frames += pacer.TakeDueFrames(now, rate);
        Assert.InRange(frames, rate * 10 - 3, rate * 10 + 1);
    }

    [Fact]
    public void AStallIsNotMadeUpFor()
    {
        var pacer = new FramePacer();
        pacer.TakeDueFrames(0, 60);
        Assert.Equal(FramePacer.MostFramesPerPicture, pacer.TakeDueFrames(5, 60));
        Assert.Equal(0, pacer.TakeDueFrames(5.001, 60));
    }
}
