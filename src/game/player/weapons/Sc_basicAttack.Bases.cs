/*
 * Holds the attack's stats as they are without bonuses, so that bonuses and rolls can be worked
 * out from a fixed starting point. TakeBasesFrom fills the numbers from a weapon, and
 * TakeBasesFromStats fills them from the attack's own live stats. Neither writes to the live
 * stats. resetStats goes the other way, and copies the base flags back over the live ones. One of
 * the two filling methods has to run before the bases mean anything.
 */
namespace Korvan.Game;

public sealed partial class Sc_basicAttack
{
    // The two bases that others read.
    public bool baseCanDot;
    /// <summary>
    /// Filled from the attack's own burstDelay. Taking a weapon leaves it as it was.
    /// </summary>
    public float baseBurstDelay;

    // What the stats are without a bonus: the weapon's values, or the attack's own if it takes no weapon.
    private int baseBulletNumber;
    /// <summary>
    /// A new numeric stat needs a field here and a line in both filling methods, or its base would
    /// keep the value of the previous source.
    /// </summary>
    private float baseCdTime;
    private float baseDamage;
    private float baseMinSize;
    private float baseMaxSize;
    private float baseSizeMultiplier;
    private float baseSizeMultiplierSpread;
    private float baseBulletSpeed;
    private float baseLifetime;
    private float baseRotationRange;
    private float baseTransformRange;
    /// <summary>
    /// Pairs with burstNumber, whereas baseBulletNumber pairs with bulletNumber.
    /// </summary>
    private int baseBulletBurstNumber;
    private float baseBulletGhostChance;
    private float baseBulletsOnDestroyChance;
    private float baseDoubleBulletsOnDestroyChance;
    /// <summary>
    /// Several chances have a flag as their counterpart below, such as this one with baseCanDot,
    /// baseStunChance with baseCanStun and baseExplodeChance with baseExplode.
    /// </summary>
    private float baseDotChance;
    private float baseHomingChance;
    private float baseStunChance;
    private float baseDotDamage;
    private float baseExplodeDamage;
    private float baseExplodeChance;
    /// <summary>
    /// Comes from bounceNumber. baseBounceDamage is a separate stat with its own source.
    /// </summary>
    private float baseBounce;
    private float baseFreezeForce;
    private float baseFreezeTime;
    private float baseBrandDamage;
    private float baseMolotovDamage;
    private float baseLastEffortRatio;
    private float baseFieldDmage;
    private float baseFieldTime;
    private float baseFieldSize;
    private float baseChirurgicalDamage;
    private float baseStealChances;
    private float basePinataTime;
    private float basePinataChances;
    private float baseReverseChances;
    private float baseReverseTime;
    private float baseReverseSize;
    private float baseTrapDamage;
    private float baseCharmChance;
    private float baseHarvestChances;
    private float baseHarvestQuantity;
    private float baseBelligerentForce;
    private float baseSharpDamages;
    private float baseAfflictionMasterRatio;
    private float baseGraviteChance;
    private float baseBounceDamage;
    private float baseRadioChance;
    private float baseVoraceChances;
    /// <summary>
    /// One of three whole-number bases, with baseBulletNumber and baseBulletBurstNumber. The rest
    /// of the numbers are floats.
    /// </summary>
    private int baseBossSlayer;
    private float baseElectroChances;
    private float baseImpiousDamage;
    private float baseruneChance;
    private float baseOfFunnel;
    private float baseFunnelAnchorForce;

    // An effect that is on here needs no roll.
    private bool baseCanPushback;
    /// <summary>
    /// A new flag needs a line in TakeBasesFromStats and one in resetStats. Without the second, an
    /// effect rolled for one volley would stay on for the next.
    /// </summary>
    private bool baseCanStun;
    private bool baseExplode;
    private bool baseHoming;
    private bool baseDestroyOnEnm;
    private bool baseBulletOnDestroy;
    private bool baseDoubleBulletOnDestroy;

    /// <summary>Takes back what the last volley rolled.</summary>
    public void resetStats()
    {
        // Only the eight flags go back, and the numeric stats keep their bonuses. If the base
        // canStun is false and a roll turned it on, it is off again after this; if the base is
        // true, it stays on.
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
        // Call this only while the stats carry no bonus and no rolled effect, because whatever
        // they hold becomes the base. A damage of 10 with a bonus of 5 already in it would be
        // stored as 15, and the bonus would then count again on top.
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
        // Only this method fills the burst delay.
        baseBurstDelay = burstDelay;
        baseBulletGhostChance = bulletGhostChance;
        baseBulletsOnDestroyChance = bulletsOnDestroyChance;
        baseDoubleBulletsOnDestroyChance = doubleBulletsOnDestroyChance;
        baseDotChance = dotChance;
        // The live stat is called bulletHomingChance, as it is on the weapon.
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
        // The live stat is spelled fielddamage, and the weapon's field fieldDamage.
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
        // Here the source is gravitateChance, while the weapon calls it graviteChance.
        baseGraviteChance = gravitateChance;
        baseBounceDamage = bounceDamage;
        baseRadioChance = radioChance;
        baseVoraceChances = voraceChances;
        baseBossSlayer = bossSlayer;
        baseElectroChances = electroChances;
        baseImpiousDamage = impiousDamage;
        baseruneChance = runeChance;
        baseFunnelAnchorForce = funnelAnchorForce;
        // The flags are taken from the live stats, so a volley's rolls must have been undone by
        // resetStats first, or a lucky roll would become permanent.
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
        // The cap applies to the base alone, and the weapon's data is not changed. A weapon with
        // more shots than MostShots counts as having exactly MostShots, and one with fewer keeps
        // its number. TakeBasesFromStats copies its number without this cap.
        baseBulletNumber = Math.Min(weapon.bulletNumber, MostShots);
        baseCdTime = weapon.cdTime;
        // The values are copied once, so a later change to the weapon's numbers has no effect on
        // the bases until this method runs again.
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
        // Only the chances come from the weapon. The flags that make an effect certain are not
        // touched here, and keep what they held before.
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
        // Assigned without a cast, so the weapon's value has to be a whole number too.
        baseBossSlayer = weapon.bossSlayer;
        baseElectroChances = weapon.electroChances;
        baseImpiousDamage = weapon.impiousDamage;
        baseruneChance = weapon.runeChance;
        baseOfFunnel = weapon.funnelAnchorForce;
        // The live stats still hold their old values when this method ends. They follow the new
        // weapon only once they are worked out again from the bases.
        baseFunnelAnchorForce = weapon.funnelAnchorForce;
    }
}
