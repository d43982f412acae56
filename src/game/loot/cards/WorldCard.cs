namespace Korvan.Game;

/// <summary>A card that floats over something in the room, and is put away with the other overlays.</summary>
public abstract class WorldCard : Component, IWorldOverlay
{
    /// <summary>For laying a card out: it fills itself from an asset of its own when it is created.</summary>
    public bool debug;
    public RarityLook look = null!;
    public _Sc_LoadTextlanguage _sc_loadTextLanguageName = null!;

    public void PutAway() => desactivation();

    public void desactivation() => SetOpen(false);

    protected override void OnCreated()
    {
        if (debug)
            Preview();
    }

    protected abstract void Preview();

    protected void SetOpen(bool open)
    {
        if (_Sc_EnemiesUIManager.Exists)
            _Sc_EnemiesUIManager.instance.addToPopUpList(Entity, open);
        if (open)
            PickUpCard.CloseAll(kept: this);
        Entity.Active = open;
    }
}
