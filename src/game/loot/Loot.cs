namespace Korvan.Game;

/// <summary>Puts pickups of any kind into the world.</summary>
public static class Loot
{
    /// <summary>Takes a pickup from its pool and arms it where it is put. Gives its root, or null from an empty pool.</summary>
    public static Entity? Place(
        string pool,
        Vector2 position,
        int rarity = Rarity.Common,
        bool fromShop = false,
        bool fromChest = false
    )
    {
        if (Effects.Place(pool, position) is not { } root)
            return null;
        switch (root.GetInChildren<PickUp>(includeInactive: true))
        {
            case ItemPickUp item:
                item.activation(fromShop, fromChest);
                break;
            case _Sc_puceObject chip:
                chip.rarityType = rarity;
                chip.activation(fromShop, true, fromChest);
                break;
            case _Sc_weaponObject weapon:
                weapon.rarityType = rarity;
                weapon.activation(fromShop, false, fromChest);
                break;
            case _Sc_tacticalAbilityObject ability:
                ability.rarityType = rarity;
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
}
