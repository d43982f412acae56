namespace Korvan.Engine;

/// <summary>A value from 0 to 1, set by dragging or by left and right.</summary>
public class Slider : Selectable, IDragHandler
{
    /// <summary>How far past the track's ends a press still takes the handle; one on the row's name must not zero it.</summary>
    private const float GripReach = 32;

    private float value;
    private bool isGripped;

    /// <summary>Raised when the value changes, by the player's hand or from code.</summary>
    public event Action<float>? Changed;

    /// <summary>The stretch that the handle travels; the slider's own rectangle if unset.</summary>
    public UiRect? Track { get; set; }

    public Image? Fill { get; set; }

    /// <summary>A child of the track.</summary>
    public UiRect? Handle { get; set; }

    /// <summary>What one move to the left or right changes.</summary>
    public float Step { get; set; } = 0.1f;

    public float Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetSilently(value);
            if (this.value != before)
                Changed?.Invoke(this.value);
        }
    }

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(float newValue)
    {
        value = float.IsNaN(newValue) ? 0 : Math.Clamp(newValue, 0, 1);
        Fill?.Fill = value;
        if (Handle != null)
            Handle.AnchorMin = Handle.AnchorMax = new Vector2(value, 0.5f);
    }

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        var track = Track ?? UiRect;
        var x = pointer.PositionIn(track).X;
        isGripped =
            pointer.Button == MouseButton.Left
            && x >= track.Area.Min.X - GripReach
            && x <= track.Area.Max.X + GripReach;
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        if (!isGripped || !IsUsable)
            return;

        var track = Track ?? UiRect;
        Value = (pointer.PositionIn(track).X - track.Area.Min.X) / track.Width;
    }

    public override void OnMove(MoveDirection direction)
    {
        if (direction is MoveDirection.Up or MoveDirection.Down || !IsUsable)
            base.OnMove(direction);
        else
            Value = MathF.Round(value + (direction == MoveDirection.Right ? Step : -Step), 4);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetSilently(value);
    }
}
