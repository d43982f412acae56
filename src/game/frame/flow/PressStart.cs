namespace Korvan.Game;

/// <summary>Waits on the title for any key, button or touch, then goes to the main menu.</summary>
public sealed class PressStart : Component
{
    private const int Started = 1;

    public _Sc_pressstartAnimState prompt = null!;

    private bool m_Started;

    protected override void OnFrame()
    {
        if (m_Started || !(Input.AnyButtonPressed || Input.Touches.Length > 0))
            return;
        m_Started = true;
        prompt.setState(Started);
        RunAfter(1, SceneLoader.instance.LoadMenu);
    }
}
