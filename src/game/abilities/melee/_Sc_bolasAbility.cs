/*
 * Copies the damage, flight and spin values to the launch component, where each throw reads them;
 * call Initialize before the first trigger, and again if the values here change.
 */
namespace Korvan.Game;

/// <summary>Throws a bolas that opens, spins and explodes.</summary>
public sealed class _Sc_bolasAbility : _Sc_tacticalAbility
{
    public float damage;
    public float moveSpeed;
    public float moveTime;
    public float rotSpeed;
    public float rotTime;

    private _Sc_bolasLaunch _sc_bolasLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_bolasLaunch = launchObject.Require<_Sc_bolasLaunch>();
        launch.damageBolas = damage;
        launch.moveSpeedBolas = moveSpeed;
        launch.moveTimeBolas = moveTime;
        launch.rotSpeedBolas = rotSpeed;
        launch.rotTimeBolas = rotTime;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_bolasLaunch.launch(launcher);
}
