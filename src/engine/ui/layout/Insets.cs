namespace Korvan.Engine;

/// <summary>A distance inwards from each side of a rectangle. A single number stands for all four.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Insets(float horizontal, float vertical)
        : this(horizontal, vertical, horizontal, vertical) { }

    public Vector2 LowerLeft => new(Left, Bottom);
    public Vector2 UpperRight => new(Right, Top);
    public Vector2 Total => LowerLeft + UpperRight;

    public static implicit operator Insets(float all) => new(all, all);

    public Rect Shrink(Rect rect) => new Rect(rect.Min + LowerLeft, rect.Max - UpperRight);
}
