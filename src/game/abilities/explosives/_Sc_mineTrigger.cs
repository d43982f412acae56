namespace Korvan.Game;

/// <summary>Sets a mine off when an enemy or one of the player's shots touches it.</summary>
public sealed class _Sc_mineTrigger : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Layer == Layers.PlayerProj)
            other.Entity.Root.Get<_Sc_pistolBullet>()?.DestroyProjectile(1, fromEnm: false);
        else if (!AbilityHits.IsHurtBox(other))
            return;
        var mine = Entity.Parent!.Require<_Sc_mine>();
        RunAfter(mine.timeBeforeExplosion, mine.destroyMine);
    }
}
