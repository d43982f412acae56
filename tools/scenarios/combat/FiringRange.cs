namespace Korvan.Tools;

/// <summary>The arena with a wave of still targets, and shots fired with any stats from anywhere.</summary>
public sealed class FiringRange
{
    private readonly Waves wave = new(0);
    private readonly _Sc_TriggerSalleEnemies room;
    private readonly Entity spawner;

    public FiringRange(Host host, int hero = Sc_BotsDictionnary.FirstHeroId)
    {
        Host = host;
        Hub = host.StartArena(hero);
        // Never part of the scene: it only keeps the lists that curses, runes and homing shots read.
        room = new Entity("Room").Add(new _Sc_TriggerSalleEnemies());
        room.enemyTable.Add(wave);
        spawner = room.Entity.AddChild("Spawner");
        Hub.lastTriggerSalleEnnmies = room;
        host.Ticked += RemoveTheDead;
    }

    public static IEnumerable<_Sc_pistolBullet> LiveShots => Scene.All<_Sc_pistolBullet>();

    public Host Host { get; }

    public Sc_Cerveau Hub { get; }

    public static float Lost(_Sc_CharaHealthOpti target) => target.MaxHealth - target.currentHealth;

    public static _Sc_pistolBullet FireAtPlayer(Vector2 from)
    {
        var shot = Pools.Place<_Sc_pistolBullet>(
            PoolTags.EnmBasicBulletsPooler,
            from,
            (Sc_Cerveau.instance.Position - from).Angle()
        )!;
        shot.GetStats(
            new()
            {
                damage = 10,
                speed = 30,
                lifeTime = 3,
                destroyOnEnemy = true,
                canHitPlayerSource = true,
            }
        );
        shot.Activation();
        return shot;
    }

    /// <summary>Adds a dummy to the wave.</summary>
    public _Sc_CharaHealthOpti Target(float x, float y, float health = 1000)
    {
        var target = Host.SpawnDummy(new(x, y), health, spawner);
        wave.ennemyList.Add(target.Entity);
        wave.enemyCount++;
        room.enemyTargets.Add(target.Entity);
        return target;
    }

    /// <summary>Fires one shot as the player's gun would.</summary>
    public static _Sc_pistolBullet Fire(in ShotStats stats, Vector2 from, float angle = 0)
    {
        var shot = Pools.Place<_Sc_pistolBullet>(
            stats.spinReceived ? PoolTags.SpinningBullets : PoolTags.BasicBulletsPooler,
            from,
            angle
        )!;
        shot.GetStats(stats);
        (shot.sourceIsGun, shot.originBasicAttk, shot.fieldInterval) = (true, Sc_Cerveau.instance.sc_player_fire, 4);
        shot.Activation();
        return shot;
    }

    /// <summary>Fires a plain shot to the right that flies 18 units, to hit one thing and nothing behind it.</summary>
    public static void FireShort(float damage, Vector2 from) =>
        Fire(
            new()
            {
                damage = damage,
                speed = 60,
                lifeTime = 0.3f,
                destroyOnEnemy = true,
                canHitEnmSource = true,
            },
            from
        );

    private void RemoveTheDead()
    {
        foreach (var enemy in wave.ennemyList)
            enemy.Active &= !enemy.Require<_Sc_CharaHealthOpti>().isDead;
    }
}
