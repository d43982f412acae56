namespace Korvan.Engine;

public sealed partial class RoomMap
{
    private const char WallGlyph = '#';
    private const char LowWallGlyph = '=';
    private const char HoleGlyph = '~';
    private const char FloorGlyph = '.';
    private const char DoorwayGlyph = 'D';
    private const string DoorsSetting = "doors";

    /// <summary>Reads "key: value" lines and then the grid. Blank lines and lines that start with "//" are skipped.</summary>
    /// <param name="markers">The characters that the grid may hold besides terrain.</param>
    /// <exception cref="FormatException">The message starts with the file and the line.</exception>
    public static RoomMap Parse(string file, string text, string markers)
    {
        var lines = new Queue<(int Number, string Text)>(
            text.Split('\n', StringSplitOptions.TrimEntries)
                .Select((line, index) => (Number: index + 1, Text: line))
                .Where(line => line.Text.Length > 0 && !line.Text.StartsWith("//", StringComparison.Ordinal))
        );
        var settings = TakeSettings(file, lines, out int doorsLine);
        if (lines.Count == 0)
            throw Error(file, text.Count('\n') + 1, "the map has no grid");

        int firstLine = lines.Peek().Number;
        var map = new RoomMap(file, settings, ReadGrid(file, lines, markers), firstLine);
        map.Doorways = map.ReadDoorways(doorsLine);
        return map;
    }

    private static Dictionary<string, string> TakeSettings(
        string file,
        Queue<(int Number, string Text)> lines,
        out int doorsLine
    )
    {
        var settings = new Dictionary<string, string>();
        doorsLine = 0;
        while (
            lines.TryPeek(out var line)
            && line.Text.Split(':', 2, StringSplitOptions.TrimEntries) is [var key, var value]
        )
        {
            lines.Dequeue();
            if (!settings.TryAdd(key, value))
                throw Error(file, line.Number, $"'{key}' is set twice");
            if (key == DoorsSetting)
                doorsLine = line.Number;
        }
        return settings;
    }

    private static string[] ReadGrid(string file, Queue<(int Number, string Text)> lines, string markers)
    {
        string legend = markers + WallGlyph + LowWallGlyph + HoleGlyph + FloorGlyph + DoorwayGlyph;
        var (firstLine, firstRow) = lines.Peek();
        var rows = new List<string>();
        foreach (var (number, row) in lines)
        {
            if (number != firstLine + rows.Count)
                throw Error(file, number, "the grid is interrupted above this row");
            if (row.Length != firstRow.Length)
                throw Error(file, number, $"the row is {row.Length} cells wide, the first is {firstRow.Length}");
            if (row.AsSpan().IndexOfAnyExcept(legend) is >= 0 and var unknown)
                throw Error(file, number, $"'{row[unknown]}' is not in the legend");
            rows.Add(row);
        }
        return [.. rows];
    }

    private static FormatException Error(string file, int line, string message) => new($"{file}:{line}: {message}");

    private Doorway[] ReadDoorways(int line)
    {
        if (!Settings.TryGetValue(DoorsSetting, out string? names))
            return [.. Sides.All.Select(FindDoorway).OfType<Doorway>()];
        if (names == "none")
            return [];

        return [.. names.Split(' ', StringSplitOptions.RemoveEmptyEntries).Distinct().Select(Named)];

        Doorway Named(string name)
        {
            if (!Enum.TryParse(name, ignoreCase: true, out Side side) || !Enum.IsDefined(side))
                throw Error(File, line, $"'{name}' is not a side");
            return FindDoorway(side) ?? throw Error(File, line, $"the {name} edge has no three floor cells in a row");
        }
    }

    /// <summary>At the side's doorway mark, or else in the middle of its longest stretch of floor.</summary>
    private Doorway? FindDoorway(Side side)
    {
        int length = side.IsNorthOrSouth() ? Columns : Rows;
        int run = 0,
            longest = Doorway.CellsWide - 1;
        Cell? middle = null;
        for (int i = 0; i < length; i++)
        {
            Cell cell = EdgeCell(side, i);
            if (this[cell] == DoorwayGlyph)
            {
                if (
                    TerrainAt(EdgeCell(side, i - 1)) != Terrain.Floor
                    || TerrainAt(EdgeCell(side, i + 1)) != Terrain.Floor
                )
                    throw Error(File, firstLine + cell.Row, "a doorway needs floor on both sides");
                middle = cell;
                break;
            }

            run = TerrainAt(cell) == Terrain.Floor ? run + 1 : 0;
            if (run > longest)
                (longest, middle) = (run, EdgeCell(side, i - run / 2));
        }
        return middle is { } found ? new Doorway(side, found, CentreOf(found) + side.Outward() * (CellSize / 2)) : null;
    }

    private Cell EdgeCell(Side side, int index) =>
        side switch
        {
            Side.North => new Cell(index, 0),
            Side.East => new Cell(Columns - 1, index),
            Side.South => new Cell(index, Rows - 1),
            _ => new Cell(0, index),
        };
}
