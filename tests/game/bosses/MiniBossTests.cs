namespace Korvan.Tests;

/// <summary>What is particular to Akrux, Zibal and Azimech.</summary>
public sealed class MiniBossTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ATurretWarnsThenSweepsAFullTurnAndLeavesItsList()
    {
        host.StartArena();
        var victim = new Victim(host);
        var satellites = host.Spawn(new _Sc_BossSateliteLists());
        var turret = Plant(satellites);
        satellites.AddTurret(turret, add: true);

        host.Until(() => turret._lineRendSign.Enabled);
        Assert.Same(turret.signMaterial, turret._lineRendSign.Look);
        host.Until(() => turret._lineRendSign.Look == turret.signRedMaterial);
        Assert.False(turret._edgeColl.Enabled);
        host.Until(() => turret._edgeColl.Enabled);
        Assert.False(turret._lineRendSign.Enabled || turret.canSpin);
        Assert.Equal(0, victim.Hits);

        // The player stands behind it, where only the spin reaches.
        host.Until(() => !turret.Entity.Active);
        Assert.Equal(1, victim.Hits);
        Assert.Empty(satellites._turretList);
        Assert.False(turret._edgeColl.Enabled);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void ACancelledTurretComesBackWithoutItsLineOrBeam(bool whileFiring)
    {
        host.StartArena();
        var turret = Plant(satellites: null);
        host.Until(() => whileFiring ? turret.canSpin : turret.canSign);
        turret.cancelTurret();
        Assert.False(turret.Entity.Active);

        turret.Entity.Active = true;
        turret.ManualStart(newBossSatelite: null);
        host.Seconds(turret.startUpSign / 2);
        Assert.False(
            turret._lineRendSign.Enabled
                || turret._lineRendLaserCore.Enabled
                || turret._edgeColl.Enabled
                || turret.canSpin
        );
    }

    [Fact]
    public void AkruxWaitsOutHisCooldownAndTakesHisTurretsWithHim()
    {
        var fight = new BossArena(host, Akrux.Map).Begin();
        var cooldown = fight.Boss.Require<_Sc_AkruxTurretCoolDown>();
        fight.Play("turret", 0);
        float first = Time.Now;
        fight.Play("turret", 0);
        Assert.True(Time.Now - first >= cooldown.cooldownTime);

        var turrets = fight.Boss.Require<_Sc_BossSateliteLists>()._turretList;
        host.Until(() => turrets is [{ canSpin: true }]);
        var turret = turrets[0];
        fight.Health.KillChara(isFromSelfDestroy: false);
        host.Seconds(0.2f);
        Assert.False(turret.Entity.Active);
        Assert.Empty(turrets);
        host.Until(() => !fight.Boss.Active);
        Assert.True(cooldown.canTurret);
    }

    [Theory, InlineData(1.0f), InlineData(1.8f), InlineData(3.5f)]
    public void AzimechsSwarmDiesWithHerEvenAsItHatches(float seconds)
    {
        var fight = new BossArena(host, Azimech.Map).Begin();
        fight.Play("swarm", seconds);
        var drones = fight.Boss.Require<_Sc_BossSateliteLists>()._minions.ToList();
        Assert.NotEmpty(drones);
        fight.Health.KillChara(isFromSelfDestroy: false);
        host.Until(() => !fight.Boss.Active);
        Assert.DoesNotContain(drones, drone => drone.Entity.Active);
        Assert.Empty(BossArena.Hazards);
    }

    [Theory]
    [InlineData(Akrux.Map, "shell"), InlineData(Akrux.Map, "burst")]
    [
        InlineData(Zibal.Map, "dash"),
        InlineData(Zibal.Map, "thrust"),
        InlineData(Zibal.Map, "slash"),
        InlineData(Zibal.Map, "shurikens")
    ]
    [
        InlineData(Azimech.Map, "orbs"),
        InlineData(Azimech.Map, "net"),
        InlineData(Azimech.Map, "wave"),
        InlineData(Azimech.Map, "swarm")
    ]
    public void AnAttackHurtsAPlayerWhoStandsStillButNotAtOnce(string map, string attack)
    {
        var fight = new BossArena(host, map).Begin();
        fight.Play(attack, 0);
        // Whatever else the boss would do must not be counted for this attack.
        foreach (var turret in Scene.All<_Sc_ArkruxTurret>().ToList())
            turret.cancelTurret();
        var mark = fight.Attacks.Single(other => other.Name == attack);
        host.Ticked += () => mark.IsDemanded = true;
        fight.Pilot.godMode = false;
        var victim = new Victim(host);

        host.Seconds(Balance.Enemies.WindUp);
        Assert.Equal(0, victim.Hits);
        Assert.NotEqual("idle", fight.Boss[EnemyLayout.Skeleton].Require<Rig>().Track.Clip?.Name ?? "idle");
        host.Until(() => victim.Hits > 0, seconds: 8);
    }

    [Theory, InlineData("shell"), InlineData("burst")]
    public void StandingInsideAkruxIsNoShelter(string attack)
    {
        var fight = new BossArena(host, Akrux.Map).Begin();
        host.Ticked += () =>
        {
            host.MovePlayer(fight.Boss.Position + new Vector2(2, -1));
            Scene.All<_Sc_ArkruxTurret>().ForEach(turret => turret.cancelTurret());
        };
        fight.Play(attack, 0);
        fight.Pilot.godMode = false;
        var victim = new Victim(host);
        host.Until(() => victim.Hits > 0, seconds: 2);
    }

    private static _Sc_ArkruxTurret Plant(_Sc_BossSateliteLists? satellites)
    {
        var turret = Effects.Place<_Sc_ArkruxTurret>(
            EffectTags.ArkruxTurret,
            Sc_Cerveau.instance.Position + new Vector2(10, 0)
        )!;
        turret.ManualStart(satellites);
        return turret;
    }
}
