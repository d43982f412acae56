namespace Korvan.Game;

/// <summary>Offers the player the pickups of one kind: notices them, and shows the selected one's card and prompts.</summary>
public abstract class PickUpController<TItem, TCard>(string itemTag, string cardPool) : Component, IPickUpController
    where TItem : PricedPickUp
    where TCard : PickUpCard
{
    public bool canPickUp = true;
    public Vector2 popUpOffset;
    public _Sc_audioEvent? pickUpSound;

    /// <summary>Whether this controller's item is the selected one.</summary>
    public bool inTrigger;

    private bool showsPrompts;

    /// <summary>The selected item, or null.</summary>
    protected TItem? Item { get; private set; }

    /// <summary>The card, which is taken from its pool once and kept.</summary>
    protected TCard? Card { get; private set; }

    protected static bool InDialogue =>
        Sc_Cerveau.instance.Entity.GetInChildren<_Sc_dialogueOnPnj>() is { inDialogue: true };

    protected override void OnTriggerEnter(Collider other)
    {
        if (ItemOf(other) is not { } item || Sc_Cerveau.instance._sc_piloteHealth.isDead)
            return;
        item.SetController(this);
        _Sc_popUpLists.instance.Add(item);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (ItemOf(other) is { } item && _Sc_popUpLists.Exists)
            _Sc_popUpLists.instance.Remove(item);
    }

    // The card rises over a player who stands behind the item, and so never hides them.
    protected override void OnLateFrame()
    {
        if (Item != null && Card != null)
            Card.Entity.Position =
                new Vector2(Item.myParent.Position.X, MathF.Max(Item.myParent.Position.Y, Position.Y)) + popUpOffset;
    }

    public virtual void Select(Entity closestCt)
    {
        Item = closestCt.Require<TItem>();
        inTrigger = true;
        showPopUp(Item);
        showsPrompts = IsOffered(Item);
        ShowPrompts();
    }

    public void ShowPrompts()
    {
        if (Item == null || !IsOffered(Item) || Item.IsWithheld)
            return;
        Prompts.Show(Item.hasPrice ? "interactionBuy" : "interactionEquip", Item.NameKey);
        if (MayRecycle(Item))
            Prompts.ShowRecycle(Item.NameKey);
    }

    public virtual void Deselect()
    {
        var item = Item;
        (Item, inTrigger) = (null, false);
        if (showsPrompts)
            Prompts.Hide();
        if (item != null && item.hasPrice)
        {
            item.priceBubble.Active = true;
            item.shakePriceBubble();
        }
        if (Card == null)
            return;
        Card.Entity.SetParent(null);
        Card.desactivation();
    }

    public void OnInteract()
    {
        if (Item != null && canPickUp && IsReady(Item))
            Interact(Item);
    }

    /// <summary>Turns the selected item into money, if it is free.</summary>
    public void RecycleAction()
    {
        if (Item is not { } item || !canPickUp || !IsReady(item) || !MayRecycle(item))
            return;
        item.PayRecycling();
        item.Discard();
    }

    /// <inheritdoc cref="RecycleAction"/>
    public void OnRecycle() => RecycleAction();

    /// <summary>Takes, buys or refuses the item.</summary>
    protected abstract void Interact(TItem item);

    protected abstract void Fill(TCard card, TItem item);

    /// <summary>False for an item that is only on show.</summary>
    protected virtual bool IsOffered(TItem item) => true;

    protected virtual bool IsReady(TItem item) => IsOffered(item);

    protected virtual bool MayRecycle(TItem item) => !item.hasPrice && !_Sc_roundManager.InTutorial;

    protected void showPopUp(TItem item)
    {
        item.priceBubble.Active = false;
        if (Card == null || Card.Entity.IsDoomed)
            Card = Pools.Take(cardPool)?.Require<TCard>();
        if (Card == null)
            return;
        OnLateFrame();
        Card.Entity.SetParent(item.myParent);
        Card.activation();
        Fill(Card, item);
    }

    private TItem? ItemOf(Collider other) =>
        other.Entity.Tag == itemTag ? other.Get<TItem>() ?? other.Entity.Parent?.Get<TItem>() : null;
}
