namespace Korvan.Game;

public sealed partial class _Sc_roundManager
{
    private const float SupplyFlightSeconds = 3.6f;
    private const int LegendarySupplyBelow = 6;
    private const int EpicSupplyBelow = 56;

    /// <summary>Where supplies land, from the pilot. The care package takes the first place.</summary>
    private static readonly Vector2[] SupplyPlaces = [new(0, 12.5f), new(25, -7.5f), new(-25, -7.5f)];

    private static readonly string[] SupplyPools =
    [
        EffectTags.CTPickUp,
        EffectTags.PucePickUp,
        EffectTags.WeaponPickUpObject,
    ];

    public _Sc_simpleAudioEvent? carePackageStartSound;
    public _Sc_simpleAudioEvent? carePackageEndSound;

    /// <summary>The care package's weapon, which a restart takes away.</summary>
    public _Sc_weaponObject? weaponSpawned;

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
            DropCarePackage(pos);
        else
            rollS043(Rng.Rules.Range(0, SupplyPools.Length), pos, DrawSupplyRarity());
    }

    private static void rollS043(int RandomRoll, Vector2 pos, int rarityTypeToSend) =>
        Loot.Place(SupplyPools[RandomRoll], pos, rarityTypeToSend);

    private static int DrawSupplyRarity() =>
        Roll.From0To99.Draw() switch
        {
            < LegendarySupplyBelow => Rarity.Legendary,
            < EpicSupplyBelow => Rarity.Epic,
            _ => Rarity.Common,
        };

    private void DropCarePackage(Vector2 pos)
    {
        if (Effects.Place(EffectTags.WeaponPickUpObject, pos)?.GetInChildren<_Sc_weaponObject>() is not { } weapon)
            return;
        (weapon.rarityIsRandom, weapon.rarityType) = (true, 0);
        weapon.activation(fromshop: false, reward: false, fromChest: false);
        weaponSpawned = weapon;
    }
}
