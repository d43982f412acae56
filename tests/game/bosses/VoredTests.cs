namespace Korvan.Tests;

/// <summary>Vored's weapons and his death.</summary>
public sealed class VoredTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("espadon")]
    [InlineData("sword")]
    [InlineData("hammer")]
    public void AWeaponHitsWhoStaysAndMissesWhoWalksAway(string attack)
    {
        var fight = VoredScenarios.Meet(host);
        var victim = Expose(fight);
        int HitsWhile(Vector2 walking)
        {
            fight.Play(attack, 0);
            _Sc_TriggerSalleEnemies.RemoveEnemyShots();
            host.Seconds(0.2f);
            host.MovePlayer(fight.Boss.Position + new Vector2(-13, 0));
            int before = victim.Hits;
            host.Seconds(0.8f);
            Assert.Equal(before, victim.Hits);
            host.Walk(walking);
            host.Seconds(1.5f);
            host.Walk(Vector2.Zero);
            return victim.Hits - before;
        }

        Assert.Equal(0, HitsWhile(walking: new Vector2(-1, -0.4f)));
        Assert.Equal(1, HitsWhile(walking: Vector2.Zero));
    }

    [Fact]
    public void CancelledWeaponsAndBeamsComeBackAsNew()
    {
        var fight = Still(VoredScenarios.Meet(host));
        var registry = fight.Boss.Require<_Sc_ResetSatelites>();
        T Take<T>(string tag)
            where T : class => Effects.Place<T>(tag, fight.Boss.Position)!;

        var espadon = Take<_Sc_VoredEspadon>(EffectTags.Espadon);
        espadon.ManualStart(fight.Health);
        host.Until(() => espadon.canRun);
        espadon.cancelWeapon();
        espadon.Entity.Active = true;
        Assert.False(espadon.Entity[VoredLayout.Espadon.Edge].Active);
        espadon.disappear();

        var sword = Take<_Sc_VoredSword>(EffectTags.Sword);
        for (int use = 0; use < 2; use++)
        {
            sword.Entity.Active = true;
            sword.ManualStart(fight.Health, target: null);
            host.Until(() => FiringRange.LiveShots.Any());
            sword.cancelWeapon();
            _Sc_TriggerSalleEnemies.RemoveEnemyShots();
            host.Seconds(0.2f);
            Assert.Empty(FiringRange.LiveShots);
        }

        var lasers = Take<_Sc_VoredLasers>(EffectTags.VoredLaser);
        lasers.manualStart(fight.Health);
        host.Until(() => lasers.timeInMovement >= lasers.rotationTime);
        float fullSpeed = lasers.rotationSpeed;
        registry.desactivateObjects();
        lasers.Entity.Active = true;
        lasers.manualStart(fight.Health);
        host.Until(() => lasers.canRotate);
        host.Frames(2);
        Assert.InRange(lasers.rotationSpeed, 0, fullSpeed / 4);

        var burn = lasers.laserTable[0].originObject[VoredLayout.SweepingBeam.End][0];
        Assert.Equal(new Vector2(0, -5), burn.LocalPosition);
        host.Until(() => !lasers.canRotate);
        Assert.Equal(Vector2.Zero, burn.LocalPosition);
    }

    [Fact]
    public void TheRainDropsThreeKindsThatHurtOnlyAsTheyLandAndBreakIntoEnergy()
    {
        var fight = Still(VoredScenarios.Meet(host));
        var victim = Expose(fight);
        var weapons = fight.Boss.Require<_Sc_ResetSatelites>().fallenWeapons;
        fight.Arena.Room.Entity[RoomLayout.MinionSummoner].Require<_Sc_WeaponsDrop>().PickDestination(fight.Health);
        host.Until(() => weapons.Count == _Sc_WeaponsDrop.WeaponsInADrop);
        Assert.Equal(
            weapons.Count,
            weapons.DistinctBy(weapon => weapon.Require<_Sc_dharuWeaponChuteAnimState>().skeletonChild!.Name).Count()
        );

        weapons[0].cancelWeapon();
        weapons[1].cancelWeapon();
        var last = weapons[2];
        var edge = last.Entity[VoredLayout.FallenWeapon.Edge].Require<_Sc_AcientWeaponsCollision>();
        void Shoot() =>
            FiringRange.Fire(
                new()
                {
                    damage = 60,
                    speed = 60,
                    lifeTime = 1,
                },
                last.Position - new Vector2(5, 0)
            );
        host.MovePlayer(last.Position);
        Shoot();
        host.Seconds(0.5f);
        Assert.Equal((0, _Sc_AcientWeaponsCollision.FullHealth), (victim.Hits, edge.weaponHealth));

        host.Until(() => edge.canGetDamages);
        host.Seconds(0.3f);
        Assert.Equal((1, false), (victim.Hits, edge.canDealDamages));

        host.MovePlayer(
            fight.Arena.At(-40 * Vector2.Normalize(last.Position - fight.Arena.Room.Position) with { Y = 0 })
        );
        Shoot();
        Shoot();
        Shoot();
        host.Until(() => !last.Entity.Active, seconds: 0.5f);
        Assert.Equal(last.psymParticlesNumber, Scene.All<_Sc_psymRemainsPickUp>().Count());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void LasersAndExplosionsAlsoWearAPlantedWeaponDown(bool laser)
    {
        var fight = Still(VoredScenarios.Meet(host));
        var weapon = Effects.Place<_Sc_VoredFallenWeapon>(EffectTags.DropWeapon, fight.Arena.At(new(20, -15)))!;
        weapon.manualStart(fight.Health, 0);
        var edge = weapon.Entity[VoredLayout.FallenWeapon.Edge].Require<_Sc_AcientWeaponsCollision>();
        host.Until(() => edge.canGetDamages);
        var muzzle = Scene.Add(new Entity { Position = weapon.Position - new Vector2(8, 0) });

        if (laser)
        {
            var wall = Probe.Ahead(muzzle, 1000, Masks.GhostLaser);
            _Sc_LaserShape.Fire(muzzle, Vector2.UnitX, wall, Masks.GhostLaser, new() { damage = 30 }, pilot: null);
        }
        else
        {
            _Sc_explosion.Detonate(PoolTags.FriendlyExplosionPooler, weapon.Position, new() { damageB = 30 }, new());
        }
        host.Seconds(1);

        Assert.InRange(edge.weaponHealth, 1, _Sc_AcientWeaponsCollision.FullHealth - 1);
    }

    [Fact]
    public void HeDashesAboutWithinHisPenAndChangesBodyOnce()
    {
        var fight = VoredScenarios.Unbind(host);
        var armour = fight.Boss.Skeleton(disjointed: true);
        var pen = Scene.AllByTag(Tags.VoredPrison).Single().Require<EdgeCollider>();
        var bounds = new Rect(pen.Entity.ToWorld(pen.Points[0]), pen.Entity.ToWorld(pen.Points[2]));
        var places = new HashSet<Vector2>();
        for (int second = 0; second < 50; second++)
        {
            host.Seconds(1);
            Assert.True(bounds.Contains(fight.Boss.Position));
            places.Add(Vector2.Round(fight.Boss.Position / 10));
        }

        Assert.True(places.Count >= 3);
        Assert.Equal(
            (false, true),
            (armour.Require<Rig>().Renderer.Enabled, armour[0].Require<Rig>().Renderer.Enabled)
        );
        Assert.InRange(
            fight.Attacks.Single(attack => attack.Name == "unbinding").LastFrame,
            1,
            Time.Frame - 40 * App.FrameRate
        );
    }

    private static BossArena Still(BossArena fight)
    {
        fight.Boss.Ticker().Enabled = false;
        return fight;
    }

    private Victim Expose(BossArena fight)
    {
        fight.Pilot.godMode = false;
        return new(host);
    }
}
