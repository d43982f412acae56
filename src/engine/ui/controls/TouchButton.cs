namespace Korvan.Engine;

/// <summary>An on-screen button that holds an input action down for as long as a finger is on it.</summary>
public sealed class TouchButton : Selectable
{
    private bool isFeeding;

    public TouchButton() => Navigation = Navigation.None;

    public required string Action { get; init; }

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        Feed(IsUsable);
    }

    /// <summary>Whoever changes their mind slides off.</summary>
    public override void OnPointerExit(Pointer pointer)
    {
        base.OnPointerExit(pointer);
        Feed(down: false);
    }

    public override void OnPointerUp(Pointer pointer)
    {
        base.OnPointerUp(pointer);
        Feed(down: false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Feed(down: false);
    }

    private void Feed(bool down)
    {
        if (down != isFeeding)
            Input.Feed(Action, down ? 1 : 0);
        isFeeding = down;
    }
}
