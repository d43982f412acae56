/*
 * Copies its settings onto the _Sc_BombLaunch of the launch object and lets that component drop
 * the bomb. Initialize must run before TriggerAbility, which uses the reference stored there, and
 * later changes to these fields need another Initialize.
 */
namespace Korvan.Game;

/// <summary>Drops a bomb that shots and dashes can shove.</summary>
public sealed class _Sc_bombAbility : _Sc_tacticalAbility
{
    public float damage;
    public float forceBonus;
    public float lifeTime;
    public bool sensitiveToFire;

    private _Sc_BombLaunch _sc_bombLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_bombLaunch = launchObject.Require<_Sc_BombLaunch>();
        launch.bombDamage = damage;
        launch.bombForceBonus = forceBonus;
        launch.bombLifeTime = lifeTime;
        launch.bombSensitiveToFire = sensitiveToFire;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_bombLaunch.launch(launcher);
}
