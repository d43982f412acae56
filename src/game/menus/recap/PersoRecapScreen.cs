namespace Korvan.Game;

/// <summary>The screen that shows the player's build in four tabs, and where chips are managed.</summary>
public sealed partial class PersoRecapScreen : Singleton<PersoRecapScreen>
{
    private const int PilotTab = 0;
    private const int WeaponTab = 1;
    private const int KorvanTab = 2;
    private const int SettingsTab = 3;
    private const int TabCount = 4;
    private const float HudReturnDelay = 0.5f;

    private static readonly Wait Rearm = Wait.Real(1);
    private static readonly Wait AfterTutorialDialogue = Wait.Real(3);

    public Entity mainPanel = null!;
    public Entity pilotPanel = null!;
    public Entity weaponPanel = null!;
    public Entity botPanel = null!;
    public Entity settingsPanel = null!;

    /// <summary>In the order of the tabs; each carries a font switch.</summary>
    public List<Button> TitlesButtons = [];
    public RarityColors rarityColors = null!;

    /// <summary>When set, the screen never moves the focus by itself.</summary>
    public bool usingKeyboard;

    /// <summary>Cleared by the tutorial until it has explained chips.</summary>
    public bool canOpenOnBoarding = true;

    public bool canBeOpen = true;
    public bool canBeClose;

    /// <summary>The next opening shows the weapon tab.</summary>
    public bool isOnBoarding;

    private bool canChangeOnglet;

    public int menuState { get; private set; }

    private _Sc_persoRecapMenuAnimations _sc_persoRecapMenuAnimations => Require<_Sc_persoRecapMenuAnimations>();

    /// <summary>Opens the screen, or closes it. While a chip is being equipped or dropped, closing only ends that.</summary>
    public void Activation(bool active)
    {
        if (!canOpenOnBoarding)
            return;
        canChangeOnglet = active || InPhase;
        if (active)
            Open();
        else if (InPhase)
            CancelPhase();
        else
            Close();
    }

    public void changeMenu(int menu)
    {
        if (menu == menuState || InPhase)
            return;
        var forward = menuState < menu;
        menuState = menu;
        if (menu is < 0 or >= TabCount)
            return;

        ShowTab();
        if (menu != SettingsTab)
            EnableSlotButtons(menu == WeaponTab);
        if (menu == WeaponTab)
        {
            setEventSystemCurrentSelected(Slots[0].Entity);
        }
        else
        {
            setEventSystemCurrentSelected(TitlesButtons[menu].Entity);
            RunAfter(TooltipDelay, HideChipTooltips);
        }
        var driver = _sc_persoRecapMenuAnimations;
        Action<bool> slide = menu switch
        {
            PilotTab => driver.GoToVevid,
            WeaponTab => driver.GoToWeapon,
            KorvanTab => driver.GoToKorvan,
            _ => driver.GoToSettings,
        };
        slide(forward);
    }

    public void canOpenRecapLaunch() =>
        RunAfter(
            AfterTutorialDialogue,
            () =>
            {
                canOpenOnBoarding = true;
                GameEvents.ShowInventoryButton?.Invoke(true);
            }
        );

    public void setEventSystemCurrentSelected(Entity? control)
    {
        DisplayInput.instance.SetSelectedGameObject(control: null);
        if (control != null)
            DisplayInput.instance.SetSelectedGameObject(UiEvents.FirstSelected = control);
    }

    public void buttonSendSound() => _Sc_UiSoundsPlayer.instance.playUIclick();

    protected override void OnStart()
    {
        EnableTitles(false);
        EnableSlotButtons(false);
        mainPanel.Active = false;
    }

    protected override void OnFrame()
    {
        if (!canChangeOnglet || InPhase)
            return;
        if (Input.Pressed("Detail"))
            TurnTo((menuState + 1) % TabCount);
        if (Input.Pressed("nextLeft"))
            TurnTo(menuState == PilotTab ? KorvanTab : menuState - 1);
    }

    private void TurnTo(int tab)
    {
        changeMenu(tab);
        buttonSendSound();
    }

    private void Open()
    {
        EnableTitles(true);
        if (skillTooltipObject != null)
            skillTooltipObject.Destroy();
        _sc_persoRecapMenuAnimations.videAnim();
        inChipDropPhase = false;
        EndEquipPhase();
        chipSlotToEquip = 0;
        HideChipTooltips();
        StopAll();

        ShowHud(false);
        mainPanel.Active = true;
        canBeClose = false;
        RunAfter(
            Rearm,
            () =>
            {
                PlayerInput.instance.RegisterUndo(Pause.instance.ResumeGame);
                canBeClose = true;
            }
        );

        changeMenu(PilotTab);
        _sc_persoRecapMenuAnimations.openAnim();
        ShowTab();
        setPilotValues();
        setKorvanValues();
        setWeaponMenu();
        AddPassiveIcons();
        setEventSystemCurrentSelected(TitlesButtons[PilotTab].Entity);

        if (!isOnBoarding)
            return;
        isOnBoarding = false;
        changeMenu(WeaponTab);
    }

    private void Close()
    {
        StopAll();
        setEventSystemCurrentSelected(control: null);
        EnableTitles(false);
        EnableSlotButtons(false);
        canBeOpen = false;
        _sc_persoRecapMenuAnimations.closeAnim();
        RunAfter(HudReturnDelay, () => ShowHud(true));
        RunAfter(
            Rearm,
            () =>
            {
                canBeOpen = true;
                mainPanel.Active = false;
                Pause.instance.disableRecapMenuComponents();
            }
        );
    }

    private void ShowTab()
    {
        ReadOnlySpan<Entity> panels = [pilotPanel, weaponPanel, botPanel, settingsPanel];
        for (var tab = 0; tab < TabCount; tab++)
        {
            panels[tab].Active = tab == menuState;
            var lettering = TitlesButtons[tab].Require<_Sc_changeFontMaterial>();
            if (tab == menuState)
                lettering.setSelectedFont();
            else
                lettering.setUnselectedFont();
        }
    }

    private void EnableTitles(bool enable) => TitlesButtons.ForEach(title => title.Interactable = enable);

    private void ShowHud(bool shown)
    {
        HudCover.instance.Show(shown);
        HudCover.instance.ShowBossBar(shown);
    }
}
