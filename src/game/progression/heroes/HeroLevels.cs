namespace Korvan.Game;

/// <summary>The milestones of a hero's levels.</summary>
public static class HeroLevels
{
    public const int Max = 20;

    /// <summary>From here on the first attack carries two upgrades.</summary>
    public const int composUpSlot1Level = 10;

    /// <summary>From here on the second attack does.</summary>
    public const int composUpSlot2Level = 15;
    private const int LevelsPerRank = 5;

    /// <summary>0 to 3, or -1 before the first rank.</summary>
    public static int RankOf(int level) => Math.Min(level, Max) / LevelsPerRank - 1;

    /// <summary>Shows the mark of the level's rank and hides the others.</summary>
    public static void ShowRank(IReadOnlyList<Entity> marks, int level)
    {
        for (int i = 0; i < marks.Count; i++)
            marks[i].Active = i == RankOf(level);
    }
}
