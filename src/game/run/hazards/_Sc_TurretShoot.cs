/*
 * Fires volleys through a chain of single timers: shoot triggers all guns, then attkLoop sets the
 * timer for the next shoot. The active flag is tested when a timer ends, so switching off breaks
 * the chain without stopping the timer. ActivateTrap comes from the trap system, from a patrol
 * that carries the turret, or from OnEnabled.
 */
namespace Korvan.Game;

/// <summary>A trap that fires the enemy guns on its object in a steady rhythm.</summary>
public sealed class _Sc_TurretShoot : Component, ITrap
{
    /// <summary>Added to the first gun's cooldown, it gives the time between volleys.</summary>
    public float additionalDelay = 0.1f;
    public bool hasStartUp;
    public float delayStartUp = 0.1f;

    /// <summary>The turret switches itself on whenever it is enabled.</summary>
    public bool ObActivateAtStart;

    private bool dead;
    private bool active;

    private List<_Sc_attkEnnemy> _attkArray = [];
    private Sequence nextVolley;
    private bool inited;

    public void ActivateTrap(bool activate)
    {
        // A repeated switch-on is ignored, so it neither fires an extra volley nor restarts the
        // rhythm.
        if (dead || (activate && active))
            return;
        active = activate;
        if (!activate)
            stopShoot();
        else if (hasStartUp)
            DelayStartUp();
        else
            shoot();
    }

    public void permanentlyStopTraps() => dead = true;

    public void shoot()
    {
        foreach (var gun in _attkArray)
        {
            gun.isDead = false;
            gun.resetCd();
            gun.checkTirLaunch(newSource: null);
        }
        // attkLoop reads the first gun, so an empty list must not reach it.
        if (_attkArray.Count > 0)
            attkLoop();
    }

    public void stopShoot()
    {
        foreach (var gun in _attkArray)
            gun.isDead = true;
    }

    protected override void OnStart()
    {
        _attkArray = Entity.GetAll<_Sc_attkEnnemy>();
        inited = true;
        // OnEnabled does nothing until the guns are collected, so it is called by hand once they
        // are.
        OnEnabled();
    }

    protected override void OnEnabled()
    {
        if (inited && ObActivateAtStart)
            ActivateTrap(true);
    }

    /// <summary>
    /// Without this, the next OnEnabled would find the turret already active and not start it.
    /// </summary>
    protected override void OnDisabled() => active = false;

    private void DelayStartUp() => ShootAfter(delayStartUp);

    private void attkLoop() => ShootAfter(_attkArray[0].cdTime + additionalDelay);

    private void ShootAfter(float seconds)
    {
        // Replacing the old timer keeps one chain when the turret goes off and on within a single
        // wait. A cooldown of 1.5 with the default extra delay gives 1.6 seconds between volleys.
        nextVolley.Stop();
        nextVolley = RunAfter(
            seconds,
            () =>
            {
                if (active)
                    shoot();
            }
        );
    }
}
