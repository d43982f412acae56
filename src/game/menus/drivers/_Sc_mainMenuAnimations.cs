namespace Korvan.Game;

/// <summary>Plays the main menu's opening, closing and second phase.</summary>
public sealed class _Sc_mainMenuAnimations() : LookDriver("Start", "Close", "Phase2")
{
    public void StartAnimation() => Show("Start");

    public void CloseAnimation() => Show("Close");

    public void Phase2Animation() => Show("Phase2");
}
