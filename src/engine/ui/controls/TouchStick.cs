namespace Korvan.Engine;

/// <summary>An on-screen stick that feeds two axis actions. Its rectangle is the zone in which a finger may take it.</summary>
public sealed class TouchStick : UiComponent, IPointerDownHandler, IPointerUpHandler, IDragHandler
{
    private int? finger;
    private Vector2 rest;

    public event Action? TouchStarted;
    public event Action? TouchEnded;

    public required string Horizontal { get; init; }
    public required string Vertical { get; init; }

    /// <summary>A child whose half width is the stick's full tilt.</summary>
    public required UiRect Base { get; init; }

    /// <summary>A child of the base.</summary>
    public required UiRect Knob { get; init; }

    /// <summary>Whether the base jumps to where the finger lands.</summary>
    public bool Floats { get; set; } = true;

    public bool Interactable { get; set; } = true;

    public void OnPointerDown(Pointer pointer)
    {
        if (finger != null || !Interactable || Surroundings.Of(Entity).Locked)
            return;

        finger = pointer.Finger;
        rest = Base.Offset;
        if (Floats)
            Base.MoveTo(pointer.PositionIn(UiRect) - Base.Area.Centre);
        OnDrag(pointer);
        TouchStarted?.Invoke();
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer.Finger != finger)
            return;

        var reach = (pointer.PositionIn(Base) - Base.Area.Centre) / (Base.Width / 2);
        Lean(reach / Math.Max(1, reach.Length()));
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (pointer.Finger == finger)
            LetGo();
    }

    protected override void OnDisabled()
    {
        if (finger != null)
            LetGo();
    }

    private void LetGo()
    {
        finger = null;
        Base.Offset = rest;
        Lean(Vector2.Zero);
        TouchEnded?.Invoke();
    }

    private void Lean(Vector2 tilt)
    {
        Knob.Offset = tilt * Base.Width / 2;
        Input.Feed(Horizontal, tilt.X);
        Input.Feed(Vertical, tilt.Y);
    }
}
