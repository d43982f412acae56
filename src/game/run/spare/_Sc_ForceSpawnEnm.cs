namespace Korvan.Game;

/// <summary>On being made, has the spawners of its parent's reset list choose, and starts their room's first wave.</summary>
public sealed class _Sc_ForceSpawnEnm : Component
{
    protected override void OnCreated()
    {
        if (Entity.Parent?.Get<_Sc_ResetEnemies>() is not { } _resetenemies)
            return;
        foreach (var spawner in _resetenemies.enemiesToreset)
            spawner.Get<_Sc_InstantiateEnemyPrefab>()?.canrun = true;
        _resetenemies._TriggerSalleEnemies.resetColiider();
    }
}
