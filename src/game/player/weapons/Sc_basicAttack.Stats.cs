namespace Korvan.Game;

public sealed partial class Sc_basicAttack
{
    // Stats that a bonus raises. Chances are percentages.
    public int bulletNumber;
    public float cdTime;
    public float damage;
    public float minSize;
    public float maxSize;
    public float sizeMultiplier = 1;
    public float sizeMultiplierSpread = 1;
    public float speed;
    public float lifetime;
    public float rotationRange;
    public float transformRange;
    public int burstNumber;
    public float burstDelay;
    public float bulletGhostChance;
    public float bulletsOnDestroyChance;
    public float doubleBulletsOnDestroyChance;
    public float dotChance;
    public float bulletHomingChance;
    public float stunChance;
    public float dotDamage;
    public float explodeDamage;
    public float explodeChance;
    public float bounceNumber;
    public float freezeForce;
    public float freezeTime;
    public float brandDamage;
    public float molotovDamage;
    public float lastEffortRatio;
    public float fielddamage;
    public float fieldTime;
    public float fieldSize;
    public float chirurgicalDamage;
    public float stealChances;
    public float pinataTime;
    public float pinataChances;
    public float reverseChances;
    public float reverseTime;
    public float reverseSize;
    public float trapDamage;
    public float charmChance;
    public float harvestChances;
    public float harvestQuantity;
    public float belligerentForce;
    public float sharpDamages;
    public float afflictionMasterRatio;
    public float gravitateChance;
    public float bounceDamage;
    public float radioChance;
    public float voraceChances;
    public int bossSlayer;
    public float electroChances;
    public float impiousDamage;
    public float runeChance;
    public float funnel;
    public float funnelAnchorForce;

    // Effects that a bonus switches on or off.
    public bool growingBullet;
    public bool pulsar;
    public bool freeze;
    public bool brand;
    public bool canMolotov;
    public bool lastEffort;
    public bool field;
    public bool chirurgical;
    public bool stealProjectile;
    public bool pinata;
    public bool trap;
    public bool selfPulsar;
    public bool armoured;
    public bool immortal;
    public bool enmBounce;
    public bool spinningBullet;
    public bool chain;
    public bool proximityReport;
    public bool sideBullets;
    public bool lightning;
    public bool sparking;
    public bool cage;
    public bool flame;
    public bool boomerang;
    public bool spike;
    public bool komboSlice;
    public bool rail;
    public float shuriken;

    // Effects rolled anew for each volley.
    public bool canPushback;
    public bool canStun;
    public bool canDot;
    public bool explode;
    public bool homing;
    public bool destroyOnEnemy;
    public bool bulletOndestruction;
    public bool doubleBulletOndestruction;
    public bool electrochoc;

    // Taken from the weapon as they are.
    public bool hasRandomSize;
    public bool chargeAtk;

    /// <summary>The fire calls that a charge takes: frames, for a primary attack.</summary>
    public float atkChargeTime;
    public float shakeDuration;
    public float intensity;
    public float shakeRandomness;
    public int shakeVibrato;

    // The attack's own, whatever the weapon.
    public float limitBurstDelay;
    public float bulletHoming;
    public float rotatingSpeed;
    public float critChance;
    public float critBonus;
    public float pushbackForce;
    public float pushbackChance;
    public float stunTime;
    public float dotDuration;
    public float explodePushbackForce;
    public bool explodeCanPushBack;
    public bool canDamagePlayerSource;
    public bool canDamageEnmSource = true;

    /// <summary>The bleeding that the last bonus added.</summary>
    public float lastSharpBonus;

    public bool burst => burstNumber > 1;

    /// <summary>Works every stat out from its base and the bonus.</summary>
    public void getBonusStats(in AttackBonus bonus)
    {
        ComposeNumbers(bonus);
        TakeSwitches(bonus);
        bulletNumber = Math.Min(bulletNumber, MostShots);
        burstDelay = MathF.Max(baseBurstDelay.Raised(-bonus.burstDelayBonus), limitBurstDelay);
        cdTime = MathF.Max(baseCdTime.Raised(-bonus.cadenceBoost), ShortestCooldown);
        if (burst)
            cdTime += (burstDelay + CooldownPerBurstShot) * burstNumber;
        lastSharpBonus = bonus.sharpDamagesBonus;
        if (isPilot && _Sc_AbilitiesHud.Exists)
            _Sc_AbilitiesHud.instance.ShowDamage(ShotDamage);
    }

