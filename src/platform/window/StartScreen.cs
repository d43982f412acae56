using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>A logo over a gauge, for the seconds in which the first launch rasterises the art.</summary>
public static class StartScreen
{
    private const int MillisecondsBetweenPictures = 50;

    private static readonly Color Night = new(0.04f, 0.04f, 0.09f, 1);
    private static readonly Color Track = new(0.12f, 0.13f, 0.22f, 1);
    private static readonly Color Progress = new(0.35f, 0.85f, 1, 1);

    /// <summary>Returns when all the art is ready. With a cache that is at once, and nothing is shown.</summary>
    /// <param name="logo">A picture's path.</param>
    public static RasterLibrary PrepareArt(GameWindow window, string cacheFolder, string logo)
    {
        if (File.Exists(new RasterCache(cacheFolder).FilePath))
            return RasterLibrary.OfAllArt(cacheFolder);

        var shown = new RasterLibrary([logo], cacheFolder: null, SvgShading.FromAssets());
        using var renderer = new GameRenderer(window.Gl, shown, atlasPages: 1);
        var picture = new Picture();
        var (done, total) = (0, Art.Paths.Count());
        var art = Task.Run(() => RasterLibrary.OfAllArt(cacheFolder, () => Interlocked.Increment(ref done)));
        do
        {
            // Keeps the window answering. The events themselves wait for the game's loop.
            SDL_PumpEvents();
            if (!window.CanBeSeen)
                continue;
            var (width, height) = window.Pixels;
            Compose(picture.Overlay, new(width, height), Art.Sprite(logo), (float)done / total);
            renderer.Render(picture, width, height);
            window.Present();
        } while (!art.Wait(MillisecondsBetweenPictures));
        return art.Result;
    }

    private static void Compose(DrawList list, Vector2 screen, Sprite logo, float share)
    {
        float width = screen.X * 0.45f;
        var size = logo.Size * (width / logo.Size.X);
        var corner = (screen - size) / 2;
        var gauge = new Rect(corner.X, corner.Y - screen.Y * 0.06f, width, screen.Y * 0.008f);

        list.Reset(new Rect(Vector2.Zero, screen));
        list.Fill(list.View, Night);
        list.Sprite(logo, new Rect(corner, corner + size), DrawList.Whole, Matrix3x2.Identity, Paint.Plain);
        list.Fill(gauge, Track);
        list.Fill(new Rect(gauge.Min.X, gauge.Min.Y, width * share, gauge.Height), Progress);
    }
}
