namespace Korvan.Game;

/// <summary>The health of each kind of enemy, by name and biome.</summary>
public sealed class _Sc_EnemiesHealthManager : Singleton<_Sc_EnemiesHealthManager>
{
    public List<float> biomeMultiplier = [];
    public List<Enemy> enemyTable = [];

    /// <summary>0 for an unknown name. Bosses are not scaled by the biome.</summary>
    public float getLife(string name, bool isBoss)
    {
        float life = 0;
        foreach (var kind in enemyTable)
        {
            if (kind.enemyName == name)
                life = kind.baseHp;
        }
        return isBoss ? life : life * biomeMultiplier[_Sc_roundManager.currentBiome];
    }

    /// <summary>The base health of one kind.</summary>
    public sealed record Enemy(string enemyName, float baseHp);
}
