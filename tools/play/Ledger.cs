/*
 * Compares the game's state with that of the previous frame and adds the differences to the
 * figures of the current biome. Update is meant to run once per frame, since it counts frames as
 * well as changes. A new dungeon object opens a new entry, and later frames write to the last one.
 * The remembered values are replaced only after the differences have been taken, so the order of
 * the steps matters.
 */
namespace Korvan.Tools;

/// <summary>Watches a playthrough frame by frame, and keeps the figures of each biome.</summary>
internal sealed class Ledger(Bot bot)
{
    private readonly List<BiomeFigures> biomes = [];
    private DungeonLayout? dungeon;
    private float started;
    private bool wasFighting;

    private int hearts,
        shields,
        crebuks,
        killCount;

    /// <summary>
    /// Leaves out biomes that have not yet lasted a whole second.
    /// </summary>
    public IReadOnlyList<BiomeFigures> Biomes => biomes.FindAll(biome => biome.Seconds > 0);
    public int Biome { get; private set; }
    public int Kills { get; private set; }

    /// <summary>Clear between runs, when nothing is counted.</summary>
    public bool IsOpen { get; set; } = true;

    public void Update()
    {
        if (!IsOpen || !Sc_Cerveau.Exists || !_Sc_roundManager.instance.gameHasStarted)
        {
            // Drops the references to enemies while nothing is counted.
            biomes.LastOrDefault()?.Fights.Forget();
            return;
        }
        var health = Sc_Cerveau.instance._sc_piloteHealth;
        int purse = _Sc_moneyManager.instance.crebuksCount;
        // Compares by identity, so each new layout starts an entry. Hearts and money are reset to
        // the present values, which keeps changes between biomes out of the new figures.
        if (Bot.CurrentDungeon is { } current && !ReferenceEquals(dungeon, current))
        {
            (dungeon, started, hearts, crebuks) = (current, Time.RealNow, health.CurrentHealth, purse);
            biomes.Add(new());
            Biome = _Sc_roundManager.currentBiome;
        }

        if (biomes is not [.., var figures])
            return;
        // Healing counts as zero: from 5 hearts to 3 is 2 lost, from 3 to 5 none.
        int lost = Math.Max(0, hearts - health.CurrentHealth);
        figures.Seconds = (int)(Time.RealNow - started);
        // Keeps the highest reading, so a timer that is set back does not erase it.
        figures.PilotSeconds = Math.Max(figures.PilotSeconds, (int)_Sc_Chronometre.instance.timeBiomeTable[Biome]);
        figures.Hearts = health.CurrentHealth;
        figures.HeartsLost += lost;
        if (Pause.instance.inCombat)
        {
            figures.FightSeconds = ++figures.FightFrames / App.FrameRate;
            figures.KorvanFrames += Sc_Cerveau.instance.sc_switch.IsKorvan ? 1 : 0;
        }
        // A frame behind, so that the kill which ends a fight is counted.
        if (wasFighting && bot.Kind == RoomKind.Fight)
            figures.Fights.Update(Math.Max(0, hearts + shields - health.CurrentHealth - health.currentShield));
        (wasFighting, shields) = (Pause.instance.inCombat, health.currentShield);
        // Splits the change by its sign: a purse going from 50 to 30 adds 20 to Spent and nothing
        // to Earned.
        figures.Earned += Math.Max(0, purse - crebuks);
        figures.Spent += Math.Max(0, crebuks - purse);
        figures.FoundSecret |= bot.Kind == RoomKind.Secret;
        figures.Level = _Sc_playerExperience.CurrentLevel;
        // Builds the text once in every App.FrameRate frames, so it can lag slightly behind.
        if (Time.Frame % App.FrameRate == 0)
            figures.Build = DescribeBuild();
        if (bot.Fight is { isBoss: true, isMiniBoss: false, fightIsOver: false } boss && boss != null)
        {
            figures.BossSeconds = (int)boss.timeBoss;
            figures.HeartsLostToBoss += lost;
        }
        // Runs on across biomes; a counter that drops back adds nothing.
        Kills += Math.Max(0, Sc_EndStats.instance.killCount - killCount);
        (hearts, crebuks, killCount) = (health.CurrentHealth, purse, Sc_EndStats.instance.killCount);
    }

    private static string DescribeBuild()
    {
        var passives = _Sc_playerPassivesSurvival
            .instance.survivalPassives.Concat(_Sc_playerPassivesAttack.instance.attackPassives)
            .Concat(_Sc_playerPassivesEnergy.instance.energyPassives);
        string?[] parts =
        [
            Sc_Cerveau.instance.sc_player_fire.myWeaponData?.weaponCodeName,
            .. Sc_ChipSlots.instance.PucesList.Select(chip => chip?.puceName),
            .. passives.Where(passive => passive.Value).Select(passive => passive.Key),
        ];
        // OfType also drops the nulls left by a missing weapon or an empty chip slot.
        return string.Join(' ', parts.OfType<string>());
    }
}
