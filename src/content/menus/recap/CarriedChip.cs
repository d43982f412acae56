namespace Korvan.Content;

/// <summary>A chip in the list. Left of it lie the slots, and not the nearer titles of the tabs.</summary>
public sealed class CarriedChip : Selectable
{
    protected override Selectable? FindNeighbour(MoveDirection direction)
    {
        var recap = PersoRecapScreen.instance;
        var slot = recap.chipSlotScriptToEquip ?? recap.Slots.FindLast(slot => !slot.locked);
        return direction == MoveDirection.Left && slot != null
            ? slot.Require<Selectable>()
            : base.FindNeighbour(direction);
    }
}
