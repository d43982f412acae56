using System.Collections.Concurrent;
using System.Reflection;

namespace Korvan.Platform;

/// <summary>Gives clips their samples at start-up, so that nothing is synthesised during play.</summary>
/// <remarks>The samples are played from the cache file, so only those of the place being played take memory.</remarks>
/// <param name="recipes">Where the clips are written. Another build of it, or of the synthesiser, outdates the cache.</param>
public sealed class SoundLibrary(IReadOnlyList<SoundClip> clips, Assembly recipes, string cacheFolder) : IDisposable
{
    /// <summary>A piece of music needs some 70 MB while it is made.</summary>
    private const int MostAtOnce = 6;

    private readonly CacheFile cache = new(
        Path.Combine(cacheFolder, "sound.cache"),
        $"{BuildOf(recipes)} {BuildOf(typeof(SoundClip).Assembly)} {string.Join(' ', clips)}"
    );

    private MappedFile? samples;

    public int Count => clips.Count;

    /// <summary>Takes the samples from an earlier launch, if the cache has them.</summary>
    public bool TryRestore() =>
        cache.TryRead(reader =>
        {
            samples = new MappedFile((FileStream)reader.BaseStream);
            while (reader.BaseStream.Position < reader.BaseStream.Length)
                clips[reader.ReadInt32()].Recording = new(reader.ReadInt32(), ReadList(reader, () => ReadPart(reader)));
        });

    /// <summary>Makes the samples and keeps them for later launches. A recipe that fails is logged and stays silent.</summary>
    /// <param name="clipDone">Called on any thread. If it throws, the work ends and nothing is kept.</param>
    public void Synthesise(Action? clipDone = null)
    {
        cache.Write(writer =>
        {
            foreach (var (index, clip) in Made(clipDone))
            {
                writer.Write(index);
                WriteRecording(writer, clip.Recording!);
                // All of them together would be a fifth of the game's memory.
                clip.Recording = null;
            }
        });
        // Without a cache to play from, they have to be kept after all.
        if (!TryRestore())
            Made(clipDone).ForAll(static _ => { });
    }

    /// <summary>Gives back the memory of what was heard in the place left behind.</summary>
    public void Settle() => samples?.Shed();

    /// <summary>Takes the samples away again, so close the device first.</summary>
    public void Dispose()
    {
        foreach (var clip in clips)
            clip.Recording = null;
        (samples as IDisposable)?.Dispose();
    }

    private static T[] ReadList<T>(BinaryReader reader, Func<T> readItem) =>
        [.. Enumerable.Range(0, reader.ReadByte()).Select(_ => readItem())];

    private (Stem, int[]) ReadPart(BinaryReader reader) =>
        (
            new Stem(reader.ReadInt32(), reader.ReadInt32(), samples!.Take(reader), samples.Take(reader)),
            ReadList(reader, reader.ReadInt32)
        );

    /// <summary>Makes several clips at a time, and gives each as soon as it is done.</summary>
    private ParallelQuery<(int Index, SoundClip Clip)> Made(Action? clipDone) =>
        Partitioner
            .Create(
                clips.Index().OrderByDescending(entry => entry.Item.Length),
                EnumerablePartitionerOptions.NoBuffering
            )
            .AsParallel()
            .WithDegreeOfParallelism(Math.Min(MostAtOnce, Environment.ProcessorCount))
            .WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Where(entry => TrySynthesise(entry.Item, clipDone));

    private static void WriteRecording(BinaryWriter writer, Recording recording)
    {
        writer.Write(recording.Frames);
        writer.Write(checked((byte)recording.Parts.Length));
        foreach (var (stem, starts) in recording.Parts)
            WritePart(writer, stem, starts);
    }

    private static void WritePart(BinaryWriter writer, Stem stem, int[] starts)
    {
        writer.Write(stem.Samples);
        writer.Write(stem.Stride);
        foreach (var channel in new[] { stem.Left, stem.Right })
        {
            writer.Write(channel.Length);
            writer.Write(channel.Span);
        }
        writer.Write(checked((byte)starts.Length));
        Array.ForEach(starts, writer.Write);
    }

    private static bool TrySynthesise(SoundClip clip, Action? done)
    {
        try
        {
            clip.Prepare();
        }
        catch (Exception error)
        {
            Log.Error(error, clip);
        }
        done?.Invoke();
        return clip.Recording != null;
    }

    private static Guid BuildOf(Assembly assembly) => assembly.ManifestModule.ModuleVersionId;
}
