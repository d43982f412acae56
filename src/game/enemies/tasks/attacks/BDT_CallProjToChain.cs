namespace Korvan.Game;

/// <summary>Links the enemy's stored shots into a ring.</summary>
public sealed class BDT_CallProjToChain : AiAction
{
    public bool isReset;

    protected override void Act()
    {
        if (!isReset)
            Owner.Require<_Sc_StoredEnemyProjToLink>().setList();
    }
}
