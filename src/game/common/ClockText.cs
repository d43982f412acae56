namespace Korvan.Game;

/// <summary>Writes a time as the HUD shows it.</summary>
public static class ClockText
{
    /// <summary>Minutes, seconds and hundredths, each cut short and of at least two digits.</summary>
    public static string Of(float seconds) =>
        $"{(int)seconds / 60:00}:{(int)seconds % 60:00}:{(int)(seconds % 1 * 100):00}";
}
