namespace Korvan.Tests;

/// <summary>Every attack and change of phase of every boss: it can be avoided, and either death may come in the middle of it.</summary>
public sealed class BossAttackTests
{
    // A share of health at which the attack is made, and the seconds into it that are worth cutting short.
    private static readonly (string Map, float Health, string Attack, float[] Moments)[] Table =
    [
        (Vizav.Map, 0.9f, "hands", [4]),
        (Vizav.Map, 0.9f, "shotgun", [0.8f]),
        (Vizav.Map, 0.9f, "stream", [1.2f]),
        (Vizav.Map, 0.9f, "orbs", [2.6f]),
        (Vizav.Map, 0.9f, "trail", [1.6f]),
        (Vizav.Map, 0.9f, "portals", [3]),
        (Vizav.Map, 0.5f, "clones", [1]),
        (Vizav.Map, 0.5f, "shooting hands", [2.5f]),
        (Vizav.Map, 0.5f, "three trails", [1.2f]),
        (Vizav.Map, 0.5f, "star of hands", [1.8f]),
        (Vizav.Map, 0.5f, "blast", [1]),
        (Vizav.Map, 0.5f, "pounce", [0.6f]),
        (Vizav.Map, 0.5f, "ambush", [2]),
        (Vizav.Map, 0.5f, "relay", [2]),
        (Vizav.Map, 0.3f, "clones again", []),
        (Vored.Map, 0.9f, "espadon", [2.2f]),
        (Vored.Map, 0.9f, "sword", [1.9f]),
        (Vored.Map, 0.9f, "hammer", [2.4f]),
        (Vored.Map, 0.9f, "lasers", [2.5f]),
        (Vored.Map, 0.9f, "bellows", [2]),
        (Vored.Map, 0.9f, "rain", [0.9f]),
        (Vored.Map, 0.45f, "unbinding", [1, 2.5f]),
        (Vored.Map, 0.45f, "twin espadon", [2.5f]),
        (Vored.Map, 0.45f, "fists", [2.5f]),
        (Vored.Map, 0.45f, "hand lasers", [1, 2.5f]),
        (Vored.Map, 0.45f, "salvo", [1.2f]),
        (Vored.Map, 0.45f, "firestorm", [3.2f]),
        (Dedavu.Map, 0.9f, "lava", [1, 3]),
        (Dedavu.Map, 0.9f, "frag orbs", [2.3f]),
        (Dedavu.Map, 0.9f, "laser orb", [1.2f]),
        (Dedavu.Map, 0.9f, "blast", [2]),
        (Dedavu.Map, 0.9f, "orrery", [3]),
        (Dedavu.Map, 0.45f, "rage", [1.2f]),
        (Dedavu.Map, 0.45f, "bounce spread", [1.5f]),
        (Dedavu.Map, 0.45f, "laser salvo", [1.5f]),
        (Virivavo.Map, 0.9f, "handmaids", [1.2f, 5.4f]),
        (Virivavo.Map, 0.9f, "rockets", [1.6f]),
        (Virivavo.Map, 0.9f, "cleavers", [2.4f]),
        (Virivavo.Map, 0.9f, "spread", [1.5f]),
        (Virivavo.Map, 0.9f, "charge", [3.3f]),
        (Virivavo.Map, 0.6f, "becomes the scorpion", [3]),
        (Virivavo.Map, 0.6f, "laser shells", [2.2f]),
        (Virivavo.Map, 0.6f, "twin orbs", [2.6f]),
        (Virivavo.Map, 0.6f, "tail", [4.9f]),
        (Virivavo.Map, 0.6f, "stomp", [1]),
        (Virivavo.Map, 0.3f, "becomes the star", [5.5f]),
        (Virivavo.Map, 0.3f, "sword", [1]),
        (Virivavo.Map, 0.3f, "star cannon", [2.3f]),
        (Virivavo.Map, 0.3f, "eye", [2.5f]),
        (Virivavo.Map, 0.3f, "shotgun", [1.1f]),
        (Virivavo.Map, 0.3f, "constellation", [1.2f]),
        (Intios.Map, 0.9f, "charge", [1.2f]),
        (Intios.Map, 0.9f, "spin", [2]),
        (Intios.Map, 0.9f, "roar", [1.6f]),
        (Intios.Map, 0.9f, "wave", [1.9f]),
        (Intios.Map, 0.9f, "pillars", [3]),
        (Akrux.Map, 0.4f, "turret", [3]),
        (Akrux.Map, 0.4f, "shell", [1.8f]),
        (Akrux.Map, 0.4f, "burst", [1.2f]),
        (Zibal.Map, 0.4f, "dash", [0.9f]),
        (Zibal.Map, 0.4f, "thrust", [1, 1.4f]),
        (Zibal.Map, 0.4f, "slash", [0.7f]),
        (Zibal.Map, 0.4f, "shurikens", [3.3f]),
        (Azimech.Map, 0.4f, "orbs", [1.8f]),
        (Azimech.Map, 0.4f, "net", [1.4f]),
        (Azimech.Map, 0.4f, "swarm", [3.5f]),
        (Azimech.Map, 0.4f, "wave", [1.5f]),
    ];

