/*
 * Keeps the battery's tuning and copies it in Initialize to the launch component, which sets the
 * battery down on each trigger. Initialize must run before TriggerAbility.
 */
namespace Korvan.Game;

/// <summary>Sets down a battery that fires homing missiles at one spot.</summary>
public sealed class _Sc_missileBarrageAbility : _Sc_tacticalAbility
{
    public Template prefabToSend = null!;
    public Template? bulletPrefabToSend;
    public float startDelayToSend;
    public float missileNumberToSend;
    public float missileDelayToSend;
    public float damageToSend;
    public float exploDamageToSend;
    /// <summary>
    /// Serves twice: it is how long the battery stands and also the lifetime given to each missile.
    /// </summary>
    public float lifetimeToSend;
    /// <summary>
    /// A base value only, as each missile scales it by random factors, first well below it and
    /// later above it.
    /// </summary>
    public float speedToSend;

    private _Sc_missileBarrageLaunch _sc_missileBarrageLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_missileBarrageLaunch = launchObject.Require<_Sc_missileBarrageLaunch>();
        launch.prefab = prefabToSend;
        launch.bulletPrefab = bulletPrefabToSend;
        launch.startDelay = startDelayToSend;
        launch.missileNumber = missileNumberToSend;
        launch.missileDelay = missileDelayToSend;
        launch.damage = damageToSend;
        launch.exploDamage = exploDamageToSend;
        launch.lifetime = lifetimeToSend;
        launch.speed = speedToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) =>
        _sc_missileBarrageLaunch.launch(launcher);
}
