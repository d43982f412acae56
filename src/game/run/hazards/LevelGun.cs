namespace Korvan.Game;

/// <summary>A gun of the level: it has no aim, and fires along its muzzles as they are placed.</summary>
public abstract class LevelGun : Component
{
    // The muzzles; only those that the volley uses are needed.
    public Entity spawnPoint = null!;
    public Entity? spawnPointUp;
    public Entity? spawnPointDown;
    public Entity? spawnPointUp2;
    public Entity? spawnPointDown2;

    public bool canShoot = true;
    public bool isDead;
    public int bulletNumber;
    public float cdTime;
    public bool burst;
    public int burstNumber;
    public float burstDelay;

    /// <summary>How far a shot's angle, in degrees, and its place may stray to either side.</summary>
    public float rotationRange;
    public float transformRange;
    public bool hasRandomSize;
    public float minSize;
    public float maxSize;

    // What each shot is told
    public float damage;
    public float speed;
    public float lifetime;
    public float sizeMultiplier = 1;
    public float sizeMultiplierSpread = 1;
    public bool canDamagePlayerSource;
    public bool canDamageEnmSource;
    public bool canPushback;
    public float pushbackForce;
    public float pushbackChance;
    public bool canStun;
    public float stunTime;
    public float stunChance;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public float dotChance;
    public bool explode;
    public float explodeDamage;
    public float explodeChance;
    public bool explodeCanPushBack;
    public float explodePushbackForce;

    /// <summary>Below 0, the gun has no shot to fire.</summary>
    public float bounceNumber;
    public bool bulletOndestruction;
    public bool doubleBulletOndestruction;
    public float bulletsOnDestroyChance;
    public float doubleBulletsOnDestroyChance;
    public bool destroyOnEnemy;
    public float bulletGhostChance;
    public bool homing;
    public float bulletHoming;
    public float rotatingSpeed;

    /// <summary>The tag of the pool that the next shot comes from, if any.</summary>
    protected abstract string? PoolTag { get; }

    private ShotStats Stats =>
        new()
        {
            damage = damage,
            lifeTime = lifetime,
            speed = speed,
            canPushback = canPushback,
            pushbackForce = pushbackForce,
            pushbackChance = pushbackChance,
            canStun = canStun,
            stunTime = stunTime,
            stunChance = stunChance,
            canDot = canDot,
            dotDamage = dotDamage,
            dotChance = dotChance,
            dotDuration = dotDuration,
            explode = explode,
            explodeDamage = explodeDamage,
            explodeChance = explodeChance,
            explodeCanPushBack = explodeCanPushBack,
            explodePushbackForce = explodePushbackForce,
            bounceNumber = bounceNumber,
            bulletOnDestruction = bulletOndestruction,
            doubleBulletOndestruction = doubleBulletOndestruction,
            destroyOnEnemy = destroyOnEnemy,
            ghostChance = bulletGhostChance,
            bulletsOnDestroyChance = bulletsOnDestroyChance,
            doubleBulletsOnDestroyChance = doubleBulletsOnDestroyChance,
            homing = homing,
            rotatingSpeed = rotatingSpeed,
            homingChance = bulletHoming,
            sizeMultiplier = sizeMultiplier,
            sizeMultiplierSpread = sizeMultiplierSpread,
            canHitPlayerSource = canDamagePlayerSource,
            canHitEnmSource = canDamageEnmSource,
        };

    /// <summary>Pulls the trigger: a volley or a burst, and then the cooldown.</summary>
    public void checkTirLaunch()
    {
        if (!canShoot)
            return;
        if (burst)
            Run(Burst());
        else
            shootBullets(bulletNumber);
        canShoot = false;
        CallLater(cdTime, () => canShoot = true);
    }

    public virtual void shootBullets(int bulletsToShoot)
    {
        foreach (var (muzzle, fires) in Muzzles(bulletsToShoot))
            if (fires)
                ActivateBullet(muzzle!);
    }

    public void ActivateBullet(Entity muzzle)
    {
        if (PoolTag is not { } pool || Pools.Take(pool) is not { } shot)
            return;
        if (hasRandomSize)
            sizeMultiplier = Rng.Rules.Range(minSize, maxSize);
        var offset = new Vector2(Stray(transformRange), Stray(transformRange));
        shot.Place(muzzle.Position + offset, muzzle.Angle + Stray(rotationRange));
        shot.Active = true;

        var bullet = shot.Require<_Sc_pistolBullet>();
        Prepare(bullet);
        bullet.GetStats(Stats);
        bullet.Activation(true, null);
    }

    /// <summary>Takes over another gun's shot and rhythm.</summary>
    public void getCerveau(int projectileCount, float cadence, in ShotStats shot, int burstCount, float burstInterval)
    {
        (bulletNumber, cdTime) = (projectileCount, cadence);
        (burst, burstNumber, burstDelay) = (burstCount > 0, burstCount, burstInterval);
        (speed, damage, lifetime) = (shot.speed, shot.damage, shot.lifeTime);
        (canStun, stunTime, explode, explodeDamage) = (shot.canStun, shot.stunTime, shot.explode, shot.explodeDamage);
        (canDot, dotDamage, dotDuration) = (shot.canDot, shot.dotDamage, shot.dotDuration);
        (canPushback, pushbackForce) = (shot.canPushback, shot.pushbackForce);
    }

    /// <summary>Runs on each shot before it is given its stats.</summary>
    protected virtual void Prepare(_Sc_pistolBullet bullet) { }

    protected string? PoolByFlight(string basicPool, string bouncePool, string homingPool) =>
        homing ? homingPool
        : bounceNumber > 0 ? bouncePool
        : bounceNumber == 0 ? basicPool
        : null;

    /// <summary>The muzzles in firing order, and whether a volley of this size uses each.</summary>
    protected (Entity? Muzzle, bool Fires)[] Muzzles(int volley) =>
        [
            (spawnPoint, volley is 1 or 3 or >= 5),
            (spawnPointUp, volley >= 2),
            (spawnPointDown, volley >= 2),
            (spawnPointUp2, volley >= 4),
            (spawnPointDown2, volley >= 4),
        ];

    private static float Stray(float range) => Rng.Rules.Range(-range, range);

    private IEnumerator<Wait> Burst()
    {
        for (int volley = 0; volley < burstNumber && !isDead; volley++)
        {
            shootBullets(bulletNumber);
            yield return Wait.Seconds(burstDelay);
        }
    }
}
