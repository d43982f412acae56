using Korvan.Platform;
using SDL;
using static SDL.SDL3;

namespace Korvan.Tests;

/// <summary>The window's events on their way into logic frames.</summary>
public sealed class GameLoopTests
{
    [Fact]
    public unsafe void ClicksThatPileUpBehindASlowPictureLandWhereTheyWereMade()
    {
        using var host = new Host();
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "offscreen", SDL_HintPriority.SDL_HINT_OVERRIDE);
        using var window = new GameWindow("Test");
        using var loop = new GameLoop(window, RasterLibrary.OfAllArt(OffscreenRenderer.CacheFolder));
        List<string> heard = [];
        var screen = new Entity("Screen").AsScreen();
        var menu = screen.AddMenu();
        Button[] buttons = [menu.AddButton("A", () => heard.Add("A")), menu.AddButton("B", () => heard.Add("B"))];
        Scene.Add(screen);
        loop.Tick(0.1f);

        foreach (var button in buttons)
        foreach (bool down in (bool[])[true, false])
        {
            var place = button.UiRect.Bounds.Centre;
            var click = new SDL_Event();
            click.button = new()
            {
                type = down ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP,
                button = (byte)SDLButton.SDL_BUTTON_LEFT,
                down = down,
                x = place.X,
                y = Screen.Size.Y - place.Y,
            };
            SDL_PushEvent(&click);
        }
        var jump = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_MOUSE_MOTION };
        SDL_PushEvent(&jump);
        for (int frame = 0; frame < FramePacer.MostFramesPerPicture; frame++)
            loop.Tick(1 / 60f);

        Assert.Equal(["A", "B"], heard);
    }
}
