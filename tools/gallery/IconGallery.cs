namespace Korvan.Tools;

/// <summary>The icons, not much larger than the interface shows them.</summary>
public sealed class IconGallery : IGallery
{
    private const string Folder = "icons/";

    public string Kind => "icons";

    public Vector2 CellSize => new(112, 88);

    public IEnumerable<Exhibit> Exhibits() =>
        Art
            .Paths.Where(path => path.StartsWith(Folder, StringComparison.Ordinal))
            .Select(path => Exhibit.OfArt(path) with { Label = path[Folder.Length..] });
}
