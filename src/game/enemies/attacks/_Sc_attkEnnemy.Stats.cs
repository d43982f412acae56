namespace Korvan.Game;

// What each shot is told. Chances are percentages.
public sealed partial class _Sc_attkEnnemy
{
    private const float Always = 100;

    public float damage;
    public float lifetime;
    public float speed;
    public float sizeMultiplier = 1;
    public float sizeMultiplierSpread = 1;
    public bool canHitPlayer = true;
    public bool canHitEnm;
    public bool canPushback;
    public float pushbackForce;
    public float pushbackChance;
    public bool canStun;
    public float stunTime;
    public float stunChance;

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
    public float bulletGhostChance;
    public bool homing;

    /// <summary>The chance of homing.</summary>
    public float bulletHoming;
    public float rotatingSpeed;
    public bool field;
    public float fielddamage;
    public float fieldTime;
    public float fieldSize;
    public float baseFieldInterval;
    public bool growing;
    public bool sideBullets;
    public bool spike;
    public bool hasGrowthAnimation;

    /// <summary>Loads the settings of an allied turret.</summary>
    public void getCerveau(in TurretStats turret)
    {
        (bulletNumber, speed, cdTime, damage) = (
            turret.tourProjNumber,
            turret.tourSpeed,
            turret.tourCadence,
            turret.tourDegats
        );
        (canStun, stunTime) = (turret.tourIsStun, turret.tourStunTime);
        (explode, explodeDamage) = (turret.tourCanExplode, turret.tourExploDegats);
        (canDot, dotDamage, dotDuration) = (turret.tourCanDot, turret.tourDotDamage, turret.tourDotDuration);
        (canPushback, pushbackForce) = (turret.tourCanPushBack, turret.tourPushBackForce);
        (burst, burstNumber, burstDelay) = (turret.tourCanBurst, turret.tourBurstNumber, turret.tourBurstDelay);
        (rotationRange, transformRange) = (turret.tourRotationRange, turret.tourTranfsormRange);
        (lifetime, sizeMultiplier) = (turret.tourLifetime, turret.tourProjSize);
        if (canStun)
            stunChance = Always;
        if (explode)
            explodeChance = Always;
        if (canDot)
            dotChance = Always;
        if (turret.tourCanGhost)
            (bulletGhostChance, destroyOnEnemy) = (Always, false);
    }

    private void getStats(_Sc_pistolBullet shot)
    {
        shot.sourceIsGun = true;
        shot.hasGrowthAnimation = hasGrowthAnimation;
        shot.GetStats(
            new ShotStats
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
                canHitPlayerSource = canHitPlayer,
                canHitEnmSource = canHitEnm,
                growingBullet = growing,
                fieldSent = field,
                fieldDamageSent = fielddamage,
                fieldTimeSent = fieldTime,
                fieldSizeSent = fieldSize,
            }
        );
        shot.spike = spike;
        shot.sideBullets = sideBullets;
        shot.canChain = storeForchain;
        shot.fieldInterval = baseFieldInterval;
        if (isDedavuLaserOrb)
            shot.isDedavulaserorb = true;
    }
}
