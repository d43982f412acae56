namespace Korvan.Content;

/// <summary>The shapes of the dungeons: four biomes and the tutorial.</summary>
public static class Flows
{
    public const string TutorialAddress = "Flows/tutorial";

    public static string AddressOf(BiomeKit kit) => $"Flows/{kit.Name}";

    /// <summary>Registers the flows, the contents of their tiles and the reward rooms.</summary>
    public static void Install()
    {
        foreach (var plan in RoomPlans.Names.Select(RoomPlans.Load))
            Resources.Register(
                Tiles.AddressOf(plan),
                plan.Kind == RoomKind.Reward ? RewardRooms.Of(plan) : Room.ContentOf(plan)
            );
        foreach (var kit in BiomeKit.All)
            Resources.Register(AddressOf(kit), kit == BiomeKit.Engine ? LastBiome(kit) : Biome(kit));
        Resources.Register(TutorialAddress, Tutorial());
    }

    /// <summary>A start room and one other, for trying that room out.</summary>
    public static DungeonFlow Arena(RoomPlan plan) =>
        new()
        {
            MainPath =
            [
                new(All(plan.Kit, RoomKind.Start)),
                new([Tiles.Of(plan)]) { Door = DoorInto(plan.Kit, plan.Kind) },
            ],
        };

    private static DungeonFlow Biome(BiomeKit kit)
    {
        // Of up to two tries, only one can place the biome's one mini-boss: it is tried in two dungeons of three.
        var miniBosses = IfFurnished(kit, RoomKind.MiniBoss, fewest: 0, most: 2);

        // A mini-boss takes the place of the seventh fight, which leaves room for it and for a third special room.
        var (mostFights, fewestSpecials) = miniBosses.Length > 0 ? (6, 3) : (7, 2);
        return new()
        {
            TileBudget = 14,
            MainPath =
            [
                Step(kit, RoomKind.Start),
                Step(kit, RoomKind.Fight, 6, mostFights) with
                {
                    HostsBranches = true,
                },
                Step(kit, RoomKind.Boss),
            ],
            Branches =
            [
                new(Step(kit, RoomKind.Treasure)) { Depths = (0, 0.6f) },
                new(Step(kit, RoomKind.Shop)) { Depths = (0.45f, 1) },
                .. IfFurnished(kit, RoomKind.Special, fewestSpecials, most: 3),
                .. miniBosses.Select(branch => branch with { Depths = (0.3f, 1) }),
                new(Step(kit, RoomKind.Secret)) { Min = 0 },
            ],
        };
    }

    /// <summary>Short, and guarded by mini-bosses.</summary>
    private static DungeonFlow LastBiome(BiomeKit kit)
    {
        var fights = Step(kit, RoomKind.Fight, 2, 2) with { HostsBranches = true };
        var guards = Furnished(kit, RoomKind.MiniBoss);
        var guard = guards with { Min = Math.Min(1, guards.Tiles.Count), Max = Math.Min(1, guards.Tiles.Count) };
        return new()
        {
            MainPath =
            [
                Step(kit, RoomKind.Start),
                fights,
                guard,
                fights,
                guard,
                fights with
                {
                    Min = 1,
                    Max = 1,
                },
                Step(kit, RoomKind.Boss),
            ],
            Branches = [new(Step(kit, RoomKind.Treasure)), new(Step(kit, RoomKind.Shop)) { Depths = (0.5f, 1) }],
        };
    }

    private static DungeonFlow Tutorial() =>
        new()
        {
            MainPath = [.. All(BiomeKit.Court, RoomKind.Tutorial).Select(tile => new FlowStep([tile]))],
            Door = DoorInto(BiomeKit.Court, RoomKind.Tutorial),
        };

    private static FlowStep Step(BiomeKit kit, RoomKind kind, int fewest = 1, int most = 1) =>
        new(All(kit, kind), fewest, most) { Door = DoorInto(kit, kind) };

    private static FlowStep Furnished(BiomeKit kit, RoomKind kind) =>
        new([.. RoomPlans.Of(kit, kind).Where(plan => RoomCatalog.All.FurnishingOf(plan) != null).Select(Tiles.Of)])
        {
            Door = DoorInto(kit, kind),
        };

    private static FlowBranch[] IfFurnished(BiomeKit kit, RoomKind kind, int fewest, int most) =>
        Furnished(kit, kind) is { Tiles.Count: > 0 } step
            ? [new(step) { Min = Math.Min(fewest, step.Tiles.Count), Max = most }]
            : [];

    private static TileKind[] All(BiomeKit kit, RoomKind kind) => [.. RoomPlans.Of(kit, kind).Select(Tiles.Of)];

    private static Func<Connection, Entity> DoorInto(BiomeKit kit, RoomKind kind) =>
        kind switch
        {
            RoomKind.Secret => passage => Doors.Secret(kit, passage),
            RoomKind.Boss => passage => Doors.Boss(kit, passage),
            _ => passage => Doors.Plain(kit, passage),
        };
}
