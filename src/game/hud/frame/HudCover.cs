namespace Korvan.Game;

/// <summary>Takes the HUD out of the way of a full-screen menu, and brings it back.</summary>
public sealed class HudCover : Singleton<HudCover>
{
    /// <summary>Hearts, energy and abilities. Its animator has the bools "Open" and "Close".</summary>
    public UiGroup combatCanvasGroup = null!;
    public UiGroup miniMapCanvasGroup = null!;
    public UiGroup levelUpMessage = null!;
    public UiGroup questCanvasGroup = null!;
    public Animator? hintCanvasGroupAnim;

    public static UiGroup? sysMessage => SystemMessage.Exists ? SystemMessage.instance.Get<UiGroup>() : null;

    public void Hide()
    {
        miniMapCanvasGroup.Require<Animator>().Enabled = true;
        SetShown(false);
        _Sc_TimeStamps.instance.exteriorFade(active: false);
    }

    public void Show()
    {
        SetShown(true);
        _Sc_TimeStamps.instance.exteriorFade(active: true);
    }

    public void Show(bool shown)
    {
        if (shown)
            Show();
        else
            Hide();
    }

    public void ShowHints(bool shown) => hintCanvasGroupAnim?.SetOnly(shown ? "Open" : "Close", "Open", "Close");

    public void ShowBossBar(bool shown)
    {
        var bosshealthBar = _Sc_HealthBossDisplay.instance;
        if (!bosshealthBar.cantBeDispalyed)
            bosshealthBar.exteriorfade(shown);
    }

    private void SetShown(bool shown)
    {
        combatCanvasGroup.Require<Animator>().SetOnly(shown ? "Open" : "Close", "Open", "Close");
        miniMapCanvasGroup.Require<Animator>().SetOnly(shown ? "startOpen" : "hidden", "startOpen", "hidden");
        _Sc_Chronometre.instance.Show(shown);

        float alpha = shown ? 1 : 0;
        sysMessage?.Alpha = alpha;
        levelUpMessage.Alpha = alpha;
        if (_Sc_roundManager.InTutorial)
            questCanvasGroup.Alpha = alpha;
    }
}
