namespace Korvan.Game;

/// <summary>A pickup whose contents are drawn by rarity, and which stands in a pooled glow of that rarity.</summary>
public abstract class GearPickUp : PricedPickUp
{
    /// <summary>The rarity that the spawner asks for.</summary>
    public int rarityType;

    /// <summary>False to keep the rarity that the pickup holds in place of <see cref="rarityType"/>. Lasts for one use.</summary>
    public bool rarityIsRandom = true;
    public bool canPickUp = true;
    public bool canRecycle = true;

    /// <summary>Whether it has been armed at least once.</summary>
    protected bool init;

    private bool authoredRarityIsRandom;

    protected Entity? Visual { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        authoredRarityIsRandom = rarityIsRandom;
        if (fromPool)
            Entity.Active = myColl.Enabled = myTrigger.Enabled = false;
    }

    protected override void OnDeactivated()
    {
        if (!Entity.Active)
            Forget();
    }

    /// <summary>Sends the pickup back to its pool.</summary>
    public void disable()
    {
        Disarm();
        destroyChildVisual();
        canRecycle = false;
        Entity.Active = false;
    }

    public override void Discard()
    {
        NotifyRoom();
        disable();
    }

    /// <summary>What the player gave up lies here now, and is no longer the room's to take away.</summary>
    public void LeaveOffer()
    {
        myParent.SetParent(null);
        NotifyRoom();
    }

    public void destroyChildVisual()
    {
        if (Visual != null && Visual.Parent == Entity)
        {
            Visual.SetParent(null);
            Visual.Active = false;
        }
        Visual = null;
    }

    /// <summary>Undoes what a spawner set for the use that has just ended.</summary>
    protected virtual void Forget() => rarityIsRandom = authoredRarityIsRandom;

    protected int RarityToDraw(int held) => rarityIsRandom && Rarity.IsValid(rarityType) ? rarityType : held;

    /// <summary>Swaps the glow. The new contents are free until a seller says otherwise.</summary>
    protected void ChangeVisual(string pool)
    {
        destroyChildVisual();
        Visual = Effects.Place(pool, Position, Entity.Angle, Entity);
        (hasPrice, init) = (false, true);
        checkPrice();
    }
}
