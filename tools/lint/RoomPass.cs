/*
 * Loads the room maps by name and runs six checks over each plan, joining their messages into one
 * sequence. The checks share no state, so their order decides only the order of the messages.
 * Their loops run as the caller enumerates. A map that cannot be parsed yields its parse error
 * instead, and the next map follows.
 */
namespace Korvan.Tools;

/// <summary>Checks that each room map can be read, drawn and played: all that it marks can be walked to.</summary>
public sealed class RoomPass : ILintPass
{
    /// <summary>A wall needs this many rows for its face and cap.</summary>
    private const int LeastWallRows = 3;

    /// <summary>
    /// InLineWithFires looks for these near a brazier; a marker that is not listed may stand there
    /// unreported.
    /// </summary>
    private static readonly Marker[] TallThings =
    [
        Marker.Column,
        Marker.Statue,
        Marker.Landmark,
        Marker.Chest,
        Marker.Speaker,
        Marker.ShopSlot,
        Marker.SetPiece,
        Marker.AbsorbingCrystal,
        Marker.SweepingTurret,
        Marker.TurretNorth,
        Marker.TurretEast,
        Marker.TurretSouth,
        Marker.TurretWest,
    ];

    public IEnumerable<string> Problems() => RoomPlans.Names.SelectMany(ProblemsOf);

    public static IEnumerable<string> ProblemsOf(RoomPlan plan) =>
        Unreachable(plan)
            .Concat(ThinWalls(plan.Map))
            .Concat(BlockedTracks(plan))
            .Concat(InLineWithFires(plan))
            .Concat(StatuesInTheOpen(plan))
            .Concat(MissingMarkers(plan));

    /// <summary>
    /// The catch serves the loading. The loops of the checks are deferred until after this method
    /// has returned, so an exception in one of them reaches whoever enumerates.
    /// </summary>
    private static IEnumerable<string> ProblemsOf(string name)
    {
        try
        {
            return ProblemsOf(RoomPlans.Load(name));
        }
        catch (FormatException error)
        {
            return [error.Message];
        }
    }

    /// <summary>Floods the room from its middle with a walker two cells square, which is as narrow as a way may be.</summary>
    private static HashSet<Cell> Reached(RoomPlan plan)
    {
        static IEnumerable<Cell> Under(Cell walker) => Cell.Block(walker, walker.Offset(1, 1));
        bool Fits(Cell walker) => Under(walker).All(plan.IsWalkable);

        RoomMap map = plan.Map;
        var visited = new HashSet<Cell>();
        // Only one start is queued, the fitting block nearest the map's origin. If none fits, the
        // result is empty and all that must be reached is reported.
        var frontier = new Queue<Cell>(
            map.Cells.Where(Fits).OrderBy(cell => map.CentreOf(cell).LengthSquared()).Take(1)
        );
        // Neighbours are queued untested and judged when taken out: Fits stops the flood at
        // obstacles, and visited.Add keeps it from going round for ever.
        while (frontier.TryDequeue(out Cell walker))
            if (Fits(walker) && visited.Add(walker))
                foreach (Side side in Sides.All)
                    frontier.Enqueue(walker.Towards(side));
        // Visited holds one corner of each walker, so the whole two by two block is added here;
        // otherwise the far row and column of an open area would count as cut off.
        return [.. visited.SelectMany(Under)];
    }

    private static IEnumerable<string> Unreachable(RoomPlan plan)
    {
        RoomMap map = plan.Map;
        var reached = Reached(plan);
        bool MustBeReached(Cell cell) =>
            plan.IsWalkable(cell) && !plan.IsBare(cell) && (Marker)map[cell] != Marker.Breakable;
        // Range takes a start and a count, so a width of 3 would test steps -1, 0 and 1 across the
        // doorway. Each of these cells must be both reached and bare.
        bool IsClear(Doorway doorway) =>
            Enumerable
                .Range(-1, Doorway.CellsWide)
                .Select(step => doorway.Cell.Towards(doorway.Side.Clockwise(), step))
                .All(cell => reached.Contains(cell) && plan.IsBare(cell));

        foreach (Cell cell in map.Cells.Where(MustBeReached).Except(reached))
            yield return $"{map.Locate(cell)}: the '{map[cell]}' in column {cell.Column + 1} cannot be reached";
        foreach (Doorway doorway in map.Doorways.Where(doorway => !IsClear(doorway)))
            yield return $"{map.Locate(doorway.Cell)}: the {doorway.Side} doorway is blocked or cut off";
    }

