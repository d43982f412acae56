namespace Korvan.Engine;

/// <summary>
/// The keyboard, mouse, pads and touch screen. The platform or a script reports events here between frames,
/// and the next frame sees them through <see cref="Input"/>. Positions are pixels from the bottom left.
/// </summary>
public sealed partial class Devices
{
    private const int KeyCount = 256;

    /// <summary>Pixels that the mouse must travel in a frame to count as used, so that a nudged desk does not.</summary>
    private const float DeliberateMouseMove = 2;

    private readonly ButtonState[] keys = new ButtonState[KeyCount];
    private readonly ButtonState[] mouseButtons = new ButtonState[(int)MouseButton.Right + 1];
    private readonly char?[] legends = new char?[KeyCount];
    private readonly TouchTracker touches = new();
    private readonly List<Pad> pads = [];
    private readonly Queue<(Pad Pad, bool Connected)> padChanges = [];
    private Vector2 nextMousePosition;
    private float nextWheel;
    private bool nextAnyButton;

    public void SetKey(Key key, bool down)
    {
        if ((int)key is > 0 and < KeyCount && keys[(int)key].Set(down))
            NotePress(InputDevice.Keyboard);
    }

    /// <summary>Says what a key types on the player's layout; null if it is nothing that can be shown.</summary>
    public void SetLegend(Key key, char? legend) => legends[(int)key] = legend;

    internal char? LegendOf(Key key) => legends[(int)key];

    public void SetMouseButton(MouseButton button, bool down)
    {
        if (mouseButtons[(int)button].Set(down))
            NotePress(InputDevice.Mouse);
    }

    public void MoveMouse(Vector2 position)
    {
        nextMousePosition = position;
        if (Vector2.Distance(position, MousePosition) >= DeliberateMouseMove)
            LastDevice = InputDevice.Mouse;
    }

    public void TurnWheel(float notches)
    {
        nextWheel += notches;
        LastDevice = InputDevice.Mouse;
    }

    public void SetTouch(int finger, Vector2 position, TouchPhase phase)
    {
        touches.Report(finger, position, phase);
        if (phase == TouchPhase.Began)
            NotePress(InputDevice.Touch);
    }

    public void Connect(Pad pad)
    {
        pads.Add(pad);
        padChanges.Enqueue((pad, true));
    }

    public void Disconnect(Pad pad)
    {
        if (!pads.Remove(pad))
            return;
        padChanges.Enqueue((pad, false));
        if (LastPad != pad)
            return;
        LastPad = null;
        if (LastDevice == InputDevice.Pad)
            LastDevice = deviceBeforePad;
    }

    public void SetPadButton(Pad pad, PadButton button, bool down)
    {
        if (!pad.Button(button).Set(down))
            return;
        nextAnyButton = true;
        NoteUse(pad);
    }

    public void MovePadAxis(Pad pad, PadAxis axis, float value)
    {
        if (pad.Move(axis, value))
            NoteUse(pad);
    }

    /// <summary>Lets go of every key, mouse button and finger, whose release a window without focus would miss.</summary>
    public void ReleaseAll()
    {
        foreach (ref var key in keys.AsSpan())
            key.Set(false);
        foreach (ref var button in mouseButtons.AsSpan())
            button.Set(false);
        touches.CancelAll();
    }

    private void NotePress(InputDevice device)
    {
        nextAnyButton = true;
        LastDevice = device;
    }

    private void NoteUse(Pad pad)
    {
        if (LastDevice != InputDevice.Pad)
            deviceBeforePad = LastDevice;
        LastDevice = InputDevice.Pad;
        LastPad = pad;
        pad.LastActiveTime = Clock;
    }
}
