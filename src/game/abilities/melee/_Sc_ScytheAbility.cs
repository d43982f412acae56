/*
 * Passes the scythe's tuning to the launch component in Initialize and forwards triggers to it;
 * Initialize must come first, and a later change to these fields has no effect until it runs
 * again.
 */
namespace Korvan.Game;

/// <summary>Summons a scythe that spins for as long as it finds victims.</summary>
public sealed class _Sc_ScytheAbility : _Sc_tacticalAbility
{
    public float damage;
    public float speed;
    public int max;
    public float spinTime;

    private _Sc_ScytheLaunch _sc_scytheLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_scytheLaunch = launchObject.Require<_Sc_ScytheLaunch>();
        launch.damage = damage;
        launch.speed = speed;
        launch.max = max;
        launch.spinTime = spinTime;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_scytheLaunch.launch(launcher);
}
