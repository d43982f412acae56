namespace Korvan.Game;

/// <summary>Plays the pause menu's opening and closing.</summary>
public sealed class _Sc_pauseMenuAnimations() : StateDriver("Start", "Close")
{
    public void StartAnimation() => setState("Start");

    public void CloseAnimation() => setState("Close");
}
