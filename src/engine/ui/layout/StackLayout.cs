namespace Korvan.Engine;

/// <summary>Lines children up from left to right, or from top to bottom. They keep their own sizes.</summary>
public sealed class StackLayout : LayoutGroup
{
    public bool Vertical { get; set; }
    public float Spacing { get; set; }

    /// <summary>Whether children are made as wide as a column, or as high as a row.</summary>
    public bool Stretches { get; set; }

    protected override Vector2 Measure()
    {
        var length = Spacing * Math.Max(0, Items.Count - 1);
        var breadth = 0f;
        foreach (var item in Items)
        {
            var size = item.Size;
            length += Vertical ? size.Y : size.X;
            breadth = Math.Max(breadth, Vertical ? size.X : size.Y);
        }
        return Vertical ? new Vector2(breadth, length) : new Vector2(length, breadth);
    }

    protected override void Arrange(Rect block, Rect room)
    {
        var pen = Vertical ? block.Max.Y : block.Min.X;
        foreach (var item in Items)
        {
            if (Stretches)
                item.Size = Vertical ? item.Size with { X = room.Size.X } : item.Size with { Y = room.Size.Y };

            var size = item.Size;
            var aligned = room.Min + (room.Size - size) * Alignment;
            Place(item, Vertical ? aligned with { Y = pen - size.Y } : aligned with { X = pen });
            pen += Vertical ? -size.Y - Spacing : size.X + Spacing;
        }
    }
}
