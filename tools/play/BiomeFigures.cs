namespace Korvan.Tools;

/// <summary>What one biome, or the tutorial, cost and paid: the figures that the balance is tuned from.</summary>
public sealed class BiomeFigures
{
    public int Seconds { get; set; }
    public int FightSeconds { get; set; }
    public int BossSeconds { get; set; }

    /// <summary>What the biome's speedrun gate judges: the time on foot.</summary>
    public int PilotSeconds { get; set; }

    /// <summary>Of the time in fights, the part spent in the Korvan, where hits cost no hearts.</summary>
    public int KorvanPercent => 100 * KorvanFrames / Math.Max(1, FightFrames);
    public int Hearts { get; set; }
    public int HeartsLost { get; set; }
    public int HeartsLostToBoss { get; set; }
    public int Earned { get; set; }
    public int Spent { get; set; }
    public int Level { get; set; }

    /// <summary>Enemies alive in ordinary fights, the gaps between waves included.</summary>
    public double MeanAlive => Math.Round(Fights.MeanAlive, 2);

    /// <summary>The median time from an enemy's first wound to its death, in ordinary fights.</summary>
    public double KillSeconds => Math.Round(Fights.KillSeconds, 2);

    /// <summary>Hearts and shields lost for each minute on foot in ordinary fights.</summary>
    public double HitsPerMinute => Math.Round(Fights.HitsPerMinute, 2);
    public bool FoundSecret { get; set; }

    /// <summary>The build at the end: the gun, its chips and the passives learnt.</summary>
    public string Build { get; set; } = "";

    internal FightFigures Fights { get; } = new();
    internal int FightFrames { get; set; }
    internal int KorvanFrames { get; set; }
}
