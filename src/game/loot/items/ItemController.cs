namespace Korvan.Game;

/// <summary>Takes, buys and recycles one kind of the items that are used up on the spot.</summary>
public abstract class ItemController<TItem>(string itemTag, string cardPool)
    : PickUpController<TItem, _Sc_itemPopUp>(itemTag, cardPool)
    where TItem : ItemPickUp
{
    protected override void Interact(TItem item)
    {
        if (!InDialogue)
            pickUpAction(item);
    }

    protected override void Fill(_Sc_itemPopUp card, TItem item) =>
        card.setItem(item._sc_itemData, item.hasPrice, item.crebukPriceTextComp);

    private void pickUpAction(TItem item)
    {
        item.interact();
        if (item.alreadyPickedUp)
            pickUpSound.PlayFlat();
    }
}
