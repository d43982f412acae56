namespace Korvan.Game;

/// <summary>Whether the portal of the boss's fourth attack is gone, or has its hand in.</summary>
public sealed class BDT_CkeckCDAttk4 : AiCondition
{
    private static readonly ChildPath PortalTimer = new(14, 0, 0);

    protected override bool Holds() => Owner.Find(PortalTimer)?.Get<_Sc_TimeInPortal>() is not { attackOut: true };
}
