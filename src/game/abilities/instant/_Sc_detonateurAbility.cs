/*
 * Passes its damage to the launch object's _Sc_detonateurLaunch, which does the work. Initialize
 * must run before TriggerAbility, as it stores that component.
 */
namespace Korvan.Game;

/// <summary>Detonates the afflicted enemies of the room.</summary>
public sealed class _Sc_detonateurAbility : _Sc_tacticalAbility
{
    public float damageToSend;

    private _Sc_detonateurLaunch _sc_detonateurLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_detonateurLaunch = launchObject.Require<_Sc_detonateurLaunch>();
        launch.damage = damageToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_detonateurLaunch.launch(launcher);
}
