/*
 * Hands its four settings to the shared tween shaker, which takes the duration before the
 * intensity, unlike the field order here.
 */
namespace Korvan.Game;

/// <summary>Shakes the screen.</summary>
public sealed class BDT_ScreenShake : AiAction
{
    public float intensity;
    public float duration;
    public int vibartion = 50;
    public float randomness = 90;

    protected override void Act() => _Sc_screenShakeTween.instance.Shake(duration, intensity, vibartion, randomness);
}
