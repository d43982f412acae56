namespace Korvan.Tests;

public sealed partial class EnemyRulesTests
{
    // The biome's row is set to give nothing but legendary gear, so an epic reward was not rolled.
    [Theory]
    [InlineData(false, Rarity.Legendary)]
    [InlineData(true, Rarity.Epic)]
    public void ABossRewardFollowsTheChipsFittedAndTheBiomesOdds(bool hasChip, int rarity)
    {
        _Sc_lootTables.instance.biomeLootTable[0] = new() { LegRarity = 100 };
        if (hasChip)
            Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("damage"));
        var boss = StartBoss();

        boss.Require<_Sc_CharaHealthOpti>().KillChara(isFromSelfDestroy: false);
        host.Seconds(2.1f);
        var reward = Scene.All<GearPickUp>().Single(gear => gear.Entity.DistanceTo(boss) < 10);
        Assert.Equal(rarity, reward.rarityType);
        Assert.True(hasChip || reward is _Sc_tacticalAbilityObject);
    }

    [Fact]
    public void OnlyTheFirstDashThroughAnEnemyShakesCoinsLoose()
    {
        Passive.Set(Passive.S016);
        Rng.Rules.Pinned = 0;
        var enemy = Still(Roster.Cantor);
        for (int dash = 0; dash < 3; dash++)
        {
            host.MovePlayer(enemy.Position - new Vector2(8, 0));
            arena.Player.DashButtonDown(new(1, 0));
            host.Until(() => !arena.Player.sc_dash.inCD);
        }
        Assert.Equal(Balance.Drops.CutpurseCoins * 2, _Sc_moneyManager.instance.crebuksCount);
    }

    private Entity StartBoss()
    {
        var boss = Enemy.Walker(Roster.Kiln, 500, 0).Boss(0, deathSeconds: 2.5f).Template.Spawn(arena.At(new(25, 0)));
        var spawn = boss.Require<_Sc_enemySpawnSteps>();
        arena.Room.enemyTable[arena.Room.currentWave].enemyCount++;
        spawn.PrepareSummoned(arena.Room.Entity.AddChild("Spawner"));
        spawn.spawnEnnemyFX();
        host.Until(() => _Sc_camera.instance.inBossFight);
        return boss;
    }
}
