/*
 * Shows places at two scales: Look stages a fight in one arena and stops at a moment when shots
 * fly both ways, while Dungeon generates a few joined rooms and frames them whole. BareTile turns
 * a room plan into an entity for the generator, and Passage builds what stands between two rooms,
 * with the caller choosing what closes each end.
 */
namespace Korvan.Tools;

/// <summary>The look of the places.</summary>
public static class PlaceScenarios
{
    /// <summary>A fight in full swing: the picture that all art is judged beside.</summary>
    [Scenario("look")]
    public static void Look(Host host)
    {
        var arena = host.StartArena(0, "fight-cistern");
        // The pilot cannot be hurt, so the wait below may last as long as it needs.
        arena.Player._sc_piloteHealth.invincibilityStar = true;
        host.MovePlayer(arena.At(new(-16, -2)));
        LootScenarios.Give(crebuks: 248, scrap: 12);
        _Sc_CharaHealthOpti[] enemies =
        [
            arena.AddEnemy(Roster.Kiln, new(34, 2)),
            .. new[] { new Vector2(26, 18), new Vector2(46, -10) }.Select(place =>
                arena.AddEnemy(Roster.Cantor, place)
            ),
        ];
        host.Seconds(1);

        // The first entry is the kiln, nearest in height to the pilot; the two cantors only add to
        // the fight.
        var target = enemies[0];
        host.Input.Press("Attack");
        // The condition does work as well: each check aims again from the gun to the target, so
        // the shots follow it as it moves. It ends once the target has lost health and at least
        // two objects tagged as enemy damage exist.
        host.Until(() =>
        {
            host.PointAt(target.Position - arena.Player.Gun.Position);
            return target.currentHealth < target.MaxHealth && Scene.AllByTag(Tags.EnnemyDamage).Count > 1;
        });
    }

    /// <summary>A few generated rooms from afar, to show how passages, gates and secret walls join them.</summary>
    [Scenario("dungeon")]
    public static DungeonLayout Dungeon(Host host)
    {
        BiomeKit kit = BiomeKit.Court;
        TileKind[] Tiles(RoomKind kind) =>
            [.. RoomPlans.Of(kit, kind).Select(plan => new TileKind(plan.Map, tile => BareTile(plan, tile)))];

        var generator = host.Spawn(new DungeonGenerator { LimitsCentre = new(150, 100), LimitsSize = new(460, 320) });
        // A start, three fights and a boss make the main path, and secret rooms branch off the
        // fights. The boss and secret steps bring their own Door, and the flow's Door, with open
        // gates, serves the other joins.
        generator.Flow = new DungeonFlow
        {
            MainPath =
            [
                new(Tiles(RoomKind.Start)),
                new(Tiles(RoomKind.Fight), 3, 3) { HostsBranches = true },
                new(Tiles(RoomKind.Boss))
                {
                    Door = way => Passage(way, side => Gate.Build(kit, side, boss: true).Entity),
                },
            ],
            Branches =
            [
                new(
                    new FlowStep(Tiles(RoomKind.Secret))
                    {
                        Door = way => Passage(way, side => Gate.SecretWall(kit, side)),
                    }
                ),
            ],
            Door = way => Passage(way, OpenGate),
        };
        generator.Generate();
        // Generate may return before the layout is there, so the scenario waits until it is no
        // longer null.
        host.Until(() => generator.Layout != null);

        DungeonLayout layout = generator.Layout!;
        host.Spawn(new AmbientLight { Color = kit.Ambient });
        // Size is half the height in view, so the larger need is halved. For rooms 400 wide and
        // 180 high the width asks for 400 * 9 / 16 = 225, and the size is 112.5, which fits a 16:9
        // picture exactly.
        host.Spawn(
            new Camera { IsMain = true, Size = MathF.Max(layout.Bounds.Height, layout.Bounds.Width * 9 / 16) / 2 },
            layout.Bounds.Centre
        );
        host.Frames();
        return layout;

        Entity OpenGate(Side side)
        {
            Gate gate = Gate.Build(kit, side);
            gate.Openness = 1;
            return gate.Entity;
        }
    }

    private static Entity BareTile(RoomPlan plan, PlacedTile placed)
    {
        var tile = new Entity(plan.Name);
        // Scenery and solids are given the same open doorways, so that what looks open can also be
        // walked through.
        tile.AddChild(RoomScenery.Build(plan, placed.OpenDoorways));
        tile.AddChild(RoomSolids.Build(plan, placed.OpenDoorways));
        return tile;
    }

    private static Entity Passage(Connection way, Func<Side, Entity> end)
    {
        var door = new Entity("Door");
        // The door's origin is the middle of the passage, and each end is moved back against its
        // side's outward direction, towards its own room. With a length of 8, an exit facing (1,
        // 0) puts its end at (-4, 0) and an entry facing (-1, 0) at (4, 0).
        foreach (Side side in (Side[])[way.Exit.Side, way.Entry.Side])
            door.AddChild(end(side)).LocalPosition = -side.Outward() * way.Length / 2;
        return door;
    }
}
