namespace Korvan.Game;

/// <summary>Plants a totem that releases one affliction, drawn by the seven weights.</summary>
public sealed class _Sc_TotemAbility : _Sc_tacticalAbility
{
    public float releaseDelay;
    public float baseDamage;
    public float canExplo = 1;
    public float canStun = 1;
    public float canDot = 1;
    public float canBleed = 1;
    public float canElec = 1;
    public float canGel = 1;
    public float canCharm = 1;

    private _Sc_TotemLaunch _sc_totemLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_totemLaunch = launchObject.Require<_Sc_TotemLaunch>();
        launch.releaseDelay = releaseDelay;
        launch.baseDamage = baseDamage;
        launch.canExplo = canExplo;
        launch.canStun = canStun;
        launch.canDot = canDot;
        launch.canBleed = canBleed;
        launch.canElec = canElec;
        launch.canGel = canGel;
        launch.canCharm = canCharm;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_totemLaunch.launch(launcher);
}
