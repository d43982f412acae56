namespace Korvan.Game;

/// <summary>Animates the energy gauge's percentage.</summary>
public sealed class _Sc_energyBarreTextAnim : WidgetDriver
{
    public void gainEnergy() => Gain("gain", "newEnergyBarGain");

    public void gainEnergyAttack() => Gain("gainAttack", "newEnergyBarGainAttack");

    public void energyDamage()
    {
        myAnimator.SetOnly(chosen: null, "gain", "gainAttack");
        this.Pulse(myAnimator, "energyDamage", Wait.Seconds(1.25f));
    }

    public void energyReady() => myAnimator.SetBool("energyReady", true);

    public void energyNotReady() => myAnimator.SetBool("energyReady", false);

    private void Gain(string flag, string state)
    {
        if (myAnimator.IsIn(state))
            myAnimator.Play(state);
        else
            this.Pulse(myAnimator, flag, Wait.Seconds(0.5f));
    }
}
