namespace Korvan.Engine;

/// <summary>A square of a room map, counted as the text is read: columns to the right, rows downwards.</summary>
public readonly record struct Cell(int Column, int Row)
{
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
