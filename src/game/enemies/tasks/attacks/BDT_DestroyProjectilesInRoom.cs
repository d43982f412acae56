namespace Korvan.Game;

/// <summary>Removes every enemy shot of the room.</summary>
public sealed class BDT_DestroyProjectilesInRoom : AiAction
{
    protected override void Act() => Room.Require<_Sc_TriggerSalleEnemies>().destroyEnmProjectiles();
}
