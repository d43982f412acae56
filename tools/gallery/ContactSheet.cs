/*
 * Photographs exhibits one at a time and pastes the pictures into a single labelled sheet. Draw
 * works out the grid and, for each exhibit, calls Photograph, which empties the scene, stages the
 * exhibit, fits a camera to it and captures the screen. All exhibits share one host and scene, so
 * they must be handled in turn.
 */
using Korvan.Platform;
using SkiaSharp;

namespace Korvan.Tools;

/// <summary>Stages exhibits one after another and lays their pictures out in labelled rows.</summary>
internal sealed class ContactSheet(Host host, OffscreenRenderer screen, Vector2 cell, Color floor)
{
    private const int WidestSheet = 1800;
    private const int Gap = 2;
    private const int LabelHeight = 20;
    private const float LabelSize = 12;
    private const float Margin = 1.06f;

    /// <summary>Small things are shown no larger than the game's closest view shows them.</summary>
    private const float MostPixelsPerUnit = 30;

    /// <summary>
    /// The caller owns the returned sheet and must dispose of it; the single pictures are released
    /// here. An empty list throws, because Clamp is given a maximum below its minimum.
    /// </summary>
    public SKBitmap Draw(IReadOnlyList<Exhibit> exhibits)
    {
        var (width, height) = ((int)cell.X + Gap, (int)cell.Y + LabelHeight);
        // A cell of 198 by 130 takes 200 by 150 with gap and label, so 1800 / 200 = 9 columns fit.
        // The row count rounds up: 20 exhibits need (20 + 8) / 9 = 3 rows.
        int columns = Math.Clamp(WidestSheet / width, 1, exhibits.Count);
        var sheet = new SKBitmap(columns * width, (exhibits.Count + columns - 1) / columns * height);
        using var canvas = new SKCanvas(sheet);
        using var font = new Typefaces().FontFor('a', FontWeight.Medium, LabelSize, Fonts.Language);
        using var paint = new SKPaint { Color = new SKColor(0xfff3ecdc), IsAntialias = true };
        canvas.Clear(new SKColor(0xff140f24));

        foreach (var (index, exhibit) in exhibits.Index())
        {
            var (x, y) = (index % columns * width, index / columns * height);
            using var bitmap = Photograph(exhibit);
            using var image = SKImage.FromBitmap(bitmap);
            canvas.DrawImage(image, x, y, SKSamplingOptions.Default);
            // The scale is reset first, or the label would be measured with the squeeze of the one
            // before. Long labels are narrowed to the cell, short ones are never stretched.
            font.ScaleX = 1;
            font.ScaleX = MathF.Min(1, cell.X / font.MeasureText(exhibit.Label));
            canvas.DrawText(
                exhibit.Label,
                x + cell.X / 2,
                y + cell.Y + LabelSize + Gap,
                SKTextAlign.Center,
                font,
                paint
            );
        }
        return sheet;
    }

    private SKBitmap Photograph(Exhibit exhibit)
    {
        // Clears what the last exhibit left, then runs a frame before the next is staged.
        foreach (var root in Scene.Roots)
            root.Destroy();
        host.Frames();
        Screen.Size = cell;
        exhibit.Stage(host);

        // Origin is asked only after staging, so it can depend on where things ended up. Without a
        // fixed view, the bounds of all that is drawn are used.
        var view = exhibit.View?.Moved(exhibit.Origin?.Invoke() ?? Vector2.Zero) ?? AllDrawn();
        // The tighter side decides, with 6% to spare. A view 28 wide and 17 high in a 198 by 130
        // cell gives 198 / 28 / 1.06 = 6.7 pixels per unit, well under the cap.
        float pixelsPerUnit = MathF.Min(
            MostPixelsPerUnit,
            MathF.Min(cell.X / view.Width, cell.Y / view.Height) / Margin
        );
        host.Spawn(
            new Camera
            {
                Size = cell.Y / 2 / pixelsPerUnit,
                Background = floor,
                Depth = float.MaxValue,
            },
            view.Centre
        );
        return screen.Capture();
    }

    /// <summary>
    /// Lights, overlays and empty bounds are left out, as they would stretch the view beyond the
    /// subject. The unit square stands in when nothing is left, since Aggregate throws on an empty
    /// sequence.
    /// </summary>
    private static Rect AllDrawn() =>
        Scene
            .All<Renderer>()
            .Where(renderer =>
                renderer is { IsRunning: true, IsOverlay: false } and not Light && renderer.Bounds.Size != Vector2.Zero
            )
            .Select(renderer => renderer.Bounds)
            .DefaultIfEmpty(Rect.Around(Vector2.Zero, Vector2.One))
            .Aggregate((all, next) => all.Union(next));
}
