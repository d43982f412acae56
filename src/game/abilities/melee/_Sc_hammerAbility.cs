/*
 * Transfers the damage, the bonus and the health limit, by default 50, 2 and 30, to the launch
 * component in Initialize, and then only forwards triggers, which must not come earlier.
 */
namespace Korvan.Game;

/// <summary>A hammer stomp that hits weakened enemies harder.</summary>
public sealed class _Sc_hammerAbility : _Sc_tacticalAbility
{
    public float damageToSend = 50;
    public float damageBonusToSend = 2;
    public float hpLimitToSend = 30;

    private _Sc_hammerLaunch _sc_hammerLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_hammerLaunch = launchObject.Require<_Sc_hammerLaunch>();
        launch.damage = damageToSend;
        launch.damageBonus = damageBonusToSend;
        launch.hpLimit = hpLimitToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_hammerLaunch.launch(launcher);
}
