/*
 * Checks dungeons for a single start, reachable contents and variety of maps, and how spawners and
 * loading tiles behave. The reach test loads a run per seed, opens what could bar the way, scans
 * the path grid and floods outward from the origin; spawners, teleporters, doors and chests must
 * then lie in the flooded cells. The variety test only plans layouts and loads none of them.
 */
namespace Korvan.Tests;

/// <summary>The dungeons of real runs.</summary>
public sealed class BiomeDungeonTests
{
    /// <summary>Finer than the path grid, so that no wall is stepped over.</summary>
    private const float Stride = 2;

    public static TheoryData<int> Biomes => [0, 1, 2, 3];

    /// <summary>A few seeds as a rule; the variable asks for a wider sweep.</summary>
    private static int Seeds =>
        int.TryParse(Environment.GetEnvironmentVariable("KORVAN_DUNGEON_SEEDS"), out int seeds) ? seeds : 3;

    [Theory]
    [MemberData(nameof(Biomes))]
    public void RunStartsOnceAndEverythingCanBeReached(int biome)
    {
        for (int seed = 1; seed <= Seeds; seed++)
        {
            using var host = new Host(seed);
            host.LoadBiome(biome);
            int starts = 0;
            // The flag is cleared on each tick after it is counted, so a run that starts a second
            // time raises starts to 2.
            host.Ticked += () =>
            {
                starts += _Sc_roundManager.instance.gameHasStarted ? 1 : 0;
                _Sc_roundManager.instance.gameHasStarted = false;
            };
            host.Seconds(2);
            Assert.Equal(1, starts);

            var rooms = Scene.All<_Sc_TriggerSalleEnemies>();
            Assert.InRange(rooms.Count, 10, 14);
            Assert.All(rooms, room => Assert.Equal(room.spawners.Count, room.enemyTable.Sum(wave => wave.enemyCount)));
            // Open doorways and doors are compared tile by tile: at most one open doorway may lack
            // a door, and no tile may have more doors than open doorways.
            Assert.All(
                Scene.AllByTag(Tags.Room),
                tile =>
                    Assert.InRange(tile.Require<DungeonTile>().Placement.OpenDoorways.Count - DoorsOf(tile).Count, 0, 1)
            );
            AssertReachable(rooms, seed);
        }
    }

    [Theory]
    [MemberData(nameof(Biomes))]
    public void EveryMapOfABiomeIsMetOftenEnough(int biome)
    {
        const int Dungeons = 300;
        using var host = new Host();
        host.StartRun(biome: biome);
        var generator = _Sc_setDungeonBounds.instance.m_Dungeon;

        // A dungeon grows towards any of the four corners, and a room's doorways may suit only some.
        Rect Limits(int seed) =>
            Rect.Around(
                generator.LimitsCentre * new Vector2(seed % 2 * 2 - 1, generator.AllowRepeats || seed % 4 < 2 ? 1 : -1),
                generator.LimitsSize
            );

        // When repeats are not allowed, seeds 1 to 4 put the limits' centre at signs (+, +), (-,
        // -), (+, -) and (-, +); otherwise only the horizontal sign changes. The query is lazy and
        // stops at the 300th seed that yields a layout, out of 3000 at most. Distinct makes a map
        // count once per dungeon.
        var met = Enumerable
            .Range(1, 10 * Dungeons)
            .Select(seed => DungeonLayout.TryPlan(generator.Flow!, Limits(seed), generator.AllowRepeats, seed))
            .OfType<DungeonLayout>()
            .Take(Dungeons)
            .SelectMany(layout => layout.Tiles.Select(tile => tile.Map.File).Distinct())
            .ToLookup(file => file);

        var kinds = Enum.GetValues<RoomKind>().Except([RoomKind.Reward, RoomKind.Tutorial]);
        Assert.All(
            kinds.SelectMany(kind => RoomPlans.Of(BiomeKit.All[biome], kind)),
            plan =>
            {
                // Of 300 dungeons, a mini-boss map has to be in 100 and another map in 30.
                int least = Dungeons / (plan.Kind == RoomKind.MiniBoss ? 3 : 10);
                int count = met[plan.Map.File].Count();
                Assert.True(count >= least, $"{plan.Name} stands in {count} of {Dungeons} dungeons");
            }
        );
    }

    [Fact]
    public void EveryFightRoomHasEnemiesAndEveryTileItsContent()
    {
        using var host = new Host();
        foreach (var plan in RoomPlans.Names.Select(RoomPlans.Load).Where(plan => plan.Kind != RoomKind.Reward))
        {
            var room = Resources.Load<Template>(Tiles.AddressOf(plan))!.Build()[TileLayout.ContentRoom];
            if (plan.Kind is RoomKind.Fight or RoomKind.Boss)
                Assert.NotEmpty(room.GetAllInChildren<_Sc_InstantiateEnemyPrefab>(includeInactive: true));
        }
    }

