/*
 * Checks Curve, Maths.WrapAngle and RandomSource by their return values alone, without a Host.
 */
namespace Korvan.Tests;

/// <summary>Curves, angles and random draws.</summary>
public sealed class MathsTests
{
    /// <summary>
    /// Time 0.5 is halfway from 2 to 4 and gives 3; time 2 is halfway from 4 to 0 and gives 2.
    /// </summary>
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(2, 2)]
    [InlineData(9, 0)]
    public void ALinearCurveJoinsItsPointsAndHoldsPastItsEnds(float time, float expected) =>
        Assert.Equal(expected, Curve.Linear((0, 2), (1, 4), (3, 0)).Evaluate(time), 1e-5f);

    /// <summary>
    /// In a float, 360 - 1e-6 rounds to 360 itself, so the wrap has to bring that result back to 0.
    /// </summary>
    [Theory]
    [InlineData(-90, 270)]
    [InlineData(720, 0)]
    [InlineData(-1e-6f, 0)]
    public void AnglesWrapIntoOneTurn(float angle, float expected) => Assert.Equal(expected, Maths.WrapAngle(angle));

    [Fact]
    public void WholeDrawsExcludeTheTopAndRepeatForASeed()
    {
        int[] Draw(RandomSource source) => [.. Enumerable.Range(0, 200).Select(_ => source.Range(-1, 3))];

        Assert.Equal([-1, 0, 1, 2], Draw(new(7)).Distinct().Order());
        Assert.Equal(Draw(new(7)), Draw(new(7)));
        Assert.NotEqual(Draw(new(7)), Draw(new(8)));
        Assert.Equal(5, new RandomSource(1).Range(5, 5));
    }

    [Fact]
    public void ScriptedResultsComeFirstAndAPinReachesBothEnds()
    {
        var source = new RandomSource(1) { Pinned = 1 };
        source.Script(42);

        // The tuple draws from left to right: the scripted 42 first, then the pin of 1, which
        // gives 99 for whole numbers, whose top is excluded, but the full 100 for floats.
        Assert.Equal((42, 99, 100f), (source.Range(0, 100), source.Range(0, 100), source.Range(0f, 100f)));
    }
}
