namespace Korvan.Game;

/// <summary>The summary and the details of one save slot, and how they are filled.</summary>
public sealed class SlotPanels
{
    private const string NoTime = " --:--:--";
    private const int SecondsPerMinute = 60;

    /// <summary>A statistic: its name, and its value across from it.</summary>
    public sealed record Line(_Sc_LoadTextlanguage Name, Label Value)
    {
        public void Show(string key, string value, string number = "")
        {
            Name.setText("", key, number);
            Value.Text = value;
        }
    }

    /// <summary>Takes the tint while the slot is being copied.</summary>
    public required Image Frame { get; init; }

    /// <summary>Shown only for a slot that holds a game.</summary>
    public required Entity FilledPart { get; init; }

    public required Entity EmptyPart { get; init; }

    /// <summary>On the summary and on the details.</summary>
    public required Label[] Dates { get; init; }

    /// <summary>Play time, nanites, deaths, wins, temple reached and best time.</summary>
    public required Line[] SummaryLines { get; init; }

    public required Entity Detail { get; init; }

    /// <summary>The summary's six, then most kills, rooms and crebuks.</summary>
    public required Line[] DetailLines { get; init; }

    public required Line[] BossTimes { get; init; }

    public required Line[] BiomeTimes { get; init; }

    /// <summary>What follows a time line's key: hours, minutes and seconds, or minutes, seconds and hundredths.</summary>
    public static string setTime(float seconds, bool hourClock = false)
    {
        if (seconds == 0)
            return NoTime;
        if (!hourClock)
            return $" {ClockText.Of(seconds)}";
        var (minutes, whole) = Math.DivRem((int)seconds, SecondsPerMinute);
        return $" {minutes / SecondsPerMinute:00}:{minutes % SecondsPerMinute:00}:{whole:00}";
    }

    public void Show(_Sc_DataToSave slot, bool filled)
    {
        FilledPart.Active = filled;
        EmptyPart.Active = !filled;
        foreach (var date in Dates)
            date.Text = slot.date ?? "";

        string Count(int value) => $" {(filled ? value : 0)}";
        (string Key, string Value)[] lines =
        [
            ("saveMenuScoreTotalTime", setTime(filled ? slot.totalPlayTime : 0, hourClock: true)),
            ("saveMenuPsym", Count(slot.psymAccumulated)),
            ("saveMenuScoreDeaths", Count(slot.deathNumber)),
            ("saveMenuScoreWins", Count(slot.winNumber)),
            ("saveMenuTempleReached", Count(slot.templeReached)),
            ("saveMenuScoreBestTime", setTime(filled ? slot.bestTime : 0)),
            ("saveMenuScoreKill", Count(slot.bestKillCount)),
            ("saveMenuScoreRoom", Count(slot.bestRoomExplored)),
            ("saveMenuScoreCrebuks", Count(slot.bestKrebuks)),
        ];
        foreach (var (line, (key, value)) in SummaryLines.Zip(lines).Concat(DetailLines.Zip(lines)))
            line.Show(key, value);
        ShowRecords(BossTimes, "saveMenuScoreBosses", slot.bossesTimeScore, filled);
        ShowRecords(BiomeTimes, "saveMenuScoreBiomes", slot.biomesTimeScore, filled);
    }

    private static void ShowRecords(Line[] lines, string key, float[] times, bool filled)
    {
        for (var i = 0; i < lines.Length; i++)
            lines[i].Show(key, setTime(filled ? times[i] : 0), $" {i + 1}: ");
    }
}
