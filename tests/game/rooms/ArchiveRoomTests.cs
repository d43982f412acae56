namespace Korvan.Tests;

/// <summary>The special rooms of the archive.</summary>
public sealed class ArchiveRoomTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("UICancel")]
    [InlineData("Map")]
    public void MapTerminalRevealsUnvisitedRoomsButNoSecretOneAndItsMapCanBeClosed(string action)
    {
        SpecialRoomScenarios.Map(host);
        host.Until(() => Pause.instance.gameIsPaused);
        host.Seconds(2);

        var revealed = Scene.All<SendToMapList>().FindAll(room => room.isS301Discovered);
        Assert.Equal(2, revealed.Count);
        Assert.All(revealed, room => Assert.True(room.Entity[MapDrawingLayout.Floor].Active));
        host.Input.Tap(action);
        host.Until(() => !Pause.instance.gameIsPaused);
    }

    [Fact]
    public void LegendaryChestAddsTheLastWaveEverywhereAndPaysOnce()
    {
        var visit = new Visit(host, "s303");
        BeginTrial(visit);
        Assert.All(Scene.All<_Sc_TriggerSalleEnemies>(), room => Assert.True(room.S303activated));

        visit.Win();

        Assert.Equal(RoomPlan.WaveCount - 1, visit.Room.currentWave);
        Assert.Equal(Rarity.Legendary, ((GearPickUp)Assert.Single(Prizes(visit))).rarityType);
    }

    [Fact]
    public void DefendedOrbPaysThreeItems()
    {
        var visit = new Visit(host, "s305");
        var orb = visit.The<_Sc_Health_S305>();
        orb.getDamage();
        Assert.Equal(orb.maxHealth, orb.currentHealth);
        BeginTrial(visit);

        visit.Win();

        Assert.Equal(3, Prizes(visit).Count);
    }

    [Fact]
    public void ATurnedEnemySparesTheDefendedOrb()
    {
        var visit = new Visit(host, "s305");
        var orb = visit.The<_Sc_Health_S305>();
        BeginTrial(visit);
        var enemy = visit.Enemies[0];
        host.Until(() => enemy.Require<_Sc_enemySpawnSteps>().spawningIsDone);
        enemy.State!.setAsCharmed(noTimer: true);

        Physics.Teleport(enemy.Entity, orb.Position);
        host.Frames(5);

        Assert.Equal(orb.maxHealth, orb.currentHealth);
    }

    [Fact]
    public void UndefendedOrbIsBrokenByItsChargersAndPaysNothing()
    {
        var visit = new Visit(host, "s305");
        visit.Health.isInvincible = true;
        BeginTrial(visit);
        visit.WalkAway();

        host.Until(() => visit.Room.fightIsOver, seconds: 60);

        Assert.Empty(Prizes(visit));
        Assert.False(visit.The<_Sc_Health_S305>().skeleton.Active);
        Assert.DoesNotContain(
            visit.Room.enemyTable[0].ennemyList,
            enemy => enemy.Active && enemy.Require<_Sc_CharaHealthOpti>().currentHealth > 0
        );
    }

    [Fact]
    public void LinkedEnemiesHealAndTheCoilPaysThreeItems()
    {
        var visit = new Visit(host, "s306");
        visit.Health.isInvincible = true;
        BeginTrial(visit);
        host.Until(() =>
            visit.Room.enemyTargets.Count > 0
            && visit.Room.enemyTargets[0].Require<_Sc_enemySpawnSteps>().spawningIsDone
        );
        var enemy = visit.Room.enemyTargets[0].Require<_Sc_CharaHealthOpti>();
        enemy.DealDamage(Hit.Plain(20));
        host.Seconds(1);
        Assert.True(enemy.currentHealth < enemy.MaxHealth);
        host.Until(() => enemy.currentHealth >= enemy.MaxHealth, seconds: 2);

        visit.Win();

        Assert.Equal(3, Prizes(visit).Count);
    }

    [Theory]
    [InlineData(Passive.SurvivalBranch, typeof(_Sc_HealthPack))]
    [InlineData(Passive.AttackBranch, typeof(_Sc_weaponObject))]
    [InlineData(Passive.EnergyBranch, typeof(_Sc_puceObject))]
    public void JudgesHoldThePlayerOnceAndRewardTheStrongestBranch(int branch, Type gift)
    {
        var visit = new Visit(host, "s307");
        _Sc_playerPassiveStats.BranchLevel(branch) = 3;
        var judges = visit.The<_Sc_interactS307>();
        visit.StandAt(judges, distance: 0);
        host.Seconds(5.5f);
        Assert.True(visit.Player.stunned);
        host.Seconds(0.5f);

        visit.WalkAway();
        visit.StandAt(judges, distance: 0);

        Assert.IsType(gift, Assert.Single(visit.Items));
        Assert.DoesNotContain(visit.Items, item => item is GearPickUp { rarityType: Rarity.Common });
        Assert.True(visit.IsOpen);
    }

    [Theory]
    [InlineData(2, 2, 0, 1, _Sc_interactS307.Weapon)]
    [InlineData(2, 0, 2, 50, _Sc_interactS307.HealthPack)]
    [InlineData(2, 0, 2, 51, _Sc_interactS307.Chip)]
    [InlineData(0, 2, 2, 1, _Sc_interactS307.Weapon)]
    [InlineData(0, 0, 0, 2, _Sc_interactS307.Chip)]
    public void JudgesSettleTiesByChance(int survival, int attack, int energy, int roll, int kind)
    {
        Rng.Rules.Script(roll);
        Assert.Equal(kind, _Sc_interactS307.KindFor(survival, attack, energy));
    }

    private void BeginTrial(Visit visit)
    {
        Assert.True(visit.IsOpen);
        visit.Use(visit.The<Trial>());
        host.Until(() => !visit.IsOpen);
    }

    /// <summary>What lies in the room after the trial's ending and one more try at its terminal.</summary>
    private List<PricedPickUp> Prizes(Visit visit)
    {
        var drops = visit.Items;
        visit.WalkAway();
        visit.Use(visit.The<Trial>());
        visit.WalkAway();
        host.Seconds(4);
        Assert.True(visit.IsOpen);
        return [.. visit.Items.Except(drops)];
    }
}
