/*
 * Gathers the traps under trapParent at start and passes one switch to them all through ITrap.
 * Switching on shakes the screen and waits delayStartUp, while switching off acts at once. The end
 * of the run needs two calls in order, activateAllTraps(false) and then StopAllTrapsPermanently,
 * as _Sc_S106endTrigger makes them.
 */
namespace Korvan.Game;

/// <summary>Switches a room's turrets, floor traps and patrols together.</summary>
public sealed class _Sc_TrapActivationSystem : Component
{
    /// <summary>The group works at all.</summary>
    public bool isActive;

    /// <summary>The group goes to sleep when the player's trap collider leaves its trigger.</summary>
    public bool isS106Linked = true;
    public float delayStartUp = 1;
    public int layerTodetect = Layers.PlayerTrap;

    /// <summary>The parent of the hazards.</summary>
    public Entity trapParent = null!;

    private readonly List<Component> traps = [];
    private bool canActivate;

    public _Sc_TriggerSalleEnemies _triggerSalleEnnemis => Entity.Parent!.Parent!.Require<_Sc_TriggerSalleEnemies>();

    private IEnumerable<ITrap> Traps => traps.Where(trap => trap != null).Cast<ITrap>();

    public void activateAllTraps(bool activate)
    {
        // Kept even for an inactive group, and read again when the start delay ends, so switching
        // off during the delay cancels the start.
        canActivate = activate;
        if (!isActive)
            return;
        if (!activate)
        {
            Switch(false);
            return;
        }
        _Sc_screenShakeTween.instance.Shake(1, force: 0.75f);
        RunAfter(
            delayStartUp,
            () =>
            {
                if (canActivate)
                    Switch(true);
            }
        );
    }

    /// <summary>
    /// The traps here ignore ActivateTrap once stopped for good, so one still running could no
    /// longer be switched off. Clearing isActive makes later calls to activateAllTraps do nothing.
    /// </summary>
    public void StopAllTrapsPermanently()
    {
        _Sc_screenShakeTween.instance.Shake(1.15f, force: 2.5f);
        foreach (var trap in Traps)
            trap.permanentlyStopTraps();
        isActive = false;
        _triggerSalleEnnemis.fightIsOver = true;
    }

    protected override void OnStart()
    {
        Collect<_Sc_TurretShoot>();
        Collect<_Sc_floorTrapActivation>();
        Collect<_Sc_PatrolSystem>();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!isS106Linked || other.Entity.Layer != layerTodetect || other.Entity.Tag != Tags.PlayerTrap)
            return;
        activateAllTraps(false);
        _triggerSalleEnnemis.exitColleffects();
    }

    private void Collect<T>()
        where T : Component, ITrap
    {
        // Only direct children are looked at, so a turret carried on a patrol's block is left to
        // its patrol.
        foreach (var child in trapParent.Children)
            if (child.Get<T>() is { } trap)
                traps.Add(trap);
    }

    private void Switch(bool on)
    {
        foreach (var trap in Traps)
            trap.ActivateTrap(on);
    }
}
