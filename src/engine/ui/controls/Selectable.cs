namespace Korvan.Engine;

/// <summary>A control that can hold the focus, and shows whether it is at rest, highlighted, pressed or disabled.</summary>
public partial class Selectable
    : UiComponent,
        IPointerEnterHandler,
        IPointerExitHandler,
        IPointerDownHandler,
        IPointerUpHandler,
        ISelectHandler,
        IDeselectHandler,
        IMoveHandler
{
    private const float FlashSeconds = 0.1f;

    private static readonly string[] Triggers = Enum.GetNames<ControlState>();

    private bool hovered;
    private bool held;
    private float flashEnds;

    /// <summary>Raised when the look should change, and whenever the control is switched on or off.</summary>
    public event Action<ControlState>? StateChanged;

    public event Action? Selected;
    public event Action? Deselected;

    public bool Interactable
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = true;

    /// <summary>The graphic that <see cref="Colors"/> tint.</summary>
    public Graphic? Target { get; set; }

    public StateColors Colors { get; set; } = StateColors.None;

    /// <summary>Whether the mouse takes the focus by merely moving over it, so that one control is lit at a time.</summary>
    public bool SelectsOnHover { get; set; }

    public ControlState State { get; private set; }

    public bool IsSelected => ReferenceEquals(UiEvents.Selected, Entity);

    /// <summary>Whether it answers presses: it runs, is interactable, and no group above it is locked.</summary>
    public bool IsUsable => IsRunning && Interactable && !Surroundings.Of(Entity).Locked;

    /// <summary>Takes the focus at once, even when not interactable.</summary>
    public void Select() => UiEvents.Select(Entity);

    public virtual void OnPointerEnter(Pointer pointer)
    {
        hovered = true;
        if (SelectsOnHover && pointer is { IsTouch: false, HasMoved: true } && IsReachable)
            Select();
        Refresh();
    }

    public virtual void OnPointerExit(Pointer pointer)
    {
        hovered = false;
        Refresh();
    }

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (pointer.Button != MouseButton.Left || !IsUsable)
            return;

        held = true;
        if (Navigation != Navigation.None)
            Select();
        Refresh();
    }

    public virtual void OnPointerUp(Pointer pointer)
    {
        held = false;
        Refresh();
    }

    public virtual void OnSelect()
    {
        Refresh();
        Selected?.Invoke();
    }

    public virtual void OnDeselect()
    {
        Refresh();
        Deselected?.Invoke();
    }

    /// <summary>Looks pressed for a moment, as after a key's press.</summary>
    protected void Flash()
    {
        flashEnds = Time.RealNow + FlashSeconds;
        Refresh();
    }

    /// <summary>Brings <see cref="State"/> up to date; also done once a frame, since groups change it unannounced.</summary>
    internal void Refresh()
    {
        if (IsRunning && WantedState() is var wanted && wanted != State)
            Show(wanted);
    }

    /// <summary>An override must call this one.</summary>
    protected override void OnEnabled()
    {
        UiSystem.Current.Controls.Add(this);
        Show(WantedState());
    }

    /// <summary>An override must call this one.</summary>
    protected override void OnDisabled()
    {
        UiSystem.Current.Controls.Remove(this);
        hovered = held = false;
        flashEnds = 0;
        Show(ControlState.Normal);
    }

    private ControlState WantedState()
    {
        if (!IsUsable)
            return ControlState.Disabled;
        if (held || Time.RealNow < flashEnds)
            return ControlState.Pressed;

        var litByPointer = hovered && (!SelectsOnHover || Navigation == Navigation.None || UiEvents.Selected == null);

        // A finger has no use for a focus, so it is shown none.
        var litByFocus = IsSelected && Input.LastDevice != InputDevice.Touch;
        return litByPointer || litByFocus ? ControlState.Highlighted : ControlState.Normal;
    }

    private void Show(ControlState state)
    {
        State = state;
        Target?.StateTint = Colors[state];
        if (Entity.Get<Animator>() is { } animator)
        {
            foreach (var trigger in Triggers)
                animator.ResetTrigger(trigger);
            animator.SetTrigger(Triggers[(int)state]);
        }
        StateChanged?.Invoke(state);
    }
}
