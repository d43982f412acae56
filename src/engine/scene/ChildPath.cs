using System.Collections;
using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>The way from an entity to one of its descendants, as child indices: <c>[0, 3, 2]</c>.</summary>
[CollectionBuilder(typeof(ChildPath), nameof(Create))]
public readonly struct ChildPath(params int[] indices) : IEnumerable<int>
{
    public ReadOnlySpan<int> Indices => indices;

    public static ChildPath Create(ReadOnlySpan<int> indices) => new(indices.ToArray());

    public static implicit operator ChildPath(int index) => new(index);

    public IEnumerator<int> GetEnumerator() => ((IEnumerable<int>)(indices ?? [])).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => string.Join('/', this);
}
