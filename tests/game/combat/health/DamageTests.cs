namespace Korvan.Tests;

/// <summary>How a hit becomes damage.</summary>
public sealed class DamageTests : IDisposable
{
    private readonly FiringRange range = new(new Host());

    private Host Host => range.Host;

    public void Dispose() => Host.Dispose();

    [Fact]
    public void ModifiersApplyInTheirOrder()
    {
        var (target, mate) = (range.Target(20, 0), range.Target(20, 20));
        target.setProtected(true);
        target.ApplyCurse(9, 0.5f, shareAfflictSent: false);
        target.brandEnemy(active: true);
        range.Hub.sc_player_fire.brandDamage = 0.25f;
        target.Electrochoc();
        target.isBoss = true;
        var stats = ChipSamples.Plain with
        {
            chirurgicalSent = true,
            chirurgicalDamageSent = 1,
            bossSlayerReceived = 1,
            afflictionMasterRatioReceived = 0.1f,
            critChance = 100,
            critBonus = 100,
        };

        FiringRange.Fire(stats, new(10, 0));
        Host.Seconds(0.4f);

        // 10, surgical 20, boss slayer 30, three afflictions 39, protected 19.5, brand 24.375, critical 48.75.
        Assert.Equal(48.75f, FiringRange.Lost(target), 0.01f);
        // The curse shares half of the protected 19.5, and the brand raises that in turn.
        Assert.Equal(12.1875f, FiringRange.Lost(mate), 0.01f);
    }

    [Theory]
    [InlineData(3, 0, 17)]
    [InlineData(20, 0, 10)]
    [InlineData(3, 2, 34)]
    [InlineData(3, 20, 100)]
    public void ProximityComesBeforeTheKnivesAndTheirCap(float distance, int knives, float damage)
    {
        var target = range.Target(20, 0);
        target.knifeNumber = knives;
        var shot = FiringRange.Fire(ChipSamples.Plain with { proximityReportReceived = true }, new(17 - distance, 0));
        (shot.isKnife, shot.damageIncrease) = (true, 0.5f);
        Host.Seconds(0.5f);
        Assert.Equal(damage, FiringRange.Lost(target), 0.01f);
    }

    [Fact]
    public void ShotOnABossHandReachesTheBossAsACriticalHit()
    {
        var boss = range.Target(-20, 0);
        var portal = Scene.Add(new Entity("Portal") { Position = new(20, 0) });
        var box = portal.AddChild("Arm").AddChild("Hand").AsArea(3);
        (box.Tag, box.Layer) = (Tags.HandBox, Layers.EnemyTrigger);
        var hand = box.Add(
            new _Sc_VeruvuHandHealthData
            {
                _bossHealth = boss,
                damageMultiplicator = 2,
                handHealth = 100,
            }
        );

        var shot = FiringRange.Fire(ChipSamples.Plain, new(8, 0));
        Host.Seconds(0.4f);
        Assert.Equal((80, 13, false), (hand.handHealth, FiringRange.Lost(boss), shot.Entity.Active));
    }

    [Fact]
    public void HealsStopAtTheirCapsAndDoNotRaiseTheDead()
    {
        var target = range.Target(20, 0);
        target.healDuration = 0.1f;
        target.DealDamage(Hit.Plain(100));
        target.AbilityHealCharacter(10, 3);
        Host.Seconds(1);
        Assert.Equal(70, FiringRange.Lost(target));
        target.InstantHealCharacter(500, hasCursor: false);
        Assert.Equal((target.MaxHealth, target.MaxHealth), (target.currentHealth, target.potentialHealth));

        target.KillChara(isFromSelfDestroy: false);
        target.InstantHealCharacter(500, hasCursor: false);
        Assert.True(target.currentHealth < 0);
    }

