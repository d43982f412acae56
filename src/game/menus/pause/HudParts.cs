namespace Korvan.Game;

/// <summary>The parts of the HUD that step aside for a menu.</summary>
public sealed class HudParts
{
    public required Animator combatCanvasGroupAnim { get; init; }

    public required Animator miniMapCanvasGroupAnim { get; init; }

    public required UiGroup levelUpMessage { get; init; }

    public Animator? hintCanvasGroupAnim { get; init; }

    public UiGroup? questCanvasGroup { get; init; }

    /// <summary>What every menu hides: the combat widgets, minimap, clock, time stamps and notices.</summary>
    public void Show(bool shown)
    {
        if (!shown)
            miniMapCanvasGroupAnim.Enabled = true;
        Slide(combatCanvasGroupAnim, shown);
        miniMapCanvasGroupAnim.SetBool("startOpen", shown);
        miniMapCanvasGroupAnim.SetBool("hidden", !shown);
        _Sc_Chronometre.instance.Show(shown);
        _Sc_TimeStamps.instance.exteriorFade(shown);
        SystemMessage.instance.Require<UiGroup>().Alpha = levelUpMessage.Alpha = shown ? 1 : 0;
    }

    public void ShowHints(bool shown) => Slide(hintCanvasGroupAnim, shown);

    public void ShowQuest(bool shown) => questCanvasGroup?.Alpha = shown ? 1 : 0;

    public void ShowBossBar(bool shown)
    {
        var bosshealthBar = _Sc_HealthBossDisplay.instance;
        if (!bosshealthBar.cantBeDispalyed)
            bosshealthBar.exteriorfade(shown);
    }

    private static void Slide(Animator? panel, bool shown)
    {
        panel?.SetBool("Open", shown);
        panel?.SetBool("Close", !shown);
    }
}
