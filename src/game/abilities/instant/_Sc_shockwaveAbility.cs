/*
 * Carries the damage, stun and dot tuning of the shockwave to its launch component in Initialize,
 * then leaves each trigger to that component.
 */
namespace Korvan.Game;

/// <summary>Hits every enemy that has spawned.</summary>
public sealed class _Sc_shockwaveAbility : _Sc_tacticalAbility
{
    public float damageToSend;
    public bool canStunToSend;
    public float stunTimeToSend;
    public bool canDotToSend;
    public float dotDamageToSend;
    public float dotDurationToSend;

    private _Sc_shockwaveLaunch _sc_shockwaveLaunch = null!;

    /// <summary>
    /// The values are copied once, so changing the fields here afterwards does not reach the launch
    /// until Initialize runs again.
    /// </summary>
    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_shockwaveLaunch = launchObject.Require<_Sc_shockwaveLaunch>();
        launch.damage = damageToSend;
        launch.canStun = canStunToSend;
        launch.stunTime = stunTimeToSend;
        launch.canDot = canDotToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotDuration = dotDurationToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_shockwaveLaunch.launch(launcher);
}
