namespace Korvan.Game;

/// <summary>Animates the energy gauge's fill.</summary>
public sealed class _Sc_energyHudFillAnimations : WidgetDriver
{
    public const int Normal = 0;
    public const int Low = 2;

    public int lastStateReceived;

    public void changeAnim(int state)
    {
        lastStateReceived = state;
        myAnimator.SetInt("state", state);
    }

    public void energyReady()
    {
        myAnimator.SetBool("energyReady", true);
        CallLater(1, resetEnergyHit);
    }

    public void energyNotReady() => myAnimator.SetBool("energyReady", false);

    public void energyHit()
    {
        myAnimator.SetBool("hit", true);
        CallLater(1, resetEnergyHit);
    }

    private void resetEnergyHit() => myAnimator.SetBool("hit", false);
}
