namespace Korvan.Game;

public sealed partial class Pause
{
    /// <summary>Closes the menu of the current mode, if that menu allows it. One that stays open is announced again.</summary>
    public void ResumeGame()
    {
        OnPause?.Invoke(false);
        if (inGameOver || inReward)
            return;
        switch (pauseState)
        {
            case PauseMode.regular when PauseMenu.instance.canBeClose:
                ClosePauseMenu();
                break;
            case PauseMode.map when canCloseMap:
                CloseMap();
                break;
            case PauseMode.passif when MenuPassif.instance.canBeClose:
                Close();
                MenuPassif.instance.Activation(active: false, isForced: false, specialOpen: false, fromS204: false);
                break;
            case PauseMode.fin when MenuFin.instance.canBeClose:
                Close();
                MenuFin.instance.Activation(active: false, success: false);
                resumeGameSetPlayer();
                break;
            case PauseMode.recap when PersoRecapScreen.instance is { canOpenOnBoarding: true, canBeClose: true } recap:
                CloseRecap(recap);
                break;
            case PauseMode.weaponUpgrade:
                CloseWeaponUpgrade(_Sc_weaponUpgradeMenu.instance);
                break;
        }
        if (inAMenu)
            OnPause?.Invoke(true);
    }

    /// <summary>The pause menu's own resume button.</summary>
    public void ResumeGameNormal()
    {
        OnPause?.Invoke(false);
        ClosePauseMenu();
    }

    /// <summary>Gives the player back at once.</summary>
    public void resumeGameSetPlayer()
    {
        InputMaps.UseOnly(InputMaps.Default);
        SetFrozen(false);
        GameEvents.OnPaused?.Invoke(false);
    }

    public void SetDelayResumePlayer(float seconds)
    {
        playerReturn.Stop();
        playerReturn = Run(ReturnPlayer(seconds));
    }

    private IEnumerator<Wait> ReturnPlayer(float seconds)
    {
        yield return Wait.Real(seconds);
        resumeGameSetPlayer();

        // The window may have lost the focus meanwhile. By the next frame the old menu has put itself away.
        yield return Wait.Frame;
        if (App.InBackground)
            OnAppBackground();
    }

    private void Close()
    {
        inAMenu = false;
        _Sc_menuSoundManager.instance.playCloseMenuSound();
        _Sc_dofManager.instance.toggleDof(false);
    }

    private void ClosePauseMenu()
    {
        // The size of the screen may have been changed meanwhile.
        App.GetReadyToPlay();
        Close();
        setEventSystemCurrentSelected(control: null);
        PauseMenu.instance.Activation(active: false);
        SetDelayResumePlayer(MenuCloseSeconds);
    }

    private void CloseMap()
    {
        canCloseMap = false;
        Close();
        FullMapMenu.instance.Activation(active: false);
        RunWorld(true);
        SetDelayResumePlayer(MenuCloseSeconds);
        ShowOverMap(1);
    }

    private void CloseRecap(PersoRecapScreen recap)
    {
        if (recap.InPhase)
        {
            PlayerInput.instance.RegisterUndo(ResumeGame);
            recap.Activation(active: false);
            return;
        }

        // The language may have been changed here.
        App.GetReadyToPlay();
        Close();
        recap.canBeClose = false;
        recap.Activation(active: false);
        SetDelayResumePlayer(RecapCloseSeconds);
    }

    private void CloseWeaponUpgrade(_Sc_weaponUpgradeMenu menu)
    {
        var closes = menu.canBeClose;
        if (closes)
            Close();
        menu.Activation(active: false);
        if (closes)
            resumeGameSetPlayer();
    }
}
