using System.Xml.Linq;

namespace Korvan.Engine;

/// <summary>What one SVG file says about itself: its box, its anchor and its parts.</summary>
public sealed class ArtSheet
{
    private readonly Vector2 anchor;

    internal ArtSheet(string path, ArtSource source)
    {
        var root = source.Root;
        Path = path;
        Fingerprint = source.Fingerprint;

        Box = source.ReadBox(root, "viewBox") ?? throw source.Error(root, "the picture has no viewBox");
        anchor = source.ReadPoint(root, "data-anchor") ?? Box.Centre;
        Sprite = new Sprite(path, BoundsAround(Box, anchor), this);

        var groups = source.Groups.ToArray();
        Parts = [.. groups.Select((group, index) => ReadPart(source, group, index))];
        foreach (var part in Parts)
            Link(part, source, groups[part.Index]);
    }

    /// <summary>The path under the art folder, without the extension.</summary>
    public string Path { get; }

    /// <summary>The whole picture, with its origin at the anchor.</summary>
    public Sprite Sprite { get; }

    /// <summary>The top-level groups that have an id, back to front.</summary>
    public IReadOnlyList<ArtPart> Parts { get; }

    /// <summary>The view box, in SVG units (y down).</summary>
    public Rect Box { get; }

    /// <summary>Changes whenever the file, or one that it is a recolour of, does.</summary>
    public string Fingerprint { get; }

    public ArtPart? FindPart(string id)
    {
        for (int i = 0; i < Parts.Count; i++)
        {
            if (Parts[i].Id == id)
                return Parts[i];
        }
        return null;
    }

    /// <summary>Turns a point of the SVG into world units from the anchor.</summary>
    public Vector2 ToWorld(Vector2 svgPoint) =>
        new Vector2(svgPoint.X - anchor.X, anchor.Y - svgPoint.Y) / Art.UnitsPerWorldUnit;

    internal static Rect BoundsAround(Rect box, Vector2 origin)
    {
        var corner = new Vector2(box.Min.X - origin.X, origin.Y - box.Max.Y) / Art.UnitsPerWorldUnit;
        var size = box.Size / Art.UnitsPerWorldUnit;
        return new Rect(corner.X, corner.Y, size.X, size.Y);
    }

    private ArtPart ReadPart(ArtSource source, XElement group, int index) =>
        new(
            this,
            index,
            group.Attribute("id")!.Value,
            source.ReadPoint(group, "data-pivot") ?? anchor,
            source.ReadBox(group, "data-box") ?? Box,
            DataOf(group)
        );

    private void Link(ArtPart part, ArtSource source, XElement group)
    {
        if (FindPart(part.Id) != part)
            throw source.Error(group, $"two parts are called '{part.Id}'");
        if (!part.Attributes.TryGetValue("parent", out string? id))
            return;

        var parent = FindPart(id) ?? throw source.Error(group, $"the parent '{id}' is not a part");
        for (var above = parent; above != null; above = above.Parent)
        {
            if (above == part)
                throw source.Error(group, $"the part '{part.Id}' hangs from itself");
        }
        part.Parent = parent;
    }

    private static Dictionary<string, string> DataOf(XElement element)
    {
        const string Prefix = "data-";
        return element
            .Attributes()
            .Where(attribute => attribute.Name.LocalName.StartsWith(Prefix, StringComparison.Ordinal))
            .ToDictionary(attribute => attribute.Name.LocalName[Prefix.Length..], attribute => attribute.Value);
    }
}
