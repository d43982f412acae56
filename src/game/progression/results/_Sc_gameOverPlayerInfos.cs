namespace Korvan.Game;

/// <summary>Shows the levels reached and the nanites gained, and raises their records.</summary>
public sealed class _Sc_gameOverPlayerInfos : Singleton<_Sc_gameOverPlayerInfos>
{
    public ResultRow levelValue = null!;
    public ResultRow survivalValue = null!;
    public ResultRow soldierValue = null!;
    public ResultRow scientistValue = null!;
    public ResultRow nanitesValue = null!;

    public void getInfos(int level, int survival, int soldier, int scientist, int nanites)
    {
        var save = _Sc_DataToSave.instance;
        Show(levelValue, level, ref save.playerMaxLevel);
        Show(survivalValue, survival, ref save.SurvivalBranchMax);
        Show(soldierValue, soldier, ref save.AttackBranchMax);
        Show(scientistValue, scientist, ref save.EnergyBranchMax);
        Show(nanitesValue, nanites, ref save.NanitesGathered);
        Sc_EndStats.instance.nanitesStartValue = save.psymAccumulated;
    }

    private static void Show(ResultRow row, int value, ref int record)
    {
        row.Show($"{value}", value > record);
        record = Math.Max(record, value);
    }
}
