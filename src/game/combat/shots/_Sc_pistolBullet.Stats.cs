/*
 * Keeps one ShotStats value per shot in a private field and exposes its members as ref properties,
 * so that reads and writes through them work on the live value. GetStats replaces the whole value,
 * saves the speed, bounce count and homing flag it came with, then adjusts speed and damage for
 * this shot. Whatever was written through the properties before GetStats is lost, so changes to a
 * single shot come after it. The slow and boomerang methods compute from saved baselines and not
 * from the current value, so repeated calls do not compound.
 */
namespace Korvan.Game;

// The stat block, and the names under which rules and templates read and write its members.
public sealed partial class _Sc_pistolBullet
{
    /// <summary>
    /// Multiplies the speed saved at activation, not the current one, so slows do not stack: a shot
    /// saved at 10 flies at 3 after one slow and still at 3 after a second.
    /// </summary>
    private const float SlowedSpeedFactor = 0.3f;

    /// <summary>Until stats have been written the shot only flies straight. Never cleared.</summary>
    public bool bulletIsSet;

    /// <summary>The damage that each enemy of the wave adds to the pilot's shots.</summary>
    public int A012bonus = 2;

    /// <summary>The share of its first damage that a thrown object gains with each hit.</summary>
    public float boomerangObjectBonus = 1.5f;

    /// <summary>
    /// Taken from the incoming block, so it keeps the fired speed even for a field or gravitating
    /// shot, whose bulletSpeed GetStats sets to 0.
    /// </summary>
    public float originalSpeed;
    public float originalBounceNumber;

    /// <summary>The speed at activation, to which a slowed shot returns.</summary>
    private float origiginalBulletSpeed;
    /// <summary>
    /// The baseline of boomerangObjectDamageUp. GetStats does not touch it, so a reused shot holds
    /// its old value until setOriginalDamages runs again.
    /// </summary>
    private float originalDamage;
    private bool originalHoming;
    /// <summary>
    /// These defaults count only until the first GetStats, which overwrites the block whole: a shot
    /// that arrives with fieldTimeSent 0 gets a field time of 0, not 3.
    /// </summary>
    private ShotStats stats = new()
    {
        afflictionMasterRatioReceived = 0.1f,
        belligerentForceReceived = 0.2f,
        fieldTimeSent = 3,
        freezeTime = 5,
    };

    /// <summary>The stats as they stand now, after growth and bounces.</summary>
    public ref readonly ShotStats Stats => ref stats;

