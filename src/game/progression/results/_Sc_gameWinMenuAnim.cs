namespace Korvan.Game;

/// <summary>Opens and closes a screen of results.</summary>
public class _Sc_gameWinMenuAnim : WidgetDriver
{
    public void VideAnim() => Send(flag: null);

    public virtual void StartAnim() => Send("Start");

    public void CloseAnim() => Send("Close");

    private void Send(string? flag) => myAnimator.SetOnly(flag, "Start", "Close");
}
