namespace Korvan.Engine;

/// <summary>How a line is drawn: bands stacked back to front along the same points.</summary>
public sealed class LineLook(params LineBand[] bands)
{
    /// <summary>The width of a flare's halo, relative to the line's.</summary>
    internal const float FlareWidth = 6;

    private readonly float widest = bands.Select(band => band.Width).DefaultIfEmpty().Max();

    public static LineLook Plain { get; } = Solid(Color.White);

    public IReadOnlyList<LineBand> Bands { get; } = bands;

    /// <summary>The colour of a star of light on each end of the line; by default there is none.</summary>
    public Color Flare { get; init; }

    /// <summary>The width of the widest band or the flare, relative to the line's.</summary>
    internal float Reach => Flare.A > 0 ? Math.Max(widest, FlareWidth) : widest;

    /// <summary>One even stroke, as for an aiming line.</summary>
    public static LineLook Solid(Color color) => new(Stroke(color, 1));

    /// <summary>A white core in a coloured body, over a glow, with a ripple and flared ends. Hostile beams also have a dark rim.</summary>
    public static LineLook Beam(Color body, Color rim = default) =>
        new(
            Glow(body.Faded(0.6f), 2.4f),
            Stroke(rim.Faded(0.6f), 1.15f),
            Stroke(body, 0.85f),
            Glow(Color.White.Faded(0.6f), 0.9f),
            new LineBand(
                Art.Sprite("fx/line-bolt"),
                new(Color.Lerp(body, Color.White, 0.6f)),
                1.5f,
                Repeat: 13,
                Scroll: 60
            ),
            Stroke(Color.White, 0.3f)
        )
        {
            Flare = body,
        };

    /// <summary>A band with crisp edges and round ends.</summary>
    public static LineBand Stroke(Paint paint, float width) =>
        new(Art.Sprite("fx/line"), paint, width, End: Art.Sprite("fx/line-end"));

    /// <summary>A band of light that falls off to its edges.</summary>
    public static LineBand Glow(Color color, float width) =>
        new(Art.Sprite("fx/line-glow"), Paint.Additive(color), width, End: Art.Sprite("fx/line-glow-end"));
}
