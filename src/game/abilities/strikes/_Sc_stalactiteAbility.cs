namespace Korvan.Game;

/// <summary>Brings down a rain of stalactites.</summary>
public sealed class _Sc_stalactiteAbility : _Sc_tacticalAbility
{
    public float damageToSend = 50;

    private _Sc_stalactiteLaunch _sc_stalactiteLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_stalactiteLaunch = launchObject.Require<_Sc_stalactiteLaunch>();
        launch.damage = damageToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_stalactiteLaunch.launch(launcher);
}
