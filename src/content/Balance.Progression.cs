namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>The Korvans' growth between runs: about fifteen whole runs to the last level.</summary>
    public static class Mastery
    {
        public const float PerKill = 1.2f;
        public const float PerSecondInKorvan = 0.5f;

        /// <summary>In nanites, of which a whole run brings about 25. Each later upgrade costs half as much again as the one before.</summary>
        public const int FirstUpgradePrice = 4;

        /// <summary>The level of each upgrade. They go to the two attacks in turn.</summary>
        public static readonly IReadOnlyList<int> UpgradeLevels = [1, 2, 4, 6, 8, 10, 12, 14, 17, 20];
    }
}
