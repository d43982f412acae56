namespace Korvan.Game;

/// <summary>Drives the look of a wall that can be broken.</summary>
public sealed class _Sc_murDestructibleAnimState : Component
{
    public void destroyWallAnim() => Require<Animator>().SetBool("destroy", true);
}
