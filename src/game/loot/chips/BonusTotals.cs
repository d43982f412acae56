namespace Korvan.Game;

/// <summary>The running totals over a set of chips: a sum for each value, and a count of the chips with each switch.</summary>
public struct BonusTotals()
{
    public float damageRatio;
    public float cadenceRatio;
    public float lifetimeRatio;
    public float dotDamageRatio;
    public float dotChancePuces;
    public int bonusBounces;
    public float stunChancePuces;
    public float explosionPuces;
    public float explosionChancePuces;
    public int bulletNumberPuces;
    public float bulletSpeedPuces;
    public int bulletBurstNumberPuces;
    public float bulletBurstDelayPuces;
    public float bulletHomingPuces;
    public float bulletGhostChancePuces;
    public float bulletsOnDestroyChancePuces;
    public float doubleBulletsOnDestroyChancePuces;
    public float sizeMultiplierPuces;
    public float freezeForceatio;
    public float freezeTimeRatio;
    public float brandDamageBonus;
    public float molotovDamageRatio;
    public float lastEffortRatio;
    public float fieldDamageRatio;
    public float fieldTimeRatio;
    public float fieldSizeRatio;
    public float chirurgicalDamageRatio;
    public float stealChancesRatio;
    public float pinataTimeRatio;
    public float pinataChanceseRatio;
    public float reverseChancesPuces;
    public float reverseTimeRatio;
    public float reverseSizeRatio;
    public float trapDamageRatio;
    public float charmChance;
    public float harvestChances;
    public float harvestQuantity;
    public float belligerentForce;
    public float sharpDamages;
    public float afflictionMasterRatio;
    public float graviteChance;
    public float bounceDamage;
    public float radioChance;
    public float voraceChances;
    public int bossSlayer;
    public float electroChances;
    public float impiousDamage;
    public float shurikenPuces;
    public float runeChance;
    public float funnelRatio = 1;
    public float funnelRatioAnchors = 1;

    public int growingBulletPuces;
    public int pulsarPuces;
    public int freezePuces;
    public int brandsBonus;
    public int molotovPuces;
    public int lastEffortPuces;
    public int fieldPuces;
    public int chirurgicalPuces;
    public int stealPuces;
    public int pinataPuces;
    public int trappedPuces;
    public int selfPulsar;
    public int armouredPuce;
    public int immortalPuces;
    public int enmBouncePuces;
    public int spinPuces;
    public int chainPuces;
    public int proximityReportPuces;
    public int sideBulletsPuces;
    public int lightningPuces;
    public int sparkingPuces;
    public int cagePuces;
    public int flamePuces;
    public int boomerangPuces;
    public int spikePuces;
    public int komboPuces;
    public int railPuces;
    public int legacyPuces;

    public void Add(_Sc_puceData chip) => Change(chip, 1);

    public void Remove(_Sc_puceData chip) => Change(chip, -1);

