namespace Korvan.Game;

/// <summary>The crystal out of which Virivavo breaks.</summary>
public sealed class _Sc_VirivavoSpawnObject : Component
{
    [Unbuilt]
    public void spawnLaunch() { }
}
