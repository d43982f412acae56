namespace Korvan.Engine;

/// <summary>One attempt at a layout: grows each path tile by tile, and backs up when it is stuck.</summary>
internal sealed class DungeonPlanner(Rect limits, bool allowRepeats, RandomSource random)
{
    /// <summary>A hopeless attempt is cheaper to abandon than to search to the end.</summary>
    private const int MaxPlacements = 400;

    private readonly List<PlacedTile> tiles = [];
    private readonly List<Connection> connections = [];
    private int placements;

    public DungeonLayout? Plan(DungeonFlow flow)
    {
        if (!Grow(last: null, Unroll(flow.MainPath)) || tiles.Count == 0)
            return null;
        foreach (PlacedTile tile in tiles)
            tile.OnMainPath = true;
        AssignDepths(0);

        PlacedTile[] hosts = [.. tiles.Where(tile => tile.Step.HostsBranches)];
        foreach (FlowBranch branch in flow.Branches)
            for (int i = 0; i < branch.Min; i++)
                if (!AddBranch(branch, hosts))
                    return null;

        // The optional ones come last, so that they never take the place of a required one.
        foreach (FlowBranch branch in flow.Branches)
            for (
                int extra = random.Range(0, Math.Max(0, branch.Max - branch.Min) + 1);
                extra > 0 && tiles.Count < flow.TileBudget;
                extra--
            )
                AddBranch(branch, hosts);

        return new DungeonLayout(tiles, connections);
    }

    private bool AddBranch(FlowBranch branch, PlacedTile[] hosts)
    {
        int first = tiles.Count;
        FlowStep[] steps = Unroll(branch.Steps);
        IEnumerable<PlacedTile> inRange = hosts.Where(host =>
            host.Depth >= branch.Depths.From && host.Depth <= branch.Depths.To
        );
        PlacedTile[] inOrder = [.. Shuffled(inRange).OrderBy(host => host.Joined.Count)];

        // Each room is tried on every host before the next is drawn, or small rooms would crowd out large ones.
        if (steps.Length > 0 && !Drawn(steps[0]).Any(kind => inOrder.Any(host => Grow(host, steps, kind))))
            return false;
        AssignDepths(first);
        return true;
    }

    /// <summary>One entry for each tile to place.</summary>
    private FlowStep[] Unroll(IEnumerable<FlowStep> steps) =>
        [
            .. steps.SelectMany(step =>
                Enumerable.Repeat(step, random.Range(step.Min, Math.Max(step.Min, step.Max) + 1))
            ),
        ];

    private bool Grow(PlacedTile? last, ReadOnlySpan<FlowStep> steps, TileKind? first = null)
    {
        if (steps.IsEmpty)
            return true;

        foreach (
            (PlacedTile tile, Connection? connection) in Candidates(
                last,
                steps[0],
                first is null ? Drawn(steps[0]) : [first]
            )
        )
        {
            if (!Fits(tile.Bounds))
                continue;
            if (++placements > MaxPlacements)
                return false;

            Place(tile, connection);
            if (Grow(tile, steps[1..]))
                return true;
            Remove(tile, connection);
        }
        return false;
    }

    private IEnumerable<(PlacedTile, Connection?)> Candidates(
        PlacedTile? last,
        FlowStep step,
        IEnumerable<TileKind> kinds
    )
    {
        foreach (TileKind kind in kinds)
        {
            if (!allowRepeats && TimesUsed(kind) > 0)
                continue;
            if (last is null)
            {
                yield return (new PlacedTile(kind, step, Vector2.Zero), null);
                continue;
            }

            foreach (Doorway exit in Shuffled(last.Map.Doorways.Except(last.Joined)))
            foreach (Doorway entry in kind.Map.Doorways.Where(doorway => doorway.Side == exit.Side.Opposite()))
            {
                var tile = new PlacedTile(kind, step, last.Position + exit.Joint - entry.Joint);
                yield return (tile, new Connection(last, exit, tile, entry));
            }
        }
    }

    private IEnumerable<TileKind> Drawn(FlowStep step) => Shuffled(step.Tiles).OrderBy(TimesUsed);

    private int TimesUsed(TileKind kind) => tiles.Count(tile => tile.Kind == kind);

    private bool Fits(Rect bounds) => limits.Contains(bounds) && !tiles.Any(tile => tile.Bounds.Overlaps(bounds));

    private void Place(PlacedTile tile, Connection? connection)
    {
        tiles.Add(tile);
        if (connection is null)
            return;
        connections.Add(connection);
        connection.From.Joined.Add(connection.Exit);
        tile.Joined.Add(connection.Entry);
    }

    private void Remove(PlacedTile tile, Connection? connection)
    {
        tiles.Remove(tile);
        if (connection is null)
            return;
        connections.Remove(connection);
        connection.From.Joined.Remove(connection.Exit);
    }

    private void AssignDepths(int first)
    {
        for (int i = first; i < tiles.Count; i++)
            tiles[i].Depth = (i - first) / (float)Math.Max(1, tiles.Count - 1 - first);
    }

    private T[] Shuffled<T>(IEnumerable<T> items)
    {
        T[] copy = [.. items];
        random.Shuffle(copy);
        return copy;
    }
}
