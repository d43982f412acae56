/*
 * Hands its direct damage and poison values to the launch object's _Sc_epidemieLaunch, which
 * applies them to the room. Initialize stores that component and so must run before TriggerAbility
 * can use it.
 */
namespace Korvan.Game;

/// <summary>Poisons every enemy of the room.</summary>
public sealed class _Sc_epidemieAbility : _Sc_tacticalAbility
{
    public float damageToSend;
    public float dotDamageToSend;
    public float dotDurationToSend;

    private _Sc_epidemieLaunch _sc_epidemieLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_epidemieLaunch = launchObject.Require<_Sc_epidemieLaunch>();
        launch.damage = damageToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotDuration = dotDurationToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_epidemieLaunch.launch(launcher);
}
