/*
 * Gives the launch component the template to make and forwards triggers to it; Initialize must run
 * first, as it sets both the template and the component reference.
 */
namespace Korvan.Game;

/// <summary>Makes any object at the player.</summary>
public sealed class _Sc_otherAbility : _Sc_tacticalAbility
{
    public Template objToCreate = null!;

    private _Sc_otherLaunch _sc_otherLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_otherLaunch = launchObject.Require<_Sc_otherLaunch>();
        launch.abilityObj = objToCreate;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_otherLaunch.launch(launcher);
}
