namespace Korvan.Game;

/// <summary>Creates the first boss's third attack, once each time the tree allows it.</summary>
public sealed class BDT_InstansiateBoss1Attk3 : AiAction
{
    public Shared<bool> canSpawn = false;

    protected override void Act()
    {
        if (canSpawn.Value)
            Owner[EnemyLayout.BossAttackTimer].Require<_Sc_InstantiateBoss1Attk3>().instantiateAttk3();
        canSpawn.Value = false;
    }
}
