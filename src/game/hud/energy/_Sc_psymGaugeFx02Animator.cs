namespace Korvan.Game;

/// <summary>The flash of the energy gauge at the moment it is full.</summary>
public sealed class _Sc_psymGaugeFx02Animator : WidgetDriver
{
    public void robotUnlock() => this.Pulse(myAnimator, "unlock", Wait.Seconds(0.2f));
}
