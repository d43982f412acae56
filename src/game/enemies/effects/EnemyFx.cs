namespace Korvan.Game;

/// <summary>An entry of an enemy's effect table: a pool, and where its effect plays.</summary>
public sealed record EnemyFx(string fxName, Entity fxSpawnPoint, bool setAsChild = false, float interval = 0)
{
    public void Play(bool isSlow) =>
        Effects.Play(fxName, fxSpawnPoint.Position, fxSpawnPoint.Angle, setAsChild ? fxSpawnPoint : null, isSlow);
}
