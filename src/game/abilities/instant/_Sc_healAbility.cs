/*
 * Hands the heal tuning to the launch component on the launch object and forwards each trigger to
 * it, so Initialize has to run before TriggerAbility.
 */
namespace Korvan.Game;

/// <summary>Heals the bodies.</summary>
public sealed class _Sc_healAbility : _Sc_tacticalAbility
{
    public bool healVieRecuperableOnlyToSend;
    /// <summary>
    /// 0 picks the own body, 1 the other and 2 both; with another number no body is healed.
    /// </summary>
    public int characterToHealToSend;
    public bool healOnTimeToSend;
    public float healValueToSend;
    public float healDurationToSend;

    private _Sc_healLaunch _sc_healLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_healLaunch = launchObject.Require<_Sc_healLaunch>();
        launch.healVieRecuperableOnly = healVieRecuperableOnlyToSend;
        launch.characterToHeal = characterToHealToSend;
        launch.healOnTime = healOnTimeToSend;
        launch.healValue = healValueToSend;
        launch.healDuration = healDurationToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_healLaunch.launch(launcher);
}
