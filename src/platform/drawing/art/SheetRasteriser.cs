using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Korvan.Platform;

/// <summary>Draws an SVG, and each of its parts alone, into pixels. Safe to use from several threads.</summary>
public sealed class SheetRasteriser(SvgShading shading)
{
    /// <summary>Raise this when the same file would come out differently, so that caches are rebuilt.</summary>
    public const int Version = 2;

    private const int LongestSide = 2032;

    /// <summary>Pictures up to this many SVG units a side are actors and icons, which are seen close up.</summary>
    private const float LargestCloseUp = 340;
    private const float CloseUpDensity = 1.5f;

    /// <summary>The whole picture, followed by its parts.</summary>
    /// <exception cref="ArtException">The picture cannot be drawn.</exception>
    public Raster[] Rasterise(ArtSheet sheet, ArtSource source)
    {
        var groups = source.Groups.ToArray();
        float density =
            source.ReadNumbers(source.Root, "data-density", 1)?[0]
            ?? (MathF.Max(sheet.Box.Width, sheet.Box.Height) <= LargestCloseUp ? CloseUpDensity : 1);
        shading.Expand(source);

        // One pixel for each SVG unit, whatever size the file asks for.
        var box = sheet.Box;
        source.Root.SetAttributeValue("width", box.Width);
        source.Root.SetAttributeValue("height", box.Height);

        var rasters = new Raster[1 + groups.Length];
        using var svg = Open(source.Root);
        foreach (var part in sheet.Parts)
            rasters[1 + part.Index] = DrawPart(svg, sheet, part, density);

        if (!sheet.Parts.Any(part => part.Hidden))
        {
            rasters[0] = Draw(svg.Picture, SKMatrix.Identity, box, box, density);
            return rasters;
        }
        foreach (var part in sheet.Parts.Where(part => part.Hidden))
            groups[part.Index].SetAttributeValue("display", "none");
        using var shown = Open(source.Root);
        rasters[0] = Draw(shown.Picture, SKMatrix.Identity, box, box, density);
        return rasters;
    }

    private static SKSvg Open(XElement root) => SKSvg.CreateFromSvg(root.ToString(SaveOptions.DisableFormatting));

    private static Raster DrawPart(SKSvg svg, ArtSheet sheet, ArtPart part, float density)
    {
        if (!svg.TryGetRetainedSceneNodeById(part.Id, out var node) || node?.Parent == null)
            return Raster.Empty;

        // A part's picture carries its own transform but not its ancestors'.
        using var picture = svg.CreateRetainedSceneNodePicture(node);
        return Draw(picture, svg.SkiaModel.ToSKMatrix(node.Parent.TotalTransform), sheet.Box, part.Box, density);
    }

    private static Raster Draw(SKPicture? picture, SKMatrix placement, Rect viewBox, Rect box, float density)
    {
        if (picture == null)
            return Raster.Empty;

        var size = box.Size * MathF.Min(density, LongestSide / MathF.Max(box.Width, box.Height));
        var (width, height) = (Math.Max(1, (int)MathF.Round(size.X)), Math.Max(1, (int)MathF.Round(size.Y)));
        return Raster.Draw(
            width,
            height,
            DrawList.Whole,
            canvas =>
            {
                canvas.Scale(width / box.Width, height / box.Height);
                canvas.Translate(viewBox.Min.X - box.Min.X, viewBox.Min.Y - box.Min.Y);
                canvas.Concat(placement);
                // Played back rather than drawn: a part's picture states misplaced bounds, by which it would be culled.
                picture.Playback(canvas);
            }
        );
    }
}
