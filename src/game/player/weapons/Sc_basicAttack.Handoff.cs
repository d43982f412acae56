namespace Korvan.Game;

public sealed partial class Sc_basicAttack
{
    private const float RailDamageFactor = 1.5f;
    private const float RailLifetime = 10;
    private const float SliceSpeed = 300;
    private const float FieldTime = 10;
    private const float S040FreezeForce = 1;
    private const float S040FreezeTime = 5;

    /// <summary>Hands a shot everything that it needs to know.</summary>
    private void getStats(_Sc_pistolBullet shot, ShotKind kind)
    {
        var dealt = BoostedDamage();
        Sharpen();
        var shared = SharedStats(dealt);
        shot.komboSliceStartUp = 0;
        shot.sourceIsGun = true;
        shot.originBasicAttk = this;
        shot.destroyOnWall = kind is ShotKind.Normal or ShotKind.KomboSlice;
        shot.getPlayerRef(Hub);
        shot.GetStats(
            kind switch
            {
                ShotKind.Rail => AsRail(shared),
                ShotKind.Gravitating => WithEffects(shared) with { gravitatingReceived = true },
                _ => WithFlightEffects(WithEffects(shared)),
            }
        );
        shot._sc_piloteHealth = Hub._sc_piloteHealth;
        if (kind == ShotKind.Rail)
            shot.isRailing = true;
        else if (kind == ShotKind.KomboSlice)
            Park(shot);
    }

    /// <summary>A slice's shot waits harmless on its anchor until it darts at the target.</summary>
    private void Park(_Sc_pistolBullet shot)
    {
        shot.komboSliceAimTarget = komboSliceCurrentTarget!.komboSliceParent;
        shot.bulletSpeed = SliceSpeed;
        shot.fromKomboSlice = true;
        foreach (var circle in shot.Entity[ShotLayout.Trigger].GetAll<CircleCollider>())
            circle.Enabled = false;
    }

    /// <summary>What every kind of shot is told.</summary>
    private ShotStats SharedStats(float dealt) =>
        new()
        {
            damage = dealt,
            freezeForce = FreezesAfterDodge ? S040FreezeForce : freezeForce,
            freezeTime = FreezesAfterDodge ? S040FreezeTime : freezeTime,
            canPushback = canPushback,
            pushbackForce = pushbackForce,
            pushbackChance = pushbackChance,
            stunTime = stunTime,
            stunChance = stunChance,
            dotDamage = dotDamage,
            dotChance = dotChance,
            dotDuration = dotDuration,
            explodeDamage = explodeDamage,
            explodeChance = explodeChance,
            explodeCanPushBack = explodeCanPushBack,
            explodePushbackForce = explodePushbackForce,
            rotatingSpeed = rotatingSpeed,
            sizeMultiplierSpread = sizeMultiplierSpread,
            canHitPlayerSource = canDamagePlayerSource,
            canHitEnmSource = canDamageEnmSource,
            critChance = critChance,
            critBonus = critBonus,
            molotovDamageSent = molotovDamage,
            chirurgicalDamageSent = chirurgicalDamage,
            pinataTimeSent = pinataTime,
            pinataChanceSent = pinataChances,
            reverseTimeSent = reverseTime,
            reverseSizeSent = reverseSize,
            trapDamageReceived = trapDamage,
            armouredReceived = armoured,
            harvestQuantityReceived = harvestQuantity,
            belligerentForceReceived = belligerentForce,
            immortalReceived = immortal,
            afflictionMasterRatioReceived = afflictionMasterRatio,
            bounceDamageReceived = bounceDamage,
            bossSlayerReceived = bossSlayer,
        };

    private ShotStats AsRail(in ShotStats stats) =>
        stats with
        {
            damage = stats.damage * RailDamageFactor,
            lifeTime = RailLifetime,
            speed = railSpeed,
            ghostChance = 100,
        };

    private ShotStats WithEffects(in ShotStats stats) =>
        stats with
        {
            freeze = freeze || FreezesAfterDodge,
            lifeTime = lifetime,
            speed = speed,
            canStun = canStun,
            canDot = canDot,
            explode = explode,
            bounceNumber = bounceNumber,
            bulletOnDestruction = bulletOndestruction,
            doubleBulletOndestruction = doubleBulletOndestruction,
            destroyOnEnemy = destroyOnEnemy,
            ghostChance = bulletGhostChance,
            bulletsOnDestroyChance = bulletsOnDestroyChance,
            doubleBulletsOnDestroyChance = doubleBulletsOnDestroyChance,
            homing = homing,
            homingChance = bulletHoming,
            sizeMultiplier = sizeMultiplier,
            growingBullet = growingBullet,
            pulsar = pulsar,
            brand = brand,
            molotovSent = canMolotov,
            chirurgicalSent = chirurgical,
            pinataSent = pinata,
            reversechancesSent = reverseChances,
            trapReceived = trap,
            steal = stealProjectile,
            stealChances = stealChances,
            canLaserSent = selfPulsar,
            charmChanceReceived = charmChance,
            harvestChancesReceived = harvestChances,
            sharpDamagesReceived = sharpDamages,
            enmBounceReceived = enmBounce,
            radioChanceReceived = radioChance,
            voraceChancesReceived = voraceChances,
            spinReceived = spinningBullet,
            chainReceived = chain,
            electrochocReceived = electrochoc,
            impiousDamageBonus = impiousDamage,
            lightningBonus = lightning,
            sparkingBonus = sparking,
            flameBonus = flame,
            boomerangBonus = boomerang,
            spikeBonus = spike,
            railBonus = rail,
            shurikenBonus = shuriken,
            runeChanceBonus = runeChance,
            funnelbonus = funnelAnchorForce,
        };

    /// <summary>Adds the effects that make no sense for a shot in orbit.</summary>
    private ShotStats WithFlightEffects(in ShotStats stats) =>
        stats with
        {
            lastEffortSent = lastEffort,
            lastEffortRatioSent = lastEffortRatio,
            fieldSent = field,
            fieldDamageSent = fielddamage,
            fieldTimeSent = FieldTime,
            fieldSizeSent = fieldSize,
            proximityReportReceived = proximityReport,
            sideBulletsReceived = sideBullets,
            cageBonus = cage,
            komboSliceBonus = komboSlice,
        };
}
