namespace Korvan.Game;

/// <summary>A burning patch of a flame trail. The ticks belong to the health of the enemy that stands in it.</summary>
public sealed class _Sc_flameTrailCollider : Component
{
    public float lifetime = 5;
    public float damageValue = 1;
    public float damageInterval = 1;
    public float critChance = 1;
    public float critBoost = 1;
    public bool isDot;
    public bool isStun;

    /// <summary>Meant for the player, so that it leaves enemies alone.</summary>
    public bool canDamagePlayer = true;

    private Action? burnOut;

    public void ManualStart()
    {
        StopAll();
        RunAfter(lifetime, burnOut ??= desactivateFlame);
    }

    public void desactivateFlame() => Entity.Active = false;

    protected override void OnDeactivated()
    {
        if (_Sc_FlameTrailManager.Exists)
            _Sc_FlameTrailManager.instance.updateList(false, this);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (canDamagePlayer || !AbilityHits.IsHurtBox(other))
            return;
        var tick = Hit.Plain(damageValue) with
        {
            critChance = critChance,
            critBonus = critBoost,
            isDot = isDot,
            isStun = isStun,
        };
        AbilityHits.EnterArea(other, tick, damageInterval, reachesAirborne: false);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (canDamagePlayer)
            AbilityHits.ReleasePlayer(other);
        else if (AbilityHits.IsHurtBox(other))
        {
            Log.Info("Trigger Exit Flamme");
            AbilityHits.LeaveArea(other);
        }
    }
}
