namespace Korvan.Content;

/// <summary>Ability pickups, their looks by rarity, and their pools.</summary>
public sealed class AbilityPickups : IPoolTable
{
    public static Template Random =>
        new(
            "Ability",
            root =>
                root.AsPickup(
                    new _Sc_tacticalAbilityObject
                    {
                        _sc_tacticalAbility = AbilityBook.First,
                        commonAbility = AbilityBook.OfRarity(Rarity.Common),
                        epicAbility = AbilityBook.OfRarity(Rarity.Epic),
                        legendaryAbility = AbilityBook.OfRarity(Rarity.Legendary),
                    },
                    Tags.TacticalAbilityObject,
                    PickupLayout.Ability.Trigger,
                    PickupLayout.Ability.PricedTrigger,
                    PickupLayout.Ability.PriceBubble
                )
        );

    /// <summary>A pickup of one ability that belongs to no pool, and arms itself.</summary>
    public static Template Placed(_Sc_tacticalAbility ability) =>
        Random.Placed<_Sc_tacticalAbilityObject>(pickup => Fix(pickup, ability));

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.CTPickUp, Random, LootPools.MostOfAKind);
        pools.Effect(
            EffectTags.FixedCtSpawner,
            Random.With(root =>
            {
                var pickup = root.Require<_Sc_tacticalAbilityObject>();
                Fix(pickup, AbilityBook.First);
                pickup.AsFirstAbility();
            })
        );
        pools.Effect(EffectTags.CommonTacticalVisual, Look(Rarity.Common), LootPools.MostOfAKind);
        pools.Effect(EffectTags.EpicTacticalVisual, Look(Rarity.Epic), LootPools.MostOfAKind);
        pools.Effect(EffectTags.LegendaryTacticalVisual, Look(Rarity.Legendary), LootPools.MostOfAKind);
    }

    private static void Fix(_Sc_tacticalAbilityObject pickup, _Sc_tacticalAbility ability) =>
        (pickup._sc_tacticalAbility, pickup.abilityRarity, pickup.AbilityIsRandom) = (ability, ability.rarity, false);

    private static RigData PictureOf(_Sc_tacticalAbility ability) => PickupParts.Floating(AbilityBook.IconOf(ability));

    private static Template Look(int rarity) =>
        new(
            "Ability look",
            root =>
            {
                var picture = root.AddChild("Picture").AsFloating(PictureOf(AbilityBook.First), 0.95f);
                root.RarityGlow(rarity).Aura(PickupParts.ColorOf(rarity).Faded(0.7f), 7);
                root.Add(new _Sc_tacticalAbilityVisualManager { picture = picture, pictureOf = PictureOf });
            }
        );
}
