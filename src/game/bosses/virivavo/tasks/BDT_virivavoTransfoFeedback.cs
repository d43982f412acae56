namespace Korvan.Game;

/// <summary>Plays Virivavo's transformation or death.</summary>
public sealed class BDT_virivavoTransfoFeedback : AiAction
{
    public bool isDeath;

    protected override void Act()
    {
        if (isDeath)
            Owner.Require<_Sc_VirivavoDeathFeedback>().manualStart();
        else
            Owner.Require<_Sc_VirivavoTransfoFeedback>().manualStart();
    }
}
