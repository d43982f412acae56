using System.Collections.Concurrent;

namespace Korvan.Engine;

/// <summary>Synthesises clips on worker threads, so that the game never waits for one.</summary>
public sealed class ClipWorkshop
{
    private const int Workers = 2;

    private readonly HashSet<SoundClip> hurried = [];
    private readonly ConcurrentQueue<(SoundClip Clip, Exception Exception)> failures = [];

    /// <summary>Works through clips in the order given. Even the listing of them happens off the caller's thread.</summary>
    public Task PrepareAhead(IEnumerable<SoundClip> clips) =>
        Task.Run(() =>
        {
            var inOrder = Partitioner.Create(clips, EnumerablePartitionerOptions.NoBuffering);
            Parallel.ForEach(inOrder, new ParallelOptions { MaxDegreeOfParallelism = Workers }, Prepare);

            // The working buffers were several times the size of the results: give them back.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        });

    /// <summary>Starts at once on a clip that is wanted before its turn.</summary>
    internal void Hurry(SoundClip clip)
    {
        if (hurried.Add(clip))
            ThreadPool.QueueUserWorkItem(Prepare, clip, preferLocal: false);
    }

    /// <summary>Logs, on the game's thread, the recipes that could not be synthesised. They stay silent.</summary>
    internal void ReportFailures()
    {
        while (failures.TryDequeue(out var failure))
            Log.Error(failure.Exception, failure.Clip);
    }

    private void Prepare(SoundClip clip)
    {
        try
        {
            clip.Prepare();
        }
        catch (Exception exception)
        {
            failures.Enqueue((clip, exception));
        }
    }
}
