namespace Korvan.Game;

/// <summary>Marks a test scene whose level is built by hand, and starts the run in it.</summary>
public sealed class _Sc_FakeNavmeshDone : Component
{
    protected override void OnStart() => _Sc_roundManager.instance.DungeonDoneSetNavMesh();
}
