using Korvan.Platform;

namespace Korvan.Tools;

/// <summary>Reports pictures that are malformed or cannot be drawn.</summary>
public sealed class ArtPass : ILintPass
{
    public IEnumerable<string> Problems() => RasterLibrary.OfAllArt(OffscreenRenderer.CacheFolder).Faults;
}
