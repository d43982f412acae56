using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>What the player is doing in this frame: named actions for the rules, raw devices for the rest. Works at any time scale.</summary>
public static class Input
{
    public const float LongPressSeconds = 0.5f;

    /// <summary>Raised at the start of the frame after a pad was plugged in.</summary>
    public static event Action<Pad> PadConnected
    {
        add => Service.PadConnected += value;
        remove => Service.PadConnected -= value;
    }

    public static event Action<Pad> PadDisconnected
    {
        add => Service.PadDisconnected += value;
        remove => Service.PadDisconnected -= value;
    }

    /// <summary>Raised at the start of each frame for every action that is held, tilted or just released.</summary>
    public static event Action<ActionState> ActionUsed
    {
        add => Service.ActionUsed += value;
        remove => Service.ActionUsed -= value;
    }

    /// <summary>
    /// Raised at the start of a frame in which the player has taken up another device, before the interface hears of it: a
    /// control that is shown now still catches the finger that landed.
    /// </summary>
    public static event Action DeviceChanged
    {
        add => Service.DeviceChanged += value;
        remove => Service.DeviceChanged -= value;
    }

    /// <summary>Where the platform, or a script in its place, reports device events.</summary>
    public static Devices Devices => Service.Devices;

    /// <summary>Real seconds for which input has been read.</summary>
    public static double Clock => Devices.Clock;

    /// <summary>The device used last: the keyboard at first, and the earlier one again when the pad in use is unplugged.</summary>
    public static InputDevice LastDevice => Devices.LastDevice;

    /// <summary>The connected pad that was used last, if any was.</summary>
    public static Pad? LastPad => Devices.LastPad;

    public static IReadOnlyList<Pad> Pads => Devices.Pads;

    public static ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(Devices.Touches);

    /// <summary>In pixels from the bottom left of the screen.</summary>
    public static Vector2 MousePosition => Devices.MousePosition;
    public static Vector2 MouseDelta => Devices.MouseDelta;

    /// <summary>Notches turned in this frame; positive is away from the player.</summary>
    public static float MouseWheel => Devices.Wheel;

    /// <summary>A key, a mouse or pad button or a finger went down in this frame.</summary>
    public static bool AnyButtonPressed => Devices.AnyButtonPressed;

    private static InputService Service => World.Service<InputService>();

    /// <summary>An action that nothing is bound to stays at rest.</summary>
    public static ActionState Action(string action) => Service.Action(action);

    public static bool Held(string action) => Action(action).Held;

    public static bool Pressed(string action) => Action(action).Pressed;

    public static bool Released(string action) => Action(action).Released;

    /// <summary>True in every frame once the action has been held for that many real seconds.</summary>
    public static bool LongPressed(string action, float seconds = LongPressSeconds) =>
        Action(action) is { Held: true } state && state.HeldTime >= seconds;

    public static float Axis(string action) => Action(action).Value;

    /// <summary>Two axes as a vector no longer than 1, so that keys are no faster on a diagonal than a stick.</summary>
    public static Vector2 Axes(string horizontal, string vertical)
    {
        var value = new Vector2(Axis(horizontal), Axis(vertical));
        return value.LengthSquared() > 1 ? Vector2.Normalize(value) : value;
    }

    /// <summary>Hides this frame's press of an action from later readers, also under other actions on the same control.</summary>
    public static void Consume(string action) => Service.Consume(Action(action));

    /// <summary>Sets an on-screen control's share of an action until it is set again: 1 down, 0 up, or a stick's tilt.</summary>
    public static void Feed(string action, float value) => Action(action).Feed(value);

    public static bool Held(Key key) => Devices[key].Held;

    public static bool Pressed(Key key) => Devices[key].Pressed;

    public static bool Released(Key key) => Devices[key].Released;

    public static bool Held(MouseButton button) => Devices[button].Held;

    public static bool Pressed(MouseButton button) => Devices[button].Pressed;

    public static bool Released(MouseButton button) => Devices[button].Released;

    /// <summary>What stands on one of the keys A to Z of the player's keyboard: its own letter, unless the layout says otherwise.</summary>
    public static char LegendOf(Key key) => Devices.LegendOf(key) ?? (char)('A' + (key - Key.A));

    /// <summary>-1, 0 or 1 from a pair of raw keys.</summary>
    public static float Axis(Key negative, Key positive) => (Held(positive) ? 1 : 0) - (Held(negative) ? 1 : 0);

    /// <summary>Adds a category's bindings, replacing those that it had.</summary>
    public static void AddMap(InputMap map) => Service.Add(map);

    /// <summary>Whether a control feeds any action, in a map that is on or off.</summary>
    public static bool IsBound(Binding control) => Service.IsBound(control);

    /// <summary>Switches a category from the next frame on, for one device or for all.</summary>
    public static void EnableMap(string category, bool enabled = true, InputDevice? device = null) =>
        Service.Switch(category).Set(enabled, device);

    public static void EnableAllMaps(bool enabled) => Service.SwitchAll(enabled);

    public static bool IsMapEnabled(string category, InputDevice device = InputDevice.Keyboard) =>
        Service.Switch(category).IsOn(device);

    /// <summary>Runs one motor of every pad; see <see cref="Pad.Rumble"/>.</summary>
    public static void Rumble(int motor, float level, float seconds)
    {
        foreach (var pad in Devices.Pads)
            pad.Rumble(motor, level, seconds);
    }
}
