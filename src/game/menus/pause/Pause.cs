namespace Korvan.Game;

/// <summary>Decides which in-run menu is open, and freezes and resumes the game around it.</summary>
public sealed partial class Pause : Singleton<Pause>
{
    private const float FreezeDelay = 0.05f;
    private const float MenuCloseSeconds = 0.5f;
    private const float RecapCloseSeconds = 1;
    private const float MapControlsDelay = 0.25f;

    /// <summary>The menu that was opened last.</summary>
    public enum PauseMode
    {
        regular,
        puce,
        tactical,
        passif,
        map,
        fin,
        recap,
        win,
        weaponUpgrade,
    }

    /// <summary>Raised with true when a menu pauses the game, and with false at every request to resume.</summary>
    public static event Action<bool>? OnPause;

    public bool gameIsPaused;
    public bool inCombat;
    public bool inrewardRoom;
    public bool usingMouse;
    public PauseMode pauseState;
    public bool inAMenu;
    public bool inTutorial;
    public bool inGameOver;
    public bool inReward;
    public bool canOpenMap = true;
    public bool canCloseMap = true;

    private Sequence playerReturn;

    public bool GameIsPaused => gameIsPaused;

    public bool InCombat
    {
        get => inCombat;
        set => inCombat = value;
    }

    private static Sc_Cerveau Hub => Sc_Cerveau.instance;

    private static bool InTutorialRun => _Sc_roundManager.instance.tuto;

    public void ManualStart(bool needInit)
    {
        if (needInit)
        {
            PauseMenu.instance.getRefs();
            PauseMenu.instance.Activation(false);
            MenuPassif.instance.getRefs();
            MenuPassif.instance.Activation(false, false, false, false);
            FullMapMenu.instance.getRefs();
            FullMapMenu.instance.Activation(false);
        }
        foreach (
            var menu in (ReadOnlySpan<Component>)
                [
                    PauseMenu.instance,
                    MenuPassif.instance,
                    MenuFin.instance,
                    PersoRecapScreen.instance,
                    _Sc_weaponUpgradeMenu.instance,
                ]
        )
            menu.Require<Canvas>().Enabled = false;
        RunAfter(MenuCloseSeconds, DisableMenus);
    }

    public void NormalPause()
    {
        if (Hub.stunned || !PauseMenu.instance.canBeOpen || inAMenu)
            return;
        OpenPauseMenu();
        PauseGame();
    }

    public void MapPause()
    {
        if (InTutorialRun || Hub.stunned)
            return;
        checkTutorialState();
        if (inTutorial)
            return;
        if (inCombat || inAMenu || inrewardRoom)
        {
            // A second press in the instant before the freeze must not switch the open map off.
            if (!(inAMenu && pauseState == PauseMode.map))
                disableFullMapComponents();
            SystemMessage.instance.DisplayMessage(SystemMessage.Combat);
            return;
        }
        if (!canOpenMap)
            return;
        canOpenMap = false;
        enableFullMapComponents();
        if (!FullMapMenu.instance.canBeOpen)
            return;
        Open(PauseMode.map);
        FullMapMenu.instance.Activation(true);
        InputMaps.UseOnly(InputMaps.Menu);
        ShowOverMap(0);
        PauseGame();
    }

    /// <summary>Opens the recap screen, or asks it to close.</summary>
    public void RecapPause()
    {
        var recap = PersoRecapScreen.instance;
        if (
            (InTutorialRun && !_Sc_TutorialProgression.instance.unlockedChip)
            || !recap.canOpenOnBoarding
            || Hub.stunned
        )
            return;
        if (!recap.canBeOpen || inAMenu)
        {
            if (recap.canBeClose && inAMenu)
                recap.Activation(false);
            return;
        }
        if (InTutorialRun)
            TutorialHelper.instance.SetArrowTarget(null, true);
        enableRecapMenuComponents();
        recap.canBeOpen = false;
        Open(PauseMode.recap);
        recap.Activation(true);
        InputMaps.UseOnly(InputMaps.Menu);
        PauseGame();
    }

