namespace Korvan.Game;

/// <summary>Lets an object with health be hurt by the shots whose collider has one tag. The shot flies on.</summary>
public sealed class _Sc_objectsCollisions : Component
{
    public string whoDamage = Tags.Bullet;

    private _Sc_CharaHealthOpti? _access_plaHealth;

    protected override void OnStart() => _access_plaHealth = Entity.GetInParents<_Sc_CharaHealthOpti>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == whoDamage && other.Entity.GetInParents<_Sc_pistolBullet>() is { } _access_projStats)
            _access_plaHealth?.DealDamage(_access_projStats.Stats.BasicHit(_access_projStats.bulletDamage));
    }
}
