namespace Korvan.Game;

/// <summary>Creates the first boss's second attack.</summary>
public sealed class BDT_InsatntiateAttk2 : AiAction
{
    protected override void Act() =>
        Owner[EnemyLayout.ContactDamage].Require<_SC_InstantiateBoss1Attk2>().instantiateAttk2();
}
