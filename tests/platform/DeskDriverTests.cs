using Korvan.Platform;
using SDL;
using static SDL.SDL3;

namespace Korvan.Tests;

/// <summary>Keyboard and mouse events from the window.</summary>
public sealed class DeskDriverTests
{
    [Fact]
    public void WindowEventsArriveAsKeysAndAsPixelsFromTheBottomLeft()
    {
        using var host = new Host();
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "offscreen", SDL_HintPriority.SDL_HINT_OVERRIDE);
        using var window = new GameWindow("Test");
        var driver = new DeskDriver(window);
        (SDL_Scancode Code, Key Key)[] keys =
        [
            (SDL_Scancode.SDL_SCANCODE_SPACE, Key.Space),
            (SDL_Scancode.SDL_SCANCODE_F12, Key.F12),
            (SDL_Scancode.SDL_SCANCODE_UP, Key.Up),
            (SDL_Scancode.SDL_SCANCODE_KP_0, Key.Keypad0),
            (SDL_Scancode.SDL_SCANCODE_RALT, Key.RightAlt),
        ];

        foreach (var (code, _) in keys)
            driver.Handle(
                new()
                {
                    key = new()
                    {
                        type = SDL_EventType.SDL_EVENT_KEY_DOWN,
                        scancode = code,
                        down = true,
                    },
                }
            );
        driver.Handle(
            new()
            {
                button = new()
                {
                    type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN,
                    button = 3,
                    down = true,
                    x = 100,
                    y = 20,
                },
            }
        );
        driver.Handle(
            new()
            {
                tfinger = new()
                {
                    type = SDL_EventType.SDL_EVENT_FINGER_DOWN,
                    x = 0.25f,
                    y = 0.75f,
                },
            }
        );
        host.Frames(1);

        Assert.All(keys, pair => Assert.True(Input.Pressed(pair.Key)));
        Assert.True(Input.Pressed(MouseButton.Right));
        Assert.Equal(new Vector2(100, 700), Input.MousePosition);
        Assert.Equal(new Vector2(320, 180), Input.Touches[0].Position);
    }
}
