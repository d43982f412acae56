namespace Korvan.Tests;

/// <summary>A room's fight, from the closing doors to the reward.</summary>
public sealed class RoomFightTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void FightClosesTheDoorsRunsItsWavesAndPaysOnce()
    {
        var arena = host.StartArena(0, "fight-hall", ownEnemies: true, enter: false);
        var room = arena.Room;
        var door = room._sc_salleDoorTrigger.doorList.Single();
        Assert.False(door[DoorLayout.Blocker].Active);

        arena.Enter();
        Assert.True(door[DoorLayout.Blocker].Active);
        Assert.True(Pause.instance.inCombat);
        Assert.True(_Sc_Chronometre.instance.CanRun);

        var fought = new HashSet<int>();
        host.Ticked += () => fought.Add(room.currentWave);
        host.WinFight(room);

        Assert.Equal([0, 1], fought);
        Assert.False(door[DoorLayout.Blocker].Active);
        Assert.False(Pause.instance.inCombat);
        Assert.True(arena.Player._sc_playerExperience.currentXp > 0 || _Sc_playerExperience.CurrentLevel > 1);
        Assert.Equal(0, room.xpToSend);
    }

    [Fact]
    public void WhatKilledThePilotIsSeenBeforeTheRoomIsCleared()
    {
        var arena = host.StartArena(0, "fight-hall", ownEnemies: true);
        var shot = FiringRange.FireAtPlayer(arena.Player.Position + new Vector2(0, 20)).Entity;
        var pilot = arena.Player._sc_piloteHealth;
        pilot.CurrentHealth = 1;
        pilot.DealDamage();

        host.Seconds(0.35f);
        Assert.Equal((true, true, false), (pilot.isDead, shot.Active, IsAnnounced()));
        host.Seconds(0.15f);
        Assert.Equal((false, true), (shot.Active, IsAnnounced()));

        static bool IsAnnounced() =>
            _Sc_deathCanvasManager.instance.Entity.Children.ToArray().Any(child => child.Active);
    }

    [Fact]
    public void AWaveArrivesClearOfThePlayerAndOfItself()
    {
        var arena = host.StartArena(0, "fight-hall", ownEnemies: true, enter: false);
        arena.Player._sc_piloteHealth.godMode = true;

        arena.Enter(arena.Plan.Spawners(0)[0]);
        var wave = arena.Room.enemyTable[0].ennemyList.ConvertAll(enemy => enemy.Require<_Sc_enemySpawnSteps>());
        host.Until(() => wave.TrueForAll(enemy => !enemy.canspawn));

        var places = wave.ConvertAll(enemy => enemy.Position);
        Assert.All(places, place => Assert.True(Vector2.Distance(place, arena.Player.Position) > 15));
        Assert.All(places, place => Assert.Single(places, other => Vector2.Distance(place, other) < 8));
    }

    [Fact]
    public void FiguresEaseApartAndOffTheWall()
    {
        var arena = host.StartArena(0, "fight-hall");
        var wall = arena.At(new(-arena.Plan.Map.Size.X / 2, 0));
        host.MovePlayer(wall + new Vector2(40, 0));
        Entity Add(Vector2 fromWall) => AddDrowsy(arena, wall + fromWall - arena.Player.Position);
        var (near, far) = (Add(new(2, 0)), Add(new(5, 1)));

        host.Seconds(3);

        Assert.True(near.Position.X - wall.X > 4);
        Assert.True(Vector2.Distance(near.Position, far.Position) > 5);
    }

    [Theory]
    [InlineData(Layers.Hole, 4, 1)]
    [InlineData(Layers.Lee, 4, 1)]
    [InlineData(Layers.Lee, 0, -4)]
    public void FiguresEaseOffPoolsAndFurniture(int layer, float x, float y)
    {
        var arena = host.StartArena(0, "fight-hall");
        var enemy = AddDrowsy(arena, new(20, 0));
        var start = enemy.Position;
        var block = arena.Room.Entity.AddChild(new Entity("Block") { Layer = layer });
        block.Position = start - new Vector2(x, y);
        block.Add(new BoxCollider { Size = new(4) });

        host.Seconds(1);

        Assert.True(Vector2.Distance(enemy.Position, block.Position) > Vector2.Distance(start, block.Position) + 0.7f);
    }

    [Theory, InlineData(true, 6), InlineData(false, 5)]
    public void WhoeverIsAtEaseStepsOffTheHero(bool isBoss, float distance)
    {
        var arena = host.StartArena(0, "fight-hall");
        arena.Player._sc_piloteHealth.godMode = true;
        var enemy = AddDrowsy(arena, new(0, 20));
        enemy.GetInChildren<Spacing>()!.IsBoss = isBoss;
        var hero = enemy.Position + new Vector2(1, 3);
        host.MovePlayer(hero);

        host.Seconds(2);

        Assert.True(Vector2.Distance(enemy.Position, hero) > distance);
        Assert.True(Vector2.Distance(arena.Player.Position, hero) < 0.5f);
    }

    [Fact]
    public void AWalkerGoesRoundWhoeverStandsInItsWay()
    {
        var arena = host.StartArena(0, "fight-hall");
        arena.AddEnemy(Roster.Tusker, new(20, 12), awake: false);
        var walker = AddDrowsy(arena, new(32, 12)).Require<PathAgent>();

        (walker.Enabled, walker.Destination) = (true, walker.Position - new Vector2(26, 0));

        host.Until(() => walker.Arrived, seconds: 5);
    }

    [Fact]
    public void ADropSlidesOutOfAFlame()
    {
        var arena = host.StartArena(0, "fight-hall");
        var fire = arena.At(arena.Plan[Marker.Brazier][0]);

        var key = Loot.Place(EffectTags.KeyPickUp, fire + new Vector2(0.5f, 4))!;
        host.Seconds(1);

        Assert.True(MathF.Abs(key.Position.X - fire.X) > 3);
    }

    [Fact]
    public void ATurretStandsAloneAndDropsLieApart()
    {
        var arena = host.StartArena(0, "fight-hall");
        var turret = arena.At(arena.Plan.FreeSpot);
        host.MovePlayer(turret + new Vector2(35, 0));
        arena.Room.Entity.AddAt(Turrets.Fixed(0), turret - arena.Room.Position);
        host.Frames(2);

        var spawner = arena.Room.Entity.AddChild("Spawner", turret - new Vector2(0, 2) - arena.Room.Position);
        spawner.Add<SpawnPlace>().StandClear();
        Entity[] drops =
        [
            .. new[] { 0.5f, 1, 1.5f }.Select(x => Loot.Place(EffectTags.KeyPickUp, turret - new Vector2(x, 2))!),
        ];
        host.Seconds(0.8f);

        Assert.True(Vector2.Distance(spawner.Position, turret) > 4.5f);
        Assert.All(drops, drop => Assert.True(Vector2.Distance(drop.Position, turret) > 4.5f));
        Assert.All(drops, drop => Assert.Single(drops, other => Vector2.Distance(drop.Position, other.Position) < 3));
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 4)]
    public void ExtraWaveIsFoughtOnlyOnRequest(bool requested, int lastWave)
    {
        var arena = host.StartArena(2, "fight-hush", ownEnemies: true);
        arena.Player._sc_piloteHealth.godMode = true;
        arena.Room.S303activated = requested;

        host.WinFight(arena.Room);

        Assert.Equal(lastWave, arena.Room.currentWave);
    }

    [Fact]
    public void ReversePassivePulsesSixTimesOnEntry()
    {
        var arena = host.StartArena(0, "fight-hall", enter: false);
        Passive.Set(Passive.S042);
        arena.Room.S042Chance = 100;
        int pulses = 0,
            alive = 0;
        host.Ticked += () =>
        {
            int now = Scene.All<_Sc_ReverseArea>().Count;
            (pulses, alive) = (pulses + Math.Max(0, now - alive), now);
        };

        arena.Enter();
        host.Seconds(11);

        Assert.Equal(6, pulses);
    }

    [Fact]
    public void WalkingInNeverShutsThePlayerOut()
    {
        var arena = host.StartArena(0, "fight-hall", ownEnemies: true, enter: false);
        var passage = _Sc_setDungeonBounds.instance.m_Dungeon.Layout!.Connections[0];
        host.MovePlayer(passage.Centre);

        host.Input.SetAxes("Horizontal", "Vertical", passage.Direction.Outward());
        host.Until(() => arena.Room.playerIsHere);
        host.Input.SetAxes("Horizontal", "Vertical", -passage.Direction.Outward());
        host.Seconds(1);

        Assert.True(Rect.Around(arena.Room.Position, arena.Plan.Map.Size).Contains(arena.Player.Position));
    }

    [Fact]
    public void SafetyChecksKillOnlyWhatHasLeftTheRoom()
    {
        var arena = host.StartArena(0, "fight-hall");
        var inside = arena.AddEnemy(Roster.Kiln, new(15, 0), awake: false);
        var outside = arena.AddEnemy(Roster.Kiln, new(-15, 0), awake: false);
        Physics.Teleport(outside.Entity, Vector2.Zero);

        for (int check = 0; check < 6; check++)
        {
            arena.Room.safetyCheck(clear: true);
            host.Frames(5);
        }

        Assert.True(outside.currentHealth <= 0);
        Assert.True(inside.currentHealth > 0);
    }

    [Fact]
    public void FightEndLeavesTheTrapsOffAndTheTriggerOn()
    {
        var arena = host.StartArena(0, "fight-thorn-walk", ownEnemies: true);
        arena.Player._sc_piloteHealth.godMode = true;
        var spikes = Scene.All<_Sc_floorTrapActivation>();
        host.Until(() => spikes.TrueForAll(trap => trap.Spikes.Active));

        host.WinFight(arena.Room, earnExperience: false);
        host.Seconds(2);
        Assert.DoesNotContain(spikes, trap => trap.isActive);
        Assert.True(arena.Room.polyColl!.Enabled);

        host.MovePlayer(Vector2.Zero);
        host.Seconds(0.2f);
        arena.Enter();
        host.Until(() => spikes.TrueForAll(trap => trap.isActive));
    }

    [Fact]
    public void ADoorStaysSolidHoweverOftenTheRoomBehindItIsHidden()
    {
        var arena = host.StartArena(0, "fight-hall", ownEnemies: true);
        var behind = Scene.All<_Sc_TriggerSalleEnemies>().Single(room => room.isStart)._sc_salleDoorTrigger;
        var door = arena.Room._sc_salleDoorTrigger.doorList.Single();

        // The start room's door is exempt from culling.
        door[DoorLayout.Culling].Require<_Sc_doorCulling>().isStart = false;
        door[DoorLayout.Culling].Require<_Sc_doorCulling>().startCull();
        arena.Room._sc_salleDoorTrigger.Doorculling(display: true);
        behind.Doorculling(display: true);

        behind.Doorculling(display: false);
        behind.Doorculling(display: false);

        Assert.True(door[DoorLayout.Blocker].Require<Collider>().IsRunning);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheMapTakesThePlayerAwayUnlessAFightHasBegun(bool inCombat)
    {
        var arena = host.StartArena(0, "treasure");
        var before = arena.Player.Position;
        host.Input.Tap("Map");
        host.Until(() => Pause.instance.canCloseMap && Pause.instance.inAMenu);
        var start = Scene.All<OnSelectMap>().MinBy(room => room.Pos.Length())!;

        Pause.instance.inCombat = inCombat;
        start.OnSelect();
        start.OnSubmit();
        host.Until(() => !Pause.instance.inAMenu);

        Assert.Equal(inCombat ? before : start.Pos, arena.Player.Position);
    }

    [Fact]
    public void ARewardChestFallsIntoARoomOnlyOnceItIsWon()
    {
        var arena = RunScenarios.CrateFalling(host);
        Assert.Null(arena.Room.Entity.GetInChildren<_Sc_Chest>());

        host.Seconds(0.5f);

        Assert.NotNull(arena.Room.Entity.GetInChildren<_Sc_Chest>());
    }

    [Fact]
    public void TheLastBiomesTreasureLiesFreeOnItsPedestal()
    {
        var arena = RunScenarios.LastTreasure(host);

        var gift = Assert.Single(arena.Room.Entity.GetAllInChildren<GearPickUp>());

        Assert.Equal((false, arena.At(arena.Plan[Marker.Chest][0])), (gift.hasPrice, gift.myParent.Position));
    }

    [Fact]
    public void ShopSellsAndTalksWithoutStartingACombat()
    {
        var shop = RunScenarios.Shop(host);

        Assert.False(Pause.instance.inCombat);
        Assert.All(
            shop.Room.Entity.GetAllInChildren<_Sc_spawnShopItem>(),
            slot => Assert.True(slot.Entity.GetInChildren<PricedPickUp>()!.hasPrice)
        );

        var keeper = shop.Room.Entity.GetInChildren<_Sc_dialogueOnPnj>()!;
        Assert.Equal((true, 1, true), (keeper.inDialogue, keeper.dialogueIndex, keeper.textAllVisible));
        Interact();
        Assert.Equal((2, false), (keeper.dialogueIndex, keeper.textAllVisible));
        Interact();
        Assert.True(keeper.textAllVisible);
        Interact();
        Assert.False(keeper.inDialogue);
    }

    [Fact]
    public void ShopSlotRestocksAfterAPurchaseWithThePassive()
    {
        var shop = host.StartArena(0, "shop");
        var slot = shop.Room.Entity.GetAllInChildren<_Sc_spawnShopItem>()[1];
        var chip = slot.Entity.GetInChildren<PricedPickUp>()!;
        _Sc_moneyManager.instance.crebuksCount = chip.Price.Crebuks;
        Passive.Set(Passive.S018);

        host.MovePlayer(chip.triggerPickUp.Position);
        host.Frames(5);
        Rng.Rules.Pinned = 0;
        Interact();
        Rng.Rules.Pinned = null;
        host.Seconds(0.5f);
        Assert.Equal(0, _Sc_moneyManager.instance.crebuksCount);
        Assert.Null(slot.Entity.GetInChildren<PricedPickUp>());

        host.Seconds(1.5f);
        Assert.True(slot.Entity.GetInChildren<PricedPickUp>()!.hasPrice);
    }

    [Fact]
    public void SecretWallFallsToAnExplosionButNotInAFight()
    {
        var secret = RunScenarios.SecretWall(host);
        var wall = Scene.Find<_Sc_destroyWall>()!;
        var scenery = secret.Room.Entity.Parent![TileLayout.Dressing];
        void Blast()
        {
            _Sc_explosion.Detonate(
                PoolTags.FriendlyExplosionPooler,
                wall.Position,
                new() { damageB = 1, canHitEnmSource = true },
                default
            );
            host.Seconds(1);
        }

        Pause.instance.inCombat = true;
        Blast();
        Assert.False(wall == null || scenery.Active);

        Pause.instance.inCombat = false;
        Blast();
        Assert.True(wall == null && scenery.Active);
    }

    [Fact]
    public void WalkwayDrawsBackWhileTheBossIsFought()
    {
        var boss = RunScenarios.BossDoor(host);
        var platform = Scene.Find<_Sc_PaserelleMouvement>()!.Entity[0];
        Assert.InRange(platform.LocalPosition.Y, -1, 1);

        boss.Enter();
        host.Seconds(1.5f);

        Assert.InRange(platform.LocalPosition.Y, -10, -7);
    }

    private void Interact()
    {
        host.Input.Tap("Interact");
        host.Frames(3);
    }

    /// <summary>An enemy that does nothing but make room for others.</summary>
    private static Entity AddDrowsy(Arena arena, Vector2 offset)
    {
        var enemy = arena.AddEnemy(Roster.Tusker, offset, awake: false).Entity;
        enemy.GetInChildren<Spacing>()!.Enabled = true;
        return enemy;
    }
}