    /// <summary>The totals as an attack takes them. A switch is also on when it is among the attack's <paramref name="own"/>.</summary>
    public readonly AttackBonus ToBonus(in AttackBonus own) =>
        new()
        {
            damageBoost = damageRatio,
            cadenceBoost = cadenceRatio,
            lifetimeBoost = lifetimeRatio,
            dotDamageBonus = dotDamageRatio,
            dotChanceBoost = dotChancePuces,
            bounceBoost = bonusBounces,
            stunChanceBoost = stunChancePuces,
            explodeDamageBonus = explosionPuces,
            explodeChanceBoost = explosionChancePuces,
            bulletNumberBoost = bulletNumberPuces,
            bulletSpeedBoost = bulletSpeedPuces,
            bulletBurstNumberBoost = bulletBurstNumberPuces,
            burstDelayBonus = bulletBurstDelayPuces,
            bulletHomingBoost = bulletHomingPuces,
            bulletGhostChanceBoost = bulletGhostChancePuces,
            bulletsOnDestroyChanceBoost = bulletsOnDestroyChancePuces,
            doubleBulletsOnDestroyChanceBoost = doubleBulletsOnDestroyChancePuces,
            sizeMultiplierBonus = sizeMultiplierPuces,
            freezeForceBonus = freezeForceatio,
            freezeTimeBonus = freezeTimeRatio,
            brandDamageBonus = brandDamageBonus,
            molotovDamageBonus = molotovDamageRatio,
            lastEffortRatioBonus = lastEffortRatio,
            fieldDamageBonus = fieldDamageRatio,
            fieldTimeBonus = fieldTimeRatio,
            fieldSizeBonus = fieldSizeRatio,
            chirurgicalDamageBonus = chirurgicalDamageRatio,
            stealChancesBonus = stealChancesRatio,
            pinataTimeBonus = pinataTimeRatio,
            pinataChancesBonus = pinataChanceseRatio,
            reverseBonus = reverseChancesPuces,
            reverseTimeBonus = reverseTimeRatio,
            reverseSizeBonus = reverseSizeRatio,
            trapDamageBonus = trapDamageRatio,
            charmChanceBonus = charmChance,
            harvestChancesBonus = harvestChances,
            harvestQuantityBonus = harvestQuantity,
            belligerentForceBonus = belligerentForce,
            sharpDamagesBonus = sharpDamages,
            afflictionMasterRatioBonus = afflictionMasterRatio,
            graviteChanceBonus = graviteChance,
            bounceDamageBonus = bounceDamage,
            radioChanceBonus = radioChance,
            voraceChancesBonus = voraceChances,
            bossSlayerBonus = bossSlayer,
            electroChancesBonus = electroChances,
            impiousDamageReceived = impiousDamage,
            shurikenBonus = shurikenPuces,
            runeChanceBonus = runeChance,
            funnelBonus = funnelRatio,
            funnelAnchorBonus = funnelRatioAnchors,
            growingBulletBonus = growingBulletPuces > 0 || own.growingBulletBonus,
            pulsarBonus = pulsarPuces > 0 || own.pulsarBonus,
            freezeBonus = freezePuces > 0 || own.freezeBonus,
            brandBonus = brandsBonus > 0 || own.brandBonus,
            molotovBonus = molotovPuces > 0 || own.molotovBonus,
            lastEffortBonus = lastEffortPuces > 0 || own.lastEffortBonus,
            fieldBonus = fieldPuces > 0 || own.fieldBonus,
            chirurgicalBonus = chirurgicalPuces > 0 || own.chirurgicalBonus,
            stealBonus = stealPuces > 0 || own.stealBonus,
            pinataBonus = pinataPuces > 0 || own.pinataBonus,
            trapBonus = trappedPuces > 0 || own.trapBonus,
            selfPulsarBonus = selfPulsar > 0 || own.selfPulsarBonus,
            armourBonus = armouredPuce > 0 || own.armourBonus,
            immortalBonus = immortalPuces > 0 || own.immortalBonus,
            enmBounceBonus = enmBouncePuces > 0 || own.enmBounceBonus,
            spinBonus = spinPuces > 0 || own.spinBonus,
            chainBonus = chainPuces > 0 || own.chainBonus,
            proxymityReportBonus = proximityReportPuces > 0 || own.proxymityReportBonus,
            sideBulletsBonus = sideBulletsPuces > 0 || own.sideBulletsBonus,
            lightningBonus = lightningPuces > 0 || own.lightningBonus,
            sparkingBonus = sparkingPuces > 0 || own.sparkingBonus,
            cageBonus = cagePuces > 0 || own.cageBonus,
            flameBonus = flamePuces > 0 || own.flameBonus,
            boomerangBonus = boomerangPuces > 0 || own.boomerangBonus,
            spikeBonus = spikePuces > 0 || own.spikeBonus,
            komboBonus = komboPuces > 0 || own.komboBonus,
            railBonus = railPuces > 0 || own.railBonus,
        };

