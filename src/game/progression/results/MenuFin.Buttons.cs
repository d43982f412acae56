namespace Korvan.Game;

public sealed partial class MenuFin
{
    private static readonly Wait DetailsTime = Wait.Real(0.25f);

    public bool detailsActive;

    private bool canLaunchButton = true;
    private bool canClickDetails = true;
    private bool canPlayAgin = true;
    private bool canNext = true;

    /// <summary>Goes on to the reward screen.</summary>
    public void Next()
    {
        if (!canNext || !TakeWayOut())
            return;
        _Sc_UiSoundsPlayer.instance.playUIclick();
        Run(Leave(OpenRewards()));
    }

    /// <summary>Starts a new run in this scene.</summary>
    public void PlayAgain()
    {
        if (canPlayAgin && TakeWayOut())
            Run(Leave(Restart()));
    }

    public void BackToMenu()
    {
        if (TakeWayOut())
            Run(Leave(LoadMenu()));
    }

    /// <summary>Resumes and moves the biome index on. It loads nothing.</summary>
    public void NextLevel()
    {
        if (!TakeWayOut())
            return;
        Pause.instance.ResumeGame();
        FullMapMenu.instance.clearSprites();
        _Sc_roundManager.currentBiome++;
    }

    public void ShowDetails()
    {
        if (!canClickDetails)
            return;
        _Sc_UiSoundsPlayer.instance.playUIclick();
        canClickDetails = false;
        RunAfter(DetailsTime, () => canClickDetails = true);
        detailsActive = !detailsActive;
        if (detailsActive)
            _sc_gameOverMenuAnim.showDetailsAnim();
        else
            _sc_gameOverMenuAnim.hideDetailsAnim();
    }

    private static void ClearRun()
    {
        Sc_EndStats.instance.clearStats();
        Scene.FindByName(ObjectNames.PilotAndRobotMaster)?.Get<UiGroup>()?.Alpha = 0;
        _Sc_deathCanvasManager.instance.disableBarres();
        _Sc_roundManager.currentBiome = 0;
    }

    /// <summary>Only one way out is taken for each opening.</summary>
    private bool TakeWayOut()
    {
        if (!canLaunchButton)
            return false;
        canLaunchButton = Pause.instance.inGameOver = false;
        return true;
    }

    private IEnumerator<Wait> Leave(IEnumerator<Wait> onward)
    {
        SendSave();
        Sc_Cerveau.instance.forceInfiniteStun();
        FullMapMenu.instance.clearSprites();
        _sc_gameOverMenuAnim.CloseAnim();
        buttons[LeaveEntry].Enabled = false;
        yield return CloseTime;
        EnableButtons(false);
        Run(onward);
    }

    private IEnumerator<Wait> OpenRewards()
    {
        SendSave();
        Activation(active: false, success: false);
        HudCover.instance.Hide();
        canNext = false;
        yield return CloseTime;
        Pause.instance.enableRewardMenuComponents();
        _Sc_menuReward.instance.Activation(active: true);
    }

    private IEnumerator<Wait> Restart()
    {
        SendSave();
        Pause.instance.ResumeGame();
        canPlayAgin = false;
        yield return Wait.Real(0.51f);
        ClearRun();
        var hub = Sc_Cerveau.instance;
        hub._sc_piloteHealth.isDead = false;
        hub.sc_anim.unKill();
        _Sc_camera.instance.manualStart();
        _Sc_roundManager.instance.restartfromTheBeginning();
        SwitchOff();
    }

    private static IEnumerator<Wait> LoadMenu()
    {
        yield return Wait.Real(0.25f);
        Pause.instance.ResumeGame();
        ClearRun();
        _Sc_CanvasReseter.instance.CallResets();
        _Sc_camera.instance.camIsActive = false;
        SceneLoader.instance.LoadMenu();
    }
}
