namespace Korvan.Game;

/// <summary>Has the biome's dungeon generated, starts the run once it is whole, and fits the path grid to it.</summary>
public sealed class _Sc_setDungeonBounds : Singleton<_Sc_setDungeonBounds>
{
    private static readonly Vector2[] m_Bounds = [new(530, 530), new(-530, 530), new(530, -530), new(-530, -530)];
    private static readonly Vector2 LastBiomeCentre = new(0, 530);

    /// <summary>The addresses of the flows.</summary>
    public string m_FlowTutorial = "";
    public string[] m_FlowBiome = [];
    public DungeonGenerator m_Dungeon = null!;

    private bool awaitsContent;

    public Vector2 m_Center { get; private set; }

    public void callADungeon()
    {
        if (SceneLoader.TutorialIsDue)
        {
            _Sc_roundManager.currentBiome = 0;
            m_Center = m_Bounds[0];
            LoadDungeon(m_FlowTutorial);
            return;
        }
        int biome = _Sc_roundManager.currentBiome;
        m_Center = biome == _Sc_roundManager.LastBiome ? LastBiomeCentre : Rng.Rules.Pick(m_Bounds);
        LoadDungeon(m_FlowBiome[biome]);
    }

    public void LoadDungeon(string address)
    {
        awaitsContent = false;
        Resources.LoadLater<DungeonFlow>(address, DungeonLoaded);
    }

    /// <summary>Asks for the run's start, once for each dungeon, when none of its tiles waits for its content.</summary>
    public void StartRunIfLoaded()
    {
        if (!awaitsContent || _Sc_GetTileDepth.Tiles.Count > 0 || !_Sc_roundManager.Exists)
            return;
        awaitsContent = false;
        _Sc_roundManager.instance.delayManualStart();
    }

    public void Scan(Action callback)
    {
        if (m_Dungeon.Layout is { Bounds: var bounds })
        {
            const float cell = PathGrid.UsualCellSize;
            PathGrid.Resize(bounds.Centre, (int)(bounds.Width / cell), (int)(bounds.Height / cell));
            PathGrid.Scan();
        }
        callback();
    }

    protected override void OnInstanceCreated()
    {
        m_Dungeon.Completed += OnGenerated;
        m_Dungeon.Failed += callADungeon;
    }

    protected override void OnStart() => _Sc_RewardRoom.instance.LoadRewardRoom(callADungeon);

    private void DungeonLoaded(DungeonFlow? flow)
    {
        if (flow == null || IsDestroyed)
            return;
        m_Dungeon.LimitsCentre = m_Center;
        m_Dungeon.AllowRepeats = _Sc_roundManager.currentBiome == _Sc_roundManager.LastBiome;
        m_Dungeon.Flow = flow;
        m_Dungeon.Generate();
    }

    private void OnGenerated()
    {
        _Sc_roundManager.instance.mustCreateTutoBiome = false;
        awaitsContent = true;
        StartRunIfLoaded();
        GameEvents.OnDungeonGenerated?.Invoke();
    }
}
