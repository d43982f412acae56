namespace Korvan.Game;

/// <summary>A spawner: chooses one enemy by its tile's biome and depth, takes it from the pool and readies it.</summary>
public sealed class _Sc_InstantiateEnemyPrefab : Component
{
    public List<SpawnCandidate> enemyTable = [];

    /// <summary>The table is in the order of the tile's caps, and obeys them.</summary>
    public bool isCapped = true;

    // What the enemy is told
    public bool forcePsymPickUp;
    public bool forceCT;
    public bool fixedCT;
    public bool forceXp;
    public float xpToGive;
    public _Sc_TriggerSalleEnemies? roomToOpen;
    public bool isAnObjectiveTarget;
    public bool noWallColl;
    public bool isS305;
    public bool isS306;
    public Entity? S306Target;

    /// <summary>Choose on the next frame.</summary>
    public bool canrun;
    public bool canGetData = true;
    public bool wasRepositioned;
    public Entity? prefabToSpawn;

    private _Sc_GetTileDepth? _placementData => Entity.Parent?.Parent?.Get<_Sc_GetTileDepth>();

    public void GetData()
    {
        if (!canGetData)
            return;
        canGetData = false;
        if (_placementData is not { } tile || Choose(tile) is not { } kind)
            return;
        prefabToSpawn = Pools.TakeEnemy(kind.enemyName);
        if (prefabToSpawn != null)
            Prepare(prefabToSpawn, kind.enemyName);
    }

    public void reposition(bool final)
    {
        if (prefabToSpawn != null)
            Physics.Teleport(prefabToSpawn, Position);
        wasRepositioned |= final;
    }

    protected override void OnFrame()
    {
        if (!canrun)
            return;
        canrun = false;
        GetData();
    }

    /// <summary>Draws until a kind comes up whose cap has room. A kind without a cap always has.</summary>
    private SpawnCandidate? Choose(_Sc_GetTileDepth tile)
    {
        var candidates = Enumerable.Range(0, enemyTable.Count).Where(i => !enemyTable[i].cantSpawnAnymore).ToList();
        while (candidates.Count > 0)
        {
            int drawn = Draw(candidates, tile);
            var cap = isCapped ? tile.varaintesTable.ElementAtOrDefault(drawn) : null;
            if (cap == null || cap.currentNumbre < cap.maxNumber)
            {
                cap?.currentNumbre += 1;
                return enemyTable[drawn];
            }
            candidates.Remove(drawn);
        }
        return null;
    }

    private int Draw(List<int> candidates, _Sc_GetTileDepth tile)
    {
        float enmWeight(int index) => enemyTable[index].WeightAt(tile.biome, tile.depth);

        float enemiesWeight = candidates.Sum(enmWeight);
        float randomValue = Rng.Rules.Range(0f, enemiesWeight);
        float cumulative = 0;
        foreach (int index in candidates)
        {
            cumulative += enmWeight(index);
            if (cumulative >= randomValue)
                return index;
        }
        return candidates.MaxBy(enmWeight);
    }

    private void Prepare(Entity enemy, string enemyName)
    {
        var agent = enemy.Get<PathAgent>();
        agent?.Enabled = false;
        enemy.SetParent(Entity);
        enemy.LocalPosition = Vector2.Zero;
        enemy.Active = true;

        var health = enemy.Require<_Sc_CharaHealthOpti>();
        health.isFromPool = true;
        health.wasMassGraved = false;
        health.massGraveSource = null;
        health.massGraveValues = default;
        health.desactivateFxs();

        var steps = enemy.Require<_Sc_enemySpawnSteps>();
        steps.spawnerParent = Entity;
        agent?.KeepInsideGraph = false;
        HideHealthBar(enemy[EnemyLayout.HealthBar]);
        Instruct(enemy[EnemyLayout.DeathHandler].Require<_Sc_deathType>());
        var state = enemy.Require<_Sc_EnemyState>();
        (state.isS305, state.isS306) = (isS305, isS306);
        (steps.S306Target, steps.canspawn) = (S306Target, true);
        Get<_Sc_attributeEnemyDetectionStats>()?.setColl();
        enemy.Get<_Sc_DharuMaterialManager>()?.setDefaultMaterial();
        if (!noWallColl)
            enemy[EnemyLayout.WallBlocker].Require<Collider>().Enabled = true;
        health.currentHealth = health.maxhealth = _Sc_EnemiesHealthManager.instance.getLife(enemyName, health.isBoss);
    }

    private static void HideHealthBar(Entity bar)
    {
        bar.Active = true;
        bar.Get<_Sc_enemyHealthBar>()?.enableCanvas(false);
        bar.Active = false;
    }

    private void Instruct(_Sc_deathType death)
    {
        death.getRoomItsIn();
        death.forceSpawnCT = forceCT;
        death.forceSpawnPsym = forcePsymPickUp;
        death.dropFixedCT = fixedCT;
        death.forceXp = forceXp;
        death.roomToOpen = roomToOpen;
        death.isAnObjectiveStep = isAnObjectiveTarget;
        if (forceXp)
            death.specialXpToGive = xpToGive;
    }
}
