namespace Korvan.Game;

/// <summary>Puts pickups of any kind into the world.</summary>
public static class Loot
{
    /// <summary>The pools of the pickups that have a rarity, as the rolls for a prize number them.</summary>
    public static readonly string[] Gear = [EffectTags.CTPickUp, EffectTags.PucePickUp, EffectTags.WeaponPickUpObject];

    /// <summary>Takes a pickup from its pool and arms it where it is put. Gives its root, or null from an empty pool.</summary>
    /// <remarks>Without a rarity, the pickup keeps the one it has.</remarks>
    public static Entity? Place(
        string pool,
        Vector2 position,
        int? rarity = Rarity.Common,
        bool fromShop = false,
        bool fromChest = false
    )
    {
        if (Effects.Place(pool, position) is not { } root)
            return null;
        var pickUp = root.GetInChildren<PickUp>(includeInactive: true);
        if (pickUp is GearPickUp gear)
            gear.rarityType = rarity ?? gear.rarityType;
        switch (pickUp)
        {
            case ItemPickUp item:
                item.activation(fromShop, fromChest);
                break;
            case _Sc_puceObject chip:
                chip.activation(fromShop, _puceIsRandom: true, fromChest);
                break;
            case _Sc_weaponObject weapon:
                weapon.activation(fromShop, reward: false, fromChest);
                break;
            case _Sc_tacticalAbilityObject ability:
                ability.activation(fromShop, fromChest);
                break;
        }
        return root;
    }

    /// <summary>Places a free pickup with the pop and the push of something that was dropped.</summary>
    public static Entity? Drop(string pool, Vector2 position, int rarity = Rarity.Common)
    {
        var root = Place(pool, position, rarity);
        root?.Get<_Sc_pickUpMovement>()?.spawnMovement();
        return root;
    }

    /// <summary>Sends a pickup back to its pool, untaken.</summary>
    public static void Remove(Entity root)
    {
        var pickUp = root.GetInChildren<PickUp>();
        (pickUp as ItemPickUp)?.DestroyObj();
        (pickUp as GearPickUp)?.disable();
    }
}
