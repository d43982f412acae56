namespace Korvan.Game;

/// <summary>Opens and closes the tip box.</summary>
public sealed class _Sc_tutoNotifAnimations : WidgetDriver
{
    public void Open() => Signal("Open");

    public void Close() => Signal("Close");

    private void Signal(string flag)
    {
        myAnimator.SetOnly(chosen: null, "Open", "Close");
        this.Pulse(myAnimator, flag, Wait.Seconds(0.1f));
    }
}
