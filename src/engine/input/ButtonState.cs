namespace Korvan.Engine;

/// <summary>A button as one frame sees it. A press shorter than a frame is held for one frame, then released.</summary>
public struct ButtonState
{
    private bool down;
    private bool wentDown;

    public bool Held { get; private set; }
    public bool Pressed { get; private set; }
    public bool Released { get; private set; }

    /// <summary>Records a change between frames; true if it is a new press.</summary>
    internal bool Set(bool isDown)
    {
        bool isPress = isDown && !down;
        wentDown |= isPress;
        down = isDown;
        return isPress;
    }

    /// <summary>Shows the frame what was recorded since the last one.</summary>
    internal void Advance()
    {
        Released = Held && (wentDown || !down);
        Held = down || wentDown;
        Pressed = wentDown;
        wentDown = false;
    }

    internal void ConsumePress() => Pressed = false;

    internal static void Advance(Span<ButtonState> buttons)
    {
        foreach (ref var button in buttons)
            button.Advance();
    }
}
