/*
 * Reacts to colliders on the enemy trigger layer, and only while the bullet may collide. Health
 * and status are looked up separately, so a foe that has just one of them still receives that
 * part.
 */
namespace Korvan.Game;

/// <summary>Hands a prototype bullet's damage and statuses to the foes that it passes through.</summary>
public sealed class bulletTrigger_Player : BaseClass_bulletTrigger
{
    public override void DestroyBullet()
    {
        // Without a spawn point, the effect takes this object's position and angle.
        var point = feedBackSpawnPoint ?? Entity;
        destroyFeedBack?.Spawn(point.Position, point.Angle);
        bullet.DestroyProjectile();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        Log.Info("Colliding..." + other.Entity.Name);
        if (other.Entity.Layer != Layers.EnemyTrigger || !bullet.canCollide)
            return;
        Log.Info("Good Col");
        if (other.Get<BaseClass_Health>() is { } hitHealth)
            bullet.SendDamageToColl(hitHealth);
        if (other.Get<FoeStatus>() is { } foeStatus)
            bullet.SendStatus(foeStatus);
    }
}
