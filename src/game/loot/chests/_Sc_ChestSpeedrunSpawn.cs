namespace Korvan.Game;

/// <summary>Shows the set of chests that belongs to the current biome.</summary>
public sealed class _Sc_ChestSpeedrunSpawn : Component
{
    public List<Entity> chestSet = [];

    protected override void OnStart() => chestSet[_Sc_roundManager.currentBiome].Active = true;
}
