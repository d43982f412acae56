using System.Collections.Concurrent;

namespace Korvan.Engine;

/// <summary>The pictures under assets/art. They never change, so all worlds and threads share them.</summary>
public static class Art
{
    public const string Folder = "art";

    /// <summary>How many SVG units make one world unit.</summary>
    public const float UnitsPerWorldUnit = 20;

    private const string Extension = ".svg";
    private const string MarkerSvg = """<svg viewBox="-30 -30 60 60"/>""";

    private static readonly ConcurrentDictionary<string, ArtSheet> Sheets = new();
    private static readonly ConcurrentDictionary<string, Sprite> Sprites = new();
    private static readonly ArtSheet MarkerSheet = Parse("missing", MarkerSvg);

    /// <summary>A plain white square, one unit wide and centred, to be tinted and stretched.</summary>
    public static Sprite White { get; } = new("white", new Rect(-0.5f, -0.5f, 1, 1));

    /// <summary>
    /// A soft white disc, one unit wide and centred. It is computed, which costs far less than reading a picture, and is
    /// drawn behind all else in its layer, so that any number of them make one batch.
    /// </summary>
    public static Sprite Halo { get; } = new("halo", White.Bounds);

    /// <summary>The marker that stands in for a picture that is missing or malformed.</summary>
    public static Sprite Missing => MarkerSheet.Sprite;

    /// <summary>The path of every picture file, in order.</summary>
    public static IEnumerable<string> Paths =>
        Assets.List(Folder, "*" + Extension).Select(file => file[(Folder.Length + 1)..^Extension.Length]);

    /// <summary>A whole picture ("props/urn") or a part ("creatures/cantor#mask"). A bad name logs and gives the marker.</summary>
    public static Sprite Sprite(string name)
    {
        if (Sprites.TryGetValue(name, out var known))
            return known;

        var (path, partId) = Split(name);
        var sheet = Sheet(path);
        if (sheet == MarkerSheet)
            return Missing;
        if ((partId == null ? sheet.Sprite : sheet.FindPart(partId)?.Sprite) is { } sprite)
            return Sprites[name] = sprite;

        ReportOnce(name, $"The picture '{path}' has no part '{partId}'.");
        return Missing;
    }

    /// <summary>Lets a sprite that has no file of its own be asked for by its name. The first of a name stays.</summary>
    public static void Define(Sprite sprite) => Sprites.TryAdd(sprite.Name, sprite);

    /// <summary>A picture with its parts. A missing or malformed one logs and gives the marker, which has none.</summary>
    public static ArtSheet Sheet(string path)
    {
        try
        {
            return Load(path);
        }
        catch (ArtException error)
        {
            ReportOnce(path, error.Message);
            return MarkerSheet;
        }
    }

    /// <summary>Like <see cref="Sheet"/>, for callers that handle faults themselves.</summary>
    /// <exception cref="ArtException">The picture is missing or malformed.</exception>
    public static ArtSheet Load(string path) => Sheets.GetOrAdd(path, static path => new ArtSheet(path, Source(path)));

    /// <summary>Whether a picture or part of this name is there, without logging if it is not.</summary>
    public static bool Exists(string name)
    {
        if (Sprites.ContainsKey(name))
            return true;
        var (path, partId) = Split(name);
        return (Sheets.ContainsKey(path) || Read(path) != null)
            && (partId == null || Sheet(path).FindPart(partId) != null);
    }

    /// <summary>Reads a picture's XML afresh.</summary>
    public static ArtSource Source(string path) => ArtSource.Load(path, Read);

    /// <summary>Describes a picture that is given as text. It has sizes and parts, but draws as the marker.</summary>
    public static ArtSheet Parse(string path, string svg) =>
        new(path, ArtSource.Load(path, other => other == path ? svg : Read(other)));

    private static string? Read(string path) => Assets.ReadText($"{Folder}/{path}{Extension}");

    private static (string Path, string? Part) Split(string name) =>
        name.IndexOf('#') is >= 0 and int mark ? (name[..mark], name[(mark + 1)..]) : (name, null);

    private static void ReportOnce(string name, string message)
    {
        if (!World.IsOpen || World.Service<DrawingService>().ReportedArt.Add(name))
            Log.Error(message);
    }
}
