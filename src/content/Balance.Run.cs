namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>Traps, chests and speedrun goals.</summary>
    public static class Run
    {
        /// <summary>The seconds that looping spikes stay up, and then down.</summary>
        public const float SpikeBeat = 0.8f;
        public const float PatrolSpeed = 20;
        public const float BarrelDamage = 60;
        public const float CrystalDamage = 24;

        public static readonly IReadOnlyList<float> RareChestChanceByBiome = [15, 22, 30, 40];

        // In seconds, for biomes 0 to 2: about the bot's median. A biome's goal counts the time on foot alone.
        public static readonly IReadOnlyList<float> BiomeGoals = [205, 180, 190];
        public static readonly IReadOnlyList<float> BossGoals = [75, 80, 80];
    }
}
