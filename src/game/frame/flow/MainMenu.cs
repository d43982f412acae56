/*
 * Runs the main menu as a set of panels over one root, with the undo stack as the only record of
 * how to get back. Opening a panel hides or disables the root, moves the focus and registers a
 * callback that reverses this. The stack's first entry is the exit dialog, so going back from the
 * root asks whether to quit. Choosing a biome stores it in the run manager and hands over to the
 * hero selection, while the tutorial loads its scene at once.
 */
namespace Korvan.Game;

/// <summary>The main menu. Each panel that it opens leaves its way back on the undo stack.</summary>
public sealed class MainMenu : Component
{
    private const int TutorialBiome = -1;

    public Button m_ButtonPlay = null!;
    public Button m_Tutorial = null!;
    public Button m_Settings = null!;
    public Button m_Saves = null!;
    public Button m_About = null!;
    public Button m_Privacy = null!;
    public Button m_ButtonTutorial = null!;
    public Button m_ButtonBiome1 = null!;
    public Button m_ButtonBiome2 = null!;
    public Button m_ButtonBiome3 = null!;
    public Button m_ButtonBiome4 = null!;
    public Entity m_SelectBiomePanel = null!;
    public SelectionPerso m_SelectionPerso = null!;
    public _Sc_SaveMenu m_SaveMenu = null!;
    public Entity m_MenuOptions = null!;
    public Entity m_ConfirmExit = null!;
    public Entity m_MainMenu = null!;
    public Entity m_AboutMenu = null!;
    public Label m_BuildVersion = null!;
    public UiGroup m_Canvas = null!;
    public Entity m_FirstBiomeButton = null!;
    public Entity m_ExitConfirmNoButton = null!;
    public Entity m_SettingsMenuFirstButton = null!;
    public Entity m_AboutMenuFirstButton = null!;

    /// <summary>The privacy policy's web address; with none, its button is hidden.</summary>
    public string? privacyPolicyAddress;

    /// <summary>
    /// Holds the focus from the opening of the exit dialog until its closing.
    /// </summary>
    private Entity? m_LastSelected;

    /// <summary>
    /// A slot that has not finished the tutorial is sent there; any other starts at biome 0.
    /// </summary>
    public void PlayButtonClick() => SelectBiome(_Sc_DataToSave.instance.hasDoneTutorial ? 0 : TutorialBiome);

    public void TutorialButtonClick()
    {
        // This way into a run does not pass the selection screen, which would unequip the last hero's upgrades.
        _Sc_ComposUpList.instance.ClearComposUp();
        SceneLoader.instance.LoadBiome(isTutorial: true);
    }

    public void SelectBiome(int biome)
    {
        // The tutorial is no biome of its own: -1 must not reach currentBiome, so this case leaves
        // before the assignment.
        if (biome == TutorialBiome)
        {
            TutorialButtonClick();
            return;
        }
        // The value is static and is read later by SceneLoader.LoadBiome, which clears the player
        // data when it is 0.
        _Sc_roundManager.currentBiome = biome;
        m_MainMenu.Active = false;
        m_SelectBiomePanel.Active = false;
        m_SelectionPerso.Show();
        // Going back from here leads to the root menu, even if the biome panel was the way in.
        RegisterWayBack(m_SelectionPerso.Entity, m_ButtonPlay);
    }

    public void ShowSelectBiome()
    {
        m_MainMenu.Active = false;
        m_SelectBiomePanel.Active = true;
        Focus(m_FirstBiomeButton);
        RegisterWayBack(m_SelectBiomePanel, m_ButtonPlay);
    }

    public void SettingsButtonClick()
    {
        m_MainMenu.Active = false;
        m_MenuOptions.Active = true;
        Focus(m_SettingsMenuFirstButton);
        RegisterWayBack(m_MenuOptions, m_Settings);
    }

    public void SavesButtonClick()
    {
        m_MainMenu.Active = false;
        // The way back goes on first, so that whatever the slot menu pushes lies above it.
        RegisterWayBack(m_SaveMenu.Entity, m_Saves);
        m_SaveMenu.Show();
    }

    public void AboutButtonClick()
    {
        // The root stays visible behind this panel, so its buttons are disabled instead of hidden;
        // the way back enables them again.
        EnableButtons(false);
        m_AboutMenu.Active = true;
        Focus(m_AboutMenuFirstButton);
        RegisterWayBack(m_AboutMenu, m_About);
    }

    public void UIPrivacyButton()
    {
        PlayerInput.instance.Cancel();
        App.OpenWebPage(privacyPolicyAddress);
    }

    public void ShowExitMenu()
    {
        // Must be read before Focus moves the selection to the dialog's "no" button.
        m_LastSelected = UiEvents.Selected;
        m_Canvas.Interactable = false;
        m_ConfirmExit.Active = true;
        Focus(m_ExitConfirmNoButton);
        PlayerInput.instance.RegisterUndo(UIChancelExit);
    }

    public void UIChancelExit()
    {
        m_Canvas.Interactable = true;
        m_ConfirmExit.Active = false;
        // With nothing selected when the dialog opened, the focus goes to the play button.
        Focus(m_LastSelected == null ? m_ButtonPlay.Entity : m_LastSelected);
        // Puts the dialog back on the stack, so that the next step back from the root asks again.
        PlayerInput.instance.RegisterUndo(ShowExitMenu);
    }

    public void UIExitApp() => App.Quit();

    public void EnableButtons(bool enable)
    {
        foreach (var button in (ReadOnlySpan<Button>)[m_ButtonPlay, m_Tutorial, m_Settings, m_Saves, m_About])
            button.Interactable = enable;
    }

    protected override void OnStart()
    {
        m_ButtonPlay.Clicked += PlayButtonClick;
        m_Tutorial.Clicked += TutorialButtonClick;
        m_Settings.Clicked += SettingsButtonClick;
        m_Saves.Clicked += SavesButtonClick;
        m_About.Clicked += AboutButtonClick;
        Button[] biomeRow = [m_ButtonTutorial, m_ButtonBiome1, m_ButtonBiome2, m_ButtonBiome3, m_ButtonBiome4];
        // The position in the row gives the biome: index 0 becomes -1, the tutorial, index 1
        // becomes biome 0 and index 4 becomes biome 3. Reordering the row changes what the buttons
        // start.
        foreach (var (index, button) in biomeRow.Index())
            button.Clicked += () => SelectBiome(TutorialBiome + index);

        m_BuildVersion.Text = App.Version;
        InputMaps.UseOnly(InputMaps.Menu);
        Focus(m_ButtonPlay.Entity);
        PlayerInput.instance.RegisterUndo(ShowExitMenu);
        m_Tutorial.Entity.Active = true;

        // However the run was left, its music ends here and its hushed effects come back.
        _Sc_biomeMusic.instance.ReturnToMainMenu();
        _Sc_OptionsToSave.instance.resetEffectVolume();
    }

    private static void Focus(Entity control) => DisplayInput.instance.SetSelectedGameObject(control);

    /// <summary>
    /// The callback keeps its own panel and opener, so the focus returns to the button given here.
    /// Enabling the buttons matters after the about panel and changes nothing after those that only
    /// hid the root.
    /// </summary>
    private void RegisterWayBack(Entity panel, Button opener) =>
        PlayerInput.instance.RegisterUndo(() =>
        {
            _Sc_menuSoundManager.instance.playBackMenuSound();
            panel.Active = false;
            m_MainMenu.Active = true;
            EnableButtons(true);
            Focus(opener.Entity);
        });
}
