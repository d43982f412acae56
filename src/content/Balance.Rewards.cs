namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>Prices in crebuks. An enemy drops about 19, so a biome pays 2,300 to 5,000.</summary>
    /// <remarks>Keep the scale small: passive A017 doubles damage for every 2,000 carried, and a rich purse melts bosses.</remarks>
    public static class Prices
    {
        public const int HealthPack = 500;
        public const int EnergyPack = 80;
        public const int Key = 180;
        public const int VendingMachine = 450;
        public const int GreatHealthPack = 1100;
        public const int ShrineStep = 150;
        public static readonly IReadOnlyList<int> ChipByRarity = [280, 450, 700];
        public static readonly IReadOnlyList<int> WeaponByRarity = [350, 550, 850];
        public static readonly IReadOnlyList<int> AbilityByRarity = [200, 330, 480];

        /// <summary>A try at a gun's second to fifth slot, and its chance without scrap.</summary>
        public static readonly IReadOnlyList<(int Cost, int Chance)> SlotTries =
        [
            (200, 100),
            (400, 70),
            (700, 50),
            (1000, 35),
        ];

        /// <summary>Shops show only crebuks, so any other figure would be a hidden charge.</summary>
        public const int Nanites = 0;
    }

    /// <summary>Coins. An ordinary enemy drops one or two crebuk coins.</summary>
    public static class Drops
    {
        /// <summary>What a crebuk coin is worth before the random part and the wallet's multiplier: about 13 in the end.</summary>
        public const int CoinValue = 4;

        /// <summary>The random part stays below this.</summary>
        public const int CoinSpread = 5;
        public const int BossCrebukCoins = 10;
        public const int BossNanites = 5;

        /// <summary>What passive E014 adds to an enemy's chance of dropping an energy pack: as much again.</summary>
        public const float E014EnergyPackChance = 10;
    }

    /// <summary>The highest rolls, of 0 to 99, that give each rarity. Legendary is tested first.</summary>
    public static class Rarity
    {
        public static readonly IReadOnlyList<int> LegendaryByBiome = [3, 7, 12, 18];
        public static readonly IReadOnlyList<int> EpicByBiome = [24, 36, 48, 60];
    }

    /// <summary>Experience within a run: a level for about every two rooms.</summary>
    public static class Experience
    {
        public const float FirstLevel = 58;
        public const float GrowthPerLevel = 1.085f;

        public const float Minion = 0;
        public const float Light = 3;
        public const float Regular = 5;
        public const float Heavy = 8;
        public const float Elite = 12;
        public const float MiniBoss = 60;
        public const float Boss = 90;
    }
}
