/*
 * Translates SDL's window events into calls on the engine's shared input devices. Handle takes one
 * event at a time and ignores those it has no case for. Positions are turned from SDL's top-left
 * origin to a bottom-left one on the way. The letters printed on the keys are read at
 * construction, and again when the keyboard layout changes.
 */
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Reports a window's keys, mouse and fingers to the engine, in pixels from the bottom left.</summary>
public sealed class DeskDriver
{
    private readonly GameWindow window;

    public DeskDriver(GameWindow window)
    {
        this.window = window;
        // A finger that also clicked the mouse would press everything twice.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        ReadLayout();
    }

    public void Handle(in SDL_Event e)
    {
        var devices = Input.Devices;
        switch (e.Type)
        {
            // Repeats are dropped, so a held key counts as one press. The cast needs Key to use
            // the same numbers as SDL's scancodes, which name a key's place and not its letter.
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP when !e.key.repeat:
                devices.SetKey((Key)e.key.scancode, e.key.down);
                break;
            case SDL_EventType.SDL_EVENT_KEYMAP_CHANGED:
                ReadLayout();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                devices.MoveMouse(FromPoints(e.motion.x, e.motion.y));
                break;
            // The mouse is moved before the button changes, so that a press counts where it
            // happened and not at the last reported motion.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN
            or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when ButtonOf(e.button.Button) is { } button:
                devices.MoveMouse(FromPoints(e.button.x, e.button.y));
                devices.SetMouseButton(button, e.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                devices.TurnWheel(e.wheel.y);
                break;
            // Fingers come as fractions of the window from its top left: in 800 by 600 pixels,
            // (0.25, 0.25) becomes (200, 450).
            case var type when PhaseOf(type) is { } phase:
                var (width, height) = window.Pixels;
                devices.SetTouch(
                    (int)e.tfinger.fingerID,
                    new Vector2(e.tfinger.x * width, (1 - e.tfinger.y) * height),
                    phase
                );
                break;
        }
    }

    private static void ReadLayout()
    {
        for (var key = Key.A; key <= Key.Z; key++)
        {
            // Asks what the key at this place types with no modifier held; on a French layout the
            // place of Q gives 'a'.
            var typed = (uint)SDL_GetKeyFromScancode((SDL_Scancode)key, SDL_Keymod.SDL_KMOD_NONE, key_event: false);
            // Control codes, the space and SDL's codes for keys without a character, which lie
            // above 16 bits, give no legend.
            Input.Devices.SetLegend(
                key,
                typed is > ' ' and <= char.MaxValue ? char.ToUpperInvariant((char)typed) : null
            );
        }
    }

    /// <summary>
    /// With 2 pixels to a point and a window 1200 pixels high, the point (100, 50) becomes (200,
    /// 1100).
    /// </summary>
    private Vector2 FromPoints(float x, float y) =>
        new(x * window.PixelsPerPoint, window.Pixels.Height - y * window.PixelsPerPoint);

    private static MouseButton? ButtonOf(SDLButton button) =>
        button switch
        {
            SDLButton.SDL_BUTTON_LEFT => MouseButton.Left,
            SDLButton.SDL_BUTTON_MIDDLE => MouseButton.Middle,
            SDLButton.SDL_BUTTON_RIGHT => MouseButton.Right,
            _ => null,
        };

    private static TouchPhase? PhaseOf(SDL_EventType type) =>
        type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => TouchPhase.Began,
            SDL_EventType.SDL_EVENT_FINGER_MOTION => TouchPhase.Moved,
            SDL_EventType.SDL_EVENT_FINGER_UP => TouchPhase.Ended,
            SDL_EventType.SDL_EVENT_FINGER_CANCELED => TouchPhase.Cancelled,
            _ => null,
        };
}
