namespace Korvan.Engine;

/// <summary>One physical control that feeds an action. Keys, buttons and axes convert to it.</summary>
public readonly record struct Binding
{
    private Binding(ControlKind kind, int code) => (Kind, Code, Sign) = (kind, code, 1);

    /// <summary>The sort of control that a binding reads.</summary>
    internal enum ControlKind
    {
        Key,
        MouseButton,
        PadButton,
        PadAxis,
    }

    internal ControlKind Kind { get; }
    internal int Code { get; }

    /// <summary>-1 if the control pulls its action's axis down.</summary>
    internal int Sign { get; private init; }

    public InputDevice Device =>
        Kind switch
        {
            ControlKind.Key => InputDevice.Keyboard,
            ControlKind.MouseButton => InputDevice.Mouse,
            _ => InputDevice.Pad,
        };

    /// <summary>The control as the negative side of an axis; a stick is inverted.</summary>
    public static Binding Negative(Binding control) => control with { Sign = -control.Sign };

    public static implicit operator Binding(Key key) => new(ControlKind.Key, (int)key);

    public static implicit operator Binding(MouseButton button) => new(ControlKind.MouseButton, (int)button);

    public static implicit operator Binding(PadButton button) => new(ControlKind.PadButton, (int)button);

    public static implicit operator Binding(PadAxis axis) => new(ControlKind.PadAxis, (int)axis);
}
