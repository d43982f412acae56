namespace Korvan.Game;

/// <summary>Shows the run's time and counts. Their records were raised during the run, so a new one equals the saved one.</summary>
public sealed class _Sc_gameOverGameInfos : Singleton<_Sc_gameOverGameInfos>
{
    public ResultRow time = null!;
    public ResultRow rooms = null!;
    public ResultRow enemies = null!;
    public ResultRow bosses = null!;
    public ResultRow crebuks = null!;

    public void getInfos(float timeValue, int roomsValue, int enemiesValue, int bossesValues, int crebuksValue)
    {
        var save = _Sc_DataToSave.instance;
        bool isWholeRun = bossesValues >= _Sc_DataToSave.BiomeCount;
        time.Show(ClockText.Of(timeValue), isWholeRun && ResultRow.IsBestTime(timeValue, save.bestTime));
        Show(rooms, roomsValue, save.bestRoomExplored);
        Show(enemies, enemiesValue, save.bestKillCount);
        Show(bosses, bossesValues, save.bestBossKillCount);
        Show(crebuks, crebuksValue, save.bestKrebuks);
    }

    private static void Show(ResultRow row, int value, int record) =>
        row.Show($"{value}", value > 0 && value >= record);
}
