namespace Korvan.Game;

/// <summary>A simple room that closes its doors and spawns the enemies inside it when the player enters.</summary>
public sealed class _Sc_salleTrigger : Component
{
    public int playerCountMax = 1;
    public bool spawnSimultaneously;
    public float delaySpawnTime;

    public List<Entity> spawnerList = [];

    private int playerCount;
    private int spawnNumber;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.Enemy && other.Entity.Parent?.Get<_Sc_CharaHealthOpti>() is { } enemy)
            spawnerList.Add(enemy.Entity);
        if (!other.IsPlayer())
            return;
        Entity.Find(RoomLayout.MapDrawing)?.Active = true;
        if (++playerCount != playerCountMax || spawnerList.Count == 0)
            return;

        Entity[RoomLayout.DoorSet].Require<_Sc_DoorSystem>().SetDoorActive();
        if (!spawnSimultaneously)
        {
            Run(SpawnInTurn());
            return;
        }
        foreach (var listed in spawnerList)
            listed.Get<_Sc_enemySpawnSteps>()?.spawnEnnemyFX();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.IsPlayer())
            playerCount--;
    }

    private IEnumerator<Wait> SpawnInTurn()
    {
        for (; spawnNumber < spawnerList.Count; spawnNumber++)
        {
            if (spawnerList[spawnNumber].Get<_Sc_enemySpawner>() is { canSpawnFx: true } spawner)
                spawner.spawnEnnemyFX();
            yield return Wait.Seconds(delaySpawnTime);
        }
    }
}
