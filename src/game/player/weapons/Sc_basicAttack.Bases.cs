namespace Korvan.Game;

public sealed partial class Sc_basicAttack
{
    // What the stats are without a bonus: the weapon's values, or the attack's own if it takes no weapon.
    public int baseBulletNumber;
    public float baseCdTime;
    public float baseDamage;
    public float baseMinSize;
    public float baseMaxSize;
    public float baseSizeMultiplier;
    public float baseSizeMultiplierSpread;
    public float baseBulletSpeed;
    public float baseLifetime;
    public float baseRotationRange;
    public float baseTransformRange;
    public int baseBulletBurstNumber;
    public float baseBurstDelay;
    public float baseBulletGhostChance;
    public float baseBulletsOnDestroyChance;
    public float baseDoubleBulletsOnDestroyChance;
    public float baseDotChance;
    public float baseHomingChance;
    public float baseStunChance;
    public float baseDotDamage;
    public float baseExplodeDamage;
    public float baseExplodeChance;
    public float baseBounce;
    public float baseFreezeForce;
    public float baseFreezeTime;
    public float baseBrandDamage;
    public float baseMolotovDamage;
    public float baseLastEffortRatio;
    public float baseFieldDmage;
    public float baseFieldTime;
    public float baseFieldSize;
    public float baseChirurgicalDamage;
    public float baseStealChances;
    public float basePinataTime;
    public float basePinataChances;
    public float baseReverseChances;
    public float baseReverseTime;
    public float baseReverseSize;
    public float baseTrapDamage;
    public float baseCharmChance;
    public float baseHarvestChances;
    public float baseHarvestQuantity;
    public float baseBelligerentForce;
    public float baseSharpDamages;
    public float baseAfflictionMasterRatio;
    public float baseGraviteChance;
    public float baseBounceDamage;
    public float baseRadioChance;
    public float baseVoraceChances;
    public int baseBossSlayer;
    public float baseElectroChances;
    public float baseImpiousDamage;
    public float baseruneChance;
    public float baseOfFunnel;
    public float baseFunnelAnchorForce;

    // An effect that is on here needs no roll.
    public bool baseCanPushback;
    public bool baseCanStun;
    public bool baseCanDot;
    public bool baseExplode;
    public bool baseHoming;
    public bool baseDestroyOnEnm;
    public bool baseBulletOnDestroy;
    public bool baseDoubleBulletOnDestroy;

    /// <summary>Takes back what the last volley rolled.</summary>
    public void resetStats()
    {
        canPushback = baseCanPushback;
        canStun = baseCanStun;
        canDot = baseCanDot;
        explode = baseExplode;
        homing = baseHoming;
        destroyOnEnemy = baseDestroyOnEnm;
        bulletOndestruction = baseBulletOnDestroy;
        doubleBulletOndestruction = baseDoubleBulletOnDestroy;
    }

    private void TakeBasesFromStats()
    {
        baseBulletNumber = bulletNumber;
        baseCdTime = cdTime;
        baseDamage = damage;
        baseMinSize = minSize;
        baseMaxSize = maxSize;
        baseSizeMultiplier = sizeMultiplier;
        baseSizeMultiplierSpread = sizeMultiplierSpread;
        baseBulletSpeed = speed;
        baseLifetime = lifetime;
        baseRotationRange = rotationRange;
        baseTransformRange = transformRange;
        baseBulletBurstNumber = burstNumber;
        baseBurstDelay = burstDelay;
        baseBulletGhostChance = bulletGhostChance;
        baseBulletsOnDestroyChance = bulletsOnDestroyChance;
        baseDoubleBulletsOnDestroyChance = doubleBulletsOnDestroyChance;
        baseDotChance = dotChance;
        baseHomingChance = bulletHomingChance;
        baseStunChance = stunChance;
        baseDotDamage = dotDamage;
        baseExplodeDamage = explodeDamage;
        baseExplodeChance = explodeChance;
        baseBounce = bounceNumber;
        baseFreezeForce = freezeForce;
        baseFreezeTime = freezeTime;
        baseBrandDamage = brandDamage;
        baseMolotovDamage = molotovDamage;
        baseLastEffortRatio = lastEffortRatio;
        baseFieldDmage = fielddamage;
        baseFieldTime = fieldTime;
        baseFieldSize = fieldSize;
        baseChirurgicalDamage = chirurgicalDamage;
        baseStealChances = stealChances;
        basePinataTime = pinataTime;
        basePinataChances = pinataChances;
        baseReverseChances = reverseChances;
        baseReverseTime = reverseTime;
        baseReverseSize = reverseSize;
        baseTrapDamage = trapDamage;
        baseCharmChance = charmChance;
        baseHarvestChances = harvestChances;
        baseHarvestQuantity = harvestQuantity;
        baseBelligerentForce = belligerentForce;
        baseSharpDamages = sharpDamages;
        baseAfflictionMasterRatio = afflictionMasterRatio;
        baseGraviteChance = gravitateChance;
        baseBounceDamage = bounceDamage;
        baseRadioChance = radioChance;
        baseVoraceChances = voraceChances;
        baseBossSlayer = bossSlayer;
        baseElectroChances = electroChances;
        baseImpiousDamage = impiousDamage;
        baseruneChance = runeChance;
        baseFunnelAnchorForce = funnelAnchorForce;
        baseCanPushback = canPushback;
        baseCanStun = canStun;
        baseExplode = explode;
        baseHoming = homing;
        baseDestroyOnEnm = destroyOnEnemy;
        baseBulletOnDestroy = bulletOndestruction;
        baseDoubleBulletOnDestroy = doubleBulletOndestruction;
    }

