/*
 * Keeps the launch component found in Initialize and calls it on each trigger, so no trigger may
 * come before Initialize.
 */
namespace Korvan.Game;

/// <summary>Revives a dead body.</summary>
public sealed class _Sc_resurectionAbility : _Sc_tacticalAbility
{
    private _Sc_resurectionLaunch _sc_resurectionLaunch = null!;

    public override void Initialize(Entity launchObject) =>
        _sc_resurectionLaunch = launchObject.Require<_Sc_resurectionLaunch>();

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_resurectionLaunch.launch(launcher);
}
