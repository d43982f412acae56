namespace Korvan.Game;

/// <summary>One text table: lines of a key and its translations, separated by "@", between a header and a last line.</summary>
public sealed class textDatas
{
    public const string Folder = "text";

    private static readonly Lazy<textDatas[]> Shipped = new(() =>
        [.. Assets.List(Folder, "*.txt").Select(path => new textDatas(path, Assets.ReadText(path)!))]
    );

    private readonly ILookup<string, string[]> linesByKey;

    public textDatas(string name, string languageDatas)
    {
        Name = name;
        datas = languageDatas.Split('\n');
        linesByKey = datas.Skip(1).SkipLast(1).Select(line => line.Split('@')).ToLookup(cells => cells[0]);
    }

    /// <summary>Every table that the game ships with.</summary>
    public static IReadOnlyList<textDatas> All => Shipped.Value;

    public string Name { get; }

    /// <summary>All lines, the header and the last one included.</summary>
    public IReadOnlyList<string> datas { get; }

    /// <summary>The cells of the first line, over all the tables, that has the key and a cell for the language.</summary>
    public static string[]? Find(IReadOnlyList<textDatas> tables, string key, int language)
    {
        for (var i = 0; i < tables.Count; i++)
            if (tables[i].linesByKey.Contains(key))
                foreach (var cells in tables[i].linesByKey[key])
                    if (cells.Length > language)
                        return cells;
        return null;
    }
}
