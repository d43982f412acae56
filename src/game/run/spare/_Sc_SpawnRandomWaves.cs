namespace Korvan.Game;

/// <summary>Keeps a random few of a room's spawners.</summary>
public sealed class _Sc_SpawnRandomWaves : Component
{
    public List<_Sc_InstantiateEnemyPrefab> _randomEnms = [];
    public int enemyNumber;
    public int currentEnemy;

    public void pickEnemiesToACtivate()
    {
        for (int i = 0; i < enemyNumber && _randomEnms.Count > 0; i++)
            Rng.Rules.Pick(_randomEnms).Entity.Active = true;
    }

    protected override void OnCreated()
    {
        if (currentEnemy >= enemyNumber)
            return;
        foreach (var spawner in _randomEnms)
            spawner.Entity.Active = Rng.Rules.Value > 0;
    }
}
