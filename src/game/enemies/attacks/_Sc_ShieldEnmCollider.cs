namespace Korvan.Game;

/// <summary>The trigger of an enemy shield, which destroys the player's shots.</summary>
public sealed class _Sc_ShieldEnmCollider : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        var shot = other.Entity;
        if (
            shot.Tag == Tags.Bullet
            && shot.Layer == Layers.PlayerProj
            && Entity.Parent!.Parent!.Require<_Sc_shield>().destroyPlayerProj
        )
            shot.Get<_Sc_bulletTrigger>()?.DestroyBullet(enemy: null);
    }
}
