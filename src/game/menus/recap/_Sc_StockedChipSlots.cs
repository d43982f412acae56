namespace Korvan.Game;

/// <summary>Gives others the five slot views, and focuses the first whenever they are shown.</summary>
public sealed class _Sc_StockedChipSlots : Singleton<_Sc_StockedChipSlots>
{
    public List<_Sc_persoRecap_ChipSlot> chipSlotsList = [];

    protected override void OnEnabled() => DisplayInput.instance.SetSelectedGameObject(chipSlotsList[0].Entity);
}
