namespace Korvan.Engine;

/// <summary>
/// Plays in a person's place, for tests and bots. It reports device events as the platform does, so bindings and
/// map categories apply. The next frame sees them.
/// </summary>
public sealed class ScriptedInput
{
    private Pad? pad;

    /// <summary>The device whose binding is preferred when an action is played by name.</summary>
    public InputDevice Device { get; set; } = InputDevice.Keyboard;

    /// <summary>The pad that the script plays, plugged in on first use.</summary>
    public Pad Pad => pad ?? ConnectPad();

    public Pad ConnectPad(PadKind kind = PadKind.Xbox)
    {
        pad = new Pad($"Scripted {kind} pad", kind);
        Input.Devices.Connect(pad);
        return pad;
    }

    public void DisconnectPad()
    {
        if (pad != null)
            Input.Devices.Disconnect(pad);
        pad = null;
    }

    /// <summary>Holds a key, a mouse or pad button or a trigger until it is released.</summary>
    public void Press(Binding control) => Set(control, 1);

    public void Release(Binding control) => Set(control, 0);

    /// <summary>Presses and releases between two frames.</summary>
    public void Tap(Binding control)
    {
        Press(control);
        Release(control);
    }

    public void Press(string action) => Press(ControlOf(action));

    public void Release(string action) => Release(ControlOf(action));

    public void Tap(string action) => Tap(ControlOf(action));

    public void Tilt(PadAxis axis, float value) => Set(axis, value);

    /// <summary>Drives an axis action: a stick is tilted exactly, and its first key is held beyond a third of the way.</summary>
    public void SetAxis(string action, float value)
    {
        var first = ControlOf(action);
        if (first.Kind == Binding.ControlKind.PadAxis)
        {
            Set(first, value);
            return;
        }
        var held = false;
        foreach (var (_, control) in Input.Action(action).Bindings)
        {
            if (control.Kind != first.Kind)
                continue;
            var holds = !held && value * control.Sign > 1 / 3f;
            held |= holds;
            Set(control, holds ? 1 : 0);
        }
    }

    public void SetAxes(string horizontal, string vertical, Vector2 value)
    {
        SetAxis(horizontal, value.X);
        SetAxis(vertical, value.Y);
    }

    public void MoveMouse(Vector2 pixel) => Input.Devices.MoveMouse(pixel);

    public void Click(Vector2 pixel, MouseButton button = MouseButton.Left)
    {
        MoveMouse(pixel);
        Tap(button);
    }

    public void TurnWheel(float notches) => Input.Devices.TurnWheel(notches);

    public void TouchDown(Vector2 pixel, int finger = 0) => Input.Devices.SetTouch(finger, pixel, TouchPhase.Began);

    public void TouchMove(Vector2 pixel, int finger = 0) => Input.Devices.SetTouch(finger, pixel, TouchPhase.Moved);

    public void TouchUp(Vector2 pixel, int finger = 0) => Input.Devices.SetTouch(finger, pixel, TouchPhase.Ended);

    public void TouchTap(Vector2 pixel, int finger = 0)
    {
        TouchDown(pixel, finger);
        TouchUp(pixel, finger);
    }

    /// <summary>The action's first positive control on the preferred device, or else on any.</summary>
    private Binding ControlOf(string action)
    {
        Binding? fallback = null;
        foreach (var (_, control) in Input.Action(action).Bindings)
        {
            if (control.Sign < 0 && control.Kind != Binding.ControlKind.PadAxis)
                continue;
            if ((control.Device == InputDevice.Pad) == (Device == InputDevice.Pad))
                return control;
            fallback ??= control;
        }
        return fallback ?? throw new ArgumentException($"Nothing is bound to the action '{action}'.");
    }

    private void Set(Binding control, float value)
    {
        var devices = Input.Devices;
        switch (control.Kind)
        {
            case Binding.ControlKind.Key:
                devices.SetKey((Key)control.Code, value != 0);
                break;
            case Binding.ControlKind.MouseButton:
                devices.SetMouseButton((MouseButton)control.Code, value != 0);
                break;
            case Binding.ControlKind.PadButton:
                devices.SetPadButton(Pad, (PadButton)control.Code, value != 0);
                break;
            case Binding.ControlKind.PadAxis:
                devices.MovePadAxis(Pad, (PadAxis)control.Code, value * control.Sign);
                break;
        }
    }
}
