namespace Korvan.Game;

/// <summary>Stops and removes the enemies of a marked checkpoint when the player is sent back to it.</summary>
public sealed class _Sc_ResetEnemies : Component
{
    /// <summary>The enemies' spawners.</summary>
    public List<Entity> enemiesToreset = [];
    public _Sc_TriggerSalleEnemies _TriggerSalleEnemies = null!;

    /// <summary>Carries a <see cref="_Sc_ForceSpawnEnm"/>.</summary>
    public Template activatorPref = null!;
    public _Sc_poolTodestroy? _poolCleaner;

    private IEnumerable<Entity> Enemies =>
        enemiesToreset.Where(spawner => spawner.ChildCount > 0).Select(spawner => spawner[0]);

    public void cutBehavior()
    {
        foreach (var enemy in Enemies)
            enemy.Find(EnemyLayout.Detection)?.Get<BehaviourManualTick>()?.activeTicking = false;
    }

    public void resetPositionsAndStats()
    {
        _TriggerSalleEnemies.destroyEnmProjectiles();
        foreach (var enemy in Enemies)
            enemy.Destroy();
        _TriggerSalleEnemies.resetTriggerSalle();
        _Sc_DamageBorderScreen.instance.stopCloseDeath();
    }

    public void restartBehavior()
    {
        activatorPref.Spawn(Position, Entity.Angle, Entity);
        _poolCleaner?.clearCurrentList();
    }
}
