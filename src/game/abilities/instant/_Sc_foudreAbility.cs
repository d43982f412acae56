/*
 * Copies its settings to the launch object's _Sc_foudreLaunch and triggers the strike through it.
 * Initialize has to come first, because TriggerAbility relies on the component it stores.
 */
namespace Korvan.Game;

/// <summary>Calls lightning down on every enemy of the room.</summary>
public sealed class _Sc_foudreAbility : _Sc_tacticalAbility
{
    public float damageToSend;
    public float delayToSend;

    private _Sc_foudreLaunch _sc_foudreLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_foudreLaunch = launchObject.Require<_Sc_foudreLaunch>();
        launch.damage = damageToSend;
        launch.delay = delayToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_foudreLaunch.launch(launcher);
}
