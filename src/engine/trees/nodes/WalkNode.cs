namespace Korvan.Engine;

/// <summary>Steers the owner's agent to a goal that may move, and halts it when it ends. Fails when the goal is gone.</summary>
internal sealed class WalkNode(Func<Vector2?> goal, Shared<float> speed, Shared<float>? within, bool endsOnArrival)
    : Node
{
    private PathAgent agent = null!;
    private float usualReach;

    protected override void OnAwake() => agent = Tree.Require<PathAgent>();

    protected override void OnStart() => usualReach = agent.EndReachedDistance;

    protected override NodeStatus OnUpdate()
    {
        if (goal() is not { } destination)
            return NodeStatus.Failure;
        agent.MaxSpeed = speed.Value;
        agent.EndReachedDistance = within?.Value ?? agent.EndReachedDistance;
        agent.Destination = destination;
        return endsOnArrival && agent.Arrived ? NodeStatus.Success : NodeStatus.Running;
    }

    protected override void OnEnd()
    {
        agent.Halt();
        if (within != null)
            agent.EndReachedDistance = usualReach;
    }
}
