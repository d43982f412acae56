using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Korvan.Engine;

/// <summary>The XML of a picture. A recolour resolves to its base's XML and the swaps to make in it.</summary>
public sealed class ArtSource
{
    private const int DeepestRecolour = 8;

    private readonly string path;
    private readonly List<ArtSwap> swaps = [];
    private int placedPictures;

    private ArtSource(string path, XElement root) => (this.path, Root) = (path, root);

    /// <summary>A fresh copy, which the caller may change.</summary>
    public XElement Root { get; }

    /// <summary>The swaps of each recolour on the way here, the one nearest to the base first.</summary>
    public IReadOnlyList<ArtSwap> Swaps => swaps;

    public string Fingerprint { get; private set; } = "";

    /// <summary>The groups that are parts.</summary>
    public IEnumerable<XElement> Groups =>
        Root.Elements().Where(element => element.Name.LocalName == "g" && element.Attribute("id") != null);

    /// <summary>Parses a picture; <paramref name="read"/> gives the text at a path, or null for none.</summary>
    /// <exception cref="ArtException">The picture is missing or malformed.</exception>
    public static ArtSource Load(string path, Func<string, string?> read) =>
        Load(path, read(path) ?? throw new ArtException(path, 1, "the file is missing"), read, 0);

    public ArtException Error(XElement element, string problem) => new(path, LineOf(element), problem);

    /// <summary>Reads an attribute of exactly so many numbers, or gives null when it is absent.</summary>
    public float[]? ReadNumbers(XElement element, string name, int count)
    {
        if (element.Attribute(name)?.Value is not { } text)
            return null;

        string[] words = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[count];
        for (int i = 0; i < count; i++)
        {
            if (
                words.Length != count
                || !float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i])
                || !float.IsFinite(numbers[i])
            )
                throw Error(element, $"{name} needs {count} number(s), not '{text}'");
        }
        return numbers;
    }

    internal Vector2? ReadPoint(XElement element, string name) =>
        ReadNumbers(element, name, 2) is [var x, var y] ? new Vector2(x, y) : null;

    internal Rect? ReadBox(XElement element, string name)
    {
        if (ReadNumbers(element, name, 4) is not [var x, var y, var width, var height])
            return null;
        return width > 0 && height > 0 ? new Rect(x, y, width, height) : throw Error(element, $"{name} is empty");
    }

    private static ArtSource Load(string path, string text, Func<string, string?> read, int depth)
    {
        var root = Parse(path, text);
        var slots = root.Descendants().Where(element => element.Attribute("data-art") != null).ToList();
        var source = root.Attribute("data-base") is { } basePath
            ? Recolour(path, root, basePath.Value, read, depth)
            : new ArtSource(path, root);
        foreach (var slot in slots)
            source.Place(slot, read, depth);
        source.Fingerprint = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(source.Fingerprint + text)));
        return source;
    }

    private static ArtSource Recolour(
        string path,
        XElement root,
        string basePath,
        Func<string, string?> read,
        int depth
    )
    {
        int line = LineOf(root);
        if (depth == DeepestRecolour)
            throw new ArtException(path, line, "data-base goes round in a circle");

        string text = read(basePath) ?? throw new ArtException(path, line, $"the base '{basePath}' is missing");
        var source = Load(basePath, text, read, depth + 1);
        source.swaps.Add(new ArtSwap(path, line, root.Attribute("data-swap")?.Value ?? ""));
        foreach (var attribute in root.Attributes().Where(attribute => !attribute.IsNamespaceDeclaration))
            source.Root.SetAttributeValue(attribute.Name, attribute.Value);

        var ownParts = root.Elements().ToList();
        ownParts.Remove();
        source.Root.AddFirst(ownParts);
        return source;
    }

    /// <summary>Fills a group with another picture, whose anchor comes to lie on the group's origin.</summary>
    private void Place(XElement slot, Func<string, string?> read, int depth)
    {
        string name = slot.Attribute("data-art")!.Value;
        if (depth == DeepestRecolour)
            throw Error(slot, "data-art goes round in a circle");
        var placed = Load(name, read(name) ?? throw Error(slot, $"the picture '{name}' is missing"), read, depth + 1);
        var anchor = placed.ReadPoint(placed.Root, "data-anchor") ?? Vector2.Zero;
        placed.Groups.Where(part => part.Attribute("data-hidden") != null).Remove();
        placed.PrefixIds($"placed{depth}-{placedPictures++}-");

        var group = new XElement(
            slot.Name,
            new XAttribute("transform", FormattableString.Invariant($"translate({-anchor.X} {-anchor.Y})")),
            placed.Root.Elements()
        );
        slot.Add(group);
        swaps.AddRange(placed.swaps.Select(swap => swap with { Scope = group }));
        if (slot.Attribute("data-swap") is { } pairs)
            swaps.Add(new ArtSwap(path, LineOf(slot), pairs.Value) { Scope = group });
        Fingerprint += placed.Fingerprint;
    }

    /// <summary>Keeps this picture's names apart from those of the others that it is placed among.</summary>
    private void PrefixIds(string prefix)
    {
        foreach (var attribute in Root.Descendants().Attributes())
            attribute.Value = attribute.Name.LocalName switch
            {
                "id" => prefix + attribute.Value,
                "href" => attribute.Value.Replace("#", "#" + prefix),
                _ => attribute.Value.Replace("url(#", "url(#" + prefix),
            };
    }

    private static XElement Parse(string path, string text)
    {
        try
        {
            var root = XElement.Parse(text, LoadOptions.SetLineInfo);
            return root.Name.LocalName == "svg"
                ? root
                : throw new ArtException(path, LineOf(root), "the root is not <svg>");
        }
        catch (XmlException error)
        {
            throw new ArtException(path, Math.Max(1, error.LineNumber), error.Message);
        }
    }

    private static int LineOf(IXmlLineInfo element) => element.LineNumber;
}
