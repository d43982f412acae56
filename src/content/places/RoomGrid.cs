namespace Korvan.Content;

/// <summary>A map with its outer walls in place and the passages of its open doorways cut through them.</summary>
internal sealed class RoomGrid(RoomMap map, IReadOnlyList<Doorway> open)
{
    /// <summary>How many cells of a wall, counted up from its foot, show its face and cap.</summary>
    public const int FaceCells = 3;

    public IReadOnlyList<Doorway> Open => open;

    /// <summary>The cells of the room's footprint and of a margin around it.</summary>
    public IEnumerable<Cell> Cells(int margin = 0) =>
        Cell.Block(
            new Cell(-RoomMap.WallCells(Side.West) - margin, -RoomMap.WallCells(Side.North) - margin),
            new Cell(
                map.Columns - 1 + RoomMap.WallCells(Side.East) + margin,
                map.Rows - 1 + RoomMap.WallCells(Side.South) + margin
            )
        );

    /// <summary>Passages count as running on for ever, so that no wall closes them where the neighbour begins.</summary>
    public bool IsPassage(Cell cell)
    {
        foreach (Doorway doorway in open)
        {
            Vector2 offset = map.CentreOf(cell) - doorway.Threshold,
                outward = doorway.Side.Outward();
            if (Vector2.Dot(offset, outward) > 0 && MathF.Abs(Maths.Cross(offset, outward)) < Doorway.Width / 2)
                return true;
        }
        return false;
    }

    public bool IsWall(Cell cell) => map.TerrainAt(cell) == Terrain.Wall && !IsPassage(cell);

    /// <summary>The lowest cell of a wall's face.</summary>
    public bool IsFoot(Cell cell) => IsWall(cell) && !IsWall(cell.Towards(Side.South));

    /// <summary>Wall that is seen from above, as opposed to a face.</summary>
    public bool IsTop(Cell cell) => Cell.Block(cell, cell.Towards(Side.South, FaceCells)).All(IsWall);

    public bool IsNearDoorway(Cell cell) => open.Any(doorway => doorway.Cell.Around(2, 2).Contains(cell));
}
