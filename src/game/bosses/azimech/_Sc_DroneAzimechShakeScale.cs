namespace Korvan.Game;

/// <summary>Makes one of Azimech's drones tremble, and ends with a jolt of the camera.</summary>
public sealed class _Sc_DroneAzimechShakeScale : Component
{
    private const float SecondsToJolt = 1.5f;

    public Entity skel = null!;
    public float strenght = 1;
    public float duration = 1.5f;
    public float random = 50;
    public int vibration = 50;

    public void manualStart() => Run(Tremble());

    private IEnumerator<Wait> Tremble()
    {
        skel.ShakeScale(duration, strenght, vibration, random);
        yield return Wait.Seconds(SecondsToJolt);
        _Sc_screenShakeTween.instance.Shake(0.15f, 1, randomness: 50, shakeTrueCam: true);
        Tweens.Kill(skel);
    }
}
