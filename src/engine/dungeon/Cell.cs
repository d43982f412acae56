namespace Korvan.Engine;

/// <summary>A square of a room map, counted as the text is read: columns to the right, rows downwards.</summary>
public readonly record struct Cell(int Column, int Row)
{
    /// <summary>The cells from one corner to the other, both included, in reading order.</summary>
    public static IEnumerable<Cell> Block(Cell topLeft, Cell bottomRight)
    {
        for (int row = topLeft.Row; row <= bottomRight.Row; row++)
        for (int column = topLeft.Column; column <= bottomRight.Column; column++)
            yield return new Cell(column, row);
    }

    /// <summary>This cell and those within so many columns and rows of it.</summary>
    public IEnumerable<Cell> Around(int columns, int rows) => Block(Offset(-columns, -rows), Offset(columns, rows));

    public Cell Offset(int columns, int rows) => new(Column + columns, Row + rows);

    public Cell Towards(Side side, int steps = 1) =>
        side switch
        {
            Side.North => Offset(0, -steps),
            Side.East => Offset(steps, 0),
            Side.South => Offset(0, steps),
            _ => Offset(-steps, 0),
        };
}
