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
        var settings = new Dictionary<string, string>();
        var rows = new List<string>();
        int number = 0,
            firstLine = 0,
            doorsLine = 0;
        foreach (string raw in text.Split('\n'))
        {
            number++;
            string line = raw.Trim();
            if (line.Length == 0 || line.StartsWith("//", StringComparison.Ordinal))
                continue;

            if (rows.Count == 0 && line.Split(':', 2, StringSplitOptions.TrimEntries) is [var key, var value])
            {
                if (!settings.TryAdd(key, value))
                    throw Error(file, number, $"'{key}' is set twice");
                if (key == DoorsSetting)
                    doorsLine = number;
                continue;
            }

            if (rows.Count == 0)
                firstLine = number;
            else if (number != firstLine + rows.Count)
                throw Error(file, number, "the grid is interrupted above this row");
            else if (line.Length != rows[0].Length)
                throw Error(file, number, $"the row is {line.Length} cells wide, the first is {rows[0].Length}");

            int unknown = line.AsSpan()
                .IndexOfAnyExcept(markers + WallGlyph + LowWallGlyph + HoleGlyph + FloorGlyph + DoorwayGlyph);
            if (unknown >= 0)
                throw Error(file, number, $"'{line[unknown]}' is not in the legend");
            rows.Add(line);
        }
        if (rows.Count == 0)
            throw Error(file, number, "the map has no grid");

        var map = new RoomMap(file, settings, [.. rows], firstLine);
        map.Doorways = map.ReadDoorways(doorsLine);
        return map;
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