    private static readonly string[] PhaseChanges =
    [
        "clones",
        "clones again",
        "unbinding",
        "rage",
        "becomes the scorpion",
        "becomes the star",
    ];

    public static TheoryData<string> Maps => new(Table.Select(row => row.Map).Distinct());

    public static TheoryData<string, float, string, float> Moments =>
        new(Table.SelectMany(row => row.Moments.Select(seconds => (row.Map, row.Health, row.Attack, seconds))));

    [Theory, MemberData(nameof(Moments))]
    public void ItsDeathEndsWhateverItHadBegun(string map, float health, string attack, float seconds)
    {
        using var host = new Host();
        var fight = new BossArena(host, map).WoundTo(health);
        Play(fight, attack, seconds);

        fight.Health.KillChara(isFromSelfDestroy: false);
        // Shots take a moment to shrink away.
        host.Seconds(0.4f);
        for (float limit = Time.Now + 10; fight.Boss.Active && Time.Now < limit; host.Frames(3))
            AssertCalm();

        Assert.False(fight.Boss.Active);
        host.Until(() =>
            fight.Arena.Room.salleState == _Sc_TriggerSalleEnemies.Cleared || _Sc_IntroSpeech.instance.canUseSpeech
        );
    }

    [Theory, MemberData(nameof(Maps))]
    public void WheneverThePlayerDiesTheBossStartsCleanAndKeepsEveryAttack(string map)
    {
        using var host = new Host();
        var fight = new BossArena(host, map);
        var rows = Array.FindAll(Table, row => row.Map == map);
        foreach (var (_, health, attack, moments) in rows)
        foreach (float seconds in moments)
        {
            Play(fight.WoundTo(health), attack, seconds);
            fight.DieAndReturn();
            for (float limit = Time.Now + 15; !fight.CanBeHit && Time.Now < limit; host.Frames(20))
                AssertCalm();
            Assert.Equal(fight.Health.MaxHealth, fight.Health.currentHealth);
        }

        foreach (var (_, health, attack, _) in rows)
            Play(fight.WoundTo(health), attack, 0);
        host.Until(fight.HasMovedOn, seconds: 20);
    }

    [Fact]
    public void AShurikenThatIsTakenAwayAtTheLastMomentFiresNoBeams()
    {
        using var host = new Host();
        new BossArena(host, Zibal.Map).Begin().Play("shurikens", 0);
        host.Until(() => BossArena.Warnings.Any(line => line.Look == BossParts.LastWarning));
        var star = Scene.Find<_Sc_VirivavoShurikenLaser>()!;
        host.Seconds(star.redDuration + star.delayFxOnShuriken - 0.05f);

        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        host.Seconds(0.15f);

        Assert.Empty(Scene.All<_Sc_LaserShapeEnemy>());
    }

    [Theory, MemberData(nameof(Maps))]
    public void ABossThatDiesWithThePlayerCanBeFoughtAgain(string map)
    {
        using var host = new Host();
        var fight = new BossArena(host, map).WoundTo(0.3f);
        host.Seconds(2);

        fight.Health.KillChara(isFromSelfDestroy: false);
        fight.DieAndReturn();

        fight.Begin();
        Assert.Equal(fight.Health.MaxHealth, fight.Health.currentHealth);
        Assert.Contains(fight.Boss[EnemyLayout.Skeleton].GetAllInChildren<Rig>(), body => body.Renderer.IsRunning);
        host.Until(fight.HasMovedOn);
    }

