namespace Korvan.Game;

/// <summary>Sets down a field that turns enemy shots into energy.</summary>
public sealed class _Sc_PysmExtractorAbility : _Sc_tacticalAbility
{
    public float gainPerTarget;

    private _Sc_psymExtractorLaunch _sc_psymExLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_psymExLaunch = launchObject.Require<_Sc_psymExtractorLaunch>();
        launch.psymExtGainPerTarget = gainPerTarget;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_psymExLaunch.launch(launcher);
}
