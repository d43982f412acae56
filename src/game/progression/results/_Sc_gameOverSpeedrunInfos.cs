namespace Korvan.Game;

/// <summary>Shows the times of every biome whose boss fell.</summary>
public sealed class _Sc_gameOverSpeedrunInfos : Singleton<_Sc_gameOverSpeedrunInfos>
{
    public readonly List<(ResultRow Biome, ResultRow Boss)> rows = [];

    public void getInfos(IReadOnlyList<_Sc_TimeStamps.Stamps> stamps)
    {
        var save = _Sc_DataToSave.instance;
        for (int i = 0; i < rows.Count; i++)
        {
            bool isCleared = stamps[i].bossTime != 0;
            Show(rows[i].Biome, isCleared, stamps[i].biomeTime, save.biomesTimeScore[i]);
            Show(rows[i].Boss, isCleared, stamps[i].bossTime, save.bossesTimeScore[i]);
        }
    }

    private static void Show(ResultRow row, bool isCleared, float time, float best)
    {
        row.Group.Alpha = isCleared ? 1 : 0.5f;
        row.Show(
            isCleared ? ClockText.Of(time) : ClockText.Of(0),
            isCleared && time > 0 && ResultRow.IsBestTime(time, best)
        );
    }
}