    /// <summary>
    /// From here on each property returns a reference into stats, so bulletDamage += 5 changes the
    /// block itself and shows through Stats at once. A write runs no other code, so nothing that
    /// was already derived from the old value is updated.
    /// </summary>
    public ref float bulletDamage => ref stats.damage;
    public ref float bulletLifeTime => ref stats.lifeTime;
    public ref float bulletSpeed => ref stats.speed;
    public ref bool bulletCanPushback => ref stats.canPushback;
    public ref float bulletPushbackForce => ref stats.pushbackForce;
    public ref float bulletPushbackChance => ref stats.pushbackChance;
    public ref bool bulletCanStun => ref stats.canStun;
    public ref float bulletStunTime => ref stats.stunTime;
    public ref float bulletStunChance => ref stats.stunChance;
    public ref bool bulletCanDot => ref stats.canDot;
    public ref float bulletDotDamage => ref stats.dotDamage;
    public ref float bulletDotChance => ref stats.dotChance;
    public ref float bulletDotDuration => ref stats.dotDuration;
    public ref bool bulletExplode => ref stats.explode;
    public ref float bulletExplodeDamage => ref stats.explodeDamage;
    public ref float bulletExplodeChance => ref stats.explodeChance;
    public ref bool bulletExplodeCanPushBack => ref stats.explodeCanPushBack;
    public ref float bulletExplodePushbackForce => ref stats.explodePushbackForce;
    public ref float bulletBounceNumber => ref stats.bounceNumber;
    public ref bool bulletBulletOnDestruction => ref stats.bulletOnDestruction;
    public ref bool bulletDoubleBulletOnDestruction => ref stats.doubleBulletOndestruction;
    public ref bool bulletDestroyOnEnemy => ref stats.destroyOnEnemy;
    public ref float bulletGhostChance => ref stats.ghostChance;
    public ref float bulletBulletsOnDestroyChance => ref stats.bulletsOnDestroyChance;
    public ref float bulletDoubleBulletsOnDestroyChance => ref stats.doubleBulletsOnDestroyChance;
    /// <summary>
    /// Activation tests this to decide whether to call StartHoming. Setting it after that does not
    /// make the call.
    /// </summary>
    public ref bool bulletHoming => ref stats.homing;
    public ref float bulletRotatingSpeed => ref stats.rotatingSpeed;
    public ref float bulletHomingChance => ref stats.homingChance;
    public ref float bulletSizeMultiplier => ref stats.sizeMultiplier;
    public ref float bulletSizeMultiplierSpread => ref stats.sizeMultiplierSpread;
    public ref bool canHitPlayer => ref stats.canHitPlayerSource;
    public ref bool canHitEnm => ref stats.canHitEnmSource;
    public ref float bulletCritChance => ref stats.critChance;
    public ref float bulletCritBonus => ref stats.critBonus;
    public ref bool bulletGrowingBullet => ref stats.growingBullet;
    public ref bool bulletPulsar => ref stats.pulsar;
    public ref bool bulletcanFreeze => ref stats.freeze;
    public ref float bulletFreezeForce => ref stats.freezeForce;
    public ref float bulletFreezeTime => ref stats.freezeTime;
    public ref bool bulletCanBrand => ref stats.brand;
    public ref bool canMolotov => ref stats.molotovSent;
    public ref float moltovDamage => ref stats.molotovDamageSent;
    public ref bool canLastEffort => ref stats.lastEffortSent;
    public ref float lastEffortTime => ref stats.lastEffortRatioSent;
    public ref bool canField => ref stats.fieldSent;
    public ref float fieldDamage => ref stats.fieldDamageSent;
    public ref float fieldTime => ref stats.fieldTimeSent;
    public ref float fieldSize => ref stats.fieldSizeSent;
    public ref bool chirurgical => ref stats.chirurgicalSent;
    public ref float chirurgicalDamage => ref stats.chirurgicalDamageSent;
    public ref bool canPinata => ref stats.pinataSent;
    public ref float pinataTime => ref stats.pinataTimeSent;
    public ref float pinataChances => ref stats.pinataChanceSent;
    public ref float reverseChances => ref stats.reversechancesSent;
    public ref float reverseTime => ref stats.reverseTimeSent;
    public ref float reverseSize => ref stats.reverseSizeSent;
    public ref bool trapped => ref stats.trapReceived;
    public ref float trapDamage => ref stats.trapDamageReceived;
    public ref bool bulletSteal => ref stats.steal;
    public ref float bulletStealChances => ref stats.stealChances;
    public ref bool canLaser => ref stats.canLaserSent;
    public ref float charmChance => ref stats.charmChanceReceived;
    /// <summary>
    /// ChooseWhomToMeet and setVisual read this, but a write triggers neither, unlike one to
    /// destroyOnBullet. Set it before Activation, or the hit circles and the armour visual keep
    /// following the old value.
    /// </summary>
    public ref bool armoured => ref stats.armouredReceived;
    public ref float harvestChances => ref stats.harvestChancesReceived;
    public ref float harvestquantity => ref stats.harvestQuantityReceived;
    public ref float belligerentForce => ref stats.belligerentForceReceived;
    public ref float sharpDamages => ref stats.sharpDamagesReceived;
    public ref bool isImmortal => ref stats.immortalReceived;
    public ref float afflictionMasterBonus => ref stats.afflictionMasterRatioReceived;
    /// <summary>
    /// Holds the shot at speed 0 only if it is already true in the block given to GetStats; setting
    /// it later leaves the speed as it is.
    /// </summary>
    public ref bool isGravitatng => ref stats.gravitatingReceived;
    public ref float bounceDamage => ref stats.bounceDamageReceived;
    public ref bool enemyBounce => ref stats.enmBounceReceived;
    public ref float radioactiveChance => ref stats.radioChanceReceived;
    public ref float vorace => ref stats.voraceChancesReceived;
    public ref bool spin => ref stats.spinReceived;
    /// <summary>
    /// Register and LeaveChainRegistry both test this, so it must not change between them: clearing
    /// it in flight would make the latter skip the removal.
    /// </summary>
    public ref bool canChain => ref stats.chainReceived;
    public ref int bossSlayer => ref stats.bossSlayerReceived;
    public ref bool proximityReport => ref stats.proximityReportReceived;
    public ref bool sideBullets => ref stats.sideBulletsReceived;
    public ref bool electrochoc => ref stats.electrochocReceived;
    public ref float impiousDamage => ref stats.impiousDamageBonus;
    public ref bool delayedLightning => ref stats.lightningBonus;
    public ref bool sparking => ref stats.sparkingBonus;
    public ref bool cage => ref stats.cageBonus;
    public ref bool flameTrail => ref stats.flameBonus;
    public ref bool boomerang => ref stats.boomerangBonus;
    public ref bool spike => ref stats.spikeBonus;
    public ref bool komboSlice => ref stats.komboSliceBonus;
    public ref bool railBullet => ref stats.railBonus;
    public ref float shuriken => ref stats.shurikenBonus;
    public ref float runeChances => ref stats.runeChanceBonus;
    public ref float funnel => ref stats.funnelbonus;

