/*
 * Copies its tuning onto the launch component of the given object, keeps that component, and
 * passes each trigger on to it. Initialize must come before TriggerAbility, since the kept
 * reference is null until then.
 */
namespace Korvan.Game;

/// <summary>Two slashes ahead, or four just after a dash.</summary>
public sealed class _Sc_katanaAbility : _Sc_tacticalAbility
{
    public float damage;
    public float startUp;
    public float lifeTime;
    public float recovery;
    public bool LockMovements;

    private _Sc_KatanaLaunch _sc_katanaLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_katanaLaunch = launchObject.Require<_Sc_KatanaLaunch>();
        launch.damage = damage;
        launch.startUp = startUp;
        launch.lifeTime = lifeTime;
        launch.recovery = recovery;
        launch.LockMovements = LockMovements;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_katanaLaunch.launch(launcher);
}
