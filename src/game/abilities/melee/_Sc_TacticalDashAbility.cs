/*
 * Sends the charge and dash tuning to the launch component in Initialize and lets it handle each
 * trigger; the reference is null before that, so Initialize must run first.
 */
namespace Korvan.Game;

/// <summary>A dash that plants charges on the enemies it passes.</summary>
public sealed class _Sc_TacticalDashAbility : _Sc_tacticalAbility
{
    public float trapDamages;
    public float trapNumber;
    public float dashTime;
    public float dashSpeed;

    private _Sc_TacticalDashLaunch _sc_dashLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_dashLaunch = launchObject.Require<_Sc_TacticalDashLaunch>();
        launch.trapDamages = trapDamages;
        launch.trapNumber = trapNumber;
        launch.dashTime = dashTime;
        launch.dashSpeed = dashSpeed;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_dashLaunch.launch(launcher);
}