    /// <summary>
    /// Starts at each wall cell without wall to its south and tests it and the two cells north of
    /// it. A wall two rows deep is reported, as the third cell is not wall; three rows pass.
    /// </summary>
    private static IEnumerable<string> ThinWalls(RoomMap map) =>
        from foot in map.Cells
        where map.TerrainAt(foot) == Terrain.Wall && map.TerrainAt(foot.Towards(Side.South)) != Terrain.Wall
        where
            Cell.Block(foot.Towards(Side.North, LeastWallRows - 1), foot)
                .Any(cell => map.TerrainAt(cell) != Terrain.Wall)
        select $"{map.Locate(foot)}: a wall needs {LeastWallRows} rows; use a low wall";

    private static IEnumerable<string> BlockedTracks(RoomPlan plan)
    {
        foreach (Marker marker in (Marker[])[Marker.FirstTrack, Marker.SecondTrack])
        {
            IReadOnlyList<Vector2> stops = plan.Track(marker);
            // The modulo closes the round: three stops give the legs 0-1, 1-2 and 2-0. With no
            // stops there are no legs, and nothing is reported.
            IEnumerable<Rect> legs = stops.Select((stop, i) => Rect.Between(stop, stops[(i + 1) % stops.Count]));
            if (
                stops.Count == 1
                || plan.Map.Cells.Any(cell =>
                    !plan.IsWalkable(cell) && legs.Any(leg => leg.Contains(plan.Map.CentreOf(cell)))
                )
            )
                yield return $"{plan.Map.File}: the patrol '{(char)marker}' needs two stops or more and a clear track";
        }
    }

    /// <summary>A tall thing close behind or before a brazier would seem to burn, or to be one with it.</summary>
    private static IEnumerable<string> InLineWithFires(RoomPlan plan)
    {
        const int FlameRows = 2;
        return from fire in plan.Map.Cells
            where (Marker)plan.Map[fire] == Marker.Brazier
            from near in fire.Around(0, FlameRows)
            where TallThings.Contains((Marker)plan.Map[near])
            select $"{plan.Map.Locate(fire)}: the brazier in column {fire.Column + 1} is in line with the '{plan.Map[near]}'";
    }

    /// <summary>The ground behind a piece is closed as far up as its picture reaches, which for a statue is to the wall.</summary>
    private static IEnumerable<string> StatuesInTheOpen(RoomPlan plan)
    {
        const int StatueRows = 3;
        // One wall cell within three rows to the north is enough: a wall three rows up passes, one
        // that begins four rows up is reported.
        return from statue in plan.Map.Cells
            where (Marker)plan.Map[statue] == Marker.Statue
            where
                Enumerable
                    .Range(1, StatueRows)
                    .All(rows => plan.Map.TerrainAt(statue.Towards(Side.North, rows)) != Terrain.Wall)
            select $"{plan.Map.Locate(statue)}: a statue needs a wall behind it; use a column or a landmark";
    }

    private static IEnumerable<string> MissingMarkers(RoomPlan plan)
    {
        // Kinds not listed fall to the last arm and need a set piece. Each missing marker gets its
        // own line, so a boss room can yield two.
        Marker[] needed = plan.Kind switch
        {
            RoomKind.Start or RoomKind.Tutorial => [Marker.Arrival],
            RoomKind.Fight => [Marker.Wave0],
            RoomKind.Shop => [Marker.ShopSlot],
            RoomKind.Treasure or RoomKind.Secret => [Marker.Chest],
            RoomKind.MiniBoss => [Marker.Boss],
            RoomKind.Boss => [Marker.Boss, Marker.Portal],
            RoomKind.Reward => [Marker.Arrival, Marker.Lift, Marker.Gate],
            _ => [Marker.SetPiece],
        };
        foreach (Marker marker in needed.Where(marker => plan[marker].Count == 0))
            yield return $"{plan.Map.File}: a {plan.Kind} room needs a '{(char)marker}'";

        // Without Inlays the right side is null, which differs from any number, so marks without
        // pictures are reported. Without marks, the pictures are not counted.
        if (plan[Marker.Inlay].Count is > 0 and var marks && marks != plan.Inlays?.Count)
            yield return $"{plan.Map.File}: the 'floor:' line needs one picture for each '*'";
        if (plan.Spawners(4).Count > 0 && plan.Spawners(3).Count == 0)
            yield return $"{plan.Map.File}: without a wave 3, the extra wave 4 would always be fought";
    }
}