    private void TakeBasesFrom(_Sc_weaponData weapon)
    {
        baseBulletNumber = Math.Min(weapon.bulletNumber, MostShots);
        baseCdTime = weapon.cdTime;
        baseDamage = weapon.damage;
        baseMinSize = weapon.minSize;
        baseMaxSize = weapon.maxSize;
        baseSizeMultiplier = weapon.sizeMultiplier;
        baseSizeMultiplierSpread = weapon.sizeMultiplierSpread;
        baseBulletSpeed = weapon.speed;
        baseLifetime = weapon.lifetime;
        baseRotationRange = weapon.rotationRange;
        baseTransformRange = weapon.transformRange;
        baseBulletBurstNumber = weapon.burstNumber;
        baseBulletGhostChance = weapon.bulletGhostChance;
        baseBulletsOnDestroyChance = weapon.bulletsOnDestroyChance;
        baseDoubleBulletsOnDestroyChance = weapon.doubleBulletsOnDestroyChance;
        baseDotChance = weapon.dotChance;
        baseHomingChance = weapon.bulletHomingChance;
        baseStunChance = weapon.stunChance;
        baseDotDamage = weapon.dotDamage;
        baseExplodeDamage = weapon.explodeDamage;
        baseExplodeChance = weapon.explodeChance;
        baseBounce = weapon.bounceNumber;
        baseFreezeForce = weapon.freezeForce;
        baseFreezeTime = weapon.freezeTime;
        baseBrandDamage = weapon.brandDamage;
        baseMolotovDamage = weapon.molotovDamage;
        baseLastEffortRatio = weapon.lastEffortRatio;
        baseFieldDmage = weapon.fieldDamage;
        baseFieldTime = weapon.fieldTime;
        baseFieldSize = weapon.fieldSize;
        baseChirurgicalDamage = weapon.chirurgicalDamage;
        baseStealChances = weapon.stealChances;
        basePinataTime = weapon.pinataTime;
        basePinataChances = weapon.pinataChances;
        baseReverseChances = weapon.reverseChances;
        baseReverseTime = weapon.reverseTime;
        baseReverseSize = weapon.reverseSize;
        baseTrapDamage = weapon.trapDamage;
        baseCharmChance = weapon.charmChance;
        baseHarvestChances = weapon.harvestChances;
        baseHarvestQuantity = weapon.harvestQuantity;
        baseBelligerentForce = weapon.belligerentForce;
        baseSharpDamages = weapon.sharpDamages;
        baseAfflictionMasterRatio = weapon.afflictionMasterRatio;
        baseGraviteChance = weapon.graviteChance;
        baseBounceDamage = weapon.bounceDamage;
        baseRadioChance = weapon.radioChance;
        baseVoraceChances = weapon.voraceChances;
        baseBossSlayer = weapon.bossSlayer;
        baseElectroChances = weapon.electroChances;
        baseImpiousDamage = weapon.impiousDamage;
        baseruneChance = weapon.runeChance;
        baseOfFunnel = weapon.funnelAnchorForce;
        baseFunnelAnchorForce = weapon.funnelAnchorForce;
    }
}
