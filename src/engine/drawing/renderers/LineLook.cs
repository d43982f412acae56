namespace Korvan.Engine;

/// <summary>How a line is drawn: bands stacked back to front along the same points.</summary>
public sealed class LineLook(params LineBand[] bands)
{
    public static LineLook Plain { get; } = Solid(Color.White);

    public IReadOnlyList<LineBand> Bands { get; } = bands;

    /// <summary>The width of the widest band, relative to the line's.</summary>
    internal float Reach { get; } = bands.Select(band => band.Width).DefaultIfEmpty().Max();

    /// <summary>One even stroke, as for an aiming line.</summary>
    public static LineLook Solid(Color color) => new(new LineBand(Art.Sprite("fx/line"), color));

    /// <summary>A white core in a coloured body, over a glow. Hostile beams also have a dark rim.</summary>
    public static LineLook Beam(Color body, Color rim = default)
    {
        var stroke = Art.Sprite("fx/line");
        return new(
            new LineBand(Art.Sprite("fx/line-glow"), Paint.Additive(body with { A = 0.6f }), Width: 3),
            new LineBand(stroke, rim, Width: 1.35f),
            new LineBand(stroke, body),
            new LineBand(stroke, Color.White, Width: 0.42f));
    }
}
