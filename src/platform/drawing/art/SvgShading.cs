/*
 * Rewrites the tree of an ArtSource in three passes, all run by Expand: bare elements get the SVG
 * namespace, swaps change names and colours, and each element below the root marked data-solid
 * becomes a group of layers. Swaps come before shading because Shade reads the material name and
 * ink and then strips them from the element. The table of materials is filled at construction and
 * just read after that, so the state that changes is the caller's tree.
 */
using System.Text.Json;
using System.Xml.Linq;

namespace Korvan.Platform;

/// <summary>Turns the game's SVG shorthand into plain SVG: makes a recolour's swaps and draws each solid's four layers.</summary>
public sealed class SvgShading(string materialsJson)
{
    private const string Ink = "#140f24";
    private const float UsualOutline = 9;
    private const float UsualRim = 4;

    private static readonly XNamespace Svg = "http://www.w3.org/2000/svg";
    private static readonly string[] Swappable = ["data-solid", "data-ink", "fill", "stroke", "stop-color"];

    /// <summary>
    /// Names of materials are matched by exact case here, although the replacements of a swap
    /// ignore case.
    /// </summary>
    private readonly Dictionary<string, Material> materials = JsonSerializer.Deserialize<Dictionary<string, Material>>(
        materialsJson,
        JsonSerializerOptions.Web
    )!;

    /// <summary>The text of the table of materials that this shades with.</summary>
    public string MaterialsJson => materialsJson;

    /// <summary>
    /// Without the file the table is empty, so the first solid or swap that names a material
    /// throws.
    /// </summary>
    public static SvgShading FromAssets() => new(Assets.ReadText($"{Art.Folder}/materials.json") ?? "{}");

    /// <summary>Rewrites the source's XML in place.</summary>
    /// <exception cref="ArtException">A material is unknown or a solid is incomplete.</exception>
    public void Expand(ArtSource source)
    {
        foreach (
            var element in source.Root.DescendantsAndSelf().Where(element => element.Name.Namespace == XNamespace.None)
        )
            element.Name = Svg + element.Name.LocalName;
        foreach (var swap in source.Swaps)
            Swap(swap.Scope ?? source.Root, swap);

        // Innermost first, so that a solid used as another's detail is whole before it is moved.
        int count = 0;
        // Reverse buffers the solids before the first is shaded, so moving nodes does not upset
        // the loop. The count keeps the gradient and clip ids of one document apart.
        foreach (
            var solid in source.Root.Descendants().Where(element => element.Attribute("data-solid") != null).Reverse()
        )
            Shade(source, solid, $"solid{count++}");
    }

    private void Swap(XElement root, ArtSwap swap)
    {
        var replacements = ReplacementsOf(swap);
        // Each value is looked up once and must match whole, so "red:blue blue:red" exchanges the
        // two rather than chaining them.
        foreach (var attribute in root.DescendantsAndSelf().Attributes())
        {
            if (
                Swappable.Contains(attribute.Name.LocalName)
                && replacements.TryGetValue(attribute.Value, out string? value)
            )
                attribute.Value = value;
        }
    }

    private Dictionary<string, string> ReplacementsOf(ArtSwap swap)
    {
        var replacements = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (string pair in swap.Pairs.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (pair.Split(':') is not [var from, var to])
                throw new ArtException(swap.Path, swap.Line, $"the swap '{pair}' is not from:to");
            // Assigned, not tried, so a pair that is spelled out beats a tone derived from an
            // earlier material.
            replacements[from] = to;
            // Two plain colours need no material. A mixed pair such as "#102030:gold" goes on to
            // the lookup, where both sides must be names in the table.
            if (from.StartsWith('#') && to.StartsWith('#'))
                continue;
            if (!materials.TryGetValue(from, out var old) || !materials.TryGetValue(to, out var fresh))
                throw new ArtException(swap.Path, swap.Line, $"the swap '{pair}' names an unknown material");

            // Details painted in a material's own tones follow it; pure white is a highlight of everything.
            if (old.Light != "#ffffff")
                replacements.TryAdd(old.Light, fresh.Light);
            // TryAdd leaves pairs already made, so where two materials share a tone the first one
            // decides.
            replacements.TryAdd(old.Base, fresh.Base);
            replacements.TryAdd(old.Shade, fresh.Shade);
        }

        return replacements;
    }

    private void Shade(ArtSource source, XElement solid, string key)
    {
        string name = solid.Attribute("data-solid")!.Value;
        if (!materials.TryGetValue(name, out var material))
            throw source.Error(solid, $"the material '{name}' is unknown");

        // Copied to a list before the nodes are removed. The first child gives only its outline;
        // the rest return as details.
        var children = solid.Elements().ToList();
        string outline =
            (children.FirstOrDefault() ?? solid).Attribute("d")?.Value
            ?? throw source.Error(solid, "a solid is a path, or a group that starts with one");
        float stroke = source.ReadNumbers(solid, "data-outline", 1)?[0] ?? UsualOutline;
        float rim = source.ReadNumbers(solid, "data-rim", 1)?[0] ?? UsualRim;
        string ink = solid.Attribute("data-ink")?.Value ?? Ink;
        string? shade = solid.Attribute("data-shade")?.Value;

        // Detached children are moved by Add, not cloned, so references to these elements held
        // elsewhere, like those to the solid itself, stay good.
        solid.RemoveNodes();
        solid.Name = Svg + "g";
        solid
            .Attributes()
            .Where(attribute => attribute.Name.LocalName is not ("id" or "transform" or "opacity"))
            .Remove();
        // Later layers paint over earlier ones. The stroke straddles the outline, so of a width of
        // 9 about 4.5 shows outside. A rim of 4 shifts the gradient by (2, 4), baring the light
        // tone at the left and top, while the clip stays put. Null entries add nothing.
        solid.Add(
            Element(
                "linearGradient",
                Set("id", $"{key}-fill"),
                Set("x2", 0),
                Set("y2", 1),
                Stop(0.25f, material.Base),
                Stop(1, Mix(material.Base, material.Shade, 0.4f))
            ),
            Element("clipPath", Set("id", key), Element("path", Set("d", outline))),
            stroke > 0 ? Filled(outline, ink, Set("stroke", ink), Set("stroke-width", stroke)) : null,
            Element(
                "g",
                Set("clip-path", $"url(#{key})"),
                Filled(outline, material.Light),
                Filled(
                    outline,
                    $"url(#{key}-fill)",
                    Set("transform", FormattableString.Invariant($"translate({MathF.Floor(rim / 2)} {rim})"))
                ),
                shade == null ? null : Filled(shade, material.Shade),
                children.Skip(1)
            )
        );
    }

    private static XElement Element(string name, params object?[] content) => new(Svg + name, content);

    private static XAttribute Set(string name, object value) => new(name, value);

    private static XElement Filled(string outline, string fill, params XAttribute[] more) =>
        Element("path", Set("d", outline), Set("fill", fill), more);

    private static XElement Stop(float offset, string color) =>
        Element("stop", Set("offset", offset), Set("stop-color", color));

    /// <summary>
    /// Blends byte by byte, so both colours need pairs of hex digits after the "#": from #808080 to
    /// #404040 at 0.4, 128 becomes 102.4, rounded to 102, giving #666666.
    /// </summary>
    private static string Mix(string from, string to, float fraction) =>
        "#"
        + Convert.ToHexString([
            .. Convert
                .FromHexString(from[1..])
                .Zip(Convert.FromHexString(to[1..]), (a, b) => (byte)MathF.Round(float.Lerp(a, b, fraction))),
        ]);
}
