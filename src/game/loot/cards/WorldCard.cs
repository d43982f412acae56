namespace Korvan.Game;

/// <summary>A card that floats over something in the room, and is put away with the other overlays.</summary>
public abstract class WorldCard : Component, IWorldOverlay
{
    public RarityLook look = null!;

    public void PutAway() => desactivation();

    public void desactivation() => SetOpen(false);

    protected void SetOpen(bool open)
    {
        if (_Sc_EnemiesUIManager.Exists)
            _Sc_EnemiesUIManager.instance.addToPopUpList(Entity, open);
        if (open)
            PickUpCard.CloseAll(kept: this);
        Entity.Active = open;
    }
}
