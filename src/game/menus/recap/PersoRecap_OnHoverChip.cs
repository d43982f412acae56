namespace Korvan.Game;

/// <summary>Shows the screen's chip tooltip at a filled slot.</summary>
public sealed class PersoRecap_OnHoverChip : Pointable
{
    public override void OnSelect() => setTooltipValues();

    public override void OnDeselect() => disableToolTip();

    public void setTooltipValues()
    {
        var (recap, slot) = (PersoRecapScreen.instance, Require<_Sc_persoRecap_ChipSlot>());
        if (slot.locked || recap.inChipDropPhase || slot._sc_puceData is not { } chip)
            return;
        if (recap.tooltipObject == null)
            recap.tooltipObject = recap.tooltipPucePrefab.Spawn(recap.ToolTipsParent);
        recap.tooltipObject.Position = Position;
        recap.tooltipObject.Require<ChipTooltip>().Show(chip);
    }

    public void disableToolTip()
    {
        if (PersoRecapScreen.Exists && PersoRecapScreen.instance.tooltipObject is var tooltip && tooltip != null)
            tooltip.Active = false;
    }
}
