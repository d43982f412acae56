/*
 * Chips, weapons and upgrades are checked by reading the numeric fields of the attack components
 * through reflection. StatsOf takes a snapshot of an attack, and AssertUnchanged compares later
 * snapshots with it, so a bonus left behind after a chip is removed shows up whichever stat it
 * touched. Other tests fire at dummies or read the bonus accumulators directly. The arena is
 * started in the constructor, before a test uses the player, the gun or the chip slots.
 */
namespace Korvan.Tests;

/// <summary>Chips and weapons, equipped and taken off.</summary>
public sealed class GearTests : LootTest
{
    /// <summary>For each chip, the stat of the gun that its description is about, and that stat's value on the default gun.</summary>
    private static readonly Dictionary<string, (string Stat, float Value)> Effects = new()
    {
        ["damage"] = ("damage", 8.75f),
        ["cadence"] = ("cdTime", 0.24f),
        ["range"] = ("lifetime", 1.6f * 55 / 70),
        ["speed"] = ("speed", 101.5f),
        ["size"] = ("sizeMultiplier", 1.6f),
        ["poison"] = ("dotChance", 30),
        ["stun"] = ("stunChance", 12),
        ["bounce"] = ("bounceNumber", 2),
        ["pierce"] = ("bulletGhostChance", 80),
        ["homing"] = ("bulletHomingChance", 50),
        ["trigger"] = ("burstDelay", 0.04f),
        ["funnel"] = ("funnel", 4),
        ["growing"] = ("growingBullet", 1),
        ["freeze"] = ("freezeTime", 2),
        ["linger"] = ("lastEffort", 1),
        ["surgical"] = ("chirurgicalDamage", 1.5f),
        ["pinata"] = ("pinataChances", 2),
        ["proximity"] = ("proximityReport", 1),
        ["harvest"] = ("harvestChances", 10),
        ["momentum"] = ("belligerentForce", 1),
        ["bleed"] = ("sharpDamages", 2),
        ["rebound"] = ("bounceDamage", 1.5f),
        ["spike"] = ("spike", 1),
        ["spin"] = ("spinningBullet", 1),
        ["explosion"] = ("explodeDamage", 15),
        ["burst"] = ("burstNumber", 2),
        ["split"] = ("bulletsOnDestroyChance", 80),
        ["brand"] = ("brandDamage", 0.2f),
        ["molotov"] = ("molotovDamage", 0.7f),
        ["field"] = ("field", 1),
        ["steal"] = ("stealChances", 25),
        ["trap"] = ("trapDamage", 8),
        ["pinball"] = ("enmBounce", 1),
        ["flank"] = ("sideBullets", 1),
        ["spark"] = ("sparking", 1),
        ["flame"] = ("flame", 1),
        ["boomerang"] = ("boomerang", 1),
        ["charm"] = ("charmChance", 8),
        ["affliction"] = ("afflictionMasterRatio", 0.25f),
        ["orbit"] = ("gravitateChance", 100),
        ["contagion"] = ("radioChance", 30),
        ["slayer"] = ("bossSlayer", 1),
        ["shock"] = ("electroChances", 100),
        ["impious"] = ("impiousDamage", 2),
        ["shuriken"] = ("shuriken", 60),
        ["multishot"] = ("bulletNumber", 3),
        ["scatter"] = ("doubleBulletsOnDestroyChance", 100),
        ["pulsar"] = ("pulsar", 1),
        ["laser"] = ("selfPulsar", 1),
        ["armour"] = ("armoured", 1),
        ["immortal"] = ("immortal", 1),
        ["chain"] = ("chain", 1),
        ["lightning"] = ("lightning", 1),
        ["cage"] = ("cage", 1),
        ["combo"] = ("komboSlice", 1),
        ["rail"] = ("rail", 1),
        ["reverse"] = ("reverseChances", 20),
        ["vorace"] = ("voraceChances", 45),
        ["rune"] = ("runeChance", 12),
    };

    public GearTests() => host.StartArena();

    private static Sc_ChipSlots Slots => Sc_ChipSlots.instance;
    private static Sc_basicAttack Gun => Player.sc_player_fire;

    [Fact]
    public void EveryChipHasItsEffectAndLeavesNoTrace()
    {
        // One chip may be without an entry: the legacy chip, which has its own test below. A chip
        // added without a row in the table fails here.
        Assert.Equal(Chips.All.Count() - 1, Effects.Count);
        var attacks = Gun.Entity.GetAll<Sc_basicAttack>();
        // ConvertAll runs at once, so these figures are fixed before a chip is equipped.
        var bare = attacks.ConvertAll(StatsOf);
        foreach (var (id, (stat, value)) in Effects)
        {
            Slots.forceEquipChip(0, Chips.Named(id));
            // The id is on both sides only so that a failure names the chip. The expected value is
            // rounded to three places because StatsOf rounds too.
            Assert.Equal((id, MathF.Round(value, 3)), (id, StatsOf(Gun)[stat]));
            Slots.PuceRemoval(0);
            AssertUnchanged(attacks, bare);
        }
    }

