namespace Korvan.Game;

/// <summary>A point that shows an effect, and a moment later makes one enemy.</summary>
public sealed class _Sc_enemySpawner : Component
{
    public Template effect = null!;
    public Template enemy = null!;
    public float spawnTime;
    public bool canSpawnFx = true;
    public bool canSpawn = true;

    public void spawnEnnemyFX()
    {
        effect.Spawn(Position, Entity.Angle);
        canSpawnFx = false;
        RunAfter(spawnTime, spawnEnemy);
    }

    public void spawnEnemy()
    {
        enemy.Spawn(Position, Entity.Angle);
        canSpawn = false;
    }
}
