namespace Korvan.Game;

/// <summary>A room's controller: it files the room's enemies into waves, and runs the fight behind closed doors.</summary>
public sealed partial class _Sc_TriggerSalleEnemies : Component
{
    // The values of salleState
    public const int Unvisited = 0;
    public const int Entered = 1;
    public const int Cleared = 2;

    private const float RecheckSeconds = 0.3f;

    // What kind of room it is
    public bool isStart;
    public bool isShop;
    public bool isTreasure;
    public bool isBoss;
    public bool isMiniBoss;

    /// <summary>A tutorial room, whose fight something else starts.</summary>
    public bool isOnBoarding;

    /// <summary>A room that waits for its fight keeps its doors shut meanwhile.</summary>
    public bool forceCloseDoor;
    public bool canStartTime = true;
    public int numberOfWaves = 5;
    public Entity? cheatTeleporter;

    // How it stands
    public int salleState;
    public bool playerIsHere;
    public bool hasBeenlaunched;
    public bool fightIsOver;
    public int currentWave;
    public int ennemiesCount;
    public Vector2 lastEnmPos;
    public readonly List<Waves> enemyTable = [];

    /// <summary>The enemies of the fight that have spawned and are still there.</summary>
    public readonly List<Entity> enemyTargets = [];

    /// <summary>Enemies of the room that are in no wave, such as a boss's clones.</summary>
    public readonly List<Entity> exteriorEnemies = [];
    public readonly List<Entity> spawners = [];

    private int playerCount;
    private int playerCountMax;

    private readonly List<Entity> trapList = [];
    private bool triggersAreOn = true;

    /// <summary>Every enemy of the current wave, spawned or not, alive or not.</summary>
    public List<Entity> CurrentWave => currentWave < enemyTable.Count ? enemyTable[currentWave].ennemyList : [];

    public BoxCollider? collSalle { get; private set; }

    public PolygonCollider? polyColl { get; private set; }

    public _Sc_DoorSystem _sc_salleDoorTrigger => _triggerEnfant.Require<_Sc_DoorSystem>();

    public _Sc_MiniMapIconDisplay? _sc_minimapIconDisplay => _triggerEnfant.Get<_Sc_MiniMapIconDisplay>();

    public _Sc_TrapActivationSystem? _trapSystem { get; private set; }

    /// <summary>Whether it is a secret room whose wall still stands.</summary>
    public bool IsWalledUp => Entity.Parent![TileLayout.Culling].Get<_Sc_CullingRoom>() is { isSecret: true };

    private Entity _triggerEnfant => Entity[RoomLayout.DoorSet];

    /// <summary>Builds the empty wave table, before any enemy files itself.</summary>
    public void ManualStart()
    {
        exteriorEnemies.Clear();
        _trapSystem = Entity.Find(RoomLayout.Traps)?.Get<_Sc_TrapActivationSystem>();
        enemyTable.Clear();
        for (int id = 0; id < numberOfWaves; id++)
            enemyTable.Add(new Waves(id));
        playerCountMax = _Sc_camera.instance.parentFollowTarget.Count;
        if (isBoss && !isMiniBoss && CheatGeneral.Exists)
            CheatGeneral.instance.SetBossRoom(cheatTeleporter);
        if (isShop && CheatGeneral.Exists)
            CheatGeneral.instance.SetShopRoom(cheatTeleporter);
        fightIsOver |= isStart;
    }

    /// <summary>Switches the trigger off and on, so that everything inside enters anew and files itself.</summary>
    public IEnumerator<Wait> recheckEnemeiesInColl()
    {
        if (((Collider?)polyColl ?? collSalle) is not { } trigger)
            yield break;
        trigger.Enabled = false;
        yield return Wait.Seconds(RecheckSeconds);
        trigger.Enabled = true;
    }

    public void clipCollision() => Run(recheckEnemeiesInColl());

    public void addExteriorEnm(Entity newEnm, bool add)
    {
        if (add)
            exteriorEnemies.Add(newEnm);
        else
            exteriorEnemies.Remove(newEnm);
    }

    protected override void OnCreated()
    {
        (collSalle, polyColl) = (Get<BoxCollider>(), Get<PolygonCollider>());
        safetyCollider =
            polyColl is { Enabled: true } ? polyColl
            : collSalle is { Enabled: true } ? collSalle
            : null;
        foreach (var child in Entity.Children)
            if (child.Get<_Sc_InstantiateEnemyPrefab>() != null)
                spawners.Add(child);
    }

    protected override void OnFrame()
    {
        if (isBoss && canRun)
            timeBoss += Time.Delta;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        var entity = other.Entity;
        if (entity.Tag == Tags.OutofBoundSafety)
            AddOnce(safetyList, entity.Parent!);
        if (entity.Layer == Layers.EnnemyWallBlocker)
            NoticeEnemy(entity.Parent);
        else if (entity.Tag == Tags.Trap)
            AddOnce(trapList, entity.Parent!);
        else if (other.IsPlayer())
            NoticePlayer(entity.Root.Get<Sc_Cerveau>());
    }

    private static void AddOnce(List<Entity> list, Entity entity)
    {
        if (!list.Contains(entity))
            list.Add(entity);
    }

    private void SwitchTriggers(bool on)
    {
        triggersAreOn = on;
        collSalle?.Enabled = on;
        polyColl?.Enabled = on;
    }

    private void NoticeEnemy(Entity? enemy)
    {
        if (enemy?.Get<_Sc_CharaHealthOpti>() is not { isObject: false, isMinion: false })
            return;
        if (safeCheck)
            AddOnce(safetyList, enemy);
        else if (!isStart)
            FileIntoWave(enemy);
    }

    private void FileIntoWave(Entity enemy)
    {
        if (enemy.Get<_Sc_enemySpawnSteps>() is not { spawnerParent: { } spawner } steps || !spawners.Contains(spawner))
            return;
        if (!steps.canspawn)
        {
            if (App.IsDeveloper)
                Log.Info($"{enemy.Name} cannot spawn, so the waves of {Entity.Name} go without it.");
            return;
        }
        int? waveNumber = spawner.Get<_Sc_WaveIdentifier>()?.waveNumber;
        if (enemyTable.Find(wave => wave.ID == waveNumber) is not { } wave || wave.ennemyList.Contains(enemy))
            return;
        wave.ennemyList.Add(enemy);
        wave.enemyCount++;
    }
}
