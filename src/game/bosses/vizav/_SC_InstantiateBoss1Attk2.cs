namespace Korvan.Game;

/// <summary>Creates the first boss's second attack.</summary>
public sealed class _SC_InstantiateBoss1Attk2 : AttackSpawner
{
    public void instantiateAttk2() => SpawnAttack();
}
