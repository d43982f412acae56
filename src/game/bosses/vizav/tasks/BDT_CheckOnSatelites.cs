namespace Korvan.Game;

/// <summary>Fails once a boss that counts its satellites has none left.</summary>
public sealed class BDT_CheckOnSatelites : AiCondition
{
    protected override bool Holds()
    {
        if (Owner.Get<_Sc_BossSateliteManager>() is not { hasSatelitesActive: false })
            return true;
        Log.Info("noMoreSatelites");
        return false;
    }
}
