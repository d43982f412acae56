namespace Korvan.Game;

/// <summary>Spawns one piece of feedback when it starts.</summary>
public sealed class _Sc_instatiationFeedBack : Component
{
    public Template instantiFeedBack = null!;
    public Entity feedBackSpawnPoint = null!;

    protected override void OnStart() => instantiFeedBack.Spawn(feedBackSpawnPoint.Position, feedBackSpawnPoint.Angle);
}
