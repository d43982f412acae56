using Korvan.Platform;

namespace Korvan.Tools;

/// <summary>Reports pictures that are malformed or cannot be drawn.</summary>
public sealed class ArtPass : ILintPass
{
    public IEnumerable<string> Problems() =>
        new RasterLibrary(Art.Paths, OffscreenRenderer.CacheFolder, SvgShading.FromAssets()).Faults;
}
