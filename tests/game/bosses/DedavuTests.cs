namespace Korvan.Tests;

/// <summary>Dedavu's attacks and his death.</summary>
public sealed class DedavuTests : IDisposable
{
    private readonly Host host = new();
    private readonly BossArena fight;

    public DedavuTests() => fight = new BossArena(host, Dedavu.Map).Begin();

    public void Dispose() => host.Dispose();

    [Fact]
    public void LavaRisesOnEveryPointButTheOneHeLandsOn()
    {
        fight.Play("lava", 2);
        var orbs = _Sc_DedavuLavaOrbManager.instance.orbs;

        Assert.Equal(fight.Arena.Plan[Marker.PatrolPoint].Count - 1, orbs.Count);
        Assert.Contains(
            fight.Arena.Plan[Marker.PatrolPoint],
            point => Vector2.Distance(fight.Arena.At(point), fight.Boss.Position) < 4
        );
        Assert.All(orbs, orb => Assert.True(orb.DistanceTo(fight.Boss) > 10));
        host.Until(() => orbs.Count == 0, seconds: 4);
    }

    [Theory]
    [InlineData(0.9f)]
    [InlineData(0.4f)]
    public void FragOrbsWaitForTheShotsThatChaseThem(float health)
    {
        fight.WoundTo(health);
        fight.Play("frag orbs", 0);
        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        host.Seconds(Dedavu.WindUp + 0.5f);
        var fuses = Scene.All<_Sc_DedavuProjectileFrag>().ToArray();
        Assert.NotEmpty(fuses);
        Assert.All(fuses, fuse => Assert.Equal((false, health < 0.5f), (fuse.fragged, fuse.isFragPhase2)));

        // Behind him the pilot stops none of the chasing shots.
        host.MovePlayer(fight.Boss.Position + (fight.Boss.Position - fight.Arena.Player.Position).Normalized() * 6);
        host.Seconds(2.2f);

        Assert.All(fuses, fuse => Assert.True(fuse.fragged && !fuse.Entity.ActiveInScene));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheBlastHurtsOnlyOnItsMarkAndAfterItsWarning(bool stays)
    {
        fight.Play("blast", 0);
        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        host.Until(() => Scene.All<_Sc_DedavuExplo>().Any());
        fight.Pilot.godMode = false;
        var victim = new Victim(host);
        host.MovePlayer(fight.Boss.Position);
        if (!stays)
            host.Walk(Vector2.Normalize(fight.Arena.Room.Position - fight.Boss.Position));

        host.Seconds(DedavuPools.BlastWarning - 0.1f);
        Assert.Equal(0, victim.Hits);
        host.Seconds(0.5f);
        Assert.Equal(stays ? 1 : 0, victim.Hits);
    }

    [Fact]
    public void AnOrbsBeamsAreHarmlessUntilTheirWarningIsOver()
    {
        fight.Play("laser orb", 0);
        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        host.Until(() => Scene.Find<_Sc_DedavuLaserOrb>() != null);
        var lasers = Scene.Find<_Sc_DedavuLaserOrb>()!;
        fight.Pilot.godMode = false;
        var victim = new Victim(host);
        var longest = lasers.spawnPoints.MaxBy(origin => Probe.Ahead(origin, 500, Masks.Walls).Distance)!;
        void StandInTheBeam(float seconds)
        {
            for (int frame = 0; frame < seconds * App.FrameRate; frame++)
            {
                host.MovePlayer(longest.ToWorld(new(20, 0)));
                host.Frames();
            }
        }

        StandInTheBeam(lasers.delayLaser - 0.1f);
        Assert.Equal(0, victim.Hits);
        StandInTheBeam(0.3f);
        Assert.Equal(1, victim.Hits);
    }
}
