namespace Korvan.Engine;

/// <summary>Slides tall content behind its object's <see cref="Mask"/>: by wheel, by drag, and to keep the focus in view.</summary>
public sealed class ScrollView : UiComponent, IScrollHandler, IDragHandler
{
    private const float NotchLength = 90;
    private const float FocusMargin = 24;
    private const float GlideRate = 18;

    private float? goal;
    private Entity? followed;

    /// <summary>A child, anchored and pivoted at its top.</summary>
    public required UiRect Content { get; init; }

    /// <summary>How far the content has moved up.</summary>
    public float Scrolled
    {
        get => Content.Offset.Y;
        set
        {
            goal = null;
            Content.Offset = Content.Offset with { Y = Math.Clamp(value, 0, Range) };
        }
    }

    /// <summary>How far the content can move.</summary>
    public float Range => Math.Max(0, Content.Height - UiRect.Height);

    public void OnScroll(float notches) => goal = (goal ?? Scrolled) - notches * NotchLength;

    public void OnDrag(Pointer pointer) => Scrolled += pointer.DeltaIn(UiRect).Y;

    /// <summary>Glides just far enough to show a part of the content.</summary>
    public void Reveal(UiRect item)
    {
        var view = new Insets(0, FocusMargin).Shrink(UiRect.Area);
        var above = Entity.ToLocal(item.Bounds.Max).Y - view.Max.Y;
        var below = view.Min.Y - Entity.ToLocal(item.Bounds.Min).Y;
        if (above > 0 || below > 0)
            goal = Scrolled + (above > 0 ? -above : below);
    }

    protected override void OnLateFrame()
    {
        FollowFocus();
        var target = Math.Clamp(goal ?? Scrolled, 0, Range);
        var arrived = Math.Abs(target - Scrolled) < 0.5f;
        Scrolled = arrived ? target : float.Lerp(target, Scrolled, MathF.Exp(-GlideRate * Time.RealDelta));
        goal = arrived ? null : target;
    }

    private void FollowFocus()
    {
        var selected = UiEvents.Selected;
        if (ReferenceEquals(selected, followed))
            return;

        followed = selected;
        // What the pointer chose is in view already, and must not slide away from under it.
        if (selected != null && !UiEvents.PointerLeads && selected.IsWithin(Content.Entity))
            Reveal(selected.UiRect);
    }
}
