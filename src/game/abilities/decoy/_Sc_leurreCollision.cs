/*
 * Hands this decoy over as the new target to whatever enters its trigger. A matching entity is
 * told through its _Sc_Bamboozled, an enemy shot through closestTarget on the bullet above its
 * collider. The two checks run one after the other, and neither ends the method.
 */
namespace Korvan.Game;

/// <summary>A decoy's lure zone: enemies that enter chase it, and their homing shots turn towards it.</summary>
public sealed class _Sc_leurreCollision : Component
{
    public string targetTag = Tags.Enemy;
    public int targetLayer = Layers.EnemyTrigger;

    protected override void OnTriggerEnter(Collider other)
    {
        var touched = other.Entity;
        if (
            touched.Tag == targetTag
            && touched.Layer == targetLayer
            && CanBeLured(touched)
            && touched.Get<_Sc_Bamboozled>() is { } bamboozle
        )
            bamboozle.setTarget(Entity);
        if (other.IsEnemyShot(out _))
            other.OnParent<_Sc_pistolBullet>()?.closestTarget = Entity;
    }

    private static bool CanBeLured(Entity touched)
    {
        // Where the parent has spawn steps, isActive alone decides, and the portal test below is
        // not reached.
        if (touched.Parent?.Get<_Sc_enemySpawnSteps>() is { } spawn)
            return spawn.isActive;
        if (touched.Get<_Sc_TimeInPortal>() == null)
            return false;
        Log.Info("bosshand");
        return true;
    }
}
