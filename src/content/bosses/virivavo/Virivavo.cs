namespace Korvan.Content;

/// <summary>The last boss, who turns the sky: a regent, then a scorpion, then a star. Her room and her minions too.</summary>
public sealed partial class Virivavo : IEnemyTable, IRoomTable
{
    public const string Name = "virivavo";
    public const string Map = "engine/boss";
    public const string Handmaid = "virivavo-handmaid";

    private const float EntranceSeconds = _Sc_VirivavoSpawnObject.SecondsToBurst + 1.2f;
    private const float DeathSeconds = 5.6f;

    /// <summary>Three linked minions take nine arcs, of the ten that their pool holds.</summary>
    private const int MostHandmaids = 3;

    public IEnumerable<Enemy> Kinds => [Kind, HandmaidKind];

    private static Enemy Kind =>
        Enemy
            .Flyer(Name, Balance.Bosses.HealthByBiome[(int)BossId.Virivavo], Balance.Enemies.FastSpeed)
            .Rig(width: 14, height: 25, Motion.Hovering, sheet: "creatures/boss-virivavo")
            .Disjointed()
            .MadeOf(Substance.Crystal)
            .AsBoss(BossId.Virivavo, EntranceSeconds, DeathSeconds)
            .With(AddBodies)
            .WholeTree(brain => new VirivavoFight(brain).Tree());

    private static Enemy HandmaidKind =>
        Enemy
            .Walker(Handmaid, Balance.Enemies.LightHealth, Balance.Enemies.RegularSpeed)
            .Rig(5.5f, 8, Motion.Hovering)
            .MadeOf(Substance.Crystal)
            .Driven<_Sc_VirivavoMinionAnimState, BDT_MinionSetState>(Move.Idle, Move.Walk, Move.Cast)
            .Gun(new(1, Speed: Balance.Enemies.SlowShotSpeed) { Sound = Sounds.EnemyMagicShot })
            .Summoned()
            .Tree(brain =>
            {
                var body = brain.Body;
                body.Death.isVirivavoMinion = true;
                body.State.canBeCharmed = body.HurtBox.Require<_Sc_Pushback>().canBePushback = false;
                body.Root.Ensure(EnemyLayout.MinionLinkEffect, "Link")
                    .Off()
                    .Lightning(FxColor.Hostile, 9, EffectRecipes.Forever);
                brain.OnDeath(Nodes.Do(body.Root.Add<_Sc_MinionArcList>().ClearLinks));
                return Nodes.Sequence(brain.Stand(), brain.Tell(0.6f), brain.Fire(0), brain.Wander(1.5f));
            });

    public void Register(RoomCatalog rooms) => rooms.Furnish(Map, Furnish);

    private static void Furnish(Room room)
    {
        room.AddBoss(Name);
        // The run ends here, so nothing is left to buy.
        room.Fight._sc_bossRoomSpawnMoney = null;
        var feet = room.Plan[Marker.Boss][0] - new Vector2(0, Kind.Look.Ground);
        room.Fight._maghCrystal = room.Add(VirivavoCrystal.Template, feet).Require<_Sc_VirivavoSpawnObject>();

        var summoner = room.Entity[RoomLayout.MinionSummoner];
        var minions = summoner.Require<_Sc_SpawnMinions>();
        (minions.minionName, minions.maxMinions) = (Handmaid, MostHandmaids);
        summoner.Add<_Sc_VirivavoMinionLink>();

        var rockets = room.Entity[RoomLayout.RocketSummoner].Require<_Sc_PickRandomHitBoxPositions>();
        (rockets.RocketName, rockets.isHoming) = (VirivavoPools.Starfall, true);
        (rockets.xInterval, rockets.yInterval) = (22, 16);
        rockets.rb = rockets.Entity.Add(new Body { IsKinematic = true });
    }
}
