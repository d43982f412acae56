namespace Korvan.Game;

/// <summary>A candidate that a shop or a pedestal may present: a pickup from the pool of its name.</summary>
public abstract class ItemSlot : Component
{
    /// <summary>Without it the slot is still drawn, but presents nothing.</summary>
    public bool objectToSpawn = true;
    public int objectWeight = 1;

    /// <summary>The tag of the pickup's pool.</summary>
    public string objectName = "";

    /// <summary>Draws one slot by weight; none when the weights come to nothing.</summary>
    public static T? Draw<T>(List<T> slots)
        where T : ItemSlot
    {
        int total = slots.Sum(slot => slot.objectWeight);
        if (total <= 0)
            return null;
        int roll = Rng.Rules.Range(0, total),
            cumulative = 0;
        return slots.Find(slot => roll < (cumulative += slot.objectWeight));
    }

    /// <summary>Arms a pickup and stands it on this slot, where it stays put: for sale, or free.</summary>
    public PricedPickUp? Present(Vector2 position, int rarity, bool fromShop, bool priced)
    {
        if (!objectToSpawn || Loot.Place(objectName, position, rarity, fromShop) is not { } root)
            return null;
        root.SetParent(Entity);
        var item = root.GetInChildren<PricedPickUp>(includeInactive: true)!;
        item.myColl.Enabled = false;
        item.hasPrice = priced;
        item.checkPrice();
        if (root.TryGet(out _Sc_pickUpMovement? movement))
        {
            movement.fromShop = fromShop;
            movement.spawnMovement(false);
        }
        return item;
    }
}
