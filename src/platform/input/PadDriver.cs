/*
 * Keeps one Pad for each gamepad that SDL has opened, and passes SDL's events on to the engine's
 * input devices through it. Handle opens and closes pads and reports their buttons and axes, while
 * RunMotors carries the motor levels the other way and has to be called every frame. Events from a
 * pad that is not in the dictionary are ignored.
 */
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Opens pads as they are plugged in, reports their controls to the engine and runs their motors.</summary>
public sealed unsafe class PadDriver : IDisposable
{
    /// <summary>A motor is told again every frame, and stops by itself after this long should the game hang.</summary>
    private const uint RumbleMilliseconds = 250;

    /// <summary>
    /// Only ids are kept; the SDL handle is looked up from the id when it is needed.
    /// </summary>
    private readonly Dictionary<SDL_JoystickID, Pad> pads = [];

    public PadDriver()
    {
        // A failure is only logged, and the game goes on without pads.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
            Log.Warning($"Pads are unavailable: {SDL_GetError()}");
    }

    public void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                Open(e.gdevice.which);
                break;
            // The guard also takes the pad out of the dictionary, so a pad that was never opened
            // here is not closed.
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED when pads.Remove(e.gdevice.which, out var pad):
                SDL_CloseGamepad(SDL_GetGamepadFromID(e.gdevice.which));
                Input.Devices.Disconnect(pad);
                break;
            // Buttons numbered after Right are dropped. The cast needs PadButton to follow SDL's
            // order.
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN
            or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP
                when pads.TryGetValue(e.gbutton.which, out var pad) && e.gbutton.button <= (int)PadButton.Right:
                Input.Devices.SetPadButton(pad, (PadButton)e.gbutton.button, e.gbutton.down);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION when pads.TryGetValue(e.gaxis.which, out var pad):
                var axis = (PadAxis)e.gaxis.axis;
                float value = e.gaxis.value / (float)short.MaxValue;
                // SDL's vertical axes grow downwards, so they are negated to make up positive:
                // -16384 becomes about 0.5.
                Input.Devices.MovePadAxis(pad, axis, axis is PadAxis.LeftY or PadAxis.RightY ? -value : value);
                break;
        }
    }

    public void RunMotors()
    {
        foreach (var (id, pad) in pads)
            if (pad.CanRumble)
                SDL_RumbleGamepad(SDL_GetGamepadFromID(id), Strength(pad, 0), Strength(pad, 1), RumbleMilliseconds);
    }

    public void Dispose()
    {
        // The handles are closed first, while the subsystem that owns them is still running.
        foreach (var id in pads.Keys)
            SDL_CloseGamepad(SDL_GetGamepadFromID(id));
        pads.Clear();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    /// <summary>
    /// Scales a level from 0 to 1 to SDL's 16 bits, rounding down: 0.5 gives 32767.
    /// </summary>
    private static ushort Strength(Pad pad, int motor) => (ushort)(pad.MotorLevel(motor) * ushort.MaxValue);

    private void Open(SDL_JoystickID id)
    {
        // A pad announced twice keeps its first Pad, and one that SDL cannot open is left out.
        var handle = pads.ContainsKey(id) ? null : SDL_OpenGamepad(id);
        if (handle == null)
            return;
        // Every type but the three PlayStation ones counts as Xbox, an unknown pad included.
        var kind = SDL_GetGamepadType(handle)
            is SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3
                or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4
                or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5
            ? PadKind.PlayStation
            : PadKind.Xbox;
        bool canRumble = SDL_GetBooleanProperty(
            SDL_GetGamepadProperties(handle),
            SDL_PROP_GAMEPAD_CAP_RUMBLE_BOOLEAN,
            default_value: false
        );
        pads[id] = new Pad(SDL_GetGamepadName(handle) ?? "", kind, canRumble);
        Input.Devices.Connect(pads[id]);
    }
}
