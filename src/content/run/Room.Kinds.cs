/*
 * Furnishes a room according to its kind. Furnish runs once, right after the constructor, and
 * works in layers: spawners, hazards and props for all rooms, then the start zone, the extras of
 * the kind, and last whatever the catalogue holds for this plan. The check for a room without
 * enemies has to follow them, since a furnishing may add spawners. What goes under Entity stays
 * active and what goes under Dressing is hidden with the scenery, so the choice of parent matters
 * in each method.
 */
namespace Korvan.Content;

public sealed partial class Room
{
    private const string FirstTutorialRoom = "court/tutorial-01";

    /// <summary>How often a fight leaves a chest behind.</summary>
    private const float RewardChestChance = 0.25f;

    // From the chest that they light
    private static readonly Vector2 ShrinePlace = new(0, 8);
    private static readonly Vector2[] TorchPlaces = [new(-7.5f, 6.5f), new(7.5f, 6.5f)];

    /// <summary>
    /// From a way out. It reaches far behind, so that drops slide off it to the front, and far enough there for whoever runs
    /// to one to stop in time.
    /// </summary>
    private static readonly Rect KeptClear = new(-2, -2, 4, 28);

    /// <summary>
    /// DrawMap reads this during construction, so it may rely on nothing but Plan, which the
    /// constructor sets first.
    /// </summary>
    private bool IsStart => Plan.Kind == RoomKind.Start || Plan.Name == FirstTutorialRoom;

    private void Furnish()
    {
        // Going wave by wave gives Spawners its promised order. AddSpawner does not add SpawnPlace
        // itself, so spawners from AddBoss go without it.
        for (int wave = 0; wave < RoomPlan.WaveCount; wave++)
            foreach (var place in Plan.Spawners(wave))
                AddSpawner(place, wave).Entity.Add<SpawnPlace>();

        AddHazards();
        AddProps();
        // Stands before the switch and not in it, because the first tutorial room is a start and a
        // tutorial at once.
        if (IsStart)
            FurnishStart();

        switch (Plan.Kind)
        {
            case RoomKind.Fight:
                FurnishFight();
                break;
            case RoomKind.Shop:
                Shops.Furnish(this);
                break;
            case RoomKind.Treasure or RoomKind.Secret:
                FurnishTreasure();
                break;
            case RoomKind.Boss or RoomKind.MiniBoss:
                FurnishBoss();
                break;
            case RoomKind.Special:
                MapIcon.isSalleSpe = true;
                break;
            case RoomKind.Tutorial:
                FurnishTutorial();
                break;
        }
        // Has to follow the props: the powder store's furnishing, for one, changes barrels that
        // AddProps has already put under Dressing.
        RoomCatalog.All.FurnishingOf(Plan)?.Invoke(this);

        // With nothing to fight, a room that began a fight would never open its doors.
        if (
            spawners.Count == 0
            && Fight is { isStart: false, isShop: false, isOnBoarding: false, IsSpecialTrial: false }
        )
            Fight.isTreasure = true;
    }

    private void FurnishStart()
    {
        Fight.isStart = MapIcon.isStart = true;
        Entity.AddChild("Start").AsZone(Plan.Map.Footprint.Grown(-1)).Add<_Sc_salleStartTrigger>();
    }

