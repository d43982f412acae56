namespace Korvan.Engine;

/// <summary>The upright track that shows, and drags, a scroll view's place.</summary>
public sealed class ScrollBar : UiComponent, IPointerDownHandler, IDragHandler
{
    private const float ShortestThumb = 0.08f;

    public required ScrollView View { get; init; }

    /// <summary>A child, which the bar stretches and moves, and hides while everything is in view.</summary>
    public required UiRect Thumb { get; init; }

    private float ThumbShare => Math.Clamp(View.UiRect.Height / Math.Max(1, View.Content.Height), ShortestThumb, 1);

    public void OnPointerDown(Pointer pointer) => OnDrag(pointer);

    public void OnDrag(Pointer pointer)
    {
        if (ThumbShare >= 1)
            return;

        var fromTop = (UiRect.Area.Max.Y - pointer.PositionIn(UiRect).Y) / UiRect.Height;
        View.Scrolled = View.Range * (fromTop - ThumbShare / 2) / (1 - ThumbShare);
    }

    protected override void OnLateFrame()
    {
        Thumb.Entity.Active = View.Range > 0;
        if (View.Range <= 0)
            return;

        var top = 1 - (1 - ThumbShare) * View.Scrolled / View.Range;
        Thumb.AnchorMin = new Vector2(0, top - ThumbShare);
        Thumb.AnchorMax = new Vector2(1, top);
    }
}
