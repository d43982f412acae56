namespace Korvan.Engine;

/// <summary>Dims everything but a soft-edged hole, which is its object's rectangle or the ellipse inside it.</summary>
public sealed class Spotlight : Graphic
{
    private const int CornerSteps = 12;
    private const float CornerRadius = 8;

    /// <summary>Far enough to cover any screen from anywhere on it.</summary>
    private const float Reach = 6000;

    public bool IsRound { get; set; } = true;

    /// <summary>The width of the fade around the hole.</summary>
    public float Softness { get; set; } = 40;

    protected internal override void Paint(Painter painter)
    {
        var (dark, clear) = (Tint, Tint.WithAlpha(0));
        var (from, fromNormal) = Edge(0);
        for (var i = 1; i <= 4 * (CornerSteps + 1); i++)
        {
            var (to, toNormal) = Edge(i);
            var (softFrom, softTo) = (from + fromNormal * Softness, to + toNormal * Softness);
            painter.Blend(new(from, to, softTo, softFrom), new(clear, clear, dark, dark));
            painter.Blend(new(softFrom, softTo, to + toNormal * Reach, from + fromNormal * Reach), new(dark));
            (from, fromNormal) = (to, toNormal);
        }
    }

    /// <summary>One of the points around the hole: four quarter arcs, joined by the straight sides.</summary>
    private (Vector2 Point, Vector2 Normal) Edge(int index)
    {
        var (corner, step) = Math.DivRem(index, CornerSteps + 1);
        corner %= 4;
        var half = Area.Size / 2;
        var radius = IsRound ? half : Vector2.Min(half, new Vector2(CornerRadius));
        var normal = Maths.Direction(90 * (corner + step / (float)CornerSteps));
        var side = new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
        return (Area.Centre + side * (half - radius) + normal * radius, normal);
    }
}