    private void FurnishFight()
    {
        var shadows = Entity.AddChild("Shadows");
        shadows
            .AddChild("Shadow")
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/glow"),
                    Size = Plan.Map.Size * 1.7f,
                    Color = Color.Hex(0x283458, 0.75f),
                    SortingLayer = SortingLayer.Light,
                }
            );
        shadows.Add(new _Sc_roomShadowFadeOut { alphaTime = 0.5f });
        // A roll of 0.2 goes on to the chest and 0.3 ends here, so anything that every fight room
        // needs must stand above this line.
        if (Rng.Rules.Value >= RewardChestChance)
            return;
        // The chest point starts switched off and is passed to a delivery crate, also off, which
        // Fight receives as the object for the end of the fight.
        var reward = AddChestPoint(Entity, Plan.FreeSpot).Entity.Off();
        reward.Puff(FxColor.Dust, 10).Debris(FxColor.Gold, 12).Glint(FxColor.Gold, 8);
        (Fight.InstantiateObjectOnEnd, Fight.objectToInstantiate) = (
            true,
            Add(Deliveries.Crate(reward), Plan.FreeSpot).Off()
        );
    }

    private void FurnishTreasure()
    {
        foreach (var place in Plan[Marker.Chest])
        {
            // A secret room's chest must stay hidden with the room.
            if (Plan.Kind == RoomKind.Secret)
            {
                Dressing.AddAt(Chests.Treasure, place);
                Dressing.AddAt(Torches.Shrine(Plan.Kit), place + ShrinePlace);
                continue;
            }

            if (Biome == _Sc_roundManager.LastBiome)
                AddLastGift(place);
            else
                AddChestPoint(Entity, place);

            AddCoinUrns(place);
            foreach (var offset in TorchPlaces)
                Dressing.AddAt(Torches.Plain(Plan.Kit), place + offset);
        }
    }

    /// <summary>So near the end, the treasure lies in the open, with no lock and nothing common.</summary>
    private void AddLastGift(Vector2 place)
    {
        Entity.AddPedestal(place);
        var spawner = Entity.AddItemSpawner(place, Offer.Weapon, Offer.Ability, Offer.Chip);
        (spawner.spawnFromStart, spawner.biome4Random, spawner.hasMovement) = (true, true, false);
    }

    /// <summary>
    /// The urns stand 12 to either side of the chest. They take the kit's first breakable, so that
    /// list must not be empty.
    /// </summary>
    private void AddCoinUrns(Vector2 chest)
    {
        var urn = Coins.Urn(Plan.Kit.Breakables[0]);
        var aside = new Vector2(12, 0);
        Add(urn, chest - aside);
        Add(urn, chest + aside);
    }

    private static _Sc_ChestSpawn AddChestPoint(Entity parent, Vector2 place) =>
        parent
            .AddChild("Chest point", place)
            .Add(
                new _Sc_ChestSpawn
                {
                    chestPref = Chests.Plain,
                    rareChestPref = Chests.Rare,
                    newRareChestChances = [.. Balance.Run.RareChestChanceByBiome],
                    canBelocked = true,
                }
            );

    private void FurnishBoss()
    {
        Fight.isBoss = true;
        // isBoss stays true for a mini-boss as well, so code that means a full boss must check
        // both flags. The map icon shows one or the other.
        Fight.isMiniBoss = Plan.Kind == RoomKind.MiniBoss;
        (MapIcon.isBoss, MapIcon.isSalleSpe) = (!Fight.isMiniBoss, Fight.isMiniBoss);

        // In the middle, well away from the portal, so that gathering it does not end the biome.
        var payout = Entity.AddChild("Payout");
        Fight._sc_bossRoomSpawnMoney = Fight.isMiniBoss ? payout.AddPayout(3, 5) : payout.AddPayout(6, 9);

        bool isLast = Biome == _Sc_roundManager.LastBiome;
        // The exits share one switched-off parent, handed to Fight, so a single object brings them
        // all into play.
        var exits = Fight.nextLevelObject = Entity.AddChild("Exits").Off();
        foreach (var place in Plan[Marker.Portal])
            exits.AddAt(isLast ? Portals.EndOfGame : Portals.NextBiome, place);
        foreach (var place in Plan[Marker.Lift])
            exits.AddAt(Lifts.Speedrun, place);
        // These zones hang on the room and not under Exits, so they are active while the exits are
        // still off. Exits has no offset of its own, so a child's local position is also its place
        // in the room. Each zone spans 2 to either side, and from 2 south of the exit to 26 north
        // of it.
        foreach (var exit in exits.Children)
            Entity.AddChild("Way out", exit.LocalPosition).AsZone(KeptClear).Add<WayOut>();
    }

    /// <summary>
    /// The portals go straight into the room, active from the start, where a boss room keeps its
    /// own under a switched-off parent.
    /// </summary>
    private void FurnishTutorial()
    {
        Fight.canStartTime = false;
        foreach (var place in Plan[Marker.Portal])
            Add(Portals.EndOfTutorial, place);
    }
}
