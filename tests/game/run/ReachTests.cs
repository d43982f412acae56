/*
 * Builds one dungeon out of a biome's rooms, opens its gates and chests, and lists the doors,
 * finds and trigger zones that the pilot or the Korvan cannot get to. The registered flow and room
 * contents have to be in place before the biome loads. OutOfReach then takes each room by itself:
 * it floods the floor from the arrival point once per body and measures each thing against the
 * spots reached.
 */
namespace Korvan.Tests;

/// <summary>With its gates open and its fights over, a room keeps nothing from whoever is in it.</summary>
public sealed class ReachTests : IDisposable
{
    /// <summary>Coarse, so that no way counts that one would have to feel for.</summary>
    private const float Step = 1;

    /// <summary>From somebody's middle to what they can stoop for.</summary>
    private const float ArmsLength = 4;

    /// <summary>Enough to lay out every room of a biome.</summary>
    private static readonly Vector2 WholeBiome = new(4000);

    private static readonly (string Name, float Radius)[] Bodies = [("pilot", 1.5f), ("Korvan", 2.5f)];

    private readonly Host host = new();
    /// <summary>
    /// Scratch list that IsFree passes to each overlap query, so that a flood does not need a new
    /// one per spot.
    /// </summary>
    private readonly List<Collider> near = [];

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(0, true)]
    public void EveryDoorAndEveryPrizeCanBeWalkedTo(int biome, bool tutorial = false)
    {
        var kit = BiomeKit.All[biome];
        Resources.Register(Flows.AddressOf(kit), AllRoomsOf(kit));
        foreach (var plan in RoomPlans.Names.Select(RoomPlans.Load).Where(plan => plan.Kind != RoomKind.Reward))
            Resources.Register(Tiles.AddressOf(plan), Room.ContentOf(plan).With(Arena.RemoveOwnEnemies));
        host.LoadBiome(biome, tutorial: tutorial);
        // Has to fall between LoadBiome, after which the generator is there, and UntilPlayable, by
        // which time the dungeon is laid out.
        _Sc_setDungeonBounds.instance.m_Dungeon.LimitsSize = WholeBiome;
        host.UntilPlayable();
        OpenEverything();
        host.Seconds(3);

        // Lazy: the floods run when the report is joined.
        var lost = Scene
            .All<_Sc_TriggerSalleEnemies>()
            .SelectMany(room => OutOfReach(room.Entity.Parent!, room.cheatTeleporter!.Position));
        if (_Sc_RewardRoom.instance.m_Room is { Entity: var rewards })
            lost = lost.Concat(OutOfReach(rewards, _Sc_RewardRoom.instance.Landing![0].Position));
        string report = string.Join(Environment.NewLine, lost);
        Assert.True(report == "", report);
    }

    private static DungeonFlow AllRoomsOf(BiomeKit kit)
    {
        // Takes the last step of each plan's own arena flow and lets it host branches, so that
        // branch rooms find somewhere to attach.
        IEnumerable<FlowStep> Each(params RoomKind[] kinds) =>
            from kind in kinds
            from plan in RoomPlans.Of(kit, kind)
            select Flows.Arena(plan).MainPath[^1] with
            {
                HostsBranches = true,
            };
        return new()
        {
            MainPath = [.. Each(RoomKind.Start, RoomKind.Fight, RoomKind.Boss)],
            Branches =
            [
                .. Each(RoomKind.MiniBoss, RoomKind.Special, RoomKind.Shop, RoomKind.Treasure, RoomKind.Secret)
                    .Select(step => new FlowBranch(step)),
            ],
        };
    }

    /// <summary>Opens the gates that a special room shuts before its chest.</summary>
    internal static void OpenVaults()
    {
        Scene.All<_Sc_interact_S202>().ForEach(altar => altar.collBloquant.Active = false);
        Scene.All<_Sc_Interact_S203>().ForEach(terminal => terminal.coll.Entity.Active = false);
    }

    /// <summary>Brings down walls and gates, and has every chest throw out its finds.</summary>
    private static void OpenEverything()
    {
        Scene.All<_Sc_destroyWall>().ForEach(wall => wall.activeDestruction());
        Scene.All<_Sc_CullingRoom>().ForEach(room => room.forceCulling());
        OpenVaults();
        Scene
            .All<_Sc_OpenSpeedRunDoor>()
            .ForEach(door => door.Entity.Parent![GateLayout.ClosedCollider].Active = false);
        _Sc_RewardRoom.instance.m_Room?.PlaceChests();

        foreach (var room in Scene.All<_Sc_TriggerSalleEnemies>())
        {
            room.nextLevelObject?.Active = true;
            // Fight rooms get a chest and a key of their own, so that finds at the free spot and
            // the first spawner are tested as well; other rooms stop here.
            if (RoomPlans.Load(room.Entity.Parent!.Name) is not { Kind: RoomKind.Fight } plan)
                continue;
            Chests.Rare.Spawn(room.Position + plan.FreeSpot, 0, room.Entity);
            Loot.Drop(EffectTags.KeyPickUp, room.spawners[0].Position);
        }
        // Comes after the fight rooms have been given chests, so that those are opened too.
        foreach (var chest in Scene.All<_Sc_Chest>())
        {
            chest.S102chest = false;
            chest.openChest(forceOpen: true);
        }
    }

    private IEnumerable<string> OutOfReach(Entity room, Vector2 arrival)
    {
        var map = RoomPlans.Load(room.Name).Map;
        var floor = Rect.Around(room.Position, map.Size);
        // A door is tested 3 units inside its threshold, on the room's own floor.
        var doors = map.Doorways.Select(door =>
            (Name: $"{door.Side} door", Place: room.Position + door.Threshold - 3 * door.Side.Outward())
        );
        // Finds are gathered from the whole scene and kept when they are active and lie on this
        // room's floor.
        var finds = Scene
            .All<PricedPickUp>()
            .Select(item => item.myParent)
            .Concat(Scene.All<ItemEntry>().Select(entry => entry.Entity))
            .Concat(Scene.All<_Sc_Chest>().Select(chest => chest.Entity.Parent!))
            .Where(find => find.ActiveInScene && floor.Contains(find.Position))
            .Select(find => (find.Name, Place: find.Position));
        var zones = room.GetAllInChildren<Collider>().Where(IsForThePlayer).ToList();

        foreach (var (body, radius) in Bodies)
        {
            var reached = Flood(arrival, radius, floor);
            bool IsNear(Vector2 place, float distance) =>
                reached.Exists(spot => Vector2.Distance(spot, place) <= distance);
            // Clamping gives the point of the area closest to the spot. For a spot at (0, 0) and
            // an area from (1, 0) to (3, 2) that is (1, 0), 1 away, so a pilot of radius 1.5
            // touches it.
            bool IsTouched(Rect area) =>
                reached.Exists(spot => Vector2.Distance(spot, Vector2.Clamp(spot, area.Min, area.Max)) <= radius);

            foreach (
                string thing in doors
                    .Where(door => !IsNear(door.Place, Step))
                    .Concat(finds.Where(find => !IsNear(find.Place, ArmsLength)))
                    .Select(thing => $"{thing.Name} at {thing.Place - room.Position}")
                    .Concat(zones.Where(zone => !IsTouched(zone.Bounds)).Select(zone => zone.Entity.Path))
            )
                yield return $"{room.Name}: the {body} cannot get to the {thing}";
        }
    }

    /// <summary>Whether it notices the player, other than to fade before them.</summary>
    private static bool IsForThePlayer(Collider collider) =>
        collider is { IsTrigger: true, IsRunning: true, Entity.Layer: Layers.Sensor or Layers.Pickup }
        && collider.Get<_Sc_RenderWallInvisible>() == null;

    /// <summary>Where a body gets to from a place without leaving the room.</summary>
    private List<Vector2> Flood(Vector2 start, float radius, Rect room)
    {
        var reached = new List<Vector2>();
        var tried = new HashSet<Vector2>();
        var frontier = new Queue<Vector2>([start]);
        while (frontier.TryDequeue(out Vector2 spot))
        {
            // The tried set comes first, so that a spot refused once is not tested again from
            // another neighbour. The room test keeps the flood finite. A blocked start leaves the
            // result empty, and each thing is then reported as out of reach.
            if (!tried.Add(spot) || !room.Contains(spot) || !IsFree(spot, radius))
                continue;
            reached.Add(spot);
            foreach (Side side in Sides.All)
                frontier.Enqueue(spot + Step * side.Outward());
        }
        return reached;
    }

    private bool IsFree(Vector2 spot, float radius)
    {
        Physics.OverlapCircle(spot, radius, near, Masks.Standing);
        // Triggers do not stand in the way, and an empty list passes.
        return near.TrueForAll(thing => thing.IsTrigger);
    }
}
