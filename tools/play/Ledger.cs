namespace Korvan.Tools;

/// <summary>Watches a playthrough frame by frame, and keeps the figures of each biome.</summary>
internal sealed class Ledger(Bot bot)
{
    private readonly List<BiomeFigures> biomes = [];
    private Sc_Cerveau? player;
    private float started;
    private bool closed;
    private int hearts,
        crebuks,
        killCount;

    public IReadOnlyList<BiomeFigures> Biomes => biomes.FindAll(biome => biome.Seconds > 0);
    public int Biome { get; private set; }
    public int Kills { get; private set; }

    /// <summary>What follows the end of the run is not counted.</summary>
    public void Close() => closed = true;

    public void Update()
    {
        if (closed || !Sc_Cerveau.Exists || !_Sc_roundManager.instance.gameHasStarted)
            return;
        var health = Sc_Cerveau.instance._sc_piloteHealth;
        int purse = _Sc_moneyManager.instance.crebuksCount;
        if (!ReferenceEquals(player, Sc_Cerveau.instance))
        {
            (player, started, hearts, crebuks) = (Sc_Cerveau.instance, Time.RealNow, health.CurrentHealth, purse);
            biomes.Add(new());
            Biome = _Sc_roundManager.currentBiome;
        }

        var figures = biomes[^1];
        int lost = Math.Max(0, hearts - health.CurrentHealth);
        figures.Seconds = (int)(Time.RealNow - started);
        figures.HeartsLost += lost;
        figures.Earned += Math.Max(0, purse - crebuks);
        figures.Spent += Math.Max(0, crebuks - purse);
        figures.Level = _Sc_playerExperience.CurrentLevel;
        figures.Chips = Sc_ChipSlots.instance.PucesList.Count(chip => chip != null);
        if (bot.Fight is { isBoss: true, isMiniBoss: false, fightIsOver: false } boss && boss != null)
        {
            figures.BossSeconds = (int)boss.timeBoss;
            figures.HeartsLostToBoss += lost;
        }
        Kills += Math.Max(0, Sc_EndStats.instance.killCount - killCount);
        (hearts, crebuks, killCount) = (health.CurrentHealth, purse, Sc_EndStats.instance.killCount);
    }
}
