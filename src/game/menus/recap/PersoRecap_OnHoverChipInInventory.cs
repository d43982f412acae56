namespace Korvan.Game;

/// <summary>Shows what a carried chip does, beside its entry.</summary>
public sealed class PersoRecap_OnHoverChipInInventory : Pointable
{
    public override void OnSelect() => setTooltipValues();

    public override void OnDeselect() => disableToolTip();

    public void setTooltipValues()
    {
        var recap = PersoRecapScreen.instance;
        if (recap.inChipDropPhase)
            return;
        // One tooltip serves all entries: under an entry of its own, the entries after it would cover it.
        if (recap.tooltipObjectInInventory == null)
            recap.tooltipObjectInInventory = recap.tooltipPuceInInventoryPrefab.Spawn(recap.ToolTipsParent);
        var (tooltip, chip) = (recap.tooltipObjectInInventory, Require<_Sc_persoRecap_ChipInIventory>()._sc_MyPuceData);
        tooltip.Position = Position;
        tooltip.Require<InfoCard>().Show(chip.puceName, chip.description);
        tooltip.Active = true;
    }

    public void disableToolTip()
    {
        if (
            PersoRecapScreen.Exists
            && PersoRecapScreen.instance.tooltipObjectInInventory is var tooltip
            && tooltip != null
        )
            tooltip.Active = false;
    }
}
