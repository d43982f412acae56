namespace Korvan.Game;

/// <summary>Wakes the Korvan's icon on the energy gauge.</summary>
public sealed class _Sc_korvansIconAnimator : WidgetDriver
{
    public void korvansUnlock() => myAnimator.SetBool("unlock", true);

    public void korvansReady()
    {
        myAnimator.SetBool("ready", true);
        CallLater(1.5f, resetUnlock);
    }

    public void korvansNotReady() => myAnimator.SetOnly(chosen: null, "ready", "unlock");

    private void resetUnlock() => myAnimator.SetBool("unlock", false);
}
