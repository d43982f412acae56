namespace Korvan.Game;

/// <summary>The odds of each rarity, by biome.</summary>
public sealed class _Sc_lootTables : Singleton<_Sc_lootTables>
{
    /// <summary>Has one row more than there are biomes, since rare chests and shops read the next biome's.</summary>
    public List<biomeLootValues> biomeLootTable = [];
    public List<biomeLootValues> speedrunLootTable = [];
}
