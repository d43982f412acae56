namespace Korvan.Game;

/// <summary>Tells the achievements of a kill.</summary>
public static class KillRecords
{
    /// <param name="endsFight">The kills of a fight are saved with its last one.</param>
    public static void Report(_Sc_enemySpawnSteps slain, bool endsFight)
    {
        if (endsFight)
            _Sc_AchievmentsManager.Report(Achievement.Kills);
        else
            _Sc_AchievmentsManager.Tally(Achievement.Kills);
        if (BossNumber(slain) is { } number)
            _Sc_AchievmentsManager.Report(Achievement.BossKilled, number);
        if (slain is { isBoss: true, isClone: false } && Sc_Cerveau.instance.sc_switch.IsKorvan)
            _Sc_AchievmentsManager.Report(Achievement.BossKilledAsKorvan);
    }

    private static int? BossNumber(_Sc_enemySpawnSteps slain) =>
        slain switch
        {
            { isClone: true } => SlainBoss.VizavClone,
            { isZavuviz: true } => SlainBoss.Vizav,
            { isDharu: true } => SlainBoss.Vored,
            { isDedavu: true } => SlainBoss.Dedavu,
            { isAkrux: true } => SlainBoss.Akrux,
            { isZibal: true } => SlainBoss.Zibal,
            { isAzimech: true } => SlainBoss.Azimech,
            { isVirivavo: true } => SlainBoss.Virivavo,
            _ => null,
        };
}
