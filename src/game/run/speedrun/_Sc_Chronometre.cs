namespace Korvan.Game;

/// <summary>The run clock.</summary>
public sealed partial class _Sc_Chronometre : Singleton<_Sc_Chronometre>
{
    private static float timeInPlayTime;

    /// <summary>The seconds of this run. It carries over from one biome to the next.</summary>
    public static float currentTime
    {
        get;
        set
        {
            field = value;
            timeInPlayTime = MathF.Min(timeInPlayTime, value);
        }
    }

    /// <summary>Adds to the slot's play time what the clock has counted since the last such call or its last reset.</summary>
    public void addToPlayTime()
    {
        _Sc_DataToSave.instance.totalPlayTime += currentTime - timeInPlayTime;
        timeInPlayTime = currentTime;
    }
}
