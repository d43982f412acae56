using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>Scene objects filed under a key, in the order they came.</summary>
internal sealed class Registry<TKey, TItem>(TKey? unfiled = null)
    where TKey : class
    where TItem : SceneObject
{
    private readonly Dictionary<TKey, List<TItem>> lists = [];
    private readonly HashSet<TKey> holdingDestroyed = [];

    /// <summary>Everything under a key; what was destroyed this frame may still be among it.</summary>
    public ReadOnlySpan<TItem> this[TKey key] => CollectionsMarshal.AsSpan(lists.GetValueOrDefault(key));

    public void Add(TKey key, TItem item)
    {
        if (!key.Equals(unfiled))
            (CollectionsMarshal.GetValueRefOrAddDefault(lists, key, out _) ??= []).Add(item);
    }

    public void Remove(TKey key, TItem item) => lists.GetValueOrDefault(key)?.Remove(item);

    /// <summary>Destroyed items leave in one <see cref="Sweep"/>, since a whole scene may go at once.</summary>
    public void NoteDestroyed(TKey key) => holdingDestroyed.Add(key);

    public void Sweep()
    {
        foreach (var key in holdingDestroyed)
            lists.GetValueOrDefault(key)?.RemoveAll(static item => item.IsDestroyed);
        holdingDestroyed.Clear();
    }
}
