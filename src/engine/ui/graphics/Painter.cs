namespace Korvan.Engine;

/// <summary>Draws for a graphic: in its object's space, and faded by the groups above it.</summary>
public readonly record struct Painter(DrawList List, Matrix3x2 Pose, float Alpha)
{
    /// <summary>The largest rectangle of a sprite's shape in the middle of an area.</summary>
    public static Rect Fitted(Sprite sprite, Rect area)
    {
        var ratio = area.Size / sprite.Size;
        return Rect.Around(area.Centre, sprite.Size * Math.Min(ratio.X, ratio.Y));
    }

    public void Picture(Sprite sprite, Rect area, Paint paint) => Picture(sprite, area, DrawList.Whole, paint);

    /// <summary>Stretches the piece <paramref name="uv"/> of a sprite over an area.</summary>
    public void Picture(Sprite sprite, Rect area, Rect uv, Paint paint)
    {
        if (area is not { Width: > 0, Height: > 0 })
            return;
        List.Sprite(sprite, area, uv, Pose, paint with { Tint = paint.Tint.Faded(Alpha) });
        (sprite as KeyCaps)?.PaintLegends(this, area, paint.Tint);
    }

    /// <summary>A flat quadrilateral with a colour at each corner.</summary>
    public void Blend(Corners<Vector2> points, Corners<Color> colors) =>
        List.Quad(
            Art.White,
            new(Posed(points.BottomLeft), Posed(points.BottomRight), Posed(points.TopRight), Posed(points.TopLeft)),
            DrawList.Whole,
            new(
                colors.BottomLeft.Faded(Alpha),
                colors.BottomRight.Faded(Alpha),
                colors.TopRight.Faded(Alpha),
                colors.TopLeft.Faded(Alpha)
            )
        );

    public void Glyph(Glyph glyph, Vector2 pen, float size, Color color) =>
        List.Glyph(glyph, pen, size, Pose, color.Faded(Alpha));

    /// <summary>
    /// Draws a triangle of a sprite that covers <paramref name="area"/>. Its points are shares of the area, and its
    /// two short sides, which meet at <paramref name="foot"/>, are upright and level.
    /// </summary>
    internal void RightTriangle(Sprite sprite, Rect area, Vector2 start, Vector2 foot, Vector2 tip, Paint paint)
    {
        var (a, b, c) = (
            Posed(area.Min + start * area.Size),
            Posed(area.Min + foot * area.Size),
            Posed(area.Min + tip * area.Size)
        );
        Corners<Vector2> points = foot.Y == start.Y ? new(a, b, c, a) : new(a, a, c, b);
        List.Quad(sprite, points, new Rect(start, tip), new(paint.Tint.Faded(Alpha)), paint.Blend);
    }

    private Vector2 Posed(Vector2 point) => Vector2.Transform(point, Pose);
}
