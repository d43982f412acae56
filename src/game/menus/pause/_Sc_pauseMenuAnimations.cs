namespace Korvan.Game;

/// <summary>Plays the pause menu's opening and closing.</summary>
public sealed class _Sc_pauseMenuAnimations() : LookDriver("Start", "Close")
{
    public void StartAnimation() => Show("Start");

    public void CloseAnimation() => Show("Close");
}
