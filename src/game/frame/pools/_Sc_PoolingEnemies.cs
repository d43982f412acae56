namespace Korvan.Game;

/// <summary>The registry of enemy pools.</summary>
public sealed class _Sc_PoolingEnemies() : PoolRegistry<_Sc_PoolingEnemies, _Sc_enemyPooler>(Folder)
{
    public const string Folder = "EnemiesPool/";

    public _Sc_enemyPooler? GetPool(string target)
    {
        var pool = Find(target);
        if (pool is null)
            Log.Info($"<color=red><b>Enemy not found in Pool: </b></color>{target}");
        return pool;
    }

    public Entity? GetPooledEnemy(string target) => GetPool(target)?.GetPooledObject();
}
