namespace Korvan.Game;

/// <summary>The room of cursed items, of which only one can be taken.</summary>
public sealed class _Sc_salleSpe_S101 : Component
{
    [Unbuilt]
    public void launchSpawn() { }

    [Unbuilt]
    public void destroySpawners(Entity spawner) { }
}
