namespace Korvan.Game;

/// <summary>A save slot's button: taking the focus is choosing the slot.</summary>
public sealed class _Sc_OnSelectSaveFile : Selectable
{
    public int slotNum;
    public Entity highlight = null!;

    public void Highlight(bool on) => highlight.Active = on;

    public override void OnSelect()
    {
        base.OnSelect();
        Highlight(true);
        _Sc_SaveMenu.instance.callLoadThisSlot(slotNum);
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        Highlight(false);
    }
}
