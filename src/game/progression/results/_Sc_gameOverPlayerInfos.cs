namespace Korvan.Game;

/// <summary>Shows the levels reached and the nanites gained, and raises their records.</summary>
public sealed class _Sc_gameOverPlayerInfos : Singleton<_Sc_gameOverPlayerInfos>
{
    /// <summary>Where every run starts, so that it is no record.</summary>
    private const int FirstLevel = 1;

    public ResultRow levelValue = null!;
    public ResultRow survivalValue = null!;
    public ResultRow soldierValue = null!;
    public ResultRow scientistValue = null!;
    public ResultRow nanitesValue = null!;

    private static _Sc_DataToSave Save => _Sc_DataToSave.instance;

    public void getInfos(int level, int survival, int soldier, int scientist, int nanites)
    {
        Show(levelValue, level, Math.Max(Save.playerMaxLevel, FirstLevel));
        Show(survivalValue, survival, Save.SurvivalBranchMax);
        Show(soldierValue, soldier, Save.AttackBranchMax);
        Show(scientistValue, scientist, Save.EnergyBranchMax);
        Show(nanitesValue, nanites, Save.NanitesGathered);
        saveValues(level, survival, soldier, scientist, nanites);
    }

    /// <summary>Raises the records, and lets the next run count its nanites from the present total.</summary>
    public void saveValues(int level, int survival, int soldier, int scientist, int nanites)
    {
        Sc_EndStats.RaiseRecord(ref Save.playerMaxLevel, level);
        Sc_EndStats.RaiseRecord(ref Save.SurvivalBranchMax, survival);
        Sc_EndStats.RaiseRecord(ref Save.AttackBranchMax, soldier);
        Sc_EndStats.RaiseRecord(ref Save.EnergyBranchMax, scientist);
        Sc_EndStats.RaiseRecord(ref Save.NanitesGathered, nanites);
        Sc_EndStats.instance.nanitesStartValue = Save.psymAccumulated;
    }

    private static void Show(ResultRow row, int value, int record) => row.Show($"{value}", value > record);
}