    [Fact]
    public void TileDestroyedWhileLoadingDoesNotHoldUpTheRun()
    {
        using var host = new Host();
        host.LoadBiome();
        // Waits for tiles to register themselves, so that the run started next replaces a scene
        // whose tiles are still loading.
        host.Until(() => _Sc_GetTileDepth.Tiles.Count > 0);

        host.StartRun();

        Assert.Empty(_Sc_GetTileDepth.Tiles);
    }

    [Fact]
    public void SpawnerDrawsAgainWhenAKindsCapIsFull()
    {
        using var host = new Host();
        var arena = host.StartArena(0, "fight-hall", enter: false);
        var tile = arena.Room.Entity.Parent!.Require<_Sc_GetTileDepth>();
        string[] kinds = [.. Roster.Candidates().Take(3).Select(kind => kind.enemyName)];
        // The caps belong to the tile and are shared by the three spawners. Kind 0 is barred by
        // cantSpawnAnymore, so kinds 1 and 2, with room for one each, serve two spawners, kind 2
        // even though its curve is 0, and the third spawner gets nothing.
        tile.varaintesTable = [new(kinds[0], 9), new(kinds[1], 1), new(kinds[2], 1)];

        var placed = Enumerable
            .Range(0, 3)
            .Select(_ =>
            {
                var spawner = Room.AddSpawner(arena.Room.Entity, Vector2.Zero, 0, kind: null, Vector2.One);
                spawner.enemyTable =
                [
                    new(kinds[0], Curve.Constant(1)) { cantSpawnAnymore = true },
                    new(kinds[1], Curve.Constant(1)),
                    new(kinds[2], Curve.Constant(0)),
                ];
                spawner.GetData();
                return spawner.prefabToSpawn != null;
            })
            .ToList();

        Assert.Equal([true, true, false], placed);
        Assert.Equal([0, 1, 1], tile.varaintesTable.Select(cap => cap.currentNumbre));
    }

    private static List<Entity> DoorsOf(Entity tile) =>
        tile[TileLayout.Room].Require<_Sc_TriggerSalleEnemies>()._sc_salleDoorTrigger.doorList;

    private static void AssertReachable(List<_Sc_TriggerSalleEnemies> rooms, int seed)
    {
        var doors = Scene.All<_Sc_doorResize>();
        doors.ForEach(door => door.Entity[DoorLayout.Blocker].Active = false);
        Scene.All<_Sc_destroyWall>().ForEach(wall => wall.Entity.Active = false);
        ReachTests.OpenVaults();
        // The scan has to follow the openings, or the grid would still hold the blockers, walls
        // and vault gates as closed ground.
        PathGrid.Scan();

        Entity[] places =
        [
            .. rooms.SelectMany(room => room.spawners.Append(room.cheatTeleporter!)),
            .. doors.Select(door => door.Entity),
            .. Scene
                .All<_Sc_Chest>(includeInactive: true)
                .Select(chest => chest.Entity)
                .Where(chest => chest.GetInParents<DungeonTile>() != null),
        ];
        var reached = FloodFrom(Vector2.Zero);
        foreach (var place in places)
            Assert.True(
                reached.Contains(CellOf(PathGrid.NearestOpen(place.Position))),
                $"Seed {seed}: no way to {place.Path}"
            );
    }

    /// <summary>
    /// Cells are Stride wide and centred on its multiples: (4.6, -2.2) falls in cell (2, -1), which
    /// stands for the point (4, -2).
    /// </summary>
    private static (int X, int Y) CellOf(Vector2 point) =>
        (Maths.Round(point.X / Stride), Maths.Round(point.Y / Stride));

    /// <summary>The open ground that is joined to a point, and its rim.</summary>
    private static HashSet<(int X, int Y)> FloodFrom(Vector2 start)
    {
        var bounds = _Sc_setDungeonBounds.instance.m_Dungeon.Layout!.Bounds;
        HashSet<(int X, int Y)> reached = [CellOf(start)];
        var open = new Queue<(int X, int Y)>(reached);
        while (open.TryDequeue(out var cell))
            foreach (
                var (x, y) in (ReadOnlySpan<(int, int)>)
                    [(cell.X + 1, cell.Y), (cell.X - 1, cell.Y), (cell.X, cell.Y + 1), (cell.X, cell.Y - 1)]
            )
            {
                var point = new Vector2(x, y) * Stride;
                // Besides finding leaks, this bound ends the flood, which would otherwise have no
                // limit on open ground.
                Assert.True(bounds.Contains(point), "The ground leaks out of the dungeon");
                // Closed cells are added but not expanded, which makes the rim. Add is tested
                // first, so no cell is looked up in the grid twice.
                if (reached.Add((x, y)) && PathGrid.IsOpen(point))
                    open.Enqueue((x, y));
            }
        return reached;
    }
}
