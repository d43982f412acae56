namespace Korvan.Engine;

/// <summary>Places its object's active children, in their order, every frame.</summary>
public abstract class LayoutGroup : UiComponent
{
    private readonly List<UiRect> items = [];

    public Insets Padding { get; set; }

    /// <summary>Where the children gather in the rectangle, as an <see cref="Anchor"/>.</summary>
    public Vector2 Alignment { get; set; } = Anchor.Centre;

    /// <summary>Whether the rectangle takes the width of its contents.</summary>
    public bool FitsWidth { get; set; }

    /// <summary>Whether the rectangle takes the height of its contents.</summary>
    public bool FitsHeight { get; set; }

    protected List<UiRect> Items => items;

    internal void Fit()
    {
        items.Clear();
        for (var i = 0; i < Entity.ChildCount; i++)
        {
            if (Entity[i].Active && Entity[i].Get<UiRect>() is { IgnoresLayout: false } item)
                items.Add(item);
        }

        var size = Measure() + Padding.Total;
        if (FitsWidth)
            UiRect.Width = size.X;
        if (FitsHeight)
            UiRect.Height = size.Y;
    }

    internal void Arrange()
    {
        var room = Padding.Shrink(UiRect.Area);
        var size = Measure();
        var corner = room.Min + (room.Size - size) * Alignment;
        Arrange(new Rect(corner, corner + size), room);
    }

    /// <summary>The size of all the items together.</summary>
    protected abstract Vector2 Measure();

    /// <summary>Places the items in <paramref name="block"/>, which has the measured size and lies aligned in <paramref name="room"/>.</summary>
    protected abstract void Arrange(Rect block, Rect room);

    protected static void Place(UiRect item, Vector2 lowerLeft) => item.MoveTo(lowerLeft + item.Pivot * item.Size);
}
