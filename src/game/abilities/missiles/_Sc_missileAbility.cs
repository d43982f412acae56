/*
 * Carries the tuning of the strikes and copies it in Initialize to the launch component, which
 * makes the missiles. TriggerAbility only forwards to that component and depends on Initialize
 * having stored it.
 */
namespace Korvan.Game;

/// <summary>Calls a series of strikes down around the player.</summary>
public sealed class _Sc_missileAbility : _Sc_tacticalAbility
{
    public Template missileObjToSend = null!;
    public float missileNumberToSend;
    /// <summary>
    /// Multiplies a random offset from the player's position, so 0 brings every strike down exactly
    /// where the player is.
    /// </summary>
    public float missileMaxDistanceToSend;
    public float delayBetweenMissilesToSend;
    public float damageToSend;
    /// <summary>
    /// Time from a strike's start to its explosion, warning included. It does not affect the gap
    /// between strikes, which is delayBetweenMissilesToSend.
    /// </summary>
    public float lifeTimeToSend;
    public bool explosionToSend;
    public bool aoeToSend;
    public bool healToSend;
    public bool canStunToSend;
    public float stunTimeToSend;
    public bool canDotToSend;
    public float dotDamageToSend;
    public float dotDurationToSend;

    private _Sc_missileLaunch _sc_missileLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_missileLaunch = launchObject.Require<_Sc_missileLaunch>();
        launch.missileObj = missileObjToSend;
        launch.missileNumber = missileNumberToSend;
        launch.missileMaxDistance = missileMaxDistanceToSend;
        launch.delayBetweenMissiles = delayBetweenMissilesToSend;
        launch.damage = damageToSend;
        launch.lifetime = lifeTimeToSend;
        launch.explosion = explosionToSend;
        launch.aoe = aoeToSend;
        launch.heal = healToSend;
        launch.canStun = canStunToSend;
        launch.stunTime = stunTimeToSend;
        launch.canDot = canDotToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotDuration = dotDurationToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_missileLaunch.launch(launcher);
}
