using System.Xml.Linq;

namespace Korvan.Engine;

/// <summary>The <c>data-swap</c> of one recolour ("clay:steel #ff3860:#4deeff"), and where it is written.</summary>
public readonly record struct ArtSwap(string Path, int Line, string Pairs)
{
    /// <summary>The placed picture that it is confined to, if any.</summary>
    public XElement? Scope { get; init; }
}
