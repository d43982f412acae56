namespace Korvan.Game;

/// <summary>Lays out one of the cursed items, linked to the room on its parent.</summary>
public sealed class _Sc_salleSpe_S101_ObjectSpawner : ItemSpawner<_Sc_salleSpe_S101_cursedObject>
{
    private static readonly Wait spawnWFS = Wait.Seconds(3);

    /// <summary>The children that outlast the spawner when its item is the one taken.</summary>
    public List<Entity> keptScenery = [];

    public void launchSpawn() => DrawAndDrop(spawnWFS);

    public override void spawnItem(
        Template? template,
        Entity spawnPoint,
        _Sc_salleSpe_S101_cursedObject slot,
        string itemName
    )
    {
        if (template != null && Place(itemName, spawnPoint) != null)
            slot.Item?.getCursedParent(Entity.Parent!.Require<_Sc_salleSpe_S101>(), Entity);
    }
}