    public void PassivePause(bool forceOpen = false, bool specialOpen = false, bool fromS204 = false)
    {
        if (inCombat)
        {
            SystemMessage.instance.DisplayMessage(SystemMessage.Combat);
            return;
        }
        if (_Sc_playerPassiveStats.availableSkillPoints <= 0 && !forceOpen && !specialOpen)
        {
            if (!(inAMenu && pauseState == PauseMode.passif))
                disablePassifMenuComponents();
            SystemMessage.instance.DisplayMessage(SystemMessage.NoSkillPoint);
            return;
        }
        enablePassifMenuComponents();
        var menu = MenuPassif.instance;
        if (!menu.canBeOpen || inAMenu)
            return;
        if (InTutorialRun)
            TutorialHelper.instance.Entity.Active = false;
        usingMouse = false;
        Open(PauseMode.passif);
        menu.Activation(true, forceOpen, false, fromS204);
        InputMaps.UseOnly(InputMaps.Menu);
        Input.EnableMap(InputMaps.Default, device: InputDevice.Mouse);
        DisplayInput.instance.SetSelectedGameObject(menu.FirstFocus);
        PauseGame();
    }

    /// <summary>Opens the weapon upgrade menu, or asks it to close.</summary>
    public void WeaponUpgradePause()
    {
        if (Hub.stunned)
            return;
        var menu = _Sc_weaponUpgradeMenu.instance;
        if (!menu.canBeOpen || inAMenu)
        {
            if (menu.canBeClose && inAMenu)
                menu.Activation(false);
            return;
        }
        enableWeaponUpgradeMenuComponents();
        Open(PauseMode.weaponUpgrade);
        menu.Activation(true);
        InputMaps.UseOnly(InputMaps.Menu);
        PauseGame();
    }

    /// <summary>Opens the end-of-run screen, over anything.</summary>
    public void EndPause(bool win)
    {
        Log.Info("LaunchEndPause");
        enableEndMenuComponents();

        // Menus that were left by a button still have their way back, which must not act on this screen.
        PlayerInput.instance.ClearUndo();
        Open(PauseMode.fin);
        MenuFin.instance.Activation(true, win);
        InputMaps.UseOnly(InputMaps.Menu);
        PauseGame();
        Log.Info("LaunchEndPause2");
    }

    public void PauseGame()
    {
        OnPause?.Invoke(true);
        // With time already stopped, a wait in game time would end only after the menu has closed.
        if (Time.Scale == 0)
            Freeze();
        else
            RunAfter(FreezeDelay, Freeze);
    }

