/*
 * Copies its two zone values to the launch component in Initialize and hands it each trigger; the
 * reference is null until then, so a trigger before Initialize would fail.
 */
namespace Korvan.Game;

/// <summary>Opens an area that sends enemy shots back.</summary>
public sealed class _Sc_reversePortatifAbility : _Sc_tacticalAbility
{
    public float zoneNumberToSend = 3;
    public float zoneIntervalToSend = 1;

    private _Sc_reversePortatifLaunch _sc_reversePortatifLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_reversePortatifLaunch = launchObject.Require<_Sc_reversePortatifLaunch>();
        launch.zoneNumber = zoneNumberToSend;
        launch.zoneInterval = zoneIntervalToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) =>
        _sc_reversePortatifLaunch.launch(launcher);
}
