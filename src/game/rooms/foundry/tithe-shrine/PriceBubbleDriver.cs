namespace Korvan.Game;

/// <summary>Animates the bubble that shows the shrine's price.</summary>
public sealed class PriceBubbleDriver() : MachineDriver("vide", "start", "end", "shake", "over")
{
    public const string OpenState = "priceBubbleAnimator";
    public const string ShakeState = "s206_popUpShakeAnim";

    public void setPriceBubbleStart() => Show("start");

    public void setPriceBubbleVide() => Show("vide");

    public void Cash() => Show("end");

    public void Dismiss() => Show("over");

    public void Shake()
    {
        if (_animator!.IsIn(OpenState))
            _animator.Play(ShakeState);
        else
            Show("shake", 0.6f, then: "start");
    }
}