    [Theory, MemberData(nameof(Maps))]
    public void OneWayOfRunningAvoidsEachAttack(string map)
    {
        using var host = new Host();
        var fight = new BossArena(host, map).Begin();
        var pilot = new Victim(host);
        List<string> unavoidable = [];
        // The boss stands somewhere else each time, so a way that failed once may well do.
        float[] tries = [.. Dodger.Bearings, .. Dodger.Bearings];
        foreach (var (_, health, attack, _) in Table.Where(row => row.Map == map))
        {
            fight.WoundTo(health);
            if (!PhaseChanges.Contains(attack) && !tries.Any(bearing => Dodges(host, fight, pilot, attack, bearing)))
                unavoidable.Add(attack);
        }

        Assert.Empty(unavoidable);
        Assert.Empty(
            fight.Attacks.Select(mark => mark.Name).Except(Table.Where(row => row.Map == map).Select(row => row.Attack))
        );
    }

    [Theory]
    [InlineData(Intios.Map, 1, "charge"), InlineData(Intios.Map, 1, "wave")]
    [InlineData(Virivavo.Map, 1, "rockets"), InlineData(Virivavo.Map, 1, "handmaids")]
    [InlineData(Vizav.Map, 0.55f, "star of hands")]
    public void WhatIsNoShotHurtsTheKorvanToo(string map, float health, string attack)
    {
        using var host = new Host();
        var fight = new BossArena(host, map).WoundTo(health);
        var korvan = fight.Arena.Player._sc_energieRobot;
        fight.Play(attack, 0);
        host.BoardKorvan();
        // It stands in whatever hurts, which is never a shot.
        host.Until(
            () =>
            {
                _Sc_energieRobot.currentEnergy = korvan.maxEnergy;
                Scene.AllByTag(Tags.EnnemyDamage).ForEach(shot => shot.Active = false);
                var hazard = Scene
                    .All<Collider>()
                    .Find(each =>
                        each is { IsRunning: true, Entity.Layer: Layers.EnemyAttack }
                        && each.Get<_Sc_enemyContact>() == null
                    );
                if (hazard == null)
                    return false;
                host.MovePlayer(hazard.Bounds.Centre);
                host.Frames(3);
                return _Sc_energieRobot.currentEnergy < korvan.maxEnergy - korvan.hitDecreaseValue / 2;
            },
            seconds: 8
        );
        Assert.False(fight.HasMovedOn());
    }

    private static void Play(BossArena fight, string attack, float seconds)
    {
        // Intios raises pillars only where there is room for them, and may have done so unasked.
        if (attack == "pillars")
            TurretAnchors.Taken().ForEach(anchor => anchor[0].Destroy());
        fight.Play(attack, seconds);
    }

    private static void AssertCalm()
    {
        Assert.Empty(BossArena.Hazards);
        Assert.Empty(
            Scene.All<LineRenderer>().Where(line => line.IsRunning && line.Fade > 0).Select(line => line.Entity.Path)
        );
    }

    // From the attack's start until its last shots have flown. The boss is held meanwhile.
    private static bool Dodges(Host host, BossArena fight, Victim pilot, string attack, float bearing)
    {
        const float Aftermath = 2;
        const float Distance = 26;
        Play(fight, attack, 0);
        // What the boss called up earlier must not be counted for this attack.
        foreach (
            var helper in Scene
                .All<_Sc_CharaHealthOpti>()
                .Where(enemy => enemy != fight.Health && !enemy.isObject && !enemy.isDead)
                .ToArray()
        )
            helper.KillChara(isFromSelfDestroy: false);
        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        Brain.EndStrikesAndBeams();
        host.MovePlayer(
            fight.Boss.Position + Distance * (fight.Arena.At(new(-1, -8)) - fight.Boss.Position).Normalized()
        );
        host.Seconds(0.1f);
        fight.Pilot.godMode = false;
        var (hits, dodger) = (pilot.Hits, new Dodger(host, bearing));
        host.Seconds(Dodger.Reaction);

        for (float limit = Time.Now + 20; !fight.HasMovedOn(); Assert.True(Time.Now < limit))
            dodger.Step(fight.Boss.Position, alarmed: true);
        fight.Boss.Ticker().Enabled = false;
        for (float end = Time.Now + Aftermath; Time.Now < end; )
            dodger.Step(fight.Boss.Position, alarmed: true);
        host.Walk(Vector2.Zero);
        fight.Boss.Ticker().Enabled = fight.Pilot.godMode = true;
        return pilot.Hits == hits;
    }
}
