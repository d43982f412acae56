namespace Korvan.Game;

/// <summary>Lays a field that slows enemies and their shots.</summary>
public sealed class _Sc_slowZoneAbility : _Sc_tacticalAbility
{
    public Template slowZoneObjToSend = null!;
    public float lifeTimeToSend;
    public float speedMalusToSend;

    private _Sc_slowZoneLaunch _sc_slowZoneLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_slowZoneLaunch = launchObject.Require<_Sc_slowZoneLaunch>();
        launch.slowZoneObj = slowZoneObjToSend;
        launch.lifetime = lifeTimeToSend;
        launch.speedMalus = speedMalusToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_slowZoneLaunch.launch(launcher);
}
