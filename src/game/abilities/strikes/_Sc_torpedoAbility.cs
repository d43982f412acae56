namespace Korvan.Game;

/// <summary>A delayed strike whose damage is multiplied after every use.</summary>
public sealed class _Sc_torpedoAbility : _Sc_tacticalAbility
{
    public float damage;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public bool canStun;
    public float stunTime;
    public float useNumberBonusDamage;
    public float useNumberBonusSize;

    private _Sc_torpedoLauncher _torpedoLauncher = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _torpedoLauncher = launchObject.Require<_Sc_torpedoLauncher>();
        launch.torpedoDamage = damage;
        launch.torpedoCanDot = canDot;
        launch.torpedoDotDamage = dotDamage;
        launch.torpedoDotDuration = dotDuration;
        launch.torpedoCanStun = canStun;
        launch.torpedoStunTime = stunTime;
        launch.torpedoUseNumberBonusDamage = useNumberBonusDamage;
        launch.torpedoUseNumberBonusSize = useNumberBonusSize;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _torpedoLauncher.launch(launcher);
}
