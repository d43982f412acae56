using Korvan.Platform;
using SDL;
using static SDL.SDL3;

namespace Korvan.Tests;

public sealed class SoundDeviceTests
{
    [Fact]
    public void ALoadIsPlayedFromAReserveWhichPlayThenUsesUp()
    {
        const int TenthOfASecond = SoundOutput.Rate / 10;
        using var host = new Host();
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "dummy", SDL_HintPriority.SDL_HINT_OVERRIDE);
        using var speakers = new SoundDevice();
        bool ComesTo(Func<int, bool> wanted) =>
            SpinWait.SpinUntil(() => wanted(speakers.QueuedFrames), TimeSpan.FromSeconds(30));

        App.BeginLoad();
        Assert.True(ComesTo(frames => frames > 2 * TenthOfASecond));

        App.Settle();
        Assert.True(ComesTo(frames => frames < TenthOfASecond / 4));
    }
}
