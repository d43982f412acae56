namespace Korvan.Tools;

/// <summary>The arena with a wave of still targets, and shots fired with any stats from anywhere.</summary>
public sealed class FiringRange
{
    private const float TargetRadius = 3;

    private readonly Waves wave = new(0);
    private readonly _Sc_TriggerSalleEnemies room;
    private readonly Entity spawner;

    public FiringRange(Host host)
    {
        Host = host;
        Hub = host.StartArena();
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

    /// <summary>
    /// Filters by health each time it is enumerated, since dead targets stay in the wave's list.
    /// </summary>
    public IEnumerable<_Sc_CharaHealthOpti> Living =>
        wave.ennemyList.Select(enemy => enemy.Require<_Sc_CharaHealthOpti>()).Where(enemy => enemy.currentHealth > 0);

    public static float Lost(_Sc_CharaHealthOpti target) => target.MaxHealth - target.currentHealth;

    public static _Sc_pistolBullet FireAtPlayer(Vector2 from)
    {
        // Placed at the start point and turned towards where the player is now; the angle is not
        // updated here afterwards.
        var shot = Pools.Place<_Sc_pistolBullet>(
            PoolTags.EnmBasicBulletsPooler,
            from,
            (Sc_Cerveau.instance.Position - from).Angle()
        )!;
        // The stats go in before Activation, which starts the shot, so a change to them belongs
        // above that call.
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

    /// <summary>Adds a target to the wave. It takes every status, but neither moves nor attacks.</summary>
    public _Sc_CharaHealthOpti Target(float x, float y, float health = 1000)
    {
        // The target is put together piece by piece and joins the scene only once complete, so its
        // components find their siblings and children in place.
        var root = new Entity("Target") { Position = new(x, y) };
        var rig = root.Ensure(EnemyLayout.Skeleton).AddRig("creatures/cantor");
        rig.Offset = new(0, -TargetRadius - 1);
        var hurtBox = root.Ensure(EnemyLayout.HurtBox, "Hurt box");
        (hurtBox.Tag, hurtBox.Layer) = (Tags.Enemy, Layers.EnemyTrigger);
        hurtBox.Add(new CircleCollider { Radius = TargetRadius, IsTrigger = true });
        // The bar sits at 2 * 3 = 6 units above the root, twice the radius of the hurt box, so it
        // clears the circle.
        root.Ensure(EnemyLayout.HealthBar).AsHealthBar().Entity.LocalPosition = new(0, 2 * TargetRadius);
        root.Ensure(EnemyLayout.DamageNumbers).AsDamageNumbers();
        var life = root.Add(new _Sc_CharaHealthOpti { maxhealth = health, maxDotStack = Balance.Enemies.PoisonStacks });
        root.AddCageOrbit(2 * TargetRadius);
        root.Add(new _Sc_EnemyState { canBeCharmed = false, gun = root.Ensure(EnemyLayout.Sockets) });
        root.Add<_Sc_StunState>();
        root.Add(new _Sc_hitEnnemyFeedback { shakePower = 0.6f });
        root.Add(new _Sc_enemySpawnSteps { spawnerParent = spawner, spawningIsDone = true });
        Scene.Add(root);
        // Switched on by hand after joining the scene, so that the target can be seen and hit from
        // the start.
        hurtBox.Active = rig.Enabled = rig.Renderer.Enabled = true;

        // The target must be entered in each of these places: the wave's list and its count go
        // together, and the room's targets and the shared target list are kept separately.
        wave.ennemyList.Add(root);
        wave.enemyCount++;
        room.enemyTargets.Add(root);
        _Sc_voraceTargets.instance.addTarget(life, true);
        // Two frames pass before the target is handed back, so shots already in flight move on as
        // well.
        Host.Frames(2);
        return life;
    }

    /// <summary>Fires one shot as the player's gun would.</summary>
    public static _Sc_pistolBullet Fire(in ShotStats stats, Vector2 from, float angle = 0)
    {
        // Spinning shots come from a pool of their own, chosen by the stats alone.
        var shot = Pools.Place<_Sc_pistolBullet>(
            stats.spinReceived ? PoolTags.SpinningBullets : PoolTags.BasicBulletsPooler,
            from,
            angle
        )!;
        // The source fields are set after GetStats and before Activation, so the shot already
        // counts as the gun's when it starts.
        shot.GetStats(stats);
        (shot.sourceIsGun, shot.originBasicAttk, shot.fieldInterval) = (true, Sc_Cerveau.instance.sc_player_fire, 4);
        shot.Activation();
        return shot;
    }

    private void RemoveTheDead()
    {
        // The &= can only switch an enemy off, never back on. The list itself is left alone, which
        // also keeps this loop valid.
        foreach (var enemy in wave.ennemyList)
            enemy.Active &= !enemy.Require<_Sc_CharaHealthOpti>().isDead;
    }
}
