/*
 * Holds the tuning of the minion ability and copies it in Initialize to the launch component,
 * which does the releasing. TriggerAbility only forwards to that component, so Initialize has to
 * come first.
 */
namespace Korvan.Game;

/// <summary>Releases minions that run at enemies and blow up.</summary>
public sealed class _Sc_minikazeAbility : _Sc_tacticalAbility
{
    public Template minikazeObjToSend = null!;
    /// <summary>
    /// The launch loop compares a whole counter with this, so a fraction counts as one more minion:
    /// 2.5 releases three, and 0 releases none.
    /// </summary>
    public float minikazeNumberToSend;
    public float delayBetweenMinikazeToSend;
    public bool explosionToSend;
    public float damageToSend;
    public float speedToSend;
    public bool aoeToSend;
    public bool healToSend;
    public bool canStunToSend;
    public float stunTimeToSend;
    public bool canDotToSend;
    public float dotDamageToSend;
    public float dotDurationToSend;
    public float detectionDistanceToSend;

    private _Sc_minikazeLaunch _sc_minikazeLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        // The launch's canPushback and pushbackForce are not written here, so they keep the values
        // set on the launch component itself.
        var launch = _sc_minikazeLaunch = launchObject.Require<_Sc_minikazeLaunch>();
        launch.minikazeObj = minikazeObjToSend;
        launch.minikazeNumber = minikazeNumberToSend;
        launch.delayBetweenMinikaze = delayBetweenMinikazeToSend;
        launch.explosion = explosionToSend;
        launch.damage = damageToSend;
        launch.speed = speedToSend;
        launch.aoe = aoeToSend;
        launch.heal = healToSend;
        launch.canStun = canStunToSend;
        launch.stunTime = stunTimeToSend;
        launch.canDot = canDotToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotDuration = dotDurationToSend;
        launch.detectionDistance = detectionDistanceToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_minikazeLaunch.launch(launcher);
}
