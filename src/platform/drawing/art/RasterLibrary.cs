using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Korvan.Platform;

/// <summary>The pixels of all the art, made ready at start-up so that nothing is rasterised during play.</summary>
public sealed class RasterLibrary
{
    private const int MarkerSize = 48;

    /// <summary>A picture that fills the screen needs some 50 MB while it is drawn.</summary>
    private const int MostAtOnce = 12;

    private readonly ConcurrentDictionary<ArtSheet, Raster[]> sheets = new();
    private readonly ConcurrentDictionary<string, string> faults = new();
    private readonly RasterCache? cache;
    private readonly string materials;
    private readonly Raster white = Raster.Draw(
        Raster.Padding,
        Raster.Padding,
        DrawList.Whole,
        canvas => canvas.Clear(SKColors.White)
    );
    private readonly Raster marker = Raster.Draw(MarkerSize, MarkerSize, DrawList.Whole, DrawMarker);

    /// <summary>Rasterises the given pictures in parallel, but for those that the cache in the folder, if any, still has.</summary>
    /// <param name="pictureDone">Called on any thread. If it throws, the work ends and nothing is kept.</param>
    public RasterLibrary(IEnumerable<string> paths, string? cacheFolder, SvgShading shading, Action? pictureDone = null)
    {
        cache = cacheFolder == null ? null : new RasterCache(cacheFolder);
        var cached = cache?.Read() ?? [];
        var current = new ConcurrentDictionary<string, Raster[]>();
        var rasteriser = new SheetRasteriser(shading);
        materials = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(shading.MaterialsJson)));

        Parallel.ForEach(
            // One at a time: in batches, the large pictures of one folder would all fall to one thread.
            Partitioner.Create(paths, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Math.Min(MostAtOnce, Environment.ProcessorCount) },
            path =>
            {
                try
                {
                    var sheet = Art.Load(path);
                    string key = KeyOf(sheet);
                    sheets[sheet] = current[key] =
                        cached.GetValueOrDefault(key) ?? rasteriser.Rasterise(sheet, Art.Source(path));
                }
                catch (Exception error)
                {
                    faults[path] = (error as ArtException ?? new ArtException(path, 1, error.Message)).Message;
                }
                pictureDone?.Invoke();
            }
        );

        Rasterised = current.Keys.Count(key => !cached.ContainsKey(key));
        if (Rasterised == 0)
            return;
        cache?.Write(current);
        // Native pictures are freed only by their finalisers.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        SKGraphics.PurgeAllCaches();
        ScratchMemory.Release();
    }

    /// <summary>How many sheets the cache did not have.</summary>
    public int Rasterised { get; }

    /// <summary>What is wrong with each picture that could not be drawn.</summary>
    public IEnumerable<string> Faults => faults.Values.Order(StringComparer.Ordinal);

    /// <summary>Every picture of the game, which is quick when the folder has them from an earlier run.</summary>
    public static RasterLibrary OfAllArt(string? cacheFolder, Action? pictureDone = null) =>
        new(Art.Paths, cacheFolder, SvgShading.FromAssets(), pictureDone);

    /// <summary>From now on the pixels are read from the cache file, so that only those being shown take memory.</summary>
    public void MoveOutOfMemory()
    {
        var mapped = cache?.Map() ?? [];
        foreach (var (sheet, rasters) in sheets)
            sheets[sheet] = mapped.GetValueOrDefault(KeyOf(sheet), rasters);
    }

    /// <summary>Gives back the memory of what was read from the cache file.</summary>
    public void Settle() => cache?.Shed();

    /// <summary>A sprite's pixels. One that could not be drawn gives the marker, and is logged the first time.</summary>
    public Raster Of(Sprite sprite)
    {
        if (sprite.Sheet == null)
            return white;
        if (sheets.TryGetValue(sprite.Sheet, out var rasters))
            return rasters[sprite.Part == null ? 0 : 1 + sprite.Part.Index];
        if (faults.TryRemove(sprite.Sheet.Path, out string? fault))
            Log.Error(fault);
        return marker;
    }

    private string KeyOf(ArtSheet sheet) => sheet.Fingerprint + materials;

    private static void DrawMarker(SKCanvas canvas)
    {
        using var paint = new SKPaint { StrokeWidth = 4, IsAntialias = true };
        canvas.Clear(SKColors.Magenta);
        canvas.DrawLine(0, 0, MarkerSize, MarkerSize, paint);
        canvas.DrawLine(0, MarkerSize, MarkerSize, 0, paint);
    }
}
