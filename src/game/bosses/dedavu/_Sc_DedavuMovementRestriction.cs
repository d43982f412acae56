namespace Korvan.Game;

/// <summary>Forbids Dedavu to move for a while.</summary>
public sealed class _Sc_DedavuMovementRestriction : Component
{
    public bool canUseMovement;

    [Unbuilt]
    public void manualStart(float seconds) { }
}