    private void ComposeNumbers(in AttackBonus bonus)
    {
        bulletNumber = baseBulletNumber + bonus.bulletNumberBoost;
        damage = baseDamage.Raised(bonus.damageBoost);
        minSize = baseMinSize + bonus.sizeMultiplierBonus;
        maxSize = baseMaxSize + bonus.sizeMultiplierBonus;
        sizeMultiplier = baseSizeMultiplier + bonus.sizeMultiplierBonus;
        sizeMultiplierSpread = baseSizeMultiplierSpread + bonus.sizeMultiplierBonus;
        speed = baseBulletSpeed.Raised(bonus.bulletSpeedBoost);
        lifetime = baseLifetime.Raised(bonus.lifetimeBoost);
        burstNumber = baseBulletBurstNumber + bonus.bulletBurstNumberBoost;
        bulletGhostChance = baseBulletGhostChance + bonus.bulletGhostChanceBoost;
        bulletsOnDestroyChance = baseBulletsOnDestroyChance + bonus.bulletsOnDestroyChanceBoost;
        doubleBulletsOnDestroyChance = baseDoubleBulletsOnDestroyChance + bonus.doubleBulletsOnDestroyChanceBoost;
        dotChance = baseDotChance + bonus.dotChanceBoost;
        bulletHomingChance = baseHomingChance + bonus.bulletHomingBoost;
        stunChance = baseStunChance + bonus.stunChanceBoost;
        dotDamage = baseDotDamage + bonus.dotDamageBonus;
        explodeDamage = baseExplodeDamage.Raised(bonus.explodeDamageBonus);
        explodeChance = baseExplodeChance + bonus.explodeChanceBoost;
        bounceNumber = baseBounce + bonus.bounceBoost;
        freezeForce = baseFreezeForce + bonus.freezeForceBonus;
        freezeTime = baseFreezeTime + bonus.freezeTimeBonus;
        brandDamage = baseBrandDamage + bonus.brandDamageBonus;
        molotovDamage = baseMolotovDamage + bonus.molotovDamageBonus;
        lastEffortRatio = baseLastEffortRatio + bonus.lastEffortRatioBonus;
        fielddamage = baseFieldDmage + bonus.fieldDamageBonus;
        fieldTime = baseFieldTime + bonus.fieldTimeBonus;
        fieldSize = baseFieldSize + bonus.fieldSizeBonus;
        chirurgicalDamage = baseChirurgicalDamage + bonus.chirurgicalDamageBonus;
        stealChances = baseStealChances + bonus.stealChancesBonus;
        pinataTime = basePinataTime + bonus.pinataTimeBonus;
        pinataChances = basePinataChances + bonus.pinataChancesBonus;
        reverseChances = baseReverseChances + bonus.reverseBonus;
        reverseTime = baseReverseTime + bonus.reverseTimeBonus;
        reverseSize = baseReverseSize + bonus.reverseSizeBonus;
        trapDamage = baseTrapDamage + bonus.trapDamageBonus;
        charmChance = baseCharmChance + bonus.charmChanceBonus;
        harvestChances = baseHarvestChances + bonus.harvestChancesBonus;
        harvestQuantity = baseHarvestQuantity + bonus.harvestQuantityBonus;
        belligerentForce = baseBelligerentForce + bonus.belligerentForceBonus;
        sharpDamages = baseSharpDamages + bonus.sharpDamagesBonus;
        afflictionMasterRatio = baseAfflictionMasterRatio + bonus.afflictionMasterRatioBonus;
        gravitateChance = baseGraviteChance + bonus.graviteChanceBonus;
        bounceDamage = MathF.Max(baseBounceDamage, 1) + bonus.bounceDamageBonus;
        radioChance = baseRadioChance + bonus.radioChanceBonus;
        voraceChances = baseVoraceChances + bonus.voraceChancesBonus;
        bossSlayer = baseBossSlayer + bonus.bossSlayerBonus;
        electroChances = baseElectroChances + bonus.electroChancesBonus;
        impiousDamage = baseImpiousDamage + bonus.impiousDamageReceived;
        runeChance = baseruneChance + bonus.runeChanceBonus;
        funnel = baseOfFunnel + bonus.funnelBonus;
        funnelAnchorForce = baseFunnelAnchorForce + bonus.funnelAnchorBonus;
    }

    private void TakeSwitches(in AttackBonus bonus)
    {
        growingBullet = bonus.growingBulletBonus;
        pulsar = bonus.pulsarBonus;
        freeze = bonus.freezeBonus;
        brand = bonus.brandBonus;
        canMolotov = bonus.molotovBonus;
        lastEffort = bonus.lastEffortBonus;
        field = bonus.fieldBonus;
        chirurgical = bonus.chirurgicalBonus;
        stealProjectile = bonus.stealBonus;
        pinata = bonus.pinataBonus;
        trap = bonus.trapBonus;
        selfPulsar = bonus.selfPulsarBonus;
        armoured = bonus.armourBonus;
        immortal = bonus.immortalBonus;
        enmBounce = bonus.enmBounceBonus;
        spinningBullet = bonus.spinBonus;
        chain = bonus.chainBonus;
        proximityReport = bonus.proxymityReportBonus;
        sideBullets = bonus.sideBulletsBonus;
        lightning = bonus.lightningBonus;
        sparking = bonus.sparkingBonus;
        cage = bonus.cageBonus;
        flame = bonus.flameBonus;
        boomerang = bonus.boomerangBonus;
        spike = bonus.spikeBonus;
        komboSlice = bonus.komboBonus;
        rail = bonus.railBonus;
        shuriken = bonus.shurikenBonus;
    }

    private AttackBonus Switches() =>
        new()
        {
            growingBulletBonus = growingBullet,
            pulsarBonus = pulsar,
            freezeBonus = freeze,
            brandBonus = brand,
            molotovBonus = canMolotov,
            lastEffortBonus = lastEffort,
            fieldBonus = field,
            chirurgicalBonus = chirurgical,
            stealBonus = stealProjectile,
            pinataBonus = pinata,
            trapBonus = trap,
            selfPulsarBonus = selfPulsar,
            armourBonus = armoured,
            immortalBonus = immortal,
            enmBounceBonus = enmBounce,
            spinBonus = spinningBullet,
            chainBonus = chain,
            proxymityReportBonus = proximityReport,
            sideBulletsBonus = sideBullets,
            lightningBonus = lightning,
            sparkingBonus = sparking,
            cageBonus = cage,
            flameBonus = flame,
            boomerangBonus = boomerang,
            spikeBonus = spike,
            komboBonus = komboSlice,
            railBonus = rail,
            shurikenBonus = shuriken,
        };
}
