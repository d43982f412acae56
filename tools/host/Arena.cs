namespace Korvan.Tools;

/// <summary>One real room of a running game, to try things out in. Places are from the room's centre.</summary>
public sealed class Arena
{
    private readonly Host host;

    public Arena(Host host, RoomPlan plan)
    {
        (this.host, Plan) = (host, plan);
        Room = Scene
            .AllByTag(Tags.Room)
            .Last(tile => tile.Name == plan.Name)[TileLayout.Room]
            .Require<_Sc_TriggerSalleEnemies>();
    }

    public RoomPlan Plan { get; }

    public _Sc_TriggerSalleEnemies Room { get; }

    public Sc_Cerveau Player => Sc_Cerveau.instance;

    /// <summary>Switches off the spawners that a room's content comes with, but for a boss's.</summary>
    public static void RemoveOwnEnemies(Entity content)
    {
        if (content[TileLayout.ContentRoom].Require<_Sc_TriggerSalleEnemies>().isBoss)
            return;
        foreach (var spawner in content.GetAllInChildren<_Sc_InstantiateEnemyPrefab>())
            spawner.canGetData = false;
    }

    public Vector2 At(Vector2 place) => Room.Position + place;

    /// <summary>Puts the player at a place, by default a free one near the centre, and lets the room notice.</summary>
    public void Enter(Vector2? place = null)
    {
        host.MovePlayer(At(place ?? Plan.FreeSpot));
        host.Frames(4);
    }

    /// <summary>Adds an enemy to the current wave, and runs until it has spawned or been killed. The last one's death ends the fight.</summary>
    /// <param name="kind">Its pool name.</param>
    /// <param name="offset">From the player.</param>
    /// <param name="awake">Otherwise it stands still, also when crowded, and never attacks.</param>
    public _Sc_CharaHealthOpti AddEnemy(string kind, Vector2 offset, bool awake = true)
    {
        var enemy = CallEnemy(kind, offset);
        if (!awake)
        {
            enemy.GetInChildren<BehaviourManualTick>(includeInactive: true)?.Enabled = false;
            enemy.GetInChildren<Spacing>(includeInactive: true)!.Enabled = false;
        }
        var health = enemy.Require<_Sc_CharaHealthOpti>();
        host.Until(() => enemy.Require<_Sc_enemySpawnSteps>().spawningIsDone || health.IsKilled);
        return health;
    }

    /// <summary>Adds an enemy to the current wave, and returns as its portal opens.</summary>
    public Entity CallEnemy(string kind, Vector2 offset)
    {
        var spawner = Content.Room.AddSpawner(
            Room.Entity,
            Player.Position + offset - Room.Position,
            Room.currentWave,
            kind,
            Plan.Map.Size
        );
        spawner.GetData();
        var enemy =
            spawner.prefabToSpawn ?? throw new ArgumentException($"There is no enemy named {kind}.", nameof(kind));
        var wave = Room.enemyTable[Room.currentWave];
        wave.ennemyList.Add(enemy);
        wave.enemyCount++;
        Room._sc_salleDoorTrigger.SetDoorActive();
        Room.enemyTargets.Add(enemy);
        host.Frames();

        enemy.Require<_Sc_enemySpawnSteps>().spawnEnnemyFX();
        return enemy;
    }

    /// <summary>Adds an enemy that stands still and outlasts whatever is tried on it.</summary>
    public _Sc_CharaHealthOpti AddSturdyEnemy(Vector2 offset)
    {
        var enemy = AddEnemy(Roster.Cantor, offset, awake: false);
        enemy.maxhealth = 1e4f;
        enemy.refillHealth();
        return enemy;
    }
}
