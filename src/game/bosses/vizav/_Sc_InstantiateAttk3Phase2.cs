namespace Korvan.Game;

/// <summary>Creates the stronger form of the first boss's third attack.</summary>
public sealed class _Sc_InstantiateAttk3Phase2 : AttackSpawner
{
    public void instantiateAttk3() => SpawnAttack();
}