    [Theory]
    [InlineData(Passive.S005, 0.33f * 800)]
    [InlineData(Passive.S021, 50)]
    public void SpawnPassiveStrikesANewEnemy(string passive, float damage)
    {
        var target = range.Target(20, 0);
        Passive.Set(passive);
        Rng.Rules.Script(50);
        target.reduceHealthSpawn();
        target.poisonSpawn(boss: false);
        Host.Seconds(7);
        Assert.Equal(damage, FiringRange.Lost(target), 0.01f);
    }

    [Theory]
    [InlineData(49, 20)]
    [InlineData(50, 10)]
    public void RollEqualToTheChanceIsNotCritical(int roll, float damage)
    {
        var target = range.Target(20, 0);
        Rng.Rules.Script(roll);
        target.DealDamage(Hit.Plain(10) with { critChance = 50, critBonus = 100 });
        Assert.Equal(damage, FiringRange.Lost(target));
    }

    [Fact]
    public void PoisonIgnoresInvincibilityAndStacksShareTheirTicks()
    {
        var target = range.Target(20, 0);
        target.isInvincible = true;
        target.DealDamage(Hit.Plain(50));
        for (int i = 0; i < 4; i++)
            target.DealDamage(Hit.Plain(1) with { isDot = true, dotDamages = 2, dotDuration = 4 });
        Assert.Equal((3, 12f, 4f), (target.currentDotStack, target.poisonOverallDuration, FiringRange.Lost(target)));

        Host.Seconds(4);
        // Twelve ticks, and the two that were already waiting when the count ran out.
        Assert.Equal((false, 0, 4f + 14 * 2), (target.isPoisoned, target.currentDotStack, FiringRange.Lost(target)));
    }

    [Fact]
    public void ProtectionHalvesPoisonButNotBleeding()
    {
        var target = range.Target(20, 0);
        target.setProtected(true);
        target.DealDamage(
            new()
            {
                isDot = true,
                dotDamages = 8,
                dotDuration = 1,
                sharpDamages = 3,
            }
        );
        target.DealDamage(new() { sharpDamages = 100, dotDamages = 8 });
        Host.Seconds(1.3f);
        Assert.Equal(4 + 2 * 3, FiringRange.Lost(target));
    }

    [Fact]
    public void OverkillNeedsItsPassiveAndHappensOnce()
    {
        var (first, second, mate) = (range.Target(20, 0), range.Target(20, -20), range.Target(20, 20));
        first.currentHealth = second.currentHealth = 10;
        first.DealDamage(Hit.Plain(40));
        Assert.Equal(0, FiringRange.Lost(mate));

        Passive.Set(Passive.A029);
        second.DealDamage(Hit.Plain(40));
        Passive.Set(Passive.S032);
        second.S032Chances = 100;
        second.DealDamage(Hit.Plain(40));
        Assert.Equal((40, -10), (FiringRange.Lost(mate), second.currentHealth));
    }

    [Fact]
    public void RadioactiveDeathPassesItsAfflictionsToAllButTheCursed()
    {
        var (source, mate, cursed) = (range.Target(20, 0), range.Target(20, 25), range.Target(20, -25));
        cursed.ApplyCurse(9, 0, shareAfflictSent: false);
        source.DealDamage(
            new()
            {
                isDot = true,
                dotDamages = 2,
                dotDuration = 4,
                sharpDamages = 1,
            }
        );
        source.applyRadioActive();
        source.Electrochoc();
        source.KillChara(isFromSelfDestroy: false);
        Assert.Equal(Afflictions.Poisoned | Afflictions.Bleeding | Afflictions.Shocked, mate.CurrentAfflictions);
        Assert.Equal(Afflictions.Cursed, cursed.CurrentAfflictions);
    }

    [Fact]
    public void OnlyAnAfflictedDeathCountsTowardsItsAchievement()
    {
        var (plain, branded) = (range.Target(20, 0), range.Target(20, 20));
        branded.brandEnemy(active: true);
        plain.KillChara(isFromSelfDestroy: false);
        branded.KillChara(isFromSelfDestroy: false);
        Assert.Equal(1, _Sc_AchievmentsManager.instance.Require<_Sc_RealAchievementsToSave>().afflictCountN);
    }

