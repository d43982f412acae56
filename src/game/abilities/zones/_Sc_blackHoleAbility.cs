namespace Korvan.Game;

/// <summary>Drops a black hole that swallows enemy shots.</summary>
public sealed class _Sc_blackHoleAbility : _Sc_tacticalAbility
{
    public Template blackHoleObjToSend = null!;
    public float lifeTimeToSend;

    private _Sc_blackHoleLaunch _sc_blackHoleLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_blackHoleLaunch = launchObject.Require<_Sc_blackHoleLaunch>();
        launch.blackHoleObj = blackHoleObjToSend;
        launch.lifetime = lifeTimeToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_blackHoleLaunch.launch(launcher);
}
