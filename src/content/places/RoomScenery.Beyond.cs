namespace Korvan.Content;

public sealed partial class RoomScenery
{
    /// <summary>How many cells from the walls the surroundings have faded into the dark.</summary>
    private const int BeyondReach = 7;

    private const int BeyondColumns = 3;
    private const int BeyondRows = 2;
    private const int BeyondPictures = 6;

    /// <summary>What lies outside the walls. It is drawn below all floors, since it reaches under the neighbours.</summary>
    private void Surround()
    {
        SpriteField beyond = Field(SortingLayer.Floor, order: -1);
        var spots =
            from cell in grid.Cells(BeyondReach)
            where cell.Row % BeyondRows == 0 && (cell.Column + cell.Row) % BeyondColumns == 0
            where !IsUnderNeighbour(cell)
            let depth = DepthOf(cell)
            where depth is > 0 and < BeyondReach
            orderby depth descending
            select (cell, depth);
        foreach ((Cell cell, int depth) in spots)
        {
            var pose = Pose(map.CentreOf(cell) + random.InDisc() * HalfCell, Chance(0.5f), random.Range(0.85f, 1.05f));
            Color haze = Void.WithAlpha((depth - 1f) / (BeyondReach - 1));
            beyond.Add(Any("beyond#mass", BeyondPictures), pose, Paint.Plain with { Flash = haze });
        }
    }

    /// <summary>In cells from the nearest floor or wall face, up to the reach.</summary>
    private int DepthOf(Cell cell)
    {
        int depth = 0;
        while (depth < BeyondReach && !cell.Around(depth, depth).Any(roomCells.Contains))
            depth++;
        return depth;
    }

    private bool IsUnderNeighbour(Cell cell) =>
        grid.Open.Any(doorway =>
        {
            Vector2 offset = map.CentreOf(cell) - doorway.Joint,
                outward = doorway.Side.Outward();
            return Vector2.Dot(offset, outward) > CellSize
                && MathF.Abs(Maths.Cross(offset, outward)) < 2 * Doorway.Width;
        });
}
