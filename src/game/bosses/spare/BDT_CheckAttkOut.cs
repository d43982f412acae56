namespace Korvan.Game;

/// <summary>Whether the hand is still in, for a portal that has its timer on its first child.</summary>
public sealed class BDT_CheckAttkOut : AiCondition
{
    protected override bool Holds()
    {
        Log.Info("checkattkOut");
        bool isOut = Owner[0].Require<_Sc_TimeInPortal>().attackOut;
        if (isOut)
            Log.Info("failurePortal");
        return !isOut;
    }
}
