namespace Korvan.Game;

public sealed partial class _Sc_roundManager
{
    private const float SupplyFlightSeconds = 3.6f;
    private const int LegendarySupplyBelow = 6;
    private const int EpicSupplyBelow = 56;

    /// <summary>Where supplies land, from the pilot. The care package takes the first place.</summary>
    private static readonly Vector2[] SupplyPlaces = [new(0, 12.5f), new(25, -7.5f), new(-25, -7.5f)];

    public _Sc_simpleAudioEvent? carePackageStartSound;
    public _Sc_simpleAudioEvent? carePackageEndSound;

    /// <summary>The care package's weapon, which the next start takes away.</summary>
    public _Sc_weaponObject? weaponSpawned;

    private enum Supply
    {
        Ability,
        Chip,
        Weapon,
    }

    private void delayS043()
    {
        foreach (var place in SupplyPlaces)
            Run(S043SpawnObj(ThePlayer.Pilot.Position + place, fromBiome1: false));
    }

    private void delayCarePackage() => Run(S043SpawnObj(ThePlayer.Pilot.Position + SupplyPlaces[0], fromBiome1: true));

    private IEnumerator<Wait> S043SpawnObj(Vector2 pos, bool fromBiome1)
    {
        carePackageStartSound.PlayFlat();
        Effects.Play(EffectTags.S043Fx, pos);
        Effects.Place<_Sc_feedBackLifeTime>(EffectTags.S043Drone, pos)?.Activation();
        yield return Wait.Seconds(SupplyFlightSeconds);

        carePackageEndSound.PlayFlat();
        if (fromBiome1)
        {
            DropCarePackage(pos);
            yield break;
        }
        var kind = (Supply)Rng.Rules.Range(0, 3);
        int rarity = Roll.From0To99.Draw() switch
        {
            < LegendarySupplyBelow => 2,
            < EpicSupplyBelow => 1,
            _ => 0,
        };
        rollS043(kind, pos, rarity);
    }

    private void DropCarePackage(Vector2 pos)
    {
        if (Drop<_Sc_weaponObject>(EffectTags.WeaponPickUpObject, pos) is not { } weapon)
            return;
        (weapon.rarityIsRandom, weapon.rarityType) = (true, 0);
        weapon.activation(false, false, false);
        weaponSpawned = weapon;
    }

    private static void rollS043(Supply kind, Vector2 pos, int rarity)
    {
        switch (kind)
        {
            case Supply.Ability when Drop<_Sc_tacticalAbilityObject>(EffectTags.CTPickUp, pos) is { } ability:
                ability.rarityType = rarity;
                ability.activation(false, false);
                break;
            case Supply.Chip when Drop<_Sc_puceObject>(EffectTags.PucePickUp, pos) is { } chip:
                chip.rarityType = rarity;
                chip.activation(false, true, false);
                break;
            case Supply.Weapon when Drop<_Sc_weaponObject>(EffectTags.WeaponPickUpObject, pos) is { } weapon:
                weapon.rarityType = rarity;
                weapon.activation(false, false, false);
                break;
        }
    }

    private static T? Drop<T>(string pool, Vector2 pos)
        where T : class => Effects.Place(pool, pos)?.GetInChildren<T>();
}
