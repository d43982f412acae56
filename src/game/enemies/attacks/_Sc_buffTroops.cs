namespace Korvan.Game;

/// <summary>Halves the damage to the other enemies of its wave while it lives.</summary>
public sealed class _Sc_buffTroops : Component
{
    /// <summary>Only 0, protection, has an effect.</summary>
    public int buffType;

    private readonly List<_Sc_CharaHealthOpti> targets = [];

    public void createTargetsList()
    {
        targets.Clear();
        if (Require<_Sc_enemySpawnSteps>().RoomFight is { } room)
            targets.AddRange(room.CurrentWave.Select(enemy => enemy.Require<_Sc_CharaHealthOpti>()).Distinct());
    }

    public void callBuffs(bool activate)
    {
        if (buffType != 0)
            return;
        foreach (var ally in targets)
        {
            if (!ally.isDead && ally.Entity != Entity)
                ally.setProtected(activate);
        }
    }
}
