/*
 * Makes one exhibit from each path in Art.Paths.
 */
namespace Korvan.Tools;

/// <summary>Every picture file.</summary>
public sealed class ArtGallery : IGallery
{
    public string Kind => "art";

    public IEnumerable<Exhibit> Exhibits() => Art.Paths.Select(Exhibit.OfArt);
}
