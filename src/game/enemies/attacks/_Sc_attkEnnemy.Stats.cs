namespace Korvan.Game;

// What each shot is told.
public sealed partial class _Sc_attkEnnemy
{
    private const float Always = 100;

    public bool canHitPlayer = true;
    public bool canHitEnm;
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
            Stats with
            {
                canHitPlayerSource = canHitPlayer && !IsCharmed,
                canHitEnmSource = canHitEnm || IsCharmed,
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
