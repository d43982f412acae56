namespace Korvan.Engine;

/// <summary>A room as its text map draws it. The walls around it are implied, and its centre is the origin.</summary>
public sealed partial class RoomMap
{
    public const float CellSize = 5;

    private readonly string[] rows;
    private readonly int firstLine;

    private RoomMap(string file, Dictionary<string, string> settings, string[] rows, int firstLine)
    {
        File = file;
        Settings = settings;
        this.rows = rows;
        this.firstLine = firstLine;
    }

    public string File { get; }

    /// <summary>The "key: value" lines above the grid.</summary>
    public IReadOnlyDictionary<string, string> Settings { get; }

    /// <summary>At most one on each side.</summary>
    public IReadOnlyList<Doorway> Doorways { get; private set; } = [];

    public int Columns => rows[0].Length;
    public int Rows => rows.Length;
    public Vector2 Size => new Vector2(Columns, Rows) * CellSize;

    /// <summary>The room with the walls around it: the space that it takes in a dungeon.</summary>
    public Rect Footprint =>
        Area(
            new Cell(-WallCells(Side.West), -WallCells(Side.North)),
            new Cell(Columns - 1 + WallCells(Side.East), Rows - 1 + WallCells(Side.South))
        );

    /// <summary>Every cell, in reading order.</summary>
    public IEnumerable<Cell> Cells => Cell.Block(default, new Cell(Columns - 1, Rows - 1));

    /// <summary>The cell's character; everything outside the grid is wall.</summary>
    public char this[Cell cell] => Contains(cell) ? rows[cell.Row][cell.Column] : WallGlyph;

    /// <summary>How thick the implied wall is. The north one shows its face, and so needs more room.</summary>
    public static int WallCells(Side side) => side == Side.North ? 4 : 2;

    public bool Contains(Cell cell) => (uint)cell.Column < Columns && (uint)cell.Row < Rows;

    /// <summary>A marker stands on floor.</summary>
    public Terrain TerrainAt(Cell cell) =>
        this[cell] switch
        {
            WallGlyph => Terrain.Wall,
            LowWallGlyph => Terrain.LowWall,
            HoleGlyph => Terrain.Hole,
            _ => Terrain.Floor,
        };

    public Vector2 CentreOf(Cell cell) =>
        new Vector2(cell.Column - (Columns - 1) / 2f, (Rows - 1) / 2f - cell.Row) * CellSize;

    /// <summary>The rectangle that covers both cells and all between them.</summary>
    public Rect Area(Cell topLeft, Cell bottomRight) =>
        Rect.Between(CentreOf(topLeft), CentreOf(bottomRight)).Grown(CellSize / 2);

    /// <summary>"file:line", for a message about a cell.</summary>
    public string Locate(Cell cell) => $"{File}:{firstLine + Math.Clamp(cell.Row, 0, Rows - 1)}";
}
