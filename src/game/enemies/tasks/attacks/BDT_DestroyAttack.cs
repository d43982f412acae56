namespace Korvan.Game;

/// <summary>Removes the attack below one of the enemy's children.</summary>
public sealed class BDT_DestroyAttack : AiAction
{
    public int child;

    protected override void Act() => Owner[child].Require<_Sc_DestroyChild>().destroyChild();
}
