namespace Korvan.Engine;

/// <summary>
/// Walks its entity to a destination over the path grid, without turning it. With a solid <see cref="Body"/> it
/// is stopped by walls and jostled by others. Disabled, it does nothing.
/// </summary>
public sealed class PathAgent : Component
{
    private const float SecondsBetweenPlans = 0.4f;

    /// <summary>A destination that moves, or an agent that is put, this far from the plan gets a new one at once.</summary>
    private const float ReplanDistance = 2 * PathGrid.UsualCellSize;

    /// <summary>How near a corner counts as having turned it.</summary>
    private const float CornerDistance = 0.4f;

    private const float ArrivalSlack = 0.02f;

    private readonly List<Vector2> corners = new(16);
    private Body? body;
    private int nextCorner;
    private float planAge;
    private Vector2 plannedFor,
        expectedAt,
        lastPosition;
    private bool planReaches;

    /// <summary>Clear, it holds the agent where it is and keeps the destination.</summary>
    public bool CanMove { get; set; } = true;

    public float MaxSpeed { get; set; } = 10;

    /// <summary>How far from the end of its way the agent stops.</summary>
    public float EndReachedDistance { get; set; } = 0.2f;

    /// <summary>Puts the agent back on open ground when it is pushed off.</summary>
    public bool KeepInsideGraph { get; set; }

    /// <summary>A flyer crosses holes.</summary>
    public bool Flying { get; set; }

    /// <summary>Where to go; null stands still. It may be set every frame.</summary>
    public Vector2? Destination
    {
        get;
        set
        {
            if (field == value)
                return;
            bool wasAtRest = field == null || Arrived;
            field = value;
            if (wasAtRest || value is not { } point || Vector2.Distance(point, plannedFor) > ReplanDistance)
                corners.Clear();
        }
    }

    /// <summary>Whether the agent is at its destination, or as near as the ground lets it come.</summary>
    public bool Arrived =>
        Destination is { } destination
        && (
            IsNear(destination)
            || (corners.Count > 0 && !planReaches && nextCorner == corners.Count - 1 && IsNear(corners[^1]))
        );

    /// <summary>The speed and heading at which the agent is trying to move.</summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>How fast it really got on since its last move: not at all when something holds it up.</summary>
    public float Headway { get; private set; }

    /// <summary>Forgets the destination.</summary>
    public void Halt()
    {
        Destination = null;
        Velocity = Vector2.Zero;
    }

    protected override void OnEnabled()
    {
        body = Entity.Get<Body>();
        corners.Clear();
    }

    protected override void OnDisabled()
    {
        Velocity = Vector2.Zero;
        if (!Entity.ActiveInScene)
            Halt();
    }

    protected override void OnStep()
    {
        if (body != null && body.IsSolid)
            body.Move(Advance(body.SolvedPosition, Time.FixedStep));
    }

    // With no solver to interpolate it, the agent has to move every frame to look smooth.
    protected override void OnFrame()
    {
        if ((body == null || !body.IsSolid) && Time.Delta > 0)
            Entity.Position += Advance(Entity.Position, Time.Delta);
    }

    private bool IsNear(Vector2 point) =>
        Vector2.Distance(body != null ? body.SolvedPosition : Entity.Position, point)
        <= EndReachedDistance + ArrivalSlack;

    /// <summary>The move to make in so many seconds.</summary>
    private Vector2 Advance(Vector2 position, float seconds)
    {
        Headway = Vector2.Distance(position, lastPosition) / seconds;
        lastPosition = position;
        Velocity = Vector2.Zero;
        if (!CanMove)
            return Vector2.Zero;

        Vector2 target = position;
        if (Destination is { } destination && !IsNear(destination))
        {
            planAge += seconds;
            if (
                corners.Count == 0
                || (planAge >= SecondsBetweenPlans && PathGrid.Service.TakeTurn())
                || Vector2.Distance(position, expectedAt) > ReplanDistance
            )
                Plan(position, destination);
            else if (planReaches && !PathGrid.Service.Map.IsBlocked(corners[^1], destination, Flying))
                corners[^1] = destination;
            target = Follow(position, MathF.Max(MaxSpeed, 0) * seconds);
            Velocity = (target - position) / seconds;
        }
        expectedAt = KeepInsideGraph ? PathGrid.NearestOpen(target, Flying) : target;
        return expectedAt - position;
    }

    private void Plan(Vector2 position, Vector2 destination)
    {
        planReaches = PathGrid.FindPath(position, destination, corners, Flying);
        (plannedFor, planAge, nextCorner) = (destination, 0, 0);
    }

    private Vector2 Follow(Vector2 position, float stride)
    {
        while (nextCorner < corners.Count - 1 && HasTurned(position, stride))
            nextCorner++;
        Vector2 way = corners[nextCorner] - position;
        float length = way.Length();
        float wanted = nextCorner == corners.Count - 1 ? length - EndReachedDistance : length;
        return wanted <= 0 ? position : position + way * (MathF.Min(stride, wanted) / length);
    }

    /// <summary>A wide or jostled body may never stand on a corner, so being near it with the next in sight will do.</summary>
    private bool HasTurned(Vector2 position, float stride)
    {
        float distance = Vector2.Distance(position, corners[nextCorner]);
        return distance <= CornerDistance
            || (
                distance <= MathF.Max(stride, PathGrid.UsualCellSize)
                && !PathGrid.Service.Map.IsBlocked(position, corners[nextCorner + 1], Flying)
            );
    }
}