    [Fact]
    public void ALegacyIsPassedOnOnceAndTakenBackWhole()
    {
        var attacks = Player.Entity[PlayerLayout.Korvan][BodyLayout.Gun].GetAll<Sc_basicAttack>();
        _Sc_ComposUpList.instance.SendAllComposUp();
        host.BoardKorvan();
        // The baseline is taken after the upgrades are sent and the Korvan is boarded, so neither
        // is mistaken for an effect of the chips.
        var bare = attacks.ConvertAll(StatsOf);
        Slots.forceEquipChip(0, Chips.Named("legacy"));
        Slots.forceEquipChip(1, Chips.Named("poison"));
        // A further weapon check must not pass the poison on again: the chance has to stay at the
        // base plus 30, not plus 60.
        Gun.checkWeapon();
        foreach (var (attack, before) in attacks.Zip(bare))
            Assert.Equal((before["dotChance"] + 30, before["dotDamage"] + 1), (attack.dotChance, attack.dotDamage));

        // The poison chip stays in slot 1. Taking out the legacy alone must return the Korvan's
        // attacks to their baseline.
        Slots.PuceRemoval(0);
        AssertUnchanged(attacks, bare);
    }

    [Fact]
    public void AFreshGunFiresTheSameFanAsOneWhoseChipsWereCleared()
    {
        // The fresh totals come from a separate object, so clearing the shared instance does not
        // touch them. The two funnel ratios start at 1, and a clear that set them to 0 would fail
        // the last check.
        var fresh = new _Sc_pucesBonus().Totals;
        _Sc_pucesBonus.instance.clearBonus();

        Assert.Equal((1, 1), (fresh.funnelRatio, fresh.funnelRatioAnchors));
        Assert.Equal(fresh, _Sc_pucesBonus.instance.Totals);
    }

    [Fact]
    public void PickedUpgradesReachTheirOwnAttackOnceHoweverManyBiomesStart()
    {
        var list = _Sc_ComposUpList.instance;
        list.ComposUpTir1Table =
        [
            new()
            {
                id = "a",
                unlocked = true,
                ComposUpdata = new() { stunChanceBonus = 7 },
            },
        ];
        list.ComposUpTir2Table =
        [
            new()
            {
                // This upgrade is picked as well, but its unlocked flag is not set, so its 7 must
                // not reach either accumulator.
                id = "locked",
                ComposUpdata = new() { stunChanceBonus = 7 },
            },
        ];
        list.pickedComposUpIds = ["a", "locked"];
        list.loopThrougPickedComposUp();
        // The second pass stands for another biome starting. The first accumulator must still hold
        // 7, not 14, and the second must stay at 0.
        list.loopThrougPickedComposUp();
        var accumulators = Player.Entity[PlayerLayout.Korvan].GetAll<_Sc_ComposUpBonus>();
        Assert.Equal([7, 0], accumulators.Select(accumulator => accumulator.Totals.stunChancePuces));
    }

    [Fact]
    public void EveryWeaponAndEveryChipHurtsATarget()
    {
        // Each weapon is tried without a chip, then the default weapon with each chip in turn. The
        // casts give both sequences the same tuple type, which Concat needs.
        var loadouts = Weapons
            .All.Select(weapon => (weapon, chip: (_Sc_puceData?)null))
            .Concat(Chips.All.Select(chip => (Weapons.Default, (_Sc_puceData?)chip)));
        foreach (var (weapon, chip) in loadouts)
        {
            // The gun gets a copy, so the entry in the weapon table is not the object it works on.
            // checkWeapon comes after the assignment because it has to see the new weapon.
            Gun.myWeaponData = weapon.Copy();
            Gun.checkWeapon();
            Slots.forceEquipChip(0, chip);
            var target = host.SpawnDummy(new(16, 0));
            host.PointAt(target.Position);
            host.Input.Press("Attack");
            host.Seconds(1.6f);
            host.Input.Release("Attack");
            // Shots still in flight after the release have this time to land before health is
            // compared.
            host.Seconds(0.6f);

            Assert.True(target.currentHealth < target.MaxHealth, $"{weapon.weaponName} {chip?.puceName}");
            Assert.True(Texts.Has(chip?.description ?? weapon.weaponDescription));
            Slots.PuceRemoval(0);
            // The spent dummy is switched off so that it cannot stand in front of the next one,
            // which spawns at the same place.
            target.Entity.Active = false;
        }
    }

    /// <summary>
    /// Attacks are paired with their snapshots by position, so both lists must be in the same
    /// order. Except keeps the name and value pairs that differ from the snapshot, so a failure
    /// shows the stat and its new value.
    /// </summary>
    private static void AssertUnchanged(List<Sc_basicAttack> attacks, List<Dictionary<string, float>> before) =>
        Assert.Empty(attacks.Zip(before).SelectMany(pair => StatsOf(pair.First).Except(pair.Second)));

    private static Dictionary<string, float> StatsOf(Sc_basicAttack attack) =>
        Fields
            .Of(attack)
            .Where(field => field.FieldType.IsPrimitive)
            .ToDictionary(
                field => field.Name,
                field => MathF.Round(Convert.ToSingle(field.GetValue(attack), provider: null), 3)
            );
}
