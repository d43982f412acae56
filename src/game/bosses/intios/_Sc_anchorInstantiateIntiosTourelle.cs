namespace Korvan.Game;

/// <summary>A place for one of Intios's turrets. It holds the living turret as its child.</summary>
public sealed class _Sc_anchorInstantiateIntiosTourelle : Component
{
    public Template tourelleToSpawn = null!;

    public void SpawnTourelle() => tourelleToSpawn.Spawn(Position, Entity.Angle, Entity);
}
