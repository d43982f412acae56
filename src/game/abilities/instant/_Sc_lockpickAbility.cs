/*
 * Looks up the lockpick launch component in Initialize and passes later triggers to it, so
 * Initialize must come first.
 */
namespace Korvan.Game;

/// <summary>Opens the lock in reach.</summary>
public sealed class _Sc_lockpickAbility : _Sc_tacticalAbility
{
    private _Sc_lockpickLaunch _sc_lockpickLaunch = null!;

    public override void Initialize(Entity launchObject) =>
        _sc_lockpickLaunch = launchObject.Require<_Sc_lockpickLaunch>();

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_lockpickLaunch.launch(launcher);
}
