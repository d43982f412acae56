namespace Korvan.Game;

/// <summary>Silences groups of guns in mid-burst, or lets them fire again.</summary>
public sealed class BDT_CancelAllShoots : AiAction
{
    public List<_Sc_resetEnemyAttks> _reseters = [];
    public bool desactivate = true;

    protected override void Act()
    {
        foreach (var group in _reseters)
            group.cutAllAttks(desactivate);
    }
}
