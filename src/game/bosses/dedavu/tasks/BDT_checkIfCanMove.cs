namespace Korvan.Game;

/// <summary>Whether Dedavu may move. As a setter, it forbids that for a while.</summary>
public sealed class BDT_checkIfCanMove : AiCondition
{
    public bool isSetter;
    public float timer;

    protected override bool Holds()
    {
        var restriction = Owner.Require<_Sc_DedavuMovementRestriction>();
        if (isSetter)
            restriction.manualStart(timer);
        return isSetter || restriction.canUseMovement;
    }
}
