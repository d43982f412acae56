namespace Korvan.Game;

/// <summary>What the guns of enemies and of levels share: five muzzles, a rhythm, and what each shot is told. Chances are percentages.</summary>
public abstract class VolleyGun : Component
{
    /// <summary>One for each muzzle.</summary>
    public const int MostShots = 5;

    // Only the muzzles that the volley uses are needed.
    public Entity spawnPoint = null!;
    public Entity spawnPointUp = null!;
    public Entity spawnPointDown = null!;
    public Entity spawnPointUp2 = null!;
    public Entity spawnPointDown2 = null!;

    /// <summary>Silences the rest of a burst. The gun's owner clears it.</summary>
    public bool isDead;
    public int bulletNumber;
    public float cdTime;
    public bool burst;
    public int burstNumber;
    public float burstDelay;

    /// <summary>Degrees to either side by which a shot may stray.</summary>
    public float rotationRange;
    public bool hasRandomSize;
    public float minSize;
    public float maxSize;

    public float damage;
    public float speed;
    public float lifetime;
    public float sizeMultiplier = 1;
    public float sizeMultiplierSpread = 1;
    public float pushbackChance;

    /// <summary>Also selects the poison shots.</summary>
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public float dotChance;
    public bool explode;
    public float explodeDamage;
    public float explodeChance;
    public bool explodeCanPushBack;
    public float explodePushbackForce;

    /// <summary>Above 0 selects the bouncing shots; below 0 the gun is silent.</summary>
    public float bounceNumber;
    public bool bulletOndestruction;
    public bool doubleBulletOndestruction;
    public float bulletsOnDestroyChance;
    public float doubleBulletsOnDestroyChance;
    public bool destroyOnEnemy;
    public bool homing;

    /// <summary>The chance of homing.</summary>
    public float bulletHoming;
    public float rotatingSpeed;

    protected bool canShoot = true;

    /// <summary>How far from the muzzle a shot may start, on each axis.</summary>
    protected float transformRange;

    protected bool canPushback;
    protected float pushbackForce;
    protected bool canStun;
    protected float stunTime;
    protected float stunChance;
    protected float bulletGhostChance;

    protected ShotStats Stats =>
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
        };

    /// <summary>The muzzles that a volley of this size uses, in firing order. An even volley leaves out the middle one.</summary>
    protected IEnumerable<Entity> Muzzles(int volley)
    {
        if (volley is 1 or 3 or >= MostShots)
            yield return spawnPoint;
        if (volley < 2)
            yield break;
        yield return spawnPointUp;
        yield return spawnPointDown;
        if (volley < 4)
            yield break;
        yield return spawnPointUp2;
        yield return spawnPointDown2;
    }

    protected string? PoolByFlight(string basicPool, string bouncePool, string homingPool) =>
        homing ? homingPool
        : bounceNumber > 0 ? bouncePool
        : bounceNumber == 0 ? basicPool
        : null;

    /// <summary>Draws the next shot's size, and puts it at a muzzle.</summary>
    protected void Load(Entity shot, Entity muzzle)
    {
        if (hasRandomSize)
            sizeMultiplier = Rng.Rules.Range(minSize, maxSize);
        var offset = new Vector2(Stray(transformRange), Stray(transformRange));
        shot.Place(muzzle.Position + offset, muzzle.Angle + Stray(rotationRange));
    }

    private static float Stray(float range) => Rng.Rules.Range(-range, range);
}
