namespace Korvan.Game;

/// <summary>Creates copies of an attack as its own children, where they end by themselves.</summary>
public abstract class AttackSpawner : Component
{
    public Template attkPref = null!;

    protected void SpawnAttack() => attkPref.Spawn(Position, Entity.Angle, Entity);
}
