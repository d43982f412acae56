/*
 * Describes shots as data, for scenarios that need a given chip behaviour without equipping the
 * chip. Plain is the base, and each entry of ByName turns one set of stats into another with a
 * behaviour switched on. With applies the named entries from left to right, starting from Plain,
 * so behaviours add up and a later one wins where two set the same field. No names give Plain
 * itself, and an unknown name throws. The result can be changed further with another "with" before
 * it is fired.
 */
namespace Korvan.Tools;

/// <summary>A plain shot, and what each behaviour that a chip can give changes in its stats.</summary>
public static class ChipSamples
{
    /// <summary>
    /// Flies 60 units if nothing stops it: speed 60 for a lifetime of 1. It can hit enemies and
    /// ends on the first one, which "ghost" and "immortal" turn off. Entries leave alone the fields
    /// they do not name, so a change here reaches almost every sample.
    /// </summary>
    public static readonly ShotStats Plain = new()
    {
        damage = 10,
        speed = 60,
        lifeTime = 1,
        destroyOnEnemy = true,
        canHitEnmSource = true,
        rotatingSpeed = 400,
        sizeMultiplierSpread = 1,
    };

    /// <summary>
    /// The "with" expressions return changed copies, so Plain stays as it is however often an entry
    /// is used. The keys are also the labels in the pictures, and their order sets the places in
    /// CombatScenarios.ChipShots, which cuts them into columns of 11. The 43 entries fill four
    /// columns with one place to spare. Chances are set to 100, except for "charm" at 30 and
    /// "harvest" at 20.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Func<ShotStats, ShotStats>> ByName = new Dictionary<
        string,
        Func<ShotStats, ShotStats>
    >
    {
        ["homing"] = s => s with { homing = true, homingChance = 100 },
        ["bounce"] = s => s with { bounceNumber = 2, bounceDamageReceived = 1.2f },
        ["pinball"] = s => s with { bounceNumber = 2, enmBounceReceived = true },
        ["split"] = s => s with { bulletOnDestruction = true },
        ["ghost"] = s => s with { destroyOnEnemy = false, ghostChance = 100 },
        ["immortal"] = s => s with { destroyOnEnemy = false, immortalReceived = true },
        ["laser"] = s => s with { canLaserSent = true, sideBulletsReceived = true },
        ["spark"] = s => s with { sparkingBonus = true },
        ["rail"] = s => s with { railBonus = true },
        ["chain"] = s => s with { chainReceived = true },
        ["boomerang"] = s => s with { boomerangBonus = true },
        ["shuriken"] = s => s with { shurikenBonus = 100 },
        ["rune"] = s => s with { runeChanceBonus = 100 },
        ["explode"] = s =>
            s with
            {
                explode = true,
                explodeDamage = 12,
                explodeCanPushBack = true,
                explodePushbackForce = 10,
            },
        ["poison"] = s => s with { canDot = true, dotDamage = 2, dotDuration = 4 },
        ["stun"] = s => s with { canStun = true, stunTime = 1 },
        ["freeze"] = s => s with { freeze = true, freezeForce = 1, freezeTime = 2 },
        ["push"] = s => s with { canPushback = true, pushbackForce = 10 },
        ["grow"] = s => s with { growingBullet = true, belligerentForceReceived = 0.5f },
        ["pulsar"] = s => s with { pulsar = true },
        ["molotov"] = s => s with { molotovSent = true, molotovDamageSent = 0.3f },
        ["flame"] = s => s with { flameBonus = true },
        ["field"] = s => s with { fieldSent = true, fieldTimeSent = 2, fieldSizeSent = 1 },
        ["side"] = s => s with { sideBulletsReceived = true },
        ["last effort"] = s => s with { lastEffortSent = true, lastEffortRatioSent = 1 },
        ["spike"] = s => s with { spikeBonus = true },
        ["spin"] = s => s with { spinReceived = true },
        ["cage"] = s => s with { cageBonus = true },
        ["hunter"] = s => s with { voraceChancesReceived = 100 },
        ["trap"] = s => s with { trapReceived = true },
        ["steal"] = s => s with { steal = true, stealChances = 100 },
        ["reverse"] = s => s with { reversechancesSent = 100, reverseSizeSent = 0.5f },
        ["armour"] = s => s with { armouredReceived = true },
        ["lightning"] = s => s with { lightningBonus = true },
        ["shock"] = s => s with { electrochocReceived = true },
        ["impious"] = s => s with { impiousDamageBonus = 4 },
        ["bleed"] = s => s with { sharpDamagesReceived = 1 },
        ["brand"] = s => s with { brand = true },
        ["pinata"] = s => s with { pinataSent = true, pinataTimeSent = 2, pinataChanceSent = 100 },
        ["charm"] = s => s with { charmChanceReceived = 30 },
        ["radioactive"] = s => s with { radioChanceReceived = 100 },
        ["harvest"] = s => s with { harvestChancesReceived = 20 },
        ["slice"] = s => s with { komboSliceBonus = true },
    };

    /// <summary>A plain shot with the named behaviours.</summary>
    public static ShotStats With(params IEnumerable<string> names) =>
        names.Aggregate(Plain, (stats, name) => ByName[name](stats));
}
