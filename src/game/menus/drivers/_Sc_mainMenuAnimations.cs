namespace Korvan.Game;

/// <summary>Plays the main menu's opening, closing and second phase.</summary>
public sealed class _Sc_mainMenuAnimations() : StateDriver("Start", "Close", "Phase2")
{
    public void StartAnimation() => setState("Start");

    public void CloseAnimation() => setState("Close");

    public void Phase2Animation() => setState("Phase2");
}
