namespace Korvan.Game;

/// <summary>Creates the first boss's fourth attack as its own child.</summary>
public sealed class _Sc_InstantiateBoss1Phase2Attk4 : Component
{
    public Template prefAttk = null!;

    public void LaunchAttk() => prefAttk.Spawn(Position, Entity.Angle, Entity);
}
