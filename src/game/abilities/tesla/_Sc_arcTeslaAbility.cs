namespace Korvan.Game;

/// <summary>Plants pylons that join up with electric arcs.</summary>
public sealed class _Sc_arcTeslaAbility : _Sc_tacticalAbility
{
    public float damage;
    public bool killBullets;

    private _Sc_arcTeslaLaunch _sc_ArcLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_ArcLaunch = launchObject.Require<_Sc_arcTeslaLaunch>();
        launch.teslaDamage = damage;
        launch.teslaKillBullets = killBullets;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_ArcLaunch.launch(launcher);
}
