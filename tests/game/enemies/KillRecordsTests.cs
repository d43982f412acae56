namespace Korvan.Tests;

/// <summary>Each boss's death earns its own achievement.</summary>
public sealed class KillRecordsTests
{
    [Theory]
    [InlineData(Vizav.Map, 0)]
    [InlineData(Vored.Map, 1)]
    [InlineData(Dedavu.Map, 2)]
    [InlineData(Akrux.Map, 3)]
    [InlineData(Zibal.Map, 4)]
    [InlineData(Azimech.Map, 5)]
    [InlineData(Virivavo.Map, 6)]
    public void ABossSetsItsFlagAndNoOther(string map, int flag)
    {
        using var host = new Host();
        var fight = new BossArena(host, map).Begin();
        bool asKorvan = map == Vored.Map;
        Sc_Cerveau.instance.sc_switch.charActif = asKorvan ? 1 : 0;
        fight.Health.KillChara(isFromSelfDestroy: false);
        Sc_Cerveau.instance.sc_switch.charActif = 0;
        host.Seconds(2.5f);

        var record = _Sc_RealAchievementsToSave.instance;
        bool[] flags =
        [
            record.killVizavN,
            record.killVoredN,
            record.killDedavuN,
            record.killAkruxN,
            record.killZibalN,
            record.killAzimechN,
            record.killVirivavoN,
        ];
        Assert.Equal(flags.Select((_, index) => index == flag), flags);
        Assert.Equal((asKorvan, map == Virivavo.Map), (record.killBossWithKorvanN, record.endGameInXN));
    }
}
