namespace Korvan.Game;

/// <summary>Opens and closes a notification panel. It takes no new opening until the last one is done.</summary>
public sealed class _Sc_notificationsAnimation : WidgetDriver
{
    private static readonly string[] Flags = ["Open", "Close", "ReOpen", "end"];
    private static readonly Wait WFS1 = Wait.Seconds(0.1f);
    private static readonly Wait WFS2 = Wait.Seconds(0.5f);

    /// <summary>The level-up notice is ready again at once; any other panel only after it has closed.</summary>
    public bool lvlUpNotif;

    public bool animDone = true;

    public void openAnim()
    {
        if (!animDone)
            return;
        animDone = false;
        if (lvlUpNotif)
            Run(Signal("Open"));
        else
            myAnimator.SetOnly("Open", Flags);
    }

    public void ReOpenAnim() => Run(Signal("ReOpen"));

    public void endAnim() => Run(Signal("end"));

    public void closeAnim()
    {
        animDone = false;
        Run(Signal("Close", settles: !lvlUpNotif));
    }

    private IEnumerator<Wait> Signal(string flag, bool settles = false)
    {
        myAnimator.SetOnly(flag, Flags);
        yield return WFS1;
        myAnimator.SetBool(flag, false);
        if (settles)
            yield return WFS2;
        animDone = true;
    }
}
