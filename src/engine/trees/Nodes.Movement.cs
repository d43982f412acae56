namespace Korvan.Engine;

public static partial class Nodes
{
    private const float UsualDashReach = 0.5f;
    private const float UsualDashTimeout = 2;

    /// <summary>Walks to a point by the owner's agent. Without <paramref name="within"/>, the agent's own reach holds.</summary>
    public static Node MoveTo(Shared<Vector2> point, Shared<float> speed, Shared<float>? within = null) =>
        new WalkNode(() => point.Value, speed, within, endsOnArrival: true);

    /// <summary>Walks to an entity, which may move; fails if it is gone.</summary>
    public static Node MoveTo(Shared<Entity?> target, Shared<float> speed, Shared<float>? within = null) =>
        new WalkNode(PlaceOf(target), speed, within, endsOnArrival: true);

    /// <summary>Keeps walking after an entity until aborted; fails if it is gone.</summary>
    public static Node Follow(Shared<Entity?> target, Shared<float> speed, Shared<float>? within = null) =>
        new WalkNode(PlaceOf(target), speed, within, endsOnArrival: false);

    /// <summary>Moves straight at a point. Succeeds on arrival or when the time is up, as it will be against a wall.</summary>
    public static Node Dash(
        Shared<Vector2> point,
        Shared<float> speed,
        Shared<float>? within = null,
        Shared<float>? timeout = null
    ) => Race(new DashNode(point, speed, within ?? UsualDashReach), Delay(timeout ?? UsualDashTimeout));

    /// <summary>Makes the owner's agent forget its destination.</summary>
    public static Node Stop() => Do(owner => owner.Get<PathAgent>()?.Halt());

    private static Func<Vector2?> PlaceOf(Shared<Entity?> target) =>
        () => target.Value == null ? null : target.Value.Position;
}
