using System.Collections.Concurrent;

namespace Korvan.Platform;

/// <summary>The pixels of characters. Those that the game expects are made on a worker; any other when first drawn.</summary>
internal sealed class GlyphLibrary : IDisposable
{
    private const float CanvasHeight = 1080;

    /// <summary>A screen must grow by this much before larger glyphs are prepared, so that dragging its edge stays cheap.</summary>
    private const float Headroom = 1.1f;

    private readonly ConcurrentDictionary<GlyphKey, Raster> rasters = new();
    private readonly GlyphRasteriser rasteriser = new();
    private readonly Lock rasterising = new();
    private volatile string? language;
    private float preparedScale;

    /// <summary>How many glyphs were wanted before they were ready.</summary>
    public int Late { get; private set; }

    public Raster Of(in GlyphKey key)
    {
        if (rasters.TryGetValue(key, out var raster))
            return raster;
        Late++;
        return Rasterise(key);
    }

    /// <summary>Does nothing unless the language has changed or the screen has grown.</summary>
    public void PrepareAhead()
    {
        float scale = Screen.Height / CanvasHeight;
        if (language == Fonts.Language && scale <= preparedScale)
            return;
        if (language != Fonts.Language)
            rasters.Clear();
        (language, preparedScale) = (Fonts.Language, scale * Headroom);
        Start([.. Fonts.Expected().SelectMany(KeysOf)]);
    }

    public void Dispose() => language = null;

    private void Start(GlyphKey[] keys) =>
        Task.Run(() =>
        {
            foreach (var key in keys.TakeWhile(key => key.Language == language).Where(key => !rasters.ContainsKey(key)))
                Rasterise(key);
        });

    private IEnumerable<GlyphKey> KeysOf(Lettering lettering)
    {
        foreach (char character in lettering.Characters)
        foreach (float outline in (float[])[0, lettering.Style.Outline])
        {
            var glyph = new Glyph(character, lettering.Style.Weight, outline);
            for (
                GlyphKey? next = GlyphKey.For(glyph, lettering.LargestSize * preparedScale);
                next is { } key;
                next = key.Smaller
            )
                yield return key;
        }
    }

    private Raster Rasterise(in GlyphKey key)
    {
        lock (rasterising)
            return rasters[key] = rasteriser.Rasterise(key);
    }
}
