namespace Korvan.Game;

/// <summary>Picks a free dash path from whose end the target can be seen.</summary>
public sealed class BDT_EliteSoldierDash : AiCondition
{
    public List<Heading> pathsTable = [];
    public float distance;

    /// <summary>The length of the look towards the target.</summary>
    public float distance2 = 100;
    public bool doSecondCheck = true;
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
            if (
                !Probe.Ahead(path.spawnPoint, distance, ldLayer).IsObstacle()
                && !(doSecondCheck && HidesTarget(path.destination.Position))
            )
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

    private bool HidesTarget(Vector2 end)
    {
        if (target.Value == null)
            return false;
        var hit = Physics.Ray(end, target.Value.Position - end, distance2, ldLayer);
        return hit.IsObstacle() && Owner.DistanceTo(target.Value) > Vector2.Distance(Owner.Position, hit.Point);
    }
}
