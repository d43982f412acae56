namespace Korvan.Game;

// Which shot a muzzle fires, and how it is started.
public sealed partial class _Sc_attkEnnemy
{
    private const float SlowZoneRelief = 2;

    private static readonly ShotPools EnemyPools = new(
        PoolTags.EnmBasicBulletsPooler,
        PoolTags.EnmBounceBulletsPooler,
        PoolTags.EnmHomingBulletsPooler
    );
    private static readonly ShotPools EnemyPoisonPools = new(
        PoolTags.EnmBasicDotBulletsPooler,
        PoolTags.EnmBounceDotBulletsPooler,
        PoolTags.EnmHomingDotBulletsPooler
    );
    private static readonly ShotPools TeleportingPools = EnemyPools with { Basic = PoolTags.EnmTeleportBulletPooler };
    private static readonly ShotPools PlayerPools = new(
        PoolTags.BasicBulletsPooler,
        PoolTags.BounceBulletsPooler,
        PoolTags.HomingBulletsPooler
    );
    private static readonly ShotPools PlayerPoisonPools = new(
        PoolTags.BasicBulletsPoolerPoison,
        PoolTags.BounceBulletsPoolerPoison,
        PoolTags.HomingBulletsPoolerPoison
    );

    public bool hasrandomSpeed;
    public float minSpeed;
    public float maxSpeed = 1;
    public bool spawnAsChild;
    public bool destroyOnWall = true;

    /// <summary>Shots fly from their muzzle towards its second sibling.</summary>
    public bool giveDirection;
    public bool hasAcceleration;
    public bool hasCollisionDelay;
    public float timeBeforeColliders;

    /// <summary>Shots are kept by their source, to be sent homing later.</summary>
    public bool storeProj;

    /// <summary>Shots are kept in <see cref="_linkinScript"/>, to be linked into a ring.</summary>
    public bool storeForchain;
    public _Sc_StoredEnemyProjToLink _linkinScript = null!;

    /// <summary>Each shot of a trigger follows the one before.</summary>
    public bool isSnakeHoming;
    public bool canSnakeMaster;

    // The shots of bosses.
    public bool teleportingBullet;
    public Entity? ennemyparent;
    public bool isDedavuFragOrb;
    public bool isDedavuLaserOrb;
    public bool isFragOrbTrigger;
    public bool isFragOrbP2;
    public bool isMaghBlade;
    public bool hasMaghBladeAoe = true;
    public bool isMaghTwinOrb;
    public bool isMaghTwinFrag;
    public bool isMaghTwinlaser;
    public bool isEnmShuriken;
    public bool isAzimechOrb;
    public bool isAzimechChainedDrone;

    public readonly List<Entity> snakeHeadList = [];

    private Entity? snakeHead;

    private Entity? checkBulletType() => (BossPool() ?? OrdinaryPool()) is { } tag ? Pools.Take(tag) : null;

    private string? BossPool() =>
        isAzimechChainedDrone ? PoolTags.AzimechChainedDronePooler
        : isAzimechOrb ? PoolTags.AzimechOrbPooler
        : isEnmShuriken ? PoolTags.EnmShurikenjPooler
        : isMaghTwinOrb ? PoolTags.MaghTwinOrbPooler
        : isMaghTwinFrag ? PoolTags.MaghTwinFragPooler
        : isMaghTwinlaser ? PoolTags.MaghTwinlaserPooler
        : isDedavuFragOrb ? PoolTags.DedavuFragOrbPooler
        : isDedavuLaserOrb ? PoolTags.DedavuLaserOrbPooler
        : isMaghBlade ? PoolTags.MaghBladePooler
        : null;

    private string? OrdinaryPool()
    {
        bool friendly = isAlly || IsCharmed;
        var pools =
            friendly ? (canDot ? PlayerPoisonPools : PlayerPools)
            : canDot ? EnemyPoisonPools
            : teleportingBullet ? TeleportingPools
            : EnemyPools;
        return PoolByFlight(pools.Basic, pools.Bounce, pools.Homing);
    }

    private void ActivateBullet(Entity projectile, Entity muzzle)
    {
        if (hasrandomSpeed)
            speed = Rng.Rules.Range(minSpeed, maxSpeed);
        Load(projectile, muzzle);
        if (teleportingBullet)
            projectile.Get<_Sc_TeleportingProjectile>()?.getOriginalPosition(ennemyparent);
        if (storeForchain)
            _linkinScript.addProj(add: true, projectile);
        projectile.Active = true;

        var shot = projectile.Require<_Sc_pistolBullet>();
        getStats(shot);
        WriteExtras(shot, muzzle);
        projectile.SetParent(spawnAsChild ? muzzle : null);
        shot.Activation(fromPool: true, _sc_charaHealth);

        snakeHead = projectile;
        snakeHeadList.Add(projectile);
        if (storeProj && _sc_charaHealth != null)
            _sc_charaHealth.Require<_Sc_StoredProjectiles>().addProj(shot, add: true);
        shot.fromTurret = true;
        shot.fromBody = Shooter.Get<_Sc_CharaHealthOpti>() != null;
        if (Get<_Sc_EnemyState>() is { isSlowed: true } slowed)
            shot.setSlowBullet(slowed.slowValue - (slowed.isInSlowZone ? SlowZoneRelief : 0));
    }

    private void WriteExtras(_Sc_pistolBullet shot, Entity muzzle)
    {
        shot.hasCollisionDelay = hasCollisionDelay;
        shot.timeBeforeColliders = timeBeforeColliders;
        shot.hasAcceleration = hasAcceleration;
        shot.hasMaghBladeAoe = hasMaghBladeAoe;
        shot.destroyOnWall = destroyOnWall;
        if (giveDirection)
            shot.givenDirection = shot.givenDirectionRay = (
                muzzle.Parent![1].LocalPosition - muzzle.LocalPosition
            ).Normalized();

        shot.isSnakeHoming = isSnakeHoming && snakeHeadList.Count > 0;
        if (shot.isSnakeHoming)
        {
            shot.snakeHead = snakeHead;
            shot.snakeMaster = this;
            shot.utilizeSnakeMaster = canSnakeMaster;
        }

        shot.isDedavuFragOrb = isDedavuFragOrb;
        shot.isFragOrbTrigger = isFragOrbTrigger;
        if (!isDedavuFragOrb)
            return;
        shot.spike = true;
        var frag = shot.Entity[ShotLayout.BossHelper].Require<_Sc_DedavuProjectileFrag>();
        frag.isFragPhase2 = isFragOrbP2;
        frag.ManualStart();
    }

    /// <summary>The pool tags of one family of shots.</summary>
    private readonly record struct ShotPools(string Basic, string Bounce, string Homing);
}
