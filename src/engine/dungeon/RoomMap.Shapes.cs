namespace Korvan.Engine;

public sealed partial class RoomMap
{
    /// <summary>Covers the cells with a few rectangles that do not overlap.</summary>
    public IReadOnlyList<Rect> Rectangles(IEnumerable<Cell> cells)
    {
        var left = cells.ToHashSet();
        var rectangles = new List<Rect>();
        foreach (Cell first in left.OrderBy(cell => cell.Row).ThenBy(cell => cell.Column).ToArray())
        {
            if (!left.Contains(first))
                continue;

            Cell last = first;
            while (left.Contains(last.Towards(Side.East)))
                last = last.Towards(Side.East);
            while (Cell.Block(first with { Row = last.Row + 1 }, last.Towards(Side.South)).All(left.Contains))
                last = last.Towards(Side.South);

            left.ExceptWith(Cell.Block(first, last));
            rectangles.Add(Area(first, last));
        }
        return rectangles;
    }

    /// <summary>The corners of the room inside its outer walls, clockwise. Doorways are left outside.</summary>
    /// <param name="inset">How far from the walls it runs; less than a cell.</param>
    public Vector2[] Outline(float inset = 0)
    {
        var corners = new List<Vector2>();
        Cell start = Cells.First(IsInside),
            cell = start;
        Side wall = Side.North;
        do
        {
            // Walks along with the wall on its left hand.
            Side ahead = wall.Clockwise();
            Cell next = cell.Towards(ahead);
            Vector2 corner =
                CentreOf(cell) + (wall.Outward() + ahead.Outward()) * (CellSize / 2) - wall.Outward() * inset;
            if (!IsInside(next))
            {
                corners.Add(corner - ahead.Outward() * inset);
                wall = ahead;
            }
            else if (IsInside(next.Towards(wall)))
            {
                corners.Add(corner + ahead.Outward() * inset);
                (cell, wall) = (next.Towards(wall), ahead.Opposite());
            }
            else
            {
                cell = next;
            }
        } while (cell != start || wall != Side.North);
        return [.. corners];
    }

    private bool IsInside(Cell cell) => TerrainAt(cell) != Terrain.Wall;
}
