using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>Waiting work, resumed in the order in which it was started.</summary>
/// <param name="epochOf">The owner's counter whose change drops all the work it started before.</param>
internal sealed class Scheduler(Func<Component, int> epochOf)
{
    // Sorted by id. Entries leave only at the end of Resume, so an index holds across a step but a reference does not.
    private readonly List<Entry> entries = [];
    private long lastId;

    public Sequence Run(Component owner, IEnumerator<Wait> steps)
    {
        var sequence = Add(owner, steps);
        Advance(entries.Count - 1);
        return sequence;
    }

    public Sequence Schedule(Component? owner, Wait wait, Action action)
    {
        var sequence = Add(owner, action);
        BeginWait(ref At(entries.Count - 1), wait);
        return sequence;
    }

    public bool IsRunning(long id) => IndexOf(id) is >= 0 and var index && IsAlive(At(index));

    public void Stop(long id)
    {
        if (IndexOf(id) is >= 0 and var index)
            At(index).Work = null;
    }

    public void Resume()
    {
        var clock = World.Current.Clock;
        for (int i = 0, count = entries.Count; i < count; i++)
        {
            ref var entry = ref At(i);
            var now = entry.IsRealTime ? clock.RealNow : clock.Now;
            if (entry.Frame != clock.Frame && now + Clock.Tolerance >= entry.Deadline && IsAlive(entry))
                Advance(i);
        }

        var kept = 0;
        for (var i = 0; i < entries.Count; i++)
            if (IsAlive(At(i)) && kept++ != i)
                At(kept - 1) = At(i);
        entries.RemoveRange(kept, entries.Count - kept);
    }

    private static void BeginWait(ref Entry entry, Wait wait)
    {
        var clock = World.Current.Clock;
        entry.Frame = clock.Frame;
        entry.IsRealTime = wait.IsRealTime;
        entry.Deadline = (wait.IsRealTime ? clock.RealNow : clock.Now) + wait.Duration;
    }

    private Sequence Add(Component? owner, object work)
    {
        entries.Add(
            new()
            {
                Id = ++lastId,
                Owner = owner,
                Epoch = owner is null ? 0 : epochOf(owner),
                Work = work,
            }
        );
        return new(lastId);
    }

    private void Advance(int index)
    {
        try
        {
            var work = At(index).Work;
            if (work is IEnumerator<Wait> steps && steps.MoveNext())
            {
                BeginWait(ref At(index), steps.Current);
                return;
            }
            (work as Action)?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Error(exception, At(index).Owner);
        }
        At(index).Work = null;
    }

    private bool IsAlive(in Entry entry) =>
        entry.Work != null && (entry.Owner is not { } owner || (!owner.IsDestroyed && epochOf(owner) == entry.Epoch));

    private int IndexOf(long id) => CollectionsMarshal.AsSpan(entries).BinarySearch(new Entry { Id = id });

    private ref Entry At(int index) => ref CollectionsMarshal.AsSpan(entries)[index];

    /// <summary>A waiting sequence or a delayed call.</summary>
    private struct Entry : IComparable<Entry>
    {
        public long Id;
        public Component? Owner;
        public int Epoch;

        /// <summary>An iterator or a single action; null once it has ended.</summary>
        public object? Work;
        public double Deadline;
        public int Frame;
        public bool IsRealTime;

        public readonly int CompareTo(Entry other) => Id.CompareTo(other.Id);
    }
}
