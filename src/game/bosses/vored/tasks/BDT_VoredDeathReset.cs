namespace Korvan.Game;

/// <summary>Ends every weapon and beam that Vored has in play.</summary>
public sealed class BDT_VoredDeathReset : AiAction
{
    public _Sc_DedavuRandomLasers? dedavuRandomLasers;

    protected override void Act()
    {
        Owner.Require<_Sc_ResetSatelites>().desactivateObjects();
        dedavuRandomLasers?.cancelLasers();
    }
}
