namespace Korvan.Game;

/// <summary>Strikes off the ways of flight that meet an obstacle. It picks none, and always fails.</summary>
public sealed class BDT_FleeObject : AiCondition
{
    public List<paths> pathsTable = [];
    public float distance;
    public LayerMask ldLayer = LayerMask.None;

    protected override bool Holds()
    {
        foreach (var path in pathsTable)
            path.possibleDirection &= !Probe.Ahead(path.origin, distance, ldLayer).IsObstacle();
        return false;
    }

    /// <summary>A way to flee, along the right axis of its origin.</summary>
    public sealed class paths(Entity origin)
    {
        public readonly Entity origin = origin;
        public bool possibleDirection = true;
    }
}
