namespace Korvan.Engine;

/// <summary>A* over a ground map, eight ways without cutting corners, then pulled straight. Its buffers serve every search.</summary>
internal sealed class PathFinder(GroundMap map)
{
    /// <summary>Several rooms' worth of cells. A goal out of reach would otherwise flood the whole dungeon.</summary>
    private const int MostCellsSearched = 4000;

    private const float Diagonal = 1.4142135f;

    private readonly Node[] nodes = new Node[map.Width * map.Height];
    private readonly PriorityQueue<int, float> frontier = new(1024);
    private readonly List<Vector2> trail = new(256);
    private int search;

    public bool Find(Vector2 from, Vector2 to, bool flying, List<Vector2> corners)
    {
        corners.Clear();
        if (!map.Holds(from))
        {
            corners.Add(to);
            return true;
        }

        Vector2 start = map.NearestOpen(from, flying),
            goal = map.NearestOpen(to, flying);
        if (map.Holds(goal) && map.IsLaneFree(start, goal, flying))
        {
            corners.Add(goal);
            return goal == to;
        }

        var (goalX, goalY) = map.CellOf(goal);
        int last = Search(
            map.CellOf(start),
            Math.Clamp(goalX, 0, map.Width - 1),
            Math.Clamp(goalY, 0, map.Height - 1),
            flying
        );
        var (lastY, lastX) = Math.DivRem(last, map.Width);
        bool reached = (lastX, lastY) == (goalX, goalY);
        trail.Clear();
        trail.Add(reached ? goal : map.ClampInto(lastX, lastY, goal));
        for (int cell = last; cell >= 0; cell = nodes[cell].CameFrom)
            trail.Add(map.CentreOf(cell % map.Width, cell / map.Width));
        PullStraight(start, flying, corners);
        return reached && goal == to;
    }

    /// <summary>Returns the goal's cell, or failing that the nearest to it that was reached.</summary>
    private int Search((int X, int Y) start, int goalX, int goalY, bool flying)
    {
        search++;
        frontier.Clear();
        int nearest = start.Y * map.Width + start.X;
        float nearestLeft = float.PositiveInfinity;
        nodes[nearest] = new Node { Search = search, CameFrom = -1 };
        frontier.Enqueue(nearest, 0);
        for (int searched = 0; searched < MostCellsSearched && frontier.TryDequeue(out int cell, out _); )
        {
            if (nodes[cell].Closed)
                continue;
            nodes[cell].Closed = true;
            searched++;
            var (y, x) = Math.DivRem(cell, map.Width);
            float left = Estimate(goalX - x, goalY - y);
            if (left == 0)
                return cell;
            if (left < nearestLeft)
                (nearest, nearestLeft) = (cell, left);

            for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
                if (CanStep(x, y, dx, dy, flying))
                    Step(cell, dx, dy, goalX - x, goalY - y);
        }
        return nearest;
    }

    /// <summary>A slanted step needs both cells beside it open as well, or it would cut a corner.</summary>
    private bool CanStep(int x, int y, int dx, int dy, bool flying) =>
        map.IsOpen(x + dx, y + dy, flying)
        && (dx == 0 || dy == 0 || (map.IsOpen(x + dx, y, flying) && map.IsOpen(x, y + dy, flying)));

    /// <summary>Queues a cell's neighbour, unless a way to it is known that is no longer.</summary>
    private void Step(int cell, int dx, int dy, int toGoalX, int toGoalY)
    {
        int neighbour = cell + dy * map.Width + dx;
        float cost = nodes[cell].Cost + (dx != 0 && dy != 0 ? Diagonal : 1);
        ref Node next = ref nodes[neighbour];
        if (next.Search == search && (next.Closed || next.Cost <= cost))
            return;
        next = new Node
        {
            Search = search,
            Cost = cost,
            CameFrom = cell,
        };
        frontier.Enqueue(neighbour, cost + Estimate(toGoalX - dx, toGoalY - dy));
    }

    /// <summary>Keeps of the trail, which runs from the goal backwards, only the points where the way must turn.</summary>
    private void PullStraight(Vector2 from, bool flying, List<Vector2> corners)
    {
        for (int i = trail.Count - 1; i >= 0; i--)
        {
            if (i > 0 && map.IsLaneFree(from, trail[i - 1], flying))
                continue;
            from = trail[i];
            corners.Add(from);
        }
    }

    /// <summary>The length of the way over open ground, a hair too long so that ties go to the cell nearer the goal.</summary>
    private static float Estimate(int dx, int dy)
    {
        const float TieBreak = 1.001f;
        (dx, dy) = (Math.Abs(dx), Math.Abs(dy));
        return (Math.Max(dx, dy) + (Diagonal - 1) * Math.Min(dx, dy)) * TieBreak;
    }

    /// <summary>What a search knows of a cell. It counts only while <see cref="Search"/> is the current one.</summary>
    private struct Node
    {
        public int Search,
            CameFrom;
        public float Cost;
        public bool Closed;
    }
}
