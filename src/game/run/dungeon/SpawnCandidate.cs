namespace Korvan.Game;

/// <summary>A kind of enemy that a spawner may choose, weighted for each biome over the tile's depth.</summary>
/// <param name="enemyName">Its name in the enemy pool and in the health table.</param>
public sealed record SpawnCandidate(
    string enemyName,
    Curve weightInBiome1,
    Curve weightInBiome2,
    Curve weightInBiome3,
    Curve weightInBiome4
)
{
    /// <summary>A kind with the same weight everywhere.</summary>
    public SpawnCandidate(string enemyName, Curve weight)
        : this(enemyName, weight, weight, weight, weight) { }

    public bool cantSpawnAnymore { get; init; }

    public float WeightAt(int biome, float depth) =>
        (
            biome switch
            {
                0 => weightInBiome1,
                1 => weightInBiome2,
                2 => weightInBiome3,
                _ => weightInBiome4,
            }
        ).Evaluate(depth);
}
