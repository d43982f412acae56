namespace Korvan.Game;

/// <summary>Creates the second phase's form of the first boss's third attack, once each time the tree allows it.</summary>
public sealed class BDT_InstantiateAttk3Phase2 : AiAction
{
    public Shared<bool> canSpawn = false;

    protected override void Act()
    {
        if (canSpawn.Value)
            Owner[EnemyLayout.ContactDamage].Require<_Sc_InstantiateAttk3Phase2>().instantiateAttk3();
        canSpawn.Value = false;
    }
}
