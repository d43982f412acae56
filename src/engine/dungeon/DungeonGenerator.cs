namespace Korvan.Engine;

/// <summary>
/// Builds a dungeon from a flow. It plans one attempt a frame, and then makes all tiles and doors in the frame in which
/// it completes: a failed attempt leaves nothing behind, and no load that a tile starts can finish early.
/// </summary>
public sealed class DungeonGenerator : Component
{
    private const float DefaultLimitsSize = 1200;

    private readonly List<Entity> built = [];

    public event Action? Completed;

    /// <summary>Raised when no attempt fitted. A handler may generate again.</summary>
    public event Action? Failed;

    public DungeonFlow? Flow { get; set; }

    /// <summary>The parent of the tiles and, after them, the doors; the generator's own object if unset.</summary>
    public Entity? Root { get; set; }

    /// <summary>The centre of the area that no tile may leave. The start tile stands at the origin wherever this is.</summary>
    public Vector2 LimitsCentre { get; set; }
    public Vector2 LimitsSize { get; set; } = new(DefaultLimitsSize);
    public bool AllowRepeats { get; set; }
    public int MaxAttempts { get; set; } = 20;
    public GenerationStatus Status { get; private set; }

    /// <summary>The finished dungeon, with its bounds.</summary>
    public DungeonLayout? Layout { get; private set; }

    /// <summary>Replaces the last dungeon. The end is always reported on a later frame.</summary>
    public void Generate()
    {
        DungeonFlow flow = Flow ?? throw new InvalidOperationException("The dungeon generator has no flow.");
        Clear();
        Status = GenerationStatus.Generating;
        Run(Generating(flow));
    }

    /// <summary>Ends any generation under way and destroys what was built.</summary>
    public void Clear()
    {
        StopAll();
        foreach (Entity entity in built.Where(entity => entity != null))
            entity.Destroy();
        built.Clear();
        Layout = null;
        Status = GenerationStatus.NotStarted;
    }

    private IEnumerator<Wait> Generating(DungeonFlow flow)
    {
        var limits = Rect.Around(LimitsCentre, LimitsSize);
        for (int attempt = 0; attempt < MaxAttempts; attempt++)
        {
            yield return Wait.Frame;
            if (DungeonLayout.TryPlan(flow, limits, AllowRepeats, Rng.Rules.Range(0, int.MaxValue)) is not { } layout)
                continue;

            Layout = layout;
            Build(flow, layout);
            Status = GenerationStatus.Complete;
            Completed?.Invoke();
            yield break;
        }

        Log.Warning($"No dungeon fitted its limits in {MaxAttempts} attempts.");
        Status = GenerationStatus.Failed;
        Failed?.Invoke();
    }

    private void Build(DungeonFlow flow, DungeonLayout layout)
    {
        foreach (PlacedTile tile in layout.Tiles)
        {
            Entity room = tile.Kind.Build(tile);
            room.Add(new DungeonTile { Placement = tile });
            Attach(room, tile.Position);
        }

        foreach (Connection connection in layout.Connections)
            if ((connection.To.Step.Door ?? flow.Door) is { } door)
                Attach(door(connection), connection.Centre);
    }

    private void Attach(Entity entity, Vector2 position)
    {
        entity.Position = position;
        entity.SetParent(Root == null ? Entity : Root);
        built.Add(entity);
    }
}
