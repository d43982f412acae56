namespace Korvan.Game;

/// <summary>The statistics of the run, and the passives that it has learnt. It raises the saved records as they fall.</summary>
public sealed class Sc_EndStats : SurvivingSingleton<Sc_EndStats>
{
    public int killCount;

    /// <summary>In the order in which they were learnt.</summary>
    public List<_Sc_passiveAsset> ListPassif = [];
    public int nanitesValue;
    public int nanitesStartValue;

    private int bossCount;
    private int roomCount;
    private int playerLevel;
    private int survivalBranch;
    private int soldierBranch;
    private int scientistBranch;
    private int crebuksValue;

    private static _Sc_DataToSave Save => _Sc_DataToSave.instance;

    public void KillCounter(bool isBoss)
    {
        if (isBoss)
            RaiseRecord(ref Save.bestBossKillCount, ++bossCount);
        else
            RaiseRecord(ref Save.bestKillCount, ++killCount);
    }

    public void RoomCounter() => RaiseRecord(ref Save.bestRoomExplored, ++roomCount);

    /// <summary>Raises one of the slot's records. The tutorial counts for none.</summary>
    public static void RaiseRecord(ref int record, int value)
    {
        if (!_Sc_roundManager.InTutorial)
            record = Math.Max(record, value);
    }

    public void LearntSkill(_Sc_passiveAsset passive) => ListPassif.Add(passive);

    /// <summary>Takes a snapshot of the levels and the wallet.</summary>
    public void getInfos()
    {
        playerLevel = _Sc_playerExperience.CurrentLevel;
        survivalBranch = _Sc_playerPassiveStats.survivalBranchValue;
        soldierBranch = _Sc_playerPassiveStats.attackBranchValue;
        scientistBranch = _Sc_playerPassiveStats.energyBranchValue;
        crebuksValue = _Sc_moneyManager.instance.crebuksCount;
        nanitesValue = _Sc_moneyManager.instance.nanitesCount - nanitesStartValue;
    }

    public void sendGameInfos()
    {
        _Sc_gameOverGameInfos.instance.getInfos(
            _Sc_Chronometre.currentTime,
            roomCount,
            killCount,
            bossCount,
            crebuksValue
        );
        _Sc_gameOverPlayerInfos.instance.getInfos(
            playerLevel,
            survivalBranch,
            soldierBranch,
            scientistBranch,
            nanitesValue
        );
    }

    public void resetEndStats()
    {
        nanitesStartValue = Save.psymAccumulated;
        getInfos();
    }

    public void clearPassives() => ListPassif.Clear();

    public void clearStats()
    {
        killCount = bossCount = roomCount = 0;
        clearPassives();
    }

    protected override void OnInstanceCreated()
    {
        OnLearntSkillDelegate.onLearntSkill += LearntSkill;
        OnRoomVisitedDelegate.onRoomVisited += RoomCounter;
    }

    protected override void OnStart() => nanitesStartValue = Save.psymAccumulated;

    protected override void OnInstanceDestroyed()
    {
        OnLearntSkillDelegate.onLearntSkill -= LearntSkill;
        OnRoomVisitedDelegate.onRoomVisited -= RoomCounter;
    }
}
