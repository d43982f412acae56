namespace Korvan.Game;

/// <summary>The reward screen: the hero's experience, its new upgrades, the nanites, then the ways on.</summary>
/// <remarks>It runs while time stands still, so its waits are in real time.</remarks>
public sealed class _Sc_menuReward : Singleton<_Sc_menuReward>
{
    public const int Experience = 0;
    public const int Cards = 1;
    public const int Nanites = 2;
    public const int Buttons = 3;

    public _Sc_rewardMenuAnim _sc_rewardMenuAnim = null!;
    public _Sc_menuRewardsKorvansInfos _sc_menuRewardsKorvansInfos = null!;
    public _Sc_menuRewardNanite _sc_menuRewardNanite = null!;
    public Button restartButton = null!;
    public Button menutButton = null!;
    public Button quitButton = null!;

    public bool isActive;
    public int menuState;
    public bool newComposUp;
    public bool canSkip;

    private bool canBeClose;
    private bool canGoNextState;

    private static _Sc_menuRewardComposUp CardPanel => _Sc_menuRewardComposUp.instance;

    public void Activation(bool active)
    {
        EnableButtons(false);
        isActive = Pause.instance.inReward = active;
        if (active)
            Open();
        else
            Close();
    }

    public void goToComposUp()
    {
        if (!Enter(Cards, _sc_rewardMenuAnim.ComposUpAnim))
            return;
        CardPanel.composUpToUnlockList = _sc_menuRewardsKorvansInfos.composUpToUnlock;
        CardPanel.delaySetValues();
    }

    public void goToComposUpLoop()
    {
        if (Enter(Cards, _sc_rewardMenuAnim.composUpLoopAnim))
            CardPanel.delaySetValues();
    }

    public void goToNanitesFromKorvans()
    {
        if (Enter(Nanites, _sc_rewardMenuAnim.NanitesFromKorvansAnim))
            _sc_menuRewardNanite.Begin();
    }

    public void goToNanitesFromComposUp()
    {
        if (Enter(Nanites, _sc_rewardMenuAnim.NanitesFromComposUpAnim))
            _sc_menuRewardNanite.Begin();
    }

    public void goToButtonMenu()
    {
        if (!Enter(Buttons, _sc_rewardMenuAnim.ButtonsMenuAnim))
            return;
        canSkip = false;
        this.IgnoreStrayPresses();
        EnableButtons(true);
        DisplayInput.instance.SetSelectedGameObject(restartButton.Entity);
    }

    public void RequestSkip()
    {
        if (isActive && menuState != Buttons && canSkip && canGoNextState)
            Skip();
    }

    public void PlayAgain() => Leave(0.5f, SceneLoader.instance.Restart);

    public void BackToMenu() => Leave(0.25f, SceneLoader.instance.LoadMenu);

    protected override void OnInstanceCreated() => EnableButtons(false);

    protected override void OnFrame()
    {
        if (isActive && Input.Pressed(UiEvents.Submit))
            RequestSkip();
    }

    private void Open()
    {
        _Sc_OptionsToSave.instance.resetEffectVolume();
        newComposUp = false;
        menuState = Experience;
        _sc_menuRewardsKorvansInfos.delaySetValues();
        canGoNextState = canBeClose = true;
        _sc_rewardMenuAnim.StartAnim();
        UiEvents.FirstSelected = null;
        DisplayInput.instance.SetSelectedGameObject(control: null);
    }

    private void Close()
    {
        _Sc_rewardMenuSounds.instance.stopXpGainSound();
        if (!canBeClose)
            return;
        _sc_rewardMenuAnim.CloseAnim();
        RunAfter(Wait.Real(0.5f), SwitchOff);
    }

    private static void SwitchOff()
    {
        Pause.instance.disableRewardMenuComponents();
        Pause.instance.disableEndMenuComponents();
    }

    private bool Enter(int state, Action animate)
    {
        if (!isActive)
            return false;
        _Sc_rewardMenuSounds.instance.stopXpGainSound();
        menuState = state;
        animate();
        return true;
    }

    private void Skip()
    {
        StopAll();
        switch (menuState)
        {
            case Experience:
                _sc_menuRewardsKorvansInfos.cancelGauge();
                break;
            case Cards:
                CardPanel.hardClearComposUpToUnlock();
                goToNanitesFromComposUp();
                break;
            case Nanites:
                _sc_menuRewardNanite.CountNow();
                goToButtonMenu();
                break;
        }
        canGoNextState = false;
        RunAfter(Wait.Real(1), () => canGoNextState = true);
    }

    private void Leave(float seconds, Action load)
    {
        RunAfter(Wait.Real(seconds), Pause.instance.resumeGameSetPlayer + load);
        RunAfter(0.25f, _Sc_OptionsToSave.instance.CutEffectVolume);
        _Sc_UiSoundsPlayer.instance.playUIclick();
        _sc_rewardMenuAnim.CloseAnim();
        Sc_Cerveau.instance.forceInfiniteStun();
        Pause.instance.inGameOver = Pause.instance.inReward = false;
        _Sc_DataToSave.instance.Save();
        EnableButtons(false);
        PauseMenu.instance.ResetUI();
    }

    private void EnableButtons(bool enabled) =>
        restartButton.Enabled = menutButton.Enabled = quitButton.Enabled = enabled;
}
