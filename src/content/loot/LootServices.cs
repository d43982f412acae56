/*
 * Adds the loot's master object, with its rarity tables and money spawner, and then the trophy and
 * the upgrade menu to the scene.
 */
namespace Korvan.Content;

/// <summary>The loot's own objects in the biome scene.</summary>
public static class LootServices
{
    private const int Biomes = 4;

    /// <summary>What a row adds to the one before it, where the balance sheet has none.</summary>
    private const int LegendaryStep = 8;
    private const int EpicStep = 14;

    public static void AddTo(Entity scene)
    {
        var master = scene.AddChild(ObjectNames.LootMaster);
        master.Add<_Sc_popUpLists>();
        master.Add(
            new _Sc_lootTables
            {
                biomeLootTable = [.. Enumerable.Range(0, Biomes + 1).Select(Odds)],
                speedrunLootTable = [.. Enumerable.Range(2, Biomes).Select(Odds)],
            }
        );
        master.Add(
            new _Sc_debugMoneySpawner
            {
                pinataMin = 1,
                pinataMax = 2,
                lutinMin = 1,
                lutinMax = 2,
                spawnSound = Sounds.CoinDrop,
                spawnSoundNanite = Sounds.CoinDropLarge,
                spawnSoundFeraille = Sounds.CoinDropMedium,
            }
        );
        scene.AddChild("Trophy").Add<Trophy>();
        UpgradeMenu.AddTo(scene);
    }

    /// <summary>
    /// Rows past the last biome reuse its odds and add a step for each row beyond it. Rows 0 to 3
    /// add nothing, row 4 adds 14 epic and 8 legendary, and row 5, reached only by the speedrun
    /// table, adds 28 and 16.
    /// </summary>
    private static biomeLootValues Odds(int row)
    {
        // Both balance lists need an entry for every biome, or the lookup fails.
        int biome = Math.Min(row, Biomes - 1);
        return new()
        {
            CommonRarity = 100,
            EpicRarity = Balance.Rarity.EpicByBiome[biome] + EpicStep * (row - biome),
            LegRarity = Balance.Rarity.LegendaryByBiome[biome] + LegendaryStep * (row - biome),
        };
    }
}
