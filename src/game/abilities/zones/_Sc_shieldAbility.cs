namespace Korvan.Game;

/// <summary>Raises a dome that stops enemy shots.</summary>
public sealed class _Sc_shieldAbility : _Sc_tacticalAbility
{
    public int shieldLifetimeToSend = 5;
    public float shieldLifePointsToSend = 100;
    public Template? shieldObjToSend;
    public bool shieldDestroyPlayerProjToSend;

    private _Sc_shieldLaunch _sc_shieldLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_shieldLaunch = launchObject.Require<_Sc_shieldLaunch>();
        launch.shieldLifetime = shieldLifetimeToSend;
        launch.shieldLifePoints = shieldLifePointsToSend;
        launch.shieldObj = shieldObjToSend;
        launch.shieldDestroyPlayerProj = shieldDestroyPlayerProjToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_shieldLaunch.launch(launcher);
}
