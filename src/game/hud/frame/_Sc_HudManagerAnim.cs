namespace Korvan.Game;

/// <summary>Opens, closes and hides the HUD's groups together.</summary>
public sealed class _Sc_HudManagerAnim : Singleton<_Sc_HudManagerAnim>
{
    /// <summary>Hidden by the end of a run, and shown again when the HUD opens.</summary>
    public UiGroup? gauges;
    public _Sc_AbilityHudParentAnimator? abilityAnimator;
    public _Sc_CanvasMiniMapHudAnim? canvasminiMapAnimator;
    public _Sc_iconSwitchHudAnim? iconSwitchAnimator;
    public _Sc_ChronometreHudAnimator? _chronoHudAnim;
    public _Sc_TimeStampsHudAnim? _timestampsHudAnim;

    public void HideHudElements()
    {
        _Sc_AbilityHudAnimator.instance.Require<UiGroup>().Alpha = 0;
        _Sc_experiencGaugeHud.instance.mainParent.Alpha = 0;
    }

    public void OpenHud()
    {
        gauges?.Alpha = 1;
        if (!_Sc_roundManager.InTutorial)
            abilityAnimator?.setState(_Sc_AbilityHudParentAnimator.OpenAtStart);
        _Sc_energieRobotHudAnim.instance.changeAnim(_Sc_energieRobotHudAnim.Open);
        SetGroups(HudGroup.Open);
    }

    public void closeHud()
    {
        abilityAnimator?.setState(_Sc_AbilityHudParentAnimator.Hidden);
        _Sc_energieRobotHudAnim.instance.changeAnim(_Sc_energieRobotHudAnim.Closed);
        SetGroups(HudGroup.Hidden);
    }

    /// <summary>Puts the experience gauge away until the first gain.</summary>
    public void EnableHudElements() => _Sc_experiencGaugeHud.instance.PutAway();

    // The time stamps outlive this scene, and must not stay over the next one.
    protected override void OnInstanceDestroyed()
    {
        if (_timestampsHudAnim != null)
            _timestampsHudAnim.setState(HudGroup.Hidden);
    }

    private void SetGroups(int state)
    {
        canvasminiMapAnimator?.setState(state);
        iconSwitchAnimator?.setState(state);
        _chronoHudAnim?.setState(state);
        _timestampsHudAnim?.setState(state);
    }
}
