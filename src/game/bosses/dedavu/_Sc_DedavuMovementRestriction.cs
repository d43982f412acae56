namespace Korvan.Game;

/// <summary>Forbids Dedavu to move for a while.</summary>
public sealed class _Sc_DedavuMovementRestriction : Component
{
    public bool canUseMovement = true;

    public void manualStart(float timeSent)
    {
        canUseMovement = false;
        RunAfter(timeSent, () => canUseMovement = true);
    }

    // Going back to the pool ends the timer, and the ban would last through the whole next fight.
    protected override void OnDeactivated() => canUseMovement = true;
}