    /// <summary>Writes the whole stat block of one shot.</summary>
    public void GetStats(in ShotStats shot)
    {
        // The copy has to come first, since isGravitatng and the damage below are read from the
        // new block, and a later copy would wipe out the zeroed speed and the crowd bonus.
        stats = shot;
        (originalSpeed, originalBounceNumber, originalHoming) = (shot.speed, shot.bounceNumber, shot.homing);
        bulletIsSet = true;
        // isNaturalField lies outside the stat block, so it must be set before this call.
        if (isNaturalField || isGravitatng)
            bulletSpeed = 0;
        // Added once, so enemies that come or go later do not change the damage of this shot.
        bulletDamage += CrowdBonus();
        if (_sateliteManager != null)
            _sateliteManager.SateliteActiveNumber(add: true);
    }

    /// <summary>Every slow is equally strong on a shot.</summary>
    public void setSlowBullet(float speedMalus) => bulletSpeed = origiginalBulletSpeed * SlowedSpeedFactor;

    /// <summary>
    /// Restores the saved speed whatever the argument, so one call ends the slow however many were
    /// set, and any other speed change since activation is dropped too.
    /// </summary>
    public void cancelSlowBullet(float speedMalus) => bulletSpeed = origiginalBulletSpeed;

    /// <summary>
    /// Replaces the size multiplier and does not scale it: 2 followed by a call with 1.5 gives 1.5,
    /// not 3.
    /// </summary>
    public void getSpreadStats(float sizeMultiplierSpread) => bulletSizeMultiplier = sizeMultiplierSpread;

    /// <summary>
    /// Call it after GetStats, so that the baseline includes the crowd bonus, and before the first
    /// boomerangObjectDamageUp. With a baseline of 10 and a bonus of 1.5, one hit gives 25 and two
    /// give 40, because growth is linear.
    /// </summary>
    public void setOriginalDamages() => originalDamage = bulletDamage;

    public void boomerangObjectDamageUp() =>
        bulletDamage = originalDamage + originalDamage * boomerangObjectBonus * hitNumber;

    /// <summary>
    /// Multiplies A012bonus by the enemyCount of the room's current wave: 5 enemies at 2 each add
    /// 10 damage.
    /// </summary>
    private int CrowdBonus()
    {
        // The null test comes first because sc_switch is read through the same reference. A shot
        // that never got getPlayerRef therefore earns no bonus.
        if (
            _playerCerveau == null
            || !Passive.Has(Passive.A012)
            || !_playerCerveau.sc_switch.IsPilot
            || !Pause.instance.inCombat
        )
            return 0;
        var room = _playerCerveau.lastTriggerSalleEnnmies;
        // A wave index outside the table yields null and so a bonus of 0, where plain indexing
        // would throw.
        return room == null ? 0 : A012bonus * (room.enemyTable.ElementAtOrDefault(room.currentWave)?.enemyCount ?? 0);
    }
}
