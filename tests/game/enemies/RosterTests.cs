namespace Korvan.Tests;

/// <summary>Every kind of enemy, in real rooms.</summary>
public sealed class RosterTests
{
    public static TheoryData<string> Kinds =>
        [.. Enumerable.Range(0, 4).SelectMany(Roster.KindsOf).Select(kind => kind.Name)];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void AKindFightsObeysStatusesDiesAndComesBackWhole(string kind)
    {
        using var host = new Host();
        var arena = host.StartArena(0, "fight-hall");
        var (pilot, blameless) = (new Victim(host), new Blameless(host));
        // Keeps the fight open after the other's death, and is there to be betrayed.
        var bystander = arena.AddEnemy(Roster.Kiln, new(-30, -12), awake: false);
        bystander.maxhealth = bystander.currentHealth = 100_000;
        var wave = arena.Room.enemyTable[arena.Room.currentWave];

        var enemy = arena.AddEnemy(kind, new(32, 4));
        var (state, tree) = (enemy.Require<_Sc_EnemyState>(), enemy.Require<BehaviourTree>());
        host.Seconds(0.2f);
        Assert.True(enemy.Entity.Ticker().activeTicking);

        var start = enemy.Position;
        enemy.Require<_Sc_StunState>().StunFunction(1.5f, permaStun: false, useFx: true);
        host.Seconds(1.4f);
        Assert.True(state.stun);
        Assert.True(Vector2.Distance(start, enemy.Position) < 2);
        Assert.Equal(0, pilot.Hits);

        var speed = tree.Variables.Get<float>(_Sc_EnemyState.MoveSpeedVariable);
        float fullSpeed = speed.Value;
        state.setIsSlowed(2, 0.05f, fromZone: false);
        Assert.Equal(0.7f * fullSpeed, speed.Value, 3);

        host.Until(() => Vector2.Distance(start, enemy.Position) > 4, seconds: 15);
        host.Until(() => pilot.Hits > 0, seconds: 25);

        if (enemy.currentHealth > 0)
        {
            state.setAsCharmed(noTimer: false);
            host.Seconds(0.9f);
            Assert.Same(bystander.Entity, tree.Variables.Get<Entity?>("target").Value);
            enemy.Entity.DeathHandler().forceSpawnPsym = true;
            enemy.KillChara(isFromSelfDestroy: false);
            Assert.NotEmpty(Scene.All<_Sc_energiePack>());
        }
        host.Until(() => !enemy.Entity.Active);
        Assert.Equal(1, wave.enemyCount);
        Assert.True(arena.Room.xpToSend > 0);

        host.Seconds(4);
        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        enemy.pickedByRoom = false;
        int hitsBefore = pilot.Hits;
        // Watched throughout its arrival, since a praetor's very first move may be to vanish.
        bool wasShown = false;
        host.Ticked += () => wasShown |= enemy.Entity.Active && state.skeletonAnimationScript.Renderer.Enabled;
        Assert.Same(enemy, arena.AddEnemy(kind, new(32, 4)));
        Assert.Equal(enemy.MaxHealth, enemy.currentHealth);
        Assert.True(wasShown && enemy.Entity[EnemyLayout.HurtBox].ActiveInScene);
        Assert.False(state.isCharmed || state.isSlowed || enemy.isDead);
        host.Until(() => pilot.Hits > hitsBefore, seconds: 25);
        Assert.Empty(blameless.Found);
    }

    [Theory]
    [InlineData(0, "fight-twin-pools")]
    [InlineData(1, "fight-zigzag")]
    [InlineData(2, "fight-bridges")]
    [InlineData(3, "fight-gulf")]
    public void NoKindLeavesItsRoomOrStallsInAMinuteAmongWallsAndHoles(int biome, string room)
    {
        using var host = new Host();
        var enemies = EnemyScenarios.Fight(host, biome, room);
        var fight = Sc_Cerveau.instance.lastTriggerSalleEnnmies!;
        var floor = Rect.Around(fight.Position, RoomPlans.Load($"{BiomeKit.All[biome].Name}/{room}").Map.Size);
        var lastSign = enemies.ToDictionary(enemy => enemy, enemy => (enemy.Position, Pose: "", Time: Time.Now));

        for (int tenth = 0; tenth < 600; tenth++)
        {
            host.Seconds(0.1f);
            // The hero stays long enough for a stall to outlast any rest between attacks.
            if (tenth % 200 == 0)
                host.MovePlayer(PathGrid.NearestOpen(floor.Centre + Maths.Direction(tenth * 1.3f) * floor.Size * 0.3f));
            foreach (var enemy in enemies.Where(enemy => enemy.currentHealth > 0))
            {
                string name = enemy.Entity.Name;
                var solid = enemy.Require<PathAgent>().Flying ? Masks.Walls : Masks.Obstacles;
                Assert.True(
                    floor.Contains(enemy.Position) && Physics.OverlapPoint(enemy.Position, solid) == null,
                    $"{name} is off the floor at {enemy.Position - floor.Centre}, {tenth}"
                );
                // Walking on the spot or standing about is no sign of life.
                string pose = enemy.State!.enemyAnimator!.StateName();
                var last = lastSign[enemy];
                if (
                    Vector2.Distance(last.Position, enemy.Position) > 3
                    || (pose != last.Pose && pose is not ("idle" or "walk" or "walking"))
                )
                    last = (enemy.Position, pose, Time.Now);
                lastSign[enemy] = last with { Pose = pose };
                Assert.True(Time.Now - last.Time < 12, $"{name} stalls at {enemy.Position - floor.Centre}");
            }
        }
    }

    [Fact]
    public void EachBiomeFieldsSevenKindsAndThreeNewBodies()
    {
        var met = new HashSet<string>();
        for (int biome = 0; biome < 4; biome++)
        {
            var bodies = Roster.KindsOf(biome).Select(kind => kind.Name.Split('-')[0]).ToHashSet();
            Assert.True(bodies.Count >= 7);
            Assert.True(bodies.Count(met.Add) >= 3);
            Assert.All(Roster.Candidates(), kind => Assert.True(kind.WeightAt(biome, 0) >= 0));
        }
    }
}
