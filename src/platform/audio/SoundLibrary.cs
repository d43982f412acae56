using System.Collections.Concurrent;
using System.Reflection;

namespace Korvan.Platform;

/// <summary>Gives clips their samples at start-up, so that nothing is synthesised during play.</summary>
/// <param name="recipes">Where the clips are written. Another build of it, or of the synthesiser, outdates the cache.</param>
public sealed class SoundLibrary(IReadOnlyList<SoundClip> clips, Assembly recipes, string cacheFolder)
{
    /// <summary>A piece of music needs some 50 MB while it is made.</summary>
    private const int MostAtOnce = 3;

    /// <summary>A clip this large leaves enough garbage to be worth collecting before the next one adds to it.</summary>
    private const int LargeClipBytes = 1_000_000;

    private readonly CacheFile cache = new(
        Path.Combine(cacheFolder, "sound.cache"),
        $"{BuildOf(recipes)} {BuildOf(typeof(SoundClip).Assembly)} {string.Join(' ', clips)}"
    );

    public int Count => clips.Count;

    /// <summary>Takes the samples from an earlier launch, if the cache has them.</summary>
    public bool TryRestore() =>
        Count == 0
        || cache.TryRead(reader =>
        {
            foreach (var clip in clips)
                clip.Recording = new Recording(reader);
        });

    /// <summary>Makes the samples and keeps them for later launches. A recipe that fails is logged and stays silent.</summary>
    /// <param name="clipDone">Called on any thread.</param>
    public void Synthesise(Action? clipDone = null)
    {
        Parallel.ForEach(
            Partitioner.Create(clips.OrderByDescending(clip => clip.Length), EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = MostAtOnce },
            clip =>
            {
                Synthesise(clip);
                clipDone?.Invoke();
            }
        );
        if (clips.All(clip => clip.Recording != null))
            cache.Write(writer =>
            {
                foreach (var clip in clips)
                    clip.Recording!.Write(writer);
            });
        ScratchMemory.Release();
    }

    private static void Synthesise(SoundClip clip)
    {
        try
        {
            if (clip.Prepare().Bytes > LargeClipBytes)
                GC.Collect();
        }
        catch (Exception error)
        {
            Log.Error(error, clip);
        }
    }

    private static Guid BuildOf(Assembly assembly) => assembly.ManifestModule.ModuleVersionId;
}
