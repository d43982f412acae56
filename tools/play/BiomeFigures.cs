namespace Korvan.Tools;

/// <summary>What one biome, or the tutorial, cost and paid: the figures that the balance is tuned from.</summary>
public sealed class BiomeFigures
{
    public int Seconds { get; set; }
    public int BossSeconds { get; set; }
    public int HeartsLost { get; set; }
    public int HeartsLostToBoss { get; set; }
    public int Earned { get; set; }
    public int Spent { get; set; }
    public int Level { get; set; }
    public int Chips { get; set; }
}
