namespace Korvan.Game;

/// <summary>One of the things that a special room's spawner may draw. What it drops lies under it.</summary>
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

    public static bool IsKind(string name) =>
        name
            is EffectTags.HealthPickUp
                or EffectTags.EnergyPickUp
                or EffectTags.CTPickUp
                or EffectTags.PucePickUp
                or EffectTags.KeyPickUp
                or EffectTags.WeaponPickUpObject;

    /// <summary>Takes the price off the item.</summary>
    public void setObjHasPrice()
    {
        if (Item is not { } item)
            return;
        item.hasPrice = false;
        item.checkPrice();
    }

    /// <summary>Makes the item free and no longer solid. One that is <paramref name="still"/> neither pops nor slides.</summary>
    protected void Settle(bool still)
    {
        if (Item is not { } item)
            return;
        item.myParent.Get<_Sc_pickUpMovement>()?.fromShop = still;
        item.myColl.Enabled = false;
        setObjHasPrice();
    }
}
