using Korvan.Platform;
using SDL;
using static SDL.SDL3;

namespace Korvan.Tests;

/// <summary>The window as a player first meets it.</summary>
public sealed class GameWindowTests
{
    [Theory]
    [InlineData(3840, 2160, 3072, 1728)]
    [InlineData(3440, 1440, 2048, 1152)]
    [InlineData(1440, 2560, 1280, 720)]
    [InlineData(1366, 768, 1280, 720)]
    [InlineData(1280, 695, 1232, 693)]
    public void ItOpensOnMostOfTheDisplayAndNeverBeyond(int roomWide, int roomHigh, int width, int height) =>
        Assert.Equal((width, height), GameWindow.SizeWithin(roomWide, roomHigh));

    [Fact]
    public unsafe void ClosingItEndsTheFirstLaunchBeforeTheCachesAreMade()
    {
        using var host = new Host();
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "offscreen", SDL_HintPriority.SDL_HINT_OVERRIDE);
        using var window = new GameWindow("Test");
        var close = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&close);

        Assert.Throws<OperationCanceledException>(() =>
            StartScreen.Prepare(window, host.DataFolder, sounds: null, "title/logo")
        );

        Assert.False(File.Exists(new RasterCache(host.DataFolder).FilePath));
    }
}
