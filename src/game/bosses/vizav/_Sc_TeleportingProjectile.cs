namespace Korvan.Game;

/// <summary>A shot that jumps to another place in flight.</summary>
public sealed class _Sc_TeleportingProjectile : Component
{
    [Unbuilt]
    public void getOriginalPosition(Entity? ennemyParent) { }

    [Unbuilt]
    public void reactivateBullet() { }
}
