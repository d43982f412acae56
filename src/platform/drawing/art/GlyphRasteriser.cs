/*
 * Turns a glyph's vector path into a white coverage mask for GlyphLibrary: it fills the path,
 * strokes it again for an outline, and leaves trimming and packing to Raster.Draw.
 */
using SkiaSharp;

namespace Korvan.Platform;

/// <summary>Draws single characters in white.</summary>
internal sealed class GlyphRasteriser
{
    private const int Margin = 2;

    private readonly Typefaces typefaces = new();

    /// <summary>The raster's area is in ems from the pen.</summary>
    public Raster Rasterise(in GlyphKey key)
    {
        using var font = typefaces.FontFor(key.CodePoint, key.Weight, key.Size, key.Language);
        using var path = font.GetGlyphPath(font.GetGlyph(key.CodePoint));
        if (path == null || path.IsEmpty)
            return Raster.Empty;

        // How far the outline reaches beyond the path, in pixels: 5 steps at size 64 give 5 * 0.01
        // * 64 = 3.2.
        float swell = key.Outline * GlyphKey.OutlineStep * key.Size;
        var bounds = SKRectI.Ceiling(SKRect.Inflate(path.Bounds, swell + Margin, swell + Margin), outwards: true);
        float em = key.Size;
        // Skia's y runs down but the area's runs up, so the negated bottom becomes the box's lower
        // edge.
        var box = new Rect(bounds.Left / em, -bounds.Bottom / em, bounds.Width / em, bounds.Height / em);
        return Raster.Draw(
            bounds.Width,
            bounds.Height,
            box,
            canvas =>
            {
                using var paint = new SKPaint
                {
                    Color = SKColors.White,
                    IsAntialias = true,
                    StrokeWidth = swell * 2,
                    StrokeJoin = SKStrokeJoin.Round,
                };
                canvas.Translate(-bounds.Left, -bounds.Top);
                canvas.DrawPath(path, paint);
                paint.IsStroke = true;
                // Skia draws a stroke of width 0 as a hairline, which would thicken glyphs without
                // an outline.
                if (swell > 0)
                    canvas.DrawPath(path, paint);
            },
            isMask: true
        );
    }
}
