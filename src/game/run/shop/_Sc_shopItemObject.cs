namespace Korvan.Game;

/// <summary>One of the things that a shop slot may offer.</summary>
public sealed class _Sc_shopItemObject : ItemEntry
{
    /// <summary>Puts the item on sale, where it stands.</summary>
    public void setObjHasPrice() => Settle(still: true, priced: true);
}
