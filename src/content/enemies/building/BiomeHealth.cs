namespace Korvan.Content;

/// <summary>Gives an enemy that no spawner readies the health that a spawner would give it in this biome.</summary>
public sealed class BiomeHealth : Component
{
    public required float BaseHealth { get; init; }

    protected override void OnEnabled() =>
        Require<_Sc_CharaHealthOpti>().maxhealth =
            BaseHealth * Balance.Enemies.HealthFactorByBiome[_Sc_roundManager.currentBiome];
}
