namespace Korvan.Game;

/// <summary>Whether the portal's hand is still in.</summary>
public sealed class BDT_checkRecovery : AiCondition
{
    protected override bool Holds() => !Owner[HandPortalLayout.Timer].Require<_Sc_TimeInPortal>().attackOut;
}
