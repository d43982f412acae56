namespace Korvan.Game;

/// <summary>The prototype's bullet: it flies straight, hands on damage and statuses, and ends in fragments or a blast.</summary>
public class BaseClass_Bullet : Component
{
    private const int ticksCount = 3;
    private const float TickSeconds = 1;
    private const float PushSeconds = 1;

    /// <summary>Seconds before a bullet made without <see cref="canCollide"/> may hit.</summary>
    public float invulTime;

    /// <summary>Up, down, right and left, then the four diagonals.</summary>
    public Entity[] spawnPoints = [];
    public Template? spreadProjectile;
    public Template? explosion;

    public bool canCollide;

    private PrototypeBulletStats stats = new(damage: 15, lifeTime: 5, speed: 10);
    private bool isSet;

    /// <summary>The richest group of effects that the bullet was given.</summary>
    public enum BulletType
    {
        Classic,
        Dot,
        Stun,
        Explo,
        Grow,
        Pierce,
        Push,
        AoE,
        Frag,
        Opti,
    }

    /// <summary>How the bullet is meant to fly. Every bullet flies straight.</summary>
    public enum TrajectoryType
    {
        Straight,
        Homing,
        Bouncing,
        Boomerang,
    }

    public BulletType bulletType { get; private set; }

    public TrajectoryType TrajType { get; set; }

    public void SetStats(BulletType type, in PrototypeBulletStats values)
    {
        (bulletType, stats) = (type, values);
        Init();
    }

    public void GetStatsOptional(in PrototypeBulletStats values) => SetStats(BulletType.Opti, values);

    public virtual void Init() => isSet = true;

    public void SendDamageToColl(BaseClass_Health hitHealth) =>
        hitHealth.DefineDamageType(stats.damage, stats.canDot, stats.dotDamage, TickSeconds, ticksCount);

    public void SendStatus(FoeStatus foeStatus)
    {
        if (stats.canPush)
            foeStatus.Push(PushSeconds);
        if (stats.canStun)
            foeStatus.Stun(stats.stunTime);
        if (stats.canSlow)
            foeStatus.Slow(stats.slowTime);
    }

    public void DestroyProjectile()
    {
        if (stats.bulletOnDestruction)
        {
            foreach (var point in spawnPoints.Take(stats.doubleBulletOnDestruction ? 8 : 4))
                spreadProjectile!.Spawn(point.Position, point.Angle);
        }
        else if (stats.canExplode)
        {
            explosion!
                .Spawn(Position, Entity.Angle)
                .Require<_Sc_explosion>()
                .GetExplStats(new() { damageB = stats.explodeDamage });
        }
        Entity.Destroy();
    }

    protected override void OnStart()
    {
        RunAfter(stats.lifeTime, DestroyProjectile);
        if (!canCollide)
            RunAfter(invulTime, () => canCollide = true);
        // Every bullet poisons, whatever it was given.
        (stats.canDot, stats.dotDamage, stats.dotDuration) = (true, 10, 1);
    }

    protected override void OnFrame()
    {
        if (isSet)
            Entity.MoveLocally(new(stats.speed * Time.Delta, 0));
    }
}
