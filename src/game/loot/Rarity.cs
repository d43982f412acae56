namespace Korvan.Game;

/// <summary>The three rarities of weapons, chips, abilities and items.</summary>
public static class Rarity
{
    public const int Common = 0;
    public const int Epic = 1;
    public const int Legendary = 2;

    public static bool IsValid(int rarity) => rarity is >= Common and <= Legendary;

    /// <summary>The one of three things that goes with a rarity.</summary>
    public static T Choose<T>(int rarity, T common, T epic, T legendary) =>
        rarity switch
        {
            Legendary => legendary,
            Epic => epic,
            _ => common,
        };

    /// <summary>The rarity of a roll against two cumulative thresholds, each of which is still in its band.</summary>
    public static int Of(int roll, float legendary, float epic) =>
        roll <= legendary ? Legendary
        : roll <= epic ? Epic
        : Common;

    /// <summary>A random entry of each list, so that the draws are the same whichever rarity is wanted.</summary>
    public static T[] DrawEach<T>(IReadOnlyList<T> common, IReadOnlyList<T> epic, IReadOnlyList<T> legendary) =>
        [Rng.Rules.Pick(common), Rng.Rules.Pick(epic), Rng.Rules.Pick(legendary)];
}
