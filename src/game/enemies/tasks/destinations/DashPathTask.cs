namespace Korvan.Game;

/// <summary>A task that picks a free dash path from whose end the target can be seen.</summary>
public abstract class DashPathTask : AiCondition
{
    public List<paths> pathsTable = [];
    public float distance;

    /// <summary>The length of the look towards the target.</summary>
    public float distance2 = 100;
    public LayerMask ldLayer = LayerMask.None;
    public Shared<Entity?> target = new();

    /// <summary>Is turned along the dash.</summary>
    public Shared<Entity?> dustSpawnPoint = new();
    public Shared<Vector2> finaldestination = Vector2.Zero;
    public Shared<bool> goesRight = new();

    private readonly List<Entity> possibleDestinations = [];

    protected override bool Holds()
    {
        possibleDestinations.Clear();
        foreach (var path in pathsTable)
        {
            if (!Blocks(Probe.Ahead(path.origin, distance, ldLayer)) && !HidesTarget(path.destination.Position))
                possibleDestinations.Add(path.destination);
        }
        if (possibleDestinations.Count == 0)
            return false;
        finaldestination.Value = Rng.Rules.Pick(possibleDestinations).Position;
        var way = finaldestination.Value - Owner.Position;
        goesRight.Value = way.X > 0;
        if (dustSpawnPoint.Value != null)
            dustSpawnPoint.Value.Angle = way.Angle();
        return true;
    }

    protected abstract bool Blocks(RayHit hit);

    protected virtual bool HidesTarget(Vector2 end)
    {
        if (target.Value == null)
            return false;
        var hit = Physics.Ray(end, target.Value.Position - end, distance2, ldLayer);
        return hit.IsObstacle() && Owner.DistanceTo(target.Value) > Vector2.Distance(Owner.Position, hit.Point);
    }

    /// <summary>A way to dash: along the right axis of its origin, to its destination.</summary>
    public sealed record paths(Entity origin, Entity destination);
}
