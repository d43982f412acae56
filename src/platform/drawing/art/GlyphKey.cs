namespace Korvan.Platform;

/// <summary>One picture of a character. Sizes and outlines come in steps, so that text that grows needs few of them.</summary>
/// <param name="CodePoint">The character.</param>
/// <param name="Weight">How heavy its strokes are.</param>
/// <param name="Outline">In steps of <see cref="OutlineStep"/> em.</param>
/// <param name="Size">Pixels to the em.</param>
/// <param name="Language">Decides between the forms of a Chinese or Japanese character.</param>
internal readonly record struct GlyphKey(int CodePoint, FontWeight Weight, int Outline, int Size, string Language)
{
    public const float OutlineStep = 0.01f;

    /// <summary>Glyphs land between pixels, so they stay crisp only when drawn from a slightly larger picture.</summary>
    private const float Oversampling = 1.2f;

    private static ReadOnlySpan<int> Sizes => [16, 23, 32, 45, 64, 90, 128, 180];

    /// <summary>The same glyph in the next size down, or null if this is the smallest.</summary>
    public GlyphKey? Smaller => Sizes.IndexOf(Size) is > 0 and int step ? this with { Size = Sizes[step - 1] } : null;

    public static GlyphKey For(in Glyph glyph, float pixelsPerEm)
    {
        int step = 0;
        while (step < Sizes.Length - 1 && Sizes[step] < pixelsPerEm * Oversampling)
            step++;
        int outline = (int)MathF.Round(Math.Clamp(glyph.Outline, 0, 1) / OutlineStep);
        return new(glyph.CodePoint, glyph.Weight, outline, Sizes[step], Fonts.Language);
    }
}