    [Fact]
    public void ANewLifeStartsClean()
    {
        var target = range.Target(20, 0);
        target.DealImpiousDamage(4);
        target.launchAoeDamageLoop(1, 1, 0, 0, fromSatelite: false);
        target.launchArcDamageLoop(1, 1, 0, 0, fromSatelite: false);
        target.KillChara(isFromSelfDestroy: false);
        Host.Seconds(0.15f);
        target.resoreHealth();
        Assert.Equal(Afflictions.None, target.CurrentAfflictions);
        Assert.Equal(
            (0f, 0, 0, true),
            (target.currentImpious, target.flameAoeInContact, target.arcTeslaIncontact, target.canLaunchHit)
        );
    }

    [Fact]
    public void FirstTimerEndsAStunAndAMechanicalOneCanStillBeLifted()
    {
        var stun = range.Target(20, 0).StunState!;
        stun.StunFunction(0.5f, permaStun: false, useFx: true);
        stun.StunFunction(5, permaStun: false, useFx: true);
        stun.StunFunction(1, permaStun: true, useFx: false);
        Host.Seconds(0.6f);
        Assert.Equal((false, true), (stun.isStun, stun.inMechanicalStun));
        stun.pullOutOfStun();
        Assert.False(stun.inMechanicalStun);
    }

    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(1, 1, false)]
    public void ShockSpawnNeedsAPilotOnShieldsAlone(int hearts, int shields, bool strikes)
    {
        var target = range.Target(20, 0);
        Passive.Set(Passive.E030);
        var pilot = range.Hub._sc_piloteHealth;
        (pilot.CurrentHealth, pilot.currentShield) = (hearts, shields);
        target.ShockSpawn(boss: true);
        Host.Seconds(3.2f);
        Assert.False(target.isShocked);
        Host.Seconds(0.3f);
        Assert.Equal(strikes, target.isShocked);
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void TwoAfflictionsAtDeathGiveAShieldUpToARollOfThree(int roll, int shields)
    {
        var target = range.Target(20, 0);
        Passive.Set(Passive.S019);
        var pilot = range.Hub._sc_piloteHealth;
        var before = pilot.currentShield;
        target.ApplyCurse(9, 0, shareAfflictSent: false);
        target.brandEnemy(active: true);
        target.DealImpiousDamage(1);
        Rng.Rules.Script(roll);
        target.KillChara(isFromSelfDestroy: false);
        Assert.Equal(shields, pilot.currentShield - before);
    }

    [Theory]
    [InlineData(44, false, true)]
    [InlineData(45, false, false)]
    [InlineData(0, true, false)]
    public void ShockedDeathMayLeaveAnOrbButAnEscapeNever(int roll, bool escapes, bool leavesOrb)
    {
        var target = range.Target(20, 0);
        Passive.Set(Passive.E034);
        target.Electrochoc();
        Rng.Rules.Script(roll);
        target.KillChara(escapes);
        Assert.Equal(leavesOrb, Scene.All<_Sc_ThunderOrb>().Any());
    }

    [Fact]
    public void RegenerationWaitsOutTheLastHitAndAHealZoneDoesNot()
    {
        var (alone, inZone) = (range.Target(20, 0), range.Target(20, 20));
        alone.startS306Courou();
        alone.DealDamage(Hit.Plain(60));
        inZone.DealDamage(Hit.Plain(60));
        inZone.isInAoeHeal = true;
        inZone.launchAoeHealLoop(5, 1);
        Host.Seconds(1.4f);
        Assert.Equal((60, 50), (FiringRange.Lost(alone), FiringRange.Lost(inZone)));

        inZone.isInAoeHeal = false;
        Host.Seconds(1);
        Assert.Equal((0, 50), (FiringRange.Lost(alone), FiringRange.Lost(inZone)));
    }
}
