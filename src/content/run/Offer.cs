namespace Korvan.Content;

/// <summary>One entry of an item spawner or of a shop's slot: a kind of pickup and its weight.</summary>
public sealed record Offer(string Kind, Template Template, int Weight = 1)
{
    public static readonly Offer Chip = new(EffectTags.PucePickUp, Pickups.Chip);
    public static readonly Offer Weapon = new(EffectTags.WeaponPickUpObject, Pickups.Weapon);
    public static readonly Offer Ability = new(EffectTags.CTPickUp, AbilityPickups.Random);
    public static readonly Offer Health = new(EffectTags.HealthPickUp, Pickups.HealthPack);
    public static readonly Offer Energy = new(EffectTags.EnergyPickUp, Pickups.EnergyPack);
    public static readonly Offer Key = new(EffectTags.KeyPickUp, Pickups.Key);

    /// <summary>The usual prize: a chip, or less often a weapon or an ability.</summary>
    public static readonly Offer[] Gear = [Chip.Times(4), Weapon.Times(2), Ability.Times(2)];

    public Offer Times(int weight) => this with { Weight = weight };
}
