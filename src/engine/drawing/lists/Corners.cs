namespace Korvan.Engine;

/// <summary>One value for each corner of a picture, counter-clockwise from its bottom left.</summary>
public record struct Corners<T>(T BottomLeft, T BottomRight, T TopRight, T TopLeft)
{
    public Corners(T all)
        : this(all, all, all, all) { }
}
