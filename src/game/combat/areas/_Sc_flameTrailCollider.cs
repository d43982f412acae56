namespace Korvan.Game;

/// <summary>A burning patch of a flame trail.</summary>
public sealed class _Sc_flameTrailCollider : BurningGround
{
    /// <summary>Meant for the player, so that it leaves enemies alone.</summary>
    public bool canDamagePlayer = true;

    private Action? trailLifetime;

    public void ManualStart()
    {
        StopAll();
        RunAfter(lifetime, trailLifetime ??= desactivateFlame);
    }

    public void desactivateFlame() => Entity.Active = false;

    protected override void OnDeactivated()
    {
        if (_Sc_FlameTrailManager.Exists)
            _Sc_FlameTrailManager.instance.updateList(add: false, this);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!canDamagePlayer && AbilityHits.IsHurtBox(other))
            Ignite(other);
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