    private void Change(_Sc_puceData chip, int sign)
    {
        damageRatio += sign * chip.damageBonus;
        cadenceRatio += sign * chip.cadenceBonus;
        lifetimeRatio += sign * chip.lifetimeBonus;
        dotDamageRatio += sign * chip.dotBonus;
        dotChancePuces += sign * chip.dotChance;
        bonusBounces += sign * chip.bounceBonus;
        stunChancePuces += sign * chip.stunChanceBonus;
        explosionPuces += sign * chip.explosionBonus;
        explosionChancePuces += sign * chip.explosionChanceBonus;
        bulletNumberPuces += sign * chip.bulletNumberBonus;
        bulletSpeedPuces += sign * chip.bulletSpeedBonus;
        bulletBurstNumberPuces += sign * chip.bulletBurstNumberBonus;
        bulletBurstDelayPuces += sign * chip.bulletBurstDelayBonus;
        bulletHomingPuces += sign * chip.bulletHomingBonus;
        bulletGhostChancePuces += sign * chip.bulletGhostChanceBonus;
        bulletsOnDestroyChancePuces += sign * chip.bulletsOnDestroyChance;
        doubleBulletsOnDestroyChancePuces += sign * chip.doubleBulletsOnDestroyChance;
        sizeMultiplierPuces += sign * chip.sizeMultiplier;
        freezeForceatio += sign * chip.bulletFreezeForce;
        freezeTimeRatio += sign * chip.bulletFreezeTime;
        brandDamageBonus += sign * chip.bulletBrandsCoef;
        molotovDamageRatio += sign * chip.bulletMolotovDamage;
        lastEffortRatio += sign * chip.lastEffortRatio;
        fieldDamageRatio += sign * chip.fieldDamageRatio;
        fieldTimeRatio += sign * chip.fieldTimeRatio;
        fieldSizeRatio += sign * chip.fieldSizeRatio;
        chirurgicalDamageRatio += sign * chip.chirurgicalDamage;
        stealChancesRatio += sign * chip.stealChances;
        pinataTimeRatio += sign * chip.pinataTime;
        pinataChanceseRatio += sign * chip.pinataChances;
        reverseChancesPuces += sign * chip.reverseChances;
        reverseTimeRatio += sign * chip.reverseTime;
        reverseSizeRatio += sign * chip.reverseSize;
        trapDamageRatio += sign * chip.trapDamage;
        charmChance += sign * chip.charmChance;
        harvestChances += sign * chip.harvestChances;
        harvestQuantity += sign * chip.harvestQuantity;
        belligerentForce += sign * chip.belligerentForce;
        sharpDamages += sign * chip.sharpDamages;
        afflictionMasterRatio += sign * chip.afflictionmasterRatio;
        graviteChance += sign * chip.graviteChance;
        // Factors stack by their part above 1.
        bounceDamage += sign * MathF.Max(chip.bounceDamage - 1, 0);
        radioChance += sign * chip.radioChance;
        voraceChances += sign * chip.voraceChances;
        bossSlayer += sign * chip.bossSlayer;
        electroChances += sign * chip.electroChance;
        impiousDamage += sign * chip.impiousDamage;
        shurikenPuces += sign * chip.shuriken;
        runeChance += sign * chip.runeChance;
        if (chip.funnelRatio > 1)
            funnelRatio += sign * chip.funnelRatio;
        if (chip.funnelAnchorsRatio > 1)
            funnelRatioAnchors += sign * chip.funnelAnchorsRatio;

        growingBulletPuces += chip.growingBulletBonus ? sign : 0;
        pulsarPuces += chip.bulletPulsarBonus ? sign : 0;
        freezePuces += chip.bulletFreezeBonus ? sign : 0;
        brandsBonus += chip.bulletBrands ? sign : 0;
        molotovPuces += chip.bulletMolotov ? sign : 0;
        lastEffortPuces += chip.lastEffort ? sign : 0;
        fieldPuces += chip.canField ? sign : 0;
        chirurgicalPuces += chip.chirurgical ? sign : 0;
        stealPuces += chip.steal ? sign : 0;
        pinataPuces += chip.pinata ? sign : 0;
        trappedPuces += chip.trapped ? sign : 0;
        selfPulsar += chip.selfPulasar ? sign : 0;
        armouredPuce += chip.armoured ? sign : 0;
        immortalPuces += chip.immortal ? sign : 0;
        enmBouncePuces += chip.enmBounce ? sign : 0;
        spinPuces += chip.spin ? sign : 0;
        chainPuces += chip.chain ? sign : 0;
        proximityReportPuces += chip.proximityReport ? sign : 0;
        sideBulletsPuces += chip.sideBullets ? sign : 0;
        lightningPuces += chip.lightning ? sign : 0;
        sparkingPuces += chip.sparking ? sign : 0;
        cagePuces += chip.cage ? sign : 0;
        flamePuces += chip.flame ? sign : 0;
        boomerangPuces += chip.boomerang ? sign : 0;
        spikePuces += chip.spike ? sign : 0;
        komboPuces += chip.kombo ? sign : 0;
        railPuces += chip.rail ? sign : 0;
        legacyPuces += chip.legacy ? sign : 0;
    }
}
