namespace Korvan.Game;

/// <summary>Writes a time as minutes, seconds and hundredths.</summary>
public static class ClockText
{
    public const string Zero = "00:00:00";

    public static string Of(float time)
    {
        int minutes = (int)(time / 60);
        int seconds = (int)(time - minutes * 60);
        int hundredths = (int)((time - (int)time) * 100);
        return $"{minutes:00}:{seconds:00}:{hundredths:00}";
    }
}
