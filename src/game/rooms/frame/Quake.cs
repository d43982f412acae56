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
}
