namespace Korvan.Game;

/// <summary>Creates the first boss's third attack, and holds the flag of its cooldown.</summary>
public sealed class _Sc_InstantiateBoss1Attk3 : AttackSpawner
{
    public bool timeOver;

    public void instantiateAttk3()
    {
        SpawnAttack();
        timeOver = false;
    }
}
