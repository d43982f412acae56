namespace Korvan.Game;

/// <summary>Shakes the screen through the plain shaker.</summary>
public sealed class BDT_ScreenShake1 : AiAction
{
    public float shakeDuration;
    public float shakeIntensity;

    protected override void Act() => _Sc_ScreenShake.instance.Shake(shakeDuration, shakeIntensity);
}
