namespace Korvan.Game;

/// <summary>Picks one of Vored's dash paths that stays in his pen and keeps the target in view. Fails without one.</summary>
public sealed class BDT_VoredDash : AiTask
{
    public List<paths> pathsTable = [];

    /// <summary>How far along a path the pen must be clear.</summary>
    public float distance;

    /// <summary>How far the view from a path's end is checked.</summary>
    public float distance2 = 100;
    public LayerMask ldLayer;
    public Shared<Entity?> target = new();
    public Shared<Entity?> dustSpawnPoint = new();
    public Shared<Vector2> finaldestination = new();
    public Shared<bool> goesRight = new();
    private readonly List<Entity> possibleDestinations = [];

    protected override NodeStatus OnUpdate()
    {
        possibleDestinations.Clear();
        foreach (var path in pathsTable)
        {
            if (
                !Probe.Ahead(path.origin, distance, ldLayer).HasTag(Tags.VoredPrison)
                && SeesTarget(path.destination.Position)
            )
                possibleDestinations.Add(path.destination);
        }
        if (possibleDestinations.Count == 0)
            return NodeStatus.Failure;

        var end = possibleDestinations[Rng.Rules.Range(0, possibleDestinations.Count)].Position;
        finaldestination.Value = end;
        goesRight.Value = end.X > Owner.Position.X;
        if (dustSpawnPoint.Value is { } dust)
            dust.Angle = (end - Owner.Position).Angle();
        return NodeStatus.Success;
    }

    private bool SeesTarget(Vector2 from)
    {
        if (target.Value == null)
            return true;
        var hit = Physics.Ray(from, (target.Value.Position - from).Normalized(), distance2, ldLayer);
        return !hit.IsObstacle() || Owner.DistanceTo(target.Value) <= Vector2.Distance(Owner.Position, hit.Point);
    }

    /// <summary>A way to dash: along the right axis of its origin, to its destination.</summary>
    public sealed record paths(Entity origin, Entity destination);
}
