namespace Korvan.Game;

/// <summary>Everything a shooter tells one shot. What is not named is 0 or false, but for the two sizes.</summary>
/// <remarks>Chances are percentages, times seconds and speeds world units a second.</remarks>
public struct ShotStats()
{
    public float damage;
    public float lifeTime;
    public float speed;
    public bool canPushback;
    public float pushbackForce;
    public float pushbackChance;
    public bool canStun;
    public float stunTime;
    public float stunChance;
    public bool canDot;
    public float dotDamage;
    public float dotChance;
    public float dotDuration;
    public bool explode;
    public float explodeDamage;
    public float explodeChance;
    public bool explodeCanPushBack;
    public float explodePushbackForce;
    public float bounceNumber;
    public bool bulletOnDestruction;
    public bool doubleBulletOndestruction;
    public bool destroyOnEnemy;
    public float ghostChance;
    public float bulletsOnDestroyChance;
    public float doubleBulletsOnDestroyChance;
    public bool homing;
    public float rotatingSpeed;
    public float homingChance;
    public float sizeMultiplier = 1;
    public float sizeMultiplierSpread = 1;
    public bool canHitPlayerSource;
    public bool canHitEnmSource;
    public float critChance;
    public float critBonus;
    public bool growingBullet;
    public bool pulsar;
    public bool freeze;
    public float freezeForce;
    public float freezeTime;
    public bool brand;
    public bool molotovSent;
    public float molotovDamageSent;
    public bool lastEffortSent;
    public float lastEffortRatioSent;
    public bool fieldSent;
    public float fieldDamageSent;
    public float fieldTimeSent;
    public float fieldSizeSent;
    public bool chirurgicalSent;
    public float chirurgicalDamageSent;
    public bool pinataSent;
    public float pinataTimeSent;
    public float pinataChanceSent;
    public float reversechancesSent;
    public float reverseTimeSent;
    public float reverseSizeSent;
    public bool trapReceived;
    public float trapDamageReceived;
    public bool steal;
    public float stealChances;
    public bool canLaserSent;
    public float charmChanceReceived;
    public bool armouredReceived;
    public float harvestChancesReceived;
    public float harvestQuantityReceived;
    public float belligerentForceReceived;
    public float sharpDamagesReceived;
    public bool immortalReceived;
    public float afflictionMasterRatioReceived;
    public bool gravitatingReceived;
    public float bounceDamageReceived;
    public bool enmBounceReceived;
    public float radioChanceReceived;
    public float voraceChancesReceived;
    public bool spinReceived;
    public bool chainReceived;
    public int bossSlayerReceived;
    public bool proximityReportReceived;
    public bool sideBulletsReceived;
    public bool electrochocReceived;
    public float impiousDamageBonus;
    public bool lightningBonus;
    public bool sparkingBonus;
    public bool cageBonus;
    public bool flameBonus;
    public bool boomerangBonus;
    public bool spikeBonus;
    public bool komboSliceBonus;
    public bool railBonus;
    public float shurikenBonus;
    public float runeChanceBonus;
    public float funnelbonus;

    /// <summary>The afflictions that a hit brings along, for the affliction master. A shock is on the target by then.</summary>
    public readonly Afflictions Brought =>
        Afflictions.Poisoned.If(canDot)
        | Afflictions.Bleeding.If(sharpDamagesReceived > 0)
        | Afflictions.Branded.If(brand)
        | Afflictions.Slowed.If(freeze)
        | Afflictions.Stunned.If(canStun);

    /// <summary>The look of a laser or blade with these stats.</summary>
    public readonly Element Element =>
        canStun ? Element.Plain
        : canDot ? Element.Poison
        : electrochocReceived ? Element.Shock
        : Element.Plain;

    /// <summary>The explosion of a shot with these stats.</summary>
    public readonly ExplosionStats Blast =>
        new()
        {
            damageB = explodeDamage,
            canPushbackB = explodeCanPushBack,
            pushbackForceB = explodePushbackForce,
            canHitPlayerSource = canHitPlayerSource,
            canHitEnmSource = canHitEnmSource,
            canFreezeB = freeze,
            freezeDurationB = freezeTime,
            freezeForceB = freezeForce,
        };

    public readonly ExplosionAfflictions BlastAfflictions =>
        new()
        {
            canStunReceived = canStun,
            stunTimeReceived = stunTime,
            canDotReceived = canDot,
            dotDamageReceived = dotDamage,
            dotTimeReceived = dotDuration,
            critChanceReceived = critChance,
            critBonusReceived = critBonus,
            canShockReceived = electrochocReceived,
            afflictionRatioSent = afflictionMasterRatioReceived,
        };

    /// <summary>A hit with these stats' poison and stun, and nothing more.</summary>
    public readonly Hit BasicHit(float damageToDeal) =>
        Hit.Plain(damageToDeal) with
        {
            isDot = canDot,
            dotDamages = dotDamage,
            dotDuration = dotDuration,
            isStun = canStun,
            stunTime = stunTime,
        };

    /// <summary>These stats without the chips that a reversed shot does not keep.</summary>
    public readonly ShotStats WithoutLaterChips() =>
        this with
        {
            reversechancesSent = 0,
            reverseTimeSent = 0,
            reverseSizeSent = 0,
            trapReceived = false,
            trapDamageReceived = 0,
            steal = false,
            stealChances = 0,
            canLaserSent = false,
            charmChanceReceived = 0,
            armouredReceived = false,
            harvestChancesReceived = 0,
            harvestQuantityReceived = 0,
            belligerentForceReceived = 0,
            sharpDamagesReceived = 0,
            immortalReceived = false,
            afflictionMasterRatioReceived = 0,
            gravitatingReceived = false,
            bounceDamageReceived = 0,
            enmBounceReceived = false,
            radioChanceReceived = 0,
            voraceChancesReceived = 0,
            spinReceived = false,
            chainReceived = false,
            bossSlayerReceived = 0,
            proximityReportReceived = false,
            sideBulletsReceived = false,
            electrochocReceived = false,
            impiousDamageBonus = 0,
            lightningBonus = false,
            sparkingBonus = false,
            cageBonus = false,
            flameBonus = false,
            boomerangBonus = false,
            spikeBonus = false,
            komboSliceBonus = false,
            railBonus = false,
            shurikenBonus = 0,
            runeChanceBonus = 0,
            funnelbonus = 0,
        };
}
