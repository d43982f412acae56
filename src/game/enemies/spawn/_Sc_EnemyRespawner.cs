namespace Korvan.Game;

/// <summary>Returns an enemy to its spawner, hidden and harmless, for its room to spawn again.</summary>
public sealed class _Sc_EnemyRespawner : Component
{
    public void ManualStop()
    {
        var _spawnSteps = Require<_Sc_enemySpawnSteps>();
        // A spawn or a death that is still under way would undo the reset.
        _spawnSteps.StopAll();
        if (Entity.DeathHandler() is { alreadyDead: true } death)
            death.desactivateEnem();
        Entity.SetParent(_spawnSteps.spawnerParent);
        Entity.Active = true;
        Entity.Ticker().Halt();
        Require<_Sc_EnemyState>().SetState(EnemyStates.None);
        _spawnSteps.skeletonSprite.ShowSkeleton(false);
        SwitchOff(EnemyLayout.HurtBox);
        SwitchOff(EnemyLayout.ContactDamage);
        SwitchOff(EnemyLayout.FightArea);
        Entity[EnemyLayout.HealthBar].Active = false;

        var enmHealth = Require<_Sc_CharaHealthOpti>();
        enmHealth.LeaveFight();
        enmHealth.refillHealth();
        if (Entity.Parent != null)
            Physics.Teleport(Entity, Entity.Parent.Position);
        _spawnSteps.canspawn = true;
    }

    public void ManualReStart() => Require<_Sc_enemySpawnSteps>().spawnEnnemyFX();

    private void SwitchOff(ChildPath box)
    {
        Entity[box].Require<BoxCollider>().Enabled = false;
        Entity[box].Active = false;
    }
}
