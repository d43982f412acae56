namespace Korvan.Engine;

/// <summary>The cells of the path grid, and the questions that need no search.</summary>
internal sealed class GroundMap(Vector2 centre, int width, int height, float cellSize)
{
    /// <summary>How many cells away open ground is looked for.</summary>
    private const int FarthestRing = 32;

    /// <summary>The share of a cell by which a point that is put into it stays off its border.</summary>
    private const float Inset = 0.02f;

    private readonly Ground[] cells = new Ground[width * height];
    private readonly Vector2 corner = centre - new Vector2(width, height) * cellSize / 2;

    public int Width => width;
    public int Height => height;
    public Rect Bounds => new(corner, corner + new Vector2(width, height) * cellSize);

    public void Clear() => Array.Clear(cells);

    public void Stamp(in Outline shape, float clearance, Ground ground)
    {
        // Whatever the rounding, a block that ends on a cell's border leaves the cell open, and a line along it does not.
        clearance += shape.Filled ? -Outline.Skin : Outline.Skin;
        Rect area = shape.Bounds.Grown(clearance);
        var (left, bottom) = CellOf(area.Min);
        var (right, top) = CellOf(area.Max);
        for (int y = Math.Max(bottom, 0); y <= Math.Min(top, height - 1); y++)
        for (int x = Math.Max(left, 0); x <= Math.Min(right, width - 1); x++)
            if (cells[y * width + x] < ground && shape.IsWithin(CentreOf(x, y), clearance))
                cells[y * width + x] = ground;
    }

    public (int X, int Y) CellOf(Vector2 point)
    {
        Vector2 place = (point - corner) / cellSize;
        return ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
    }

    public Vector2 CentreOf(int x, int y) => corner + new Vector2(x + 0.5f, y + 0.5f) * cellSize;

    public bool Holds(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height;

    public bool Holds(Vector2 point)
    {
        var (x, y) = CellOf(point);
        return Holds(x, y);
    }

    /// <summary>Whether a cell is on the grid and can be stood on.</summary>
    public bool IsOpen(int x, int y, bool flying) =>
        Holds(x, y) && cells[y * width + x] <= (flying ? Ground.Hole : Ground.Open);

    public bool IsOpen(Vector2 point, bool flying)
    {
        var (x, y) = CellOf(point);
        return !Stops(x, y, flying);
    }

    public Vector2 NearestOpen(Vector2 point, bool flying)
    {
        var (column, row) = CellOf(point);
        if (!Stops(column, row, flying))
            return point;

        Vector2 best = point;
        float bestDistance = float.PositiveInfinity;
        for (int ring = 1; ring <= FarthestRing && (ring - 1) * cellSize < bestDistance; ring++)
        for (int y = -ring; y <= ring; y++)
        for (int x = -ring; x <= ring; x += Math.Abs(y) == ring ? 1 : 2 * ring)
        {
            if (!IsOpen(column + x, row + y, flying))
                continue;
            Vector2 candidate = ClampInto(column + x, row + y, point);
            float distance = Vector2.Distance(candidate, point);
            if (distance < bestDistance)
                (best, bestDistance) = (candidate, distance);
        }
        return best;
    }

    /// <summary>The point of a cell that is nearest to another point.</summary>
    public Vector2 ClampInto(int x, int y, Vector2 point)
    {
        Vector2 middle = CentreOf(x, y),
            half = new(cellSize * (0.5f - Inset));
        return Vector2.Clamp(point, middle - half, middle + half);
    }

    /// <summary>Walks every cell that a line crosses.</summary>
    public bool IsBlocked(Vector2 from, Vector2 to, bool flying)
    {
        if (!Bounds.Touches(Rect.Between(from, to)))
            return false;
        var (x, y) = CellOf(from);
        var (endX, endY) = CellOf(to);
        int stepX = endX > x ? 1 : -1,
            stepY = endY > y ? 1 : -1;
        Vector2 span = Vector2.Abs(to - from);
        Vector2 toBorder = Vector2.Abs(CentreOf(x, y) + new Vector2(stepX, stepY) * cellSize / 2 - from);
        while (!Stops(x, y, flying))
        {
            if (x == endX && y == endY)
                return false;
            if (y == endY || (x != endX && toBorder.X * span.Y < toBorder.Y * span.X))
                (x, toBorder.X) = (x + stepX, toBorder.X + cellSize);
            else
                (y, toBorder.Y) = (y + stepY, toBorder.Y + cellSize);
            if (!Holds(x, y) && !Bounds.Touches(Rect.Between(CentreOf(x, y), to)))
                return false;
        }
        return true;
    }

    /// <summary>Whether a lane nearly a cell wide is free, so that a body which follows it clears the corners.</summary>
    public bool IsLaneFree(Vector2 from, Vector2 to, bool flying)
    {
        if (from == to)
            return true;
        Vector2 along = Vector2.Normalize(to - from);
        Vector2 aside = new Vector2(-along.Y, along.X) * cellSize * (0.5f - Inset);
        return !IsBlocked(from, to, flying) && IsFlankFree(aside) && IsFlankFree(-aside);

        // An end that already stands against an obstacle is not held against the lane.
        bool IsFlankFree(Vector2 offset) =>
            !IsBlocked(
                IsOpen(from + offset, flying) ? from + offset : from,
                IsOpen(to + offset, flying) ? to + offset : to,
                flying
            );
    }

    private bool Stops(int x, int y, bool flying) => Holds(x, y) && !IsOpen(x, y, flying);
}
