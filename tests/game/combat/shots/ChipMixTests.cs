namespace Korvan.Tests;

/// <summary>The real gun with random chips, beside shots with random stats, against enemies that fight back.</summary>
public sealed class ChipMixTests
{
    private const int MixesEach = 30;

    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, 10)];

    [Theory]
    [MemberData(nameof(Seeds))]
    public void RandomMixesRunWithoutErrorAndLeaveNothingBehind(int seed)
    {
        using var host = new Host(seed);
        var arena = host.StartArena(0, "fight-hall");
        var hub = arena.Player;
        hub._sc_piloteHealth.invincibilityStar = true;
        // One enemy outlasts the others, so that the fight goes on.
        var enemies = new List<_Sc_CharaHealthOpti> { arena.AddEnemy(Roster.Cantor, new(-10, 8)) };
        enemies[0].currentHealth = enemies[0].maxhealth = 1e6f;
        var random = new Random(seed);
        string[] chips = [.. ChipSamples.ByName.Keys];
        foreach (
            string code in random.GetItems(
                [.. Passive.AttackCodes, .. Passive.EnergyCodes, .. Passive.SurvivalCodes],
                25
            )
        )
            Passive.Set(code);
        host.Input.Press("Attack");
        for (int mix = 0; mix < MixesEach; mix++)
        {
            enemies.RemoveAll(enemy => enemy.currentHealth <= 0 || !enemy.Entity.Active);
            while (enemies.Count < 4)
                enemies.Add(arena.AddEnemy(Roster.Cantor, Maths.Direction(random.Next(360)) * 12));
            Equip(hub, random);
            var stats = ChipSamples.With(random.GetItems(chips, random.Next(2, 7)));
            for (int i = 0; i < 10; i++)
            {
                float aim = i % 2 == 0 ? (enemies[random.Next(4)].Position - hub.Position).Angle() : random.Next(360);
                FiringRange.Fire(stats, hub.Position, aim).ChainBullet(manualChain: false, targetToChain: null);
                host.PointAt(Maths.Direction(aim) * 12);
                host.Seconds(0.2f);
            }
        }

        host.Input.Release("Attack");
        foreach (var enemy in enemies.Where(enemy => enemy.currentHealth > 0 && enemy.Entity.Active))
            enemy.KillChara(isFromSelfDestroy: false);
        // A level gained would open its menu and stop the clock.
        arena.Room.xpToSend = 0;
        host.Seconds(25);
        Assert.Equal(1, Time.Scale);

        Assert.Empty(FiringRange.LiveShots.Select(shot => $"{shot} at {shot.Position}, speed {shot.bulletSpeed}"));
        Assert.Empty(hub.Require<_Sc_potentialChainTarget>().targets);
        Assert.Empty(_Sc_enemyProjectileList.instance.enemyProjectiles);
        Assert.Empty(_Sc_LastEffortList.instance.lastEffortBullets);
        Assert.Empty(_Sc_TrailProjectileList.instance.fieldProjs);
        Assert.Empty(_Sc_FlameTrailManager.instance.flameList);
        Assert.Empty(_Sc_RailTargetManager.instance.railTarget);
        Assert.Empty(_Sc_RunesManager.instance.runes);
        Assert.Empty(_Sc_voraceTargets.instance.enemies);
        Assert.Empty(_Sc_BrandedEnemiesLits.instance.ennemies);
    }

    private static void Equip(Sc_Cerveau hub, Random random)
    {
        for (int slot = 0; slot < Sc_ChipSlots.instance.PucesList.Count; slot++)
            Sc_ChipSlots.instance.PuceRemoval(slot);
        hub.sc_player_fire.myWeaponData = Weapons.All[random.Next(Weapons.All.Count)].Copy();
        hub.sc_player_fire.checkWeapon();
        foreach (var (slot, chip) in random.GetItems([.. Chips.All], Sc_ChipSlots.instance.PucesList.Count).Index())
            Sc_ChipSlots.instance.forceEquipChip(slot, chip);
    }
}
