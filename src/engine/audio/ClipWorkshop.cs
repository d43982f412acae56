using System.Collections.Concurrent;

namespace Korvan.Engine;

/// <summary>Synthesises clips on worker threads, so that the game never waits for one.</summary>
public sealed class ClipWorkshop
{
    /// <summary>A clip this large leaves enough garbage to be worth collecting before the next one adds to it.</summary>
    private const int LargeClipBytes = 1_000_000;

    private readonly HashSet<SoundClip> hurried = [];
    private readonly ConcurrentQueue<(SoundClip Clip, Exception Exception)> failures = [];

    /// <summary>Works through clips in the order given. Even the listing of them happens off the caller's thread.</summary>
    public Task PrepareAhead(IEnumerable<SoundClip> clips) =>
        Task.Run(() =>
        {
            // One at a time: a piece of music needs some 50 MB while it is made.
            foreach (var clip in clips)
                Prepare(clip);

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
            if (clip.Prepare().Bytes > LargeClipBytes)
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        catch (Exception exception)
        {
            failures.Enqueue((clip, exception));
        }
    }
}
