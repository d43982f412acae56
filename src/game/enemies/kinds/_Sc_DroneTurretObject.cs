namespace Korvan.Game;

/// <summary>A drone's turret, which hurts its drone when it falls and explodes when it is recalled.</summary>
public sealed class _Sc_DroneTurretObject : Component
{
    private const float BlastDamage = 50;

    public float delayDestroyTurret = 0.3f;
    public float damageToMaster;
    public _Sc_DroneTurrets? _master;

    public void setMaster(_Sc_DroneTurrets drone) => _master = drone;

    public _Sc_DroneTurrets? getMaster() => _master;

    public Entity? getExplosionObj() => Pools.Take(PoolTags.FriendlyExplosionPooler);

    public void damageMaster()
    {
        if (_master == null)
            return;
        if (
            _master.Entity.ActiveInScene
            && _master.Require<_Sc_CharaHealthOpti>() is { isDead: false, currentHealth: > 0 } drone
        )
            drone.DealDamage(Hit.Plain(damageToMaster));
        _master.removeTurret(this);
    }

    public void DestroyTurret()
    {
        Require<_Sc_StunState>().StunFunction(delayDestroyTurret + 0.1f, permaStun: false, useFx: true);
        RunAfter(delayDestroyTurret, Explode);
    }

    private void Explode()
    {
        // Not by a hit, which a charm or a banner would let it survive.
        Require<_Sc_CharaHealthOpti>().KillChara(isFromSelfDestroy: false);
        if (getExplosionObj() is not { } blast)
            return;
        blast.Position = Position;
        blast.Active = true;
        blast.Require<_Sc_explosion>().Detonate(new() { damageB = BlastDamage, canHitEnmSource = true }, default);
    }
}
