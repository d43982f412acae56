namespace Korvan.Game;

/// <summary>Every enemy of the scene, so that a new run can free them from the rooms that claimed them.</summary>
public sealed class _Sc_EnemiesList : Singleton<_Sc_EnemiesList>
{
    private readonly List<_Sc_CharaHealthOpti> _enemies = [];

    public void addEnemy(_Sc_CharaHealthOpti enemy)
    {
        if (!_enemies.Contains(enemy))
            _enemies.Add(enemy);
    }

    public void freeEnemiesOfTheirRoom()
    {
        foreach (var enemy in _enemies)
            enemy.pickedByRoom = false;
    }

    protected override void OnInstanceDestroyed() => _enemies.Clear();
}
