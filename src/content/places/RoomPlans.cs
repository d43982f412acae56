namespace Korvan.Content;

/// <summary>The maps under assets/rooms, by names such as "court/fight-cloister".</summary>
public static class RoomPlans
{
    private const string Folder = "rooms";
    private const string Extension = ".txt";

    private static readonly string Legend = string.Concat(Enum.GetValues<Marker>().Select(marker => (char)marker));

    public static IEnumerable<string> Names =>
        Assets.List(Folder, "*" + Extension).Select(path => path[(Folder.Length + 1)..^Extension.Length]);

    /// <summary>A biome's rooms of one kind, in the order of their names.</summary>
    public static IReadOnlyList<RoomPlan> Of(BiomeKit kit, RoomKind kind) =>
        [
            .. Names
                .Where(name => name.StartsWith($"{kit.Name}/{kind}", StringComparison.OrdinalIgnoreCase))
                .Select(Load),
        ];

    /// <exception cref="FormatException">The map is missing or malformed; the message says where.</exception>
    public static RoomPlan Load(string name) =>
        Parse(
            name,
            Assets.ReadText(FileOf(name)) ?? throw new FormatException($"{FileOf(name)}: there is no such map")
        );

    /// <inheritdoc cref="Load"/>
    public static RoomPlan Parse(string name, string text)
    {
        string[] words = name.Split('/', '-');
        BiomeKit? kit = BiomeKit.All.FirstOrDefault(kit => kit.Name == words[0]);
        if (kit is null || words.Length < 2 || !Enum.TryParse(words[1], ignoreCase: true, out RoomKind kind))
            throw new FormatException($"{FileOf(name)}: a map is named BIOME/KIND or BIOME/KIND-WORD");
        return new RoomPlan(name, kit, kind, RoomMap.Parse(FileOf(name), text, Legend));
    }

    private static string FileOf(string name) => $"{Folder}/{name}{Extension}";
}
