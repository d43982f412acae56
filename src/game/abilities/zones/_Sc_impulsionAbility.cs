namespace Korvan.Game;

/// <summary>Surrounds the player with a pulsing shock wave.</summary>
public sealed class _Sc_impulsionAbility : _Sc_tacticalAbility
{
    public Template impulsionObjToSend = null!;
    public float damageToSend;
    public float lifeTimeToSend;
    public float impulsionIntervalToSend;
    public bool canStunToSend;
    public float stunTimeToSend;
    public bool canDotToSend;
    public float dotDamageToSend;
    public float dotDurationToSend;

    private _Sc_impulsionLaunch _sc_impulsionLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_impulsionLaunch = launchObject.Require<_Sc_impulsionLaunch>();
        launch.impulsionObj = impulsionObjToSend;
        launch.damage = damageToSend;
        launch.lifetime = lifeTimeToSend;
        launch.impulsionInterval = impulsionIntervalToSend;
        launch.canStun = canStunToSend;
        launch.stunTime = stunTimeToSend;
        launch.canDot = canDotToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotDuration = dotDurationToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_impulsionLaunch.launch(launcher);
}
