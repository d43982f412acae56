namespace Korvan.Game;

/// <summary>Asks the room to play the entrance of a boss.</summary>
public sealed class _Sc_SetSarcophage : AiAction
{
    public int bossId;

    protected override void Act() => Room.Require<_Sc_TriggerSalleEnemies>().launchBossSpawner(bossId);
}
