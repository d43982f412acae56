namespace Korvan.Game;

/// <summary>Picks the victim of a charmed enemy: another living enemy of its wave.</summary>
public sealed class _Sc_GetEnemyToBetray : Component
{
    public bool isDroneTurret;

    private Entity? currentTarget;
    private readonly List<Entity> potentialTarget = [];

    public Entity? getEnemyTarget()
    {
        if (currentTarget == null || currentTarget.Get<_Sc_CharaHealthOpti>() is { currentHealth: <= 0 })
            currentTarget = Choose();
        return currentTarget;
    }

    // A victim of the last life may be alive again by now, in another room.
    protected override void OnDeactivated() => currentTarget = null;

    private Entity? Choose()
    {
        if (Require<_Sc_enemySpawnSteps>().RoomFight is not { } _salleEnnemi)
            return null;
        var drone = isDroneTurret ? Require<_Sc_DroneTurretObject>()._master?.Entity : null;
        potentialTarget.Clear();
        foreach (var enemy in _salleEnnemi.CurrentWave)
        {
            if (enemy != Entity && enemy != drone && enemy.Require<_Sc_CharaHealthOpti>().currentHealth > 0)
                potentialTarget.Add(enemy);
        }
        if (potentialTarget.Count == 0)
            return null;
        var victim = Rng.Rules.Pick(potentialTarget);
        return victim.Require<_Sc_CharaHealthOpti>().isBoss ? victim[EnemyLayout.BossAimPoint] : victim;
    }
}
