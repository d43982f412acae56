namespace Korvan.Game;

/// <summary>Plays the focus and press of a link button on its parent's animator. It opens no address.</summary>
public sealed class _Sc_openURL : Component
{
    private const float PressSeconds = 0.75f;

    private Animator? parentAnimator => Entity.Parent?.Get<Animator>();

    public void setSelected() => parentAnimator?.SetBool("Selected", true);

    public void setUnSelected() => parentAnimator?.SetBool("Selected", false);

    public void setPressed()
    {
        parentAnimator?.SetBool("Pressed", true);
        CallLater(PressSeconds, stopPressed);
    }

    public void stopPressed() => parentAnimator?.SetBool("Pressed", false);

    public void openMyURL() { }
}
