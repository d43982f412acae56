namespace Korvan.Game;

/// <summary>Lets an object with health be hurt by the shots whose collider has one tag. The shot flies on.</summary>
public sealed class _Sc_objectsCollisions : Component
{
    public string whoDamage = Tags.Bullet;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == whoDamage && other.Entity.GetInParents<_Sc_pistolBullet>() is { } shot)
            Entity.GetInParents<_Sc_CharaHealthOpti>()?.DealDamage(shot.Stats.BasicHit(shot.bulletDamage));
    }
}
