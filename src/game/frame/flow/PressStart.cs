namespace Korvan.Game;

/// <summary>Waits on the title for any key, button or touch, then goes to the main menu.</summary>
public sealed class PressStart : Component
{
    public Animator promptAnimator = null!;

    private bool m_Started;

    protected override void OnFrame()
    {
        if (m_Started || !(Input.AnyButtonPressed || Input.Touches.Length > 0))
            return;
        m_Started = true;
        promptAnimator.SetBool("start", true);
        RunAfter(1, SceneLoader.instance.LoadMenu);
    }
}
