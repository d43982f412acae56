namespace Korvan.Engine;

public sealed partial class Devices
{
    private InputDevice deviceBeforePad;

    internal double Clock { get; private set; }
    internal Vector2 MousePosition { get; private set; }
    internal Vector2 MouseDelta { get; private set; }
    internal float Wheel { get; private set; }
    internal bool AnyButtonPressed { get; private set; }
    internal InputDevice LastDevice { get; private set; }
    internal Pad? LastPad { get; private set; }
    internal List<Pad> Pads => pads;
    internal List<Touch> Touches => touches.Touches;
    internal Queue<(Pad Pad, bool Connected)> PadChanges => padChanges;

    internal ButtonState this[Key key] => keys[(int)key];
    internal ButtonState this[MouseButton button] => mouseButtons[(int)button];

    internal void Advance(float seconds)
    {
        Clock += seconds;
        ButtonState.Advance(keys);
        ButtonState.Advance(mouseButtons);
        touches.Advance();
        foreach (var pad in pads)
            pad.Advance(seconds);
        (MouseDelta, MousePosition) = (nextMousePosition - MousePosition, nextMousePosition);
        (Wheel, nextWheel) = (nextWheel, 0);
        (AnyButtonPressed, nextAnyButton) = (nextAnyButton, false);
    }

    /// <summary>What a control adds to its action. Every pad plays for the one player.</summary>
    internal Reading Read(Binding control)
    {
        if (control.Device != InputDevice.Pad)
            return Reading.Of(ButtonOf(control), control.Sign);

        Reading all = default;
        foreach (var pad in pads)
        {
            var button = ButtonOf(control, pad);
            all = all.With(
                control.Kind == Binding.ControlKind.PadAxis
                    ? new Reading(pad[(PadAxis)control.Code] * control.Sign, button.Held, button.Pressed)
                    : Reading.Of(button, control.Sign)
            );
        }
        return all;
    }

    internal void ConsumePress(Binding control)
    {
        if (control.Device != InputDevice.Pad)
        {
            ButtonOf(control).ConsumePress();
            return;
        }
        foreach (var pad in pads)
            ButtonOf(control, pad).ConsumePress();
    }

    private ref ButtonState ButtonOf(Binding control) =>
        ref (control.Kind == Binding.ControlKind.Key ? keys : mouseButtons)[control.Code];

    private static ref ButtonState ButtonOf(Binding control, Pad pad) =>
        ref control.Kind == Binding.ControlKind.PadAxis
            ? ref pad.Push((PadAxis)control.Code, control.Sign)
            : ref pad.Button((PadButton)control.Code);

    /// <summary>A control's share of an axis, and its state as a button on the positive side.</summary>
    internal readonly record struct Reading(float Value, bool Held, bool Pressed)
    {
        public static Reading Of(ButtonState button, int sign) =>
            new(button.Held ? sign : 0, button.Held && sign > 0, button.Pressed && sign > 0);

        public Reading With(Reading other) =>
            new(MathF.MaxMagnitude(Value, other.Value), Held || other.Held, Pressed || other.Pressed);
    }
}
