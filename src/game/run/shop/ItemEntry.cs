namespace Korvan.Game;

/// <summary>One of the things that a shop, a pedestal or a special room may draw. What it drops lies under it.</summary>
public abstract class ItemEntry : Component
{
    /// <summary>Only its presence matters: items come from their pools.</summary>
    public Template? objectToSpawn;
    public int objectWeight = 1;

    /// <summary>The tag of the pickup's pool.</summary>
    public string objectName = "";

    /// <summary>The pickup that was dropped here last, until it is gone.</summary>
    public PricedPickUp? Item =>
        Entity.ChildCount == 0 ? null : Entity[Entity.ChildCount - 1].GetInChildren<PricedPickUp>();

    public _Sc_pickUpMovement? _pickUpMovement => Item?.myParent.Get<_Sc_pickUpMovement>();

    public static bool IsKind(string name) =>
        name
            is EffectTags.HealthPickUp
                or EffectTags.EnergyPickUp
                or EffectTags.CTPickUp
                or EffectTags.PucePickUp
                or EffectTags.KeyPickUp
                or EffectTags.WeaponPickUpObject;

    /// <summary>Draws one entry by weight; none when the weights come to nothing.</summary>
    public static T? Draw<T>(List<T> entries)
        where T : ItemEntry
    {
        int weightTotal = entries.Sum(entry => entry.objectWeight);
        return weightTotal > 0 ? Covering(entries, Rng.Rules.Range(0, weightTotal)) : null;
    }

    /// <summary>The first entry whose running total of weights is above the roll, or else the last.</summary>
    public static T? Covering<T>(List<T> entries, int roll)
        where T : ItemEntry
    {
        int previousWeight = 0;
        return entries.Find(entry => (previousWeight += entry.objectWeight) > roll) ?? entries.LastOrDefault();
    }

    /// <summary>Arms a pickup of this entry's kind and lays it under the entry. Null without a template, or from an empty pool.</summary>
    public PricedPickUp? Present(Vector2 position, int rarity, bool fromShop)
    {
        if (
            objectToSpawn == null
            || !IsKind(objectName)
            || Loot.Place(objectName, position, rarity, fromShop) is not { } root
        )
            return null;

        root.SetParent(Entity);
        return Item;
    }

    protected void SetPrice(bool priced)
    {
        Item?.hasPrice = priced;
        Item?.checkPrice();
    }

    /// <summary>Makes the item no longer solid, and free unless it is <paramref name="priced"/>. One that is <paramref name="still"/> neither pops nor slides.</summary>
    protected void Settle(bool still, bool priced = false)
    {
        if (Item is not { } item)
            return;
        _pickUpMovement?.fromShop = still;
        item.myColl.Enabled = false;
        SetPrice(priced);
    }
}
