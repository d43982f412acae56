namespace Korvan.Engine;

/// <summary>How a line is drawn: bands stacked back to front along the same points.</summary>
public sealed class LineLook(params LineBand[] bands)
{
    public static LineLook Plain { get; } = Solid(Color.White);

    public IReadOnlyList<LineBand> Bands { get; } = bands;

    /// <summary>The width of the widest band, relative to the line's.</summary>
    internal float Reach { get; } = bands.Select(band => band.Width).DefaultIfEmpty().Max();

    /// <summary>One even stroke, as for an aiming line.</summary>
    public static LineLook Solid(Color color) => new(Stroke(color, 1));

    /// <summary>A white core in a coloured body, over a glow. Hostile beams also have a dark rim.</summary>
    public static LineLook Beam(Color body, Color rim = default) =>
        new(Glow(body.Faded(0.6f), 3), Stroke(rim, 1.35f), Stroke(body, 1), Stroke(Color.White, 0.42f));

    /// <summary>A band with crisp edges and round ends.</summary>
    public static LineBand Stroke(Paint paint, float width) =>
        new(Art.Sprite("fx/line"), paint, width, End: Art.Sprite("fx/line-end"));

    /// <summary>A band of light that falls off to its edges.</summary>
    public static LineBand Glow(Color color, float width) =>
        new(Art.Sprite("fx/line-glow"), Paint.Additive(color), width, End: Art.Sprite("fx/line-glow-end"));
}
