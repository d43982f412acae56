namespace Korvan.Game;

/// <summary>Whether an enemy is awake. Waking starts its tree and spreads to its allies.</summary>
public sealed class _Sc_playerDetected : Component
{
    public bool playerDetected;
    public bool isSpawned;

    private Entity Enemy => Entity.Parent!;

    public void manualStart()
    {
        playerDetected = true;
        if (Get<BehaviourManualTick>() is not { } _behaviourManualTick)
            return;
        _behaviourManualTick.startTicking();
        if (Enemy.Get<PathAgent>() is { } pathAgent)
            pathAgent.Enabled = true;
        Enemy[EnemyLayout.FightArea].Require<_Sc_playerInFA>().wakeUpAllies();
    }

    /// <summary>Wakes the enemy if it is in the fight and asleep.</summary>
    public void setEnmActive()
    {
        if (!isSpawned || playerDetected || !Enemy.Require<_Sc_enemySpawnSteps>().isActive)
            return;
        Entity.Active = true;
        manualStart();
    }
}
