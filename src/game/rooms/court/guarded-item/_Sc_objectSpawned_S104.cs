namespace Korvan.Game;

/// <summary>An entry of the spawner whose item starts a fight.</summary>
public sealed class _Sc_objectSpawned_S104 : ItemEntry
{
    public void setSpawnedObj(_Sc_TriggerSalleEnemies fight)
    {
        Settle(still: true);
        Item?.getTriggerSalleEnemiesS104(fight);
    }
}
