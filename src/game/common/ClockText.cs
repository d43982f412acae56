namespace Korvan.Game;

/// <summary>Writes a time as the HUD and the menus show it.</summary>
public static class ClockText
{
    /// <summary>
    /// Minutes, seconds and hundredths, each cut short and of at least two digits. The hundredths are small, so that
    /// nobody takes them for seconds.
    /// </summary>
    public static string Of(float seconds) =>
        $"{(int)seconds / 60:00}:{(int)seconds % 60:00}<size=70%>:{(int)(seconds % 1 * 100):00}</size>";
}
