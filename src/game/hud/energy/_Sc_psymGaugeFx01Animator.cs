namespace Korvan.Game;

/// <summary>The glow that stays around a full energy gauge.</summary>
public sealed class _Sc_psymGaugeFx01Animator : WidgetDriver
{
    public void robotReady() => myAnimator.SetBool("ready", true);

    public void robotNotReady() => myAnimator.SetBool("ready", false);
}
