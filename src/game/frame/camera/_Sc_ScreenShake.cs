namespace Korvan.Game;

/// <summary>A plain rumble of the view in real time, which goes on through hit stop and menus.</summary>
public sealed class _Sc_ScreenShake : Singleton<_Sc_ScreenShake>
{
    private float pendingShakeDuration;
    private float shakeIntensity;
    private float startTime;

    /// <summary>A duration or intensity of 0 keeps the previous one. Nothing moves while shaking is switched off.</summary>
    public void Shake(float shakeDuration, float intensity)
    {
        if (shakeDuration > 0)
            pendingShakeDuration = shakeDuration;
        if (intensity > 0)
            shakeIntensity = intensity;
        if (_Sc_screenShakeTween.instance.shakePowerMode != 0)
            Run(Jitter());
    }

    private IEnumerator<Wait> Jitter()
    {
        startTime = Time.RealNow;
        while (Time.RealNow < startTime + pendingShakeDuration)
        {
            var randomX = Rng.Visual.Range(-shakeIntensity, shakeIntensity);
            var randomY = Rng.Visual.Range(-shakeIntensity, shakeIntensity);
            Position -= new Vector2(randomX, randomY);
            yield return Wait.Frame;
        }
        pendingShakeDuration = 0;
    }
}
