using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>Runs the start hook and the repeating hooks of all running components, in a fixed order.</summary>
internal sealed class HookRunner
{
    /// <summary>The lowest bits of <see cref="Hook"/> are the hooks that repeat.</summary>
    public const int RepeatingHooks = 5;

    private const Hook Repeating = (Hook)((1 << RepeatingHooks) - 1);

    private readonly SortedList<int, Rank> ranks = [];
    private int awaitingStart;

    public static bool HasWorkFor(Hook hooks) => (hooks & (Repeating | Hook.Start)) != 0;

    public void QueueStart(Component component)
    {
        RankOf(component).Starts.Enqueue(component);
        awaitingStart++;
    }

    public void SetRepeating(Component component, bool repeats)
    {
        if ((component.Hooks & Repeating) == 0)
            return;
        var lists = RankOf(component).Lists;
        for (var i = 0; i < RepeatingHooks; i++)
        {
            if ((component.Hooks & (Hook)(1 << i)) == 0)
                continue;
            if (repeats)
            {
                component.Slot(i) = lists[i].Count;
                lists[i].Add(component);
            }
            else
            {
                lists[i][component.Slot(i)] = null;
            }
        }
    }

    /// <summary>Starts every waiting component, those that the start hooks themselves bring in included.</summary>
    public void RunStarts()
    {
        while (awaitingStart > 0)
        {
            var rank = 0;
            while (ranks.GetValueAtIndex(rank).Starts.Count == 0)
                rank++;
            awaitingStart--;
            ranks.GetValueAtIndex(rank).Starts.Dequeue().Start();
        }
    }

    public void Run(Hook hook)
    {
        RunStarts();
        var index = BitOperations.Log2((uint)hook);
        for (var r = 0; r < ranks.Count; r++)
        {
            var rank = ranks.GetValueAtIndex(r);
            var list = rank.Lists[index];
            Compact(list, index);
            for (int i = 0, count = list.Count; i < count; i++)
                list[i]?.Raise(hook);
            // A hook may have brought in the first component of an earlier rank.
            while (ranks.GetValueAtIndex(r) != rank)
                r++;
        }
    }

    private static void Compact(List<Component?> list, int index)
    {
        // A store through the list itself would look up the component's type each time.
        var components = CollectionsMarshal.AsSpan(list);
        var kept = 0;
        for (var i = 0; i < components.Length; i++)
        {
            if (components[i] is not { } component)
                continue;
            if (kept != i)
            {
                component.Slot(index) = kept;
                components[kept] = component;
            }
            kept++;
        }
        list.RemoveRange(kept, list.Count - kept);
    }

    private Rank RankOf(Component component)
    {
        if (!ranks.TryGetValue(component.Order, out var rank))
            ranks[component.Order] = rank = new();
        return rank;
    }

    /// <summary>The components that share one <see cref="Component.Order"/>.</summary>
    private sealed class Rank
    {
        public Queue<Component> Starts { get; } = [];

        public List<Component?>[] Lists { get; } =
        [
            [],
            [],
            [],
            [],
            [],
        ];
    }
}
