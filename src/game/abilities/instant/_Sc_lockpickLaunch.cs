/*
 * Checks the current terminal and then the first chest in reach, independently, so one launch can
 * force both and spend two uses.
 */
namespace Korvan.Game;

/// <summary>Forces the terminal and the locked chest in reach. Each spends a use.</summary>
public sealed class _Sc_lockpickLaunch : Component
{
    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        var terminal = Sc_Cerveau.instance.interactS203;
        if (terminal != null && terminal is { canInteract: true, unlock: false, currentKey: > 0 })
        {
            terminal.forceOpen();
            abilityLauncher.reduceNumberOfUse(infiniteUses: false);
        }
        // The list pattern fails on an empty list, and entries after the first are not looked at.
        if (
            Sc_Cerveau.instance._sc_chestInteractList is [var reach, ..]
            && reach._sc_ChestToOpen != null
            && reach._sc_ChestToOpen.isLocked
        )
        {
            reach.PickUpAction(forceOpen: true);
            abilityLauncher.reduceNumberOfUse(infiniteUses: false);
        }
    }
}
