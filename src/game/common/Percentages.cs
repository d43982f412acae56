namespace Korvan.Game;

/// <summary>Bonuses given in percent.</summary>
public static class Percentages
{
    /// <summary>The value plus that percentage of itself. A negative percentage lowers it.</summary>
    public static float Raised(this float value, float percent) => value + value * percent / 100;
}
