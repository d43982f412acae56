namespace Korvan.Game;

/// <summary>One beat of Virivavo's transformation or death: her body and the camera shake, and a pause follows.</summary>
public readonly record struct Tremor(
    float BodySeconds,
    float BodyStrength,
    float CameraSeconds,
    float CameraForce,
    float Pause
)
{
    private const int BodyVibrato = 75;
    private const float CameraRandomness = 50;

    public static void ShakeCamera(float seconds, float force, bool inner = false) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, randomness: CameraRandomness, shakeTrueCam: inner);

    /// <summary>Starts both shakes, and gives the pause to wait.</summary>
    public Wait Play(Entity body)
    {
        if (BodySeconds > 0)
            body.ShakeScale(BodySeconds, BodyStrength, BodyVibrato);
        ShakeCamera(CameraSeconds, CameraForce);
        return Wait.Seconds(Pause);
    }
}
