using System.Collections.Concurrent;

namespace Korvan.Platform;

/// <summary>The pixels of characters. Those that the game expects are made on workers; any other when first drawn.</summary>
internal sealed class GlyphLibrary : IDisposable
{
    private const float CanvasHeight = 1080;
    private const int MostWorkers = 4;

    /// <summary>A screen must grow by this much before larger glyphs are prepared, so that dragging its edge stays cheap.</summary>
    private const float Headroom = 1.1f;

    private readonly ConcurrentDictionary<GlyphKey, Raster> rasters = new();
    private readonly GlyphRasteriser rasteriser = new();
    private volatile string? language;
    private float preparedScale;
    private ConcurrentQueue<GlyphKey> waiting = [];
    private Task[] workers = [];

    /// <summary>How many glyphs were wanted before they were ready.</summary>
    public int Late { get; private set; }

    public Raster Of(in GlyphKey key)
    {
        if (rasters.TryGetValue(key, out var raster))
            return raster;
        Late++;
        return rasters[key] = rasteriser.Rasterise(key);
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
        Start([.. Fonts.Expected().SelectMany(KeysOf).Distinct()]);
    }

    /// <summary>Lends the workers a hand until all that the game expects is ready.</summary>
    public void Finish()
    {
        PrepareAhead();
        WorkThrough(waiting, rasteriser);
        Task.WaitAll(workers);
    }

    public void Dispose() => language = null;

    /// <summary>Chinese and Japanese have tens of thousands, so several cores share them.</summary>
    private void Start(GlyphKey[] keys)
    {
        var queue = waiting = new(keys);
        int count = Math.Clamp(Environment.ProcessorCount / 2, 1, MostWorkers);
        workers = [.. Enumerable.Range(0, count).Select(_ => Task.Run(() => WorkThrough(queue, new())))];
    }

    private void WorkThrough(ConcurrentQueue<GlyphKey> queue, GlyphRasteriser own)
    {
        while (queue.TryDequeue(out var key) && key.Language == language)
            rasters.GetOrAdd(key, static (key, own) => own.Rasterise(key), own);
    }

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
}
