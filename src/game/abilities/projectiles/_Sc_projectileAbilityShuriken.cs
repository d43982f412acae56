/*
 * Holds the ranges and stats for shuriken volleys and copies them to the launch component in
 * Initialize, which must run before TriggerAbility can call launch. The numbers themselves are
 * drawn by that component, afresh for each launch.
 */
namespace Korvan.Game;

/// <summary>Fires volleys of shurikens. The largest number and burst are never drawn.</summary>
public sealed class _Sc_projectileAbilityShuriken : _Sc_tacticalAbility
{
    public float projSpeedToSend = 1;
    public int projMinNumberToSend = 1;
    /// <summary>
    /// The upper bound is exclusive: a minimum of 1 and a maximum of 4 give 1, 2 or 3 shots.
    /// </summary>
    public int projMaxNumberToSend = 1;
    public int projMinBurstToSend = 1;
    public int projMaxBurstToSend = 1;
    public float projDamageToSend = 1;
    public float projLifetimeToSend = 5;
    public float projLifetimeGravToSend = 5;
    /// <summary>
    /// A percentage, set against a roll from 0 to 99, so 25 wins on 25 of the 100 results. No roll
    /// counts while the orbit cooldown runs.
    /// </summary>
    public float gravityChanceToSend = 25;

    private _Sc_projectileShurikenLaunch _sc_projectileShurikenLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_projectileShurikenLaunch = launchObject.Require<_Sc_projectileShurikenLaunch>();
        launch.projectileSpeed = projSpeedToSend;
        launch.projMinNumber = projMinNumberToSend;
        launch.projMaxNumber = projMaxNumberToSend;
        launch.projMinBurst = projMinBurstToSend;
        launch.projMaxBurst = projMaxBurstToSend;
        launch.projectileDamage = projDamageToSend;
        launch.projectileLifetime = projLifetimeToSend;
        launch.projectileLifetimeGrav = projLifetimeGravToSend;
        launch.gravityChance = gravityChanceToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) =>
        _sc_projectileShurikenLaunch.launch(launcher);
}
