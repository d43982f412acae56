namespace Korvan.Game;

/// <summary>A pickup that is used up on the spot: a health pack, an energy pack or a key.</summary>
public abstract class ItemPickUp(string objectKey, float vanishTime) : PricedPickUp
{
    public _Sc_itemData _sc_itemData = null!;
    public Vector2 popUpOffset;

    /// <summary>The children of the root that are shown while the item is there.</summary>
    public Entity[] visuals = [];

    public _Sc_MiniMapIconDisplay? _minimapdisplay;
    public bool alreadyPickedUp;

    private bool isArmed;
    private bool hasInteraction;

    public override Price Price => new(_sc_itemData.crebukPrice, _sc_itemData.nanitePrice);
    public override string NameKey => _sc_itemData.itemName;

    protected override void OnStart()
    {
        if (!fromPool && !isArmed)
            activation(fromShop: false, fromChest: false);
    }

    public void activation(bool fromShop = false, bool fromChest = false)
    {
        Arm(fromShop, fromChest);
        if (myParent.TryGet(out _Sc_pickUpMovement? movement))
            movement.fromShop = fromShop;
        (isArmed, hasInteraction, alreadyPickedUp, hasPrice) = (true, false, false, fromShop);
        ShowVisuals(true);
        checkPrice();
    }

    /// <summary>Takes or buys the item, or tells the player why not. Money and item only ever change hands together.</summary>
    public void interact()
    {
        if (alreadyPickedUp || !CheckUse() || (hasPrice && !CheckPurchase()))
            return;
        if (hasPrice)
            removeMoney();
        Use();
    }

    /// <summary>Removes the item without using it.</summary>
    public void callDestroyCorou()
    {
        NotifyRoom();
        Vanish();
    }

    /// <summary>Sends the item back to its pool at once.</summary>
    public void DestroyObj()
    {
        CancelCalls();
        Hide();
        myParent.Active = false;
    }

    /// <summary>Offers the item from its own side, for the older lists of what is in reach.</summary>
    public void activateInteraction()
    {
        hasInteraction = true;
        BecomeCurrent(Sc_Cerveau.instance);
        showInteractText();
        showPopUp();
        showRecycleText();
    }

    public void showInteractText() => Prompts.Show(hasPrice ? "interactionBuy" : "interactionPick", objectKey);

    public void showRecycleText()
    {
        if (alreadyPickedUp)
            Prompts.Hide();
        else if (MayRecycle)
            Prompts.ShowRecycle(NameKey);
    }

    public void showPopUp()
    {
        priceBubble.Active = false;
        var card =
            myParent.GetInChildren<_Sc_itemPopUp>()
            ?? Pools.Place<_Sc_itemPopUp>(PoolTags.ItemPopUpPooler, myParent.Position + popUpOffset, parent: myParent);
        card?.activation();
        card?.setItem(_sc_itemData, hasPrice, crebukPriceTextComp);
    }

    /// <summary>Recycles an item that has the interaction through <see cref="activateInteraction"/>.</summary>
    public void recycle()
    {
        if (!hasInteraction || alreadyPickedUp || !MayRecycle)
            return;
        PayRecycling();
        Discard();
    }

    public override void Discard() => callDestroyCorou();

    /// <summary>Under which number the room's map icon counts this kind of item.</summary>
    protected virtual int MapKind => -1;
    protected virtual bool MayRecycle => !hasPrice;

    /// <summary>Whether the player has a use for the item now. If not, says why.</summary>
    protected virtual bool CheckUse() => true;

    protected abstract void Use();

    protected abstract void BecomeCurrent(Sc_Cerveau player);

    /// <summary>What follows the use of any item.</summary>
    protected void Consume(bool alwaysRestocks)
    {
        PlayPickUpEffect();
        callDestroyCorou();
        Restock(alwaysRestocks);
    }

    /// <summary>Hides the item, and frees it for reuse once its sound has had time to end.</summary>
    protected virtual void Vanish()
    {
        Hide();
        CallLater(vanishTime, DestroyObj);
    }

    protected override void Shake(Entity visual) =>
        visual.ShakeScale(0.75f, strength: 0.85f, vibrato: 15, randomness: 60);

    private void Hide()
    {
        alreadyPickedUp = true;
        if (_minimapdisplay != null)
            _minimapdisplay.removePickUp(MapKind);
        _minimapdisplay = null;
        Disarm();
        ShowVisuals(false);
    }

    private void ShowVisuals(bool shown)
    {
        foreach (var visual in visuals)
            visual.Active = shown;
    }
}
