namespace Korvan.Tests;

/// <summary>Explosions, lasers and burning ground.</summary>
public sealed class AreaTests : IDisposable
{
    private readonly FiringRange range = new(new Host());

    private Host Host => range.Host;

    public void Dispose() => Host.Dispose();

    [Fact]
    public void ExplosionCountsTheAfflictionsThatItBrings()
    {
        var target = range.Target(20, 0);
        target.Electrochoc();
        _Sc_explosion.Detonate(
            PoolTags.FriendlyExplosionPooler,
            new(22, 0),
            new() { damageB = 50, canHitEnmSource = true },
            new()
            {
                canDotReceived = true,
                canStunReceived = true,
                stunTimeReceived = 2,
                afflictionRatioSent = 0.1f,
            }
        );
        Host.Seconds(0.3f);
        Assert.Equal((65, true), (FiringRange.Lost(target), target.StunState!.isStun));
    }

    [Fact]
    public void LaserHalvesItsDamageAndAgainAtItsOneBounce()
    {
        var (ahead, behind) = (range.Target(20, 10), range.Target(-20, 10));
        var muzzle = Scene.Add(new Entity { Position = new(0, 10) });
        var hit = Physics.Ray(muzzle.Position, Vector2.UnitX, 1000, Masks.GhostLaser);
        _Sc_LaserShape.Fire(
            muzzle,
            Vector2.UnitX,
            hit,
            Masks.GhostLaser,
            new() { damage = 30, bounceNumber = 3 },
            pilot: null
        );
        Host.Seconds(1);
        Assert.Equal((22.5f, 7.5f), (FiringRange.Lost(ahead), FiringRange.Lost(behind)));
    }

    [Fact]
    public void OverlappingFlamesTickAsOneAndStopWhenTheyBurnOut()
    {
        var target = range.Target(20, 0);
        _Sc_FlameTrailManager.instance.LayFlame(target.Position);
        _Sc_FlameTrailManager.instance.LayFlame(target.Position);
        Host.Seconds(4);
        Assert.Equal((4 * Balance.Combat.FlameDamage, false), (FiringRange.Lost(target), target.isInAoeDmg));
    }

    [Fact]
    public void SteppingFromFlameToFlameLeavesOneLoop()
    {
        var target = range.Target(20, 0);
        for (int i = 0; i < 3; i++)
        {
            target.removeFlamme();
            target.launchAoeDamageLoop(1, 1, 0, 0, fromSatelite: false);
        }
        Host.Seconds(2.5f);
        Assert.Equal(3 + 2, FiringRange.Lost(target));
    }

    [Fact]
    public void ImpiousBurstHurtsAllButChargesOnlyTheNeighbours()
    {
        var (full, neighbour) = (range.Target(20, 0), range.Target(27, 0));
        full.DealImpiousDamage(10);
        Host.Seconds(1);
        Assert.Equal(
            (30, 0, 30, 5),
            (FiringRange.Lost(full), full.currentImpious, FiringRange.Lost(neighbour), neighbour.currentImpious)
        );
    }

    [Fact]
    public void SlashesHitFourTimes()
    {
        var target = range.Target(20, 0);
        Effects.Place<_Sc_A039Aoe>(EffectTags.A039Aoe, target.Position)!.manualStart();
        Host.Seconds(0.58f);
        Assert.Equal(4 * Balance.Combat.SlashDamage, FiringRange.Lost(target));
    }

    [Fact]
    public void AuraStrikesEachEnemyOnceEvenAfterAKillAndARestart()
    {
        var frail = range.Target(-14, 0);
        var next = range.Target(14, 0);
        frail.currentHealth = 1;
        var aura = _Sc_PassifE028Effect.instance;
        aura.updateDamages(2);
        foreach (bool on in (bool[])[true, false, true])
            aura.Activation(on, range.Hub.sc_switch);
        Host.Frames(5);
        aura.enemyList.Sort((a, b) => a.currentHealth.CompareTo(b.currentHealth));
        Host.Seconds(1.2f);
        Assert.Equal((true, 20), (frail.currentHealth < 0, FiringRange.Lost(next)));
    }

    [Fact]
    public void ScrapTakesTwoShotsAndStopsNeither()
    {
        var prop = Breakables.ScrapHeap.Spawn(new Vector2(20, -1)).Require<_Sc_objDestrucRandomSkin>();
        foreach (bool broken in (bool[])[false, true])
        {
            var shot = FiringRange.Fire(ChipSamples.Plain, new(8, 0));
            Host.Seconds(0.4f);
            Assert.Equal((broken, false), (prop.destroyed, shot.isDying));
        }
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void CorruptedBlastHurtsThePilotButACloudDoesNot(bool isCloud, float lost)
    {
        var pilot = range.Hub._sc_piloteHealth;
        float hearts = pilot.CurrentHealth;
        var area = Effects.Play(EffectTags.CorruptedExplo, pilot.Position)![0].Require<_Sc_CorruptedArea>();
        (area.hasLifeTime, area.lifeTime) = (isCloud, 0.5f);
        area.setStats(dotBonus: false, 0, 0, _source: null);
        area.ManualStart();
        Host.Seconds(0.25f);
        Assert.Equal(hearts, pilot.CurrentHealth);
        Host.Seconds(0.6f);
        Assert.Equal((lost, !isCloud), (hearts - pilot.CurrentHealth, area.Entity.Active));
    }
}
