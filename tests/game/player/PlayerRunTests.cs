namespace Korvan.Tests;

/// <summary>What needs a real run around the player: a room's fight and its enemies.</summary>
public sealed class PlayerRunTests : IDisposable
{
    private static readonly Vector2 Ahead = new(20, 0);

    private readonly Host host = new();

    private static Sc_Cerveau Hub => Sc_Cerveau.instance;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    public void BothAttacksOfAKorvanHurtAnEnemyAhead(int hero)
    {
        var arena = host.StartFight(hero);
        host.BoardKorvan();
        foreach (var action in (string[])["Attack", "SubAttack"])
        {
            var enemy = AddSturdyEnemy(arena);
            var before = enemy.currentHealth;
            host.PointAt(enemy.Position - Hub.Gun.Position);
            host.Input.Tap(action);
            host.Until(() => enemy.currentHealth < before, seconds: 2);
        }
    }

    [Theory]
    [InlineData(Passive.A019, 1.5f, 0)]
    [InlineData(Passive.A012, 1, 2)]
    public void APassiveRaisesDamageAgainstAWaveOfOne(string passive, float factor, float extra)
    {
        AddSturdyEnemy(host.StartFight());
        Passive.Set(passive);
        Hub.sc_fire.shootBullets(1);
        Assert.Equal(Hub.sc_fire.damage * factor + extra, Assert.Single(Scene.All<_Sc_pistolBullet>()).bulletDamage);
    }

    [Fact]
    public void S004HurtsEveryEnemyForALostHeart()
    {
        var enemy = AddSturdyEnemy(host.StartFight());
        var before = enemy.currentHealth;
        Passive.Set(Passive.S004);
        Hub._sc_piloteHealth.DealDamage();
        Assert.Equal(before - 5, enemy.currentHealth);
    }

    [Fact]
    public void E041StrikesAnEnemyWhenThePilotClimbsOut()
    {
        var enemy = AddSturdyEnemy(host.StartFight());
        var before = enemy.currentHealth;
        Passive.Set(Passive.E041);
        host.BoardKorvan();
        host.Until(() => Hub.sc_switch.canSwitch);
        Assert.Equal(before, enemy.currentHealth);
        host.Hold("Switch");
        host.Until(() => enemy.currentHealth < before, seconds: 2);
    }

    [Fact]
    public void ShotsFillTheGaugeAndEnemiesCostHearts()
    {
        var enemy = host.StartFight().AddEnemy(Roster.Cantor, Ahead);
        host.PointAt(enemy.Position - Hub.Gun.Position);
        host.Input.Tap("Attack");
        host.Until(() => _Sc_energieRobot.currentEnergy > 0, seconds: 2);
        host.Until(() => Hub._sc_piloteHealth.CurrentHealth < Balance.Pilot.Hearts, seconds: 20);
    }

    [Fact]
    public void APilotWhoDiedFacingLeftPlaysAgainWholeAndFacingTheAim()
    {
        host.StartRun();
        var pilot = Hub._sc_piloteHealth;
        pilot.damageReceptacles();
        host.PointAt(-Ahead);
        host.Frames(2);
        while (!pilot.isDead)
            pilot.DealDamage(new() { goesThroughDash = true });
        host.Until(() => Pause.instance.gameIsPaused);
        for (var press = 0; press < 40 && Hub._sc_piloteHealth.isDead; press++)
        {
            host.Input.Tap(Key.Enter);
            host.Seconds(1);
        }
        host.Seconds(9);

        host.PointAt(Ahead);
        host.Frames(2);
        var figure = Hub.sc_anim.Figure;
        Assert.Equal(Balance.Pilot.Hearts, Hub._sc_piloteHealth.CurrentHealth);
        Assert.True(figure.Rig.Entity.LocalScale.X > 0 && figure.GunRig.Renderer.Enabled);
        Assert.Equal("idle", figure.Rig.Track.Clip!.Name);
    }

    private static _Sc_CharaHealthOpti AddSturdyEnemy(Arena arena)
    {
        var enemy = arena.AddEnemy(Roster.Kiln, Ahead, awake: false);
        enemy.currentHealth = enemy.maxhealth = 5000;
        return enemy;
    }
}