    /// <summary>Closes the menu of the current mode, if that menu allows it.</summary>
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
                MenuPassif.instance.Activation(false, false, false, false);
                break;
            case PauseMode.fin when MenuFin.instance.canBeClose:
                Close();
                MenuFin.instance.Activation(false, false);
                resumeGameSetPlayer();
                break;
            case PauseMode.recap when PersoRecapScreen.instance is { canOpenOnBoarding: true, canBeClose: true } recap:
                CloseRecap(recap);
                break;
            case PauseMode.weaponUpgrade:
                CloseWeaponUpgrade(_Sc_weaponUpgradeMenu.instance);
                break;
        }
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
        playerReturn = RunAfter(Wait.Real(seconds), resumeGameSetPlayer);
    }

    public void corouOpenMap()
    {
        canCloseMap = true;
        RunAfter(
            MapControlsDelay,
            () =>
            {
                if (!inAMenu)
                    Input.EnableMap(InputMaps.Default);
            }
        );
    }

    public void corouCloseMap() => RunAfter(Wait.Frame, () => canOpenMap = true);

    public void setInRewardRoom(bool inside) => inrewardRoom = inside;

    public void checkTutorialState() => inTutorial = Hub.isInTutorial;

    public void setEventSystemCurrentSelected(Entity? control) => UiEvents.Select(UiEvents.FirstSelected = control);

    /// <summary>1 shows the canvas and 0 hides it.</summary>
    public void setCanvasState(Canvas canvas, int state)
    {
        if (state is 0 or 1)
            canvas.Enabled = state == 1;
    }

    /// <summary>Takes the hover look off the button under the mouse, and gives it the focus instead.</summary>
    public void ClearPointerMess()
    {
        if (!usingMouse || UiEvents.At(Input.MousePosition)?.Get<Button>() is not { } button)
            return;
        button.Select();
        UiEvents.SendPointerExit(button.Entity);
    }

    protected override void OnInstanceDestroyed() => OnPause = null;

    protected override void OnAppBackground()
    {
        if (gameIsPaused || SceneLoader.IsLoading)
            return;
        SetFrozen(true);
        if (!PauseMenu.instance.canBeOpen || inAMenu)
            return;
        OpenPauseMenu();
        GameEvents.OnPaused?.Invoke(true);
        OnPause?.Invoke(true);
    }

    protected override void OnAppForeground()
    {
        // The credits count as a menu, but nothing of theirs would resume the game.
        if (!gameIsPaused || (inAMenu && Scene.Find<_Sc_creditsScreen>() is not { inCredits: true }))
            return;
        SetFrozen(false);
        GameEvents.OnPaused?.Invoke(false);
    }

    private static void ShowOverMap(float alpha)
    {
        _Sc_CanvasMiniMapHudAnim.instance.Require<UiGroup>().Alpha = alpha;
        SystemMessage.instance.Require<UiGroup>().Alpha = alpha;
    }

    private void Open(PauseMode mode)
    {
        // The last menu may still be about to give the player back, which would pull this one's input away.
        playerReturn.Stop();
        inAMenu = true;
        pauseState = mode;
        _Sc_menuSoundManager.instance.playOpenMenuSound();
    }

    private void OpenPauseMenu()
    {
        enablePauseMenuComponents();
        Open(PauseMode.regular);

        // The controls of play go off too: on a pad, the buttons that move the focus also open the map and the times.
        InputMaps.UseOnly(InputMaps.Menu);
        PauseMenu.instance.Activation(true);
        DisplayInput.instance.SetSelectedGameObject(PauseMenu.instance.firstButton);
    }

    private void Freeze()
    {
        if (!inAMenu)
            return;
        SetFrozen(true);
        _Sc_dofManager.instance.toggleDof(true);
        GameEvents.OnPaused?.Invoke(true);
    }

    private void SetFrozen(bool frozen)
    {
        gameIsPaused = frozen;
        RunWorld(!frozen);
    }

    private static void RunWorld(bool running)
    {
        Time.Scale = running ? 1 : 0;
        if (Sc_Cerveau.Exists)
            Hub.Enabled = running;
    }

    private void Close()
    {
        inAMenu = false;
        _Sc_menuSoundManager.instance.playCloseMenuSound();
        _Sc_dofManager.instance.toggleDof(false);
    }

    private void ClosePauseMenu()
    {
        Close();
        setEventSystemCurrentSelected(null);
        PauseMenu.instance.Activation(false);
        SetDelayResumePlayer(MenuCloseSeconds);
    }

    private void CloseMap()
    {
        canCloseMap = false;
        Close();
        FullMapMenu.instance.Activation(false);
        RunWorld(true);
        SetDelayResumePlayer(MenuCloseSeconds);
        ShowOverMap(1);
    }

    private void CloseRecap(PersoRecapScreen recap)
    {
        if (recap.InPhase)
        {
            PlayerInput.instance.RegisterUndo(ResumeGame);
            recap.Activation(false);
            return;
        }
        Close();
        recap.canBeClose = false;
        recap.Activation(false);
        SetDelayResumePlayer(RecapCloseSeconds);
    }

    private void CloseWeaponUpgrade(_Sc_weaponUpgradeMenu menu)
    {
        var closes = menu.canBeClose;
        if (closes)
            Close();
        menu.Activation(false);
        if (closes)
            resumeGameSetPlayer();
    }
}
