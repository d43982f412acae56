/*
 * Sets traps, turrets, a barrel, a crystal and a training target in an arena and checks when they
 * act and when they stop. Hazards are switched through their own calls, by shooting or by a blast,
 * and watched while the host runs on. FireAt and ShotsFiredIn do the shooting and the counting;
 * both move the host's time forward, so their order in a test matters.
 */
namespace Korvan.Tests;

/// <summary>Traps and turrets.</summary>
public sealed class HazardTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void SpikesHurtOnlyWhileRaised()
    {
        var pilot = host.StartArena(0, "fight-hall").Player._sc_piloteHealth;
        var trap = Hazards
            .Spikes(looping: true)
            .Spawn(pilot.Position - new Vector2(0, PlayerRoot.Ground))
            .Require<_Sc_floorTrapActivation>();
        int hearts = pilot.CurrentHealth;

        trap.ActivateTrap(true);
        host.Seconds(0.1f);
        // Lowered after 0.1 seconds, the spikes must not hurt; left up for 0.4 seconds, they must
        // take one heart.
        trap.ActivateTrap(false);
        host.Seconds(2);
        Assert.Equal(hearts, pilot.CurrentHealth);

        trap.ActivateTrap(true);
        host.Seconds(0.4f);
        Assert.Equal(hearts - 1, pilot.CurrentHealth);
    }

    [Fact]
    public void TurretWokenTwiceKeepsOneRhythm()
    {
        var arena = host.StartArena(0, "fight-hall");
        var turret = Turrets
            .Fixed(angle: 0)
            .Spawn(arena.Player.Position + new Vector2(8, 0))
            .Require<_Sc_TurretShoot>();
        host.Frames();
        turret.ActivateTrap(true);
        host.Seconds(0.5f);
        // No frame passes between off and on, so a firing loop from the first waking could live on
        // beside the second. Two loops would give more than the 3 shots expected.
        turret.ActivateTrap(false);
        turret.ActivateTrap(true);
        host.Frames();

        Assert.Equal(3, ShotsFiredIn(5.5f));
    }

    [Fact]
    public void SweeperIsStunnedForAWhileAndSilencedForGood()
    {
        var arena = RunScenarios.Sweeper(host);
        Assert.True(ShotsFiredIn(1) > 0);

        foreach (var turret in Scene.All<_Sc_LdoEnmAttkLoop>())
            _Sc_explosion.Detonate(
                PoolTags.FriendlyExplosionPooler,
                turret.Position,
                new() { canHitEnmSource = true },
                new() { canStunReceived = true }
            );
        host.Seconds(0.2f);
        // The blast silences the turrets for these 3 seconds and they fire again in the next 3.
        // The zone is then watched for 6, as long as both together, to tell silence from a stun.
        Assert.Equal(0, ShotsFiredIn(3));
        Assert.True(ShotsFiredIn(3) > 0);

        arena.Enter(arena.Plan[Marker.SilencingZone][0]);
        Assert.Equal(0, ShotsFiredIn(6));
    }

    [Fact]
    public void TheLastBiomesSweeperFiresInPairs()
    {
        var arena = host.StartArena(0, "fight-hall");
        var turret = Turrets
            .Stuttering.Spawn(arena.Player.Position + new Vector2(12, 6))
            .GetInChildren<_Sc_LdoEnmAttkLoop>()!;
        host.Frames();

        turret.activate();

        // Tuple parts are evaluated from left to right, so the two windows follow each other: 8
        // shots by half a second after the start-up delay, then none for a second.
        Assert.Equal((8, 0), (ShotsFiredIn(turret.startUpDelay + 0.5f), ShotsFiredIn(1)));
    }

    [Theory]
    [InlineData(true, new[] { 1, 2, 0, 1, 2 })]
    [InlineData(false, new[] { 1, 2, 1, 0, 1 })]
    public void PatrolVisitsItsStopsInOrder(bool loop, int[] expected)
    {
        host.StartArena(0, "fight-hall");
        var patrol = Hazards
            .Patrol([new(0, 0), new(12, 0), new(12, 12)], armed: false)
            .Spawn(Vector2.Zero)
            .Require<_Sc_PatrolSystem>();
        patrol.loop = loop;
        host.Frames();
        patrol.ActivateTrap(true);

        List<int> heading = [];
        host.Until(() =>
        {
            // The heading is noted only when it changes. With three stops, a looping patrol goes
            // from 2 to 0, and one that does not loop turns back through 1.
            if (heading.Count == 0 || heading[^1] != patrol.currentDestination)
                heading.Add(patrol.currentDestination);
            return heading.Count == expected.Length;
        });

        Assert.Equal(expected, heading);
    }

    [Fact]
    public void ShotBarrelBlowsUpAndHurtsEnemies()
    {
        var arena = host.StartArena(0, "fight-hall");
        var enemy = arena.AddEnemy(Roster.Kiln, new(18, 6), awake: false);
        var barrel = Hazards.Barrel.Spawn(arena.Player.Position + new Vector2(18, 0));
        float health = enemy.currentHealth;

        FireAt(barrel, () => barrel == null);

        // The enemy stands 6 units from the barrel and has to lose at least half of BarrelDamage.
        Assert.True(enemy.currentHealth <= health - Balance.Run.BarrelDamage / 2);
    }

    [Fact]
    public void CrystalFiresWhenFullAndRecharges()
    {
        RunScenarios.Crystal(host);
        var crystal = Scene.Find<_Sc_TourelleAbsorbante>()!;
        (crystal.canSpawnCash, crystal.moneyState) = (false, false);
        host.MovePlayer(crystal.Position + new Vector2(-9, 3));

        // canIncrease going false marks the moment the crystal is full and fires; its return to
        // true marks the recharge.
        FireAt(crystal.Entity, () => !crystal.canIncrease);
        Assert.True(Scene.All<_Sc_pistolBullet>().Count >= 8);
        host.Until(() => crystal.canIncrease);
    }

    [Fact]
    public void DoorsOpenWhenTheLastTrainingTargetHasTakenItsHits()
    {
        var arena = host.StartArena(0, "fight-hall");
        var doors = arena.Room._sc_salleDoorTrigger;
        doors.SetDoorActive();
        var group = new Entity("Targets") { Position = arena.Player.Position + new Vector2(14, -2) };
        var target = group.AddChild("Target").AsZone(radius: 3, Layers.Prop);
        var pips = target.AddChild("Pips");
        target.AddChild("Look").Add<Animator>();
        target.Add<_Sc_targetAnimState>();
        var mark = target.Add(
            new _Sc_TrainingMark
            {
                Objecthealth = 3,
                charge1 = pips.Add<SpriteRenderer>(),
                charge2 = pips.Add<SpriteRenderer>(),
                charge3 = pips.Add<SpriteRenderer>(),
            }
        );
        group.Add(new _Sc_trainingMarksCounter { _doorSystem = doors });
        Scene.Add(group);

        FireAt(target, () => mark.Objecthealth == 1);
        // Two of the three hits are in, so two pips are out and the doors stay shut; the third
        // destroys the target and opens them.
        Assert.Equal((false, false, true), (mark.charge1.Enabled, mark.charge2.Enabled, mark.charge3.Enabled));
        Assert.True(doors.doorList[0][DoorLayout.Blocker].Active);
        FireAt(target, () => target == null);
        Assert.False(doors.doorList[0][DoorLayout.Blocker].Active);
    }

    private void FireAt(Entity target, Func<bool> done)
    {
        // The point is worked out once, so the position of a target destroyed meanwhile is not
        // read again. The mouse is set on each poll because the camera may move.
        var point = target.Position + new Vector2(0, 2);
        host.Input.Press("Attack");
        host.Until(() =>
        {
            host.Input.MoveMouse(Camera.Main!.WorldToScreen(point));
            return done();
        });
        host.Input.Release("Attack");
    }

    private int ShotsFiredIn(float seconds)
    {
        var flying = Scene.AllByTag(Tags.EnnemyDamage);
        int fired = 0;
        for (float end = Time.Now + seconds; Time.Now < end; )
        {
            host.Frames();
            var now = Scene.AllByTag(Tags.EnnemyDamage);
            // Only shots missing from the previous frame count: with 2 in flight, then 3 of which
            // 1 is new, fired grows by 1. Shots already flying at the call are left out.
            fired += now.Except(flying).Count();
            flying = now;
        }
        return fired;
    }
}
