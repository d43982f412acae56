namespace Korvan.Game;

/// <summary>The screen shakes of the special rooms.</summary>
public static class Quake
{
    public static void Shake(float seconds, float force, int vibrato = 50, float randomness = 90) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, vibrato, randomness);

    /// <summary>The slow shake of heavy machinery.</summary>
    public static void Rumble(float seconds, float force) => Shake(seconds, force, vibrato: 15, randomness: 40);

    /// <summary>A shake that is felt more than seen.</summary>
    public static void Hum(float seconds, float force) => Shake(seconds, force, vibrato: 10, randomness: 25);

    /// <summary>A knock that keeps its force to the end.</summary>
    public static void Jolt(float seconds, float force) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, fadeOUt: false);

    /// <summary>A shake of the camera itself as well as of its rig.</summary>
    public static void Heave(float seconds, float force, int vibrato = 50, float randomness = 50) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, vibrato, randomness, shakeTrueCam: true);
}
