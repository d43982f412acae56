namespace Korvan.Engine;

/// <summary>Runs its child a number of times, and fails as soon as the child does.</summary>
internal sealed class RepeatNode(Shared<int> times, Node child) : DecoratorNode(child)
{
    private int done;

    protected override void OnStart() => done = 0;

    protected override NodeStatus OnUpdate()
    {
        for (; done < times.Value; done++)
            if (Child.Tick() is var status and not NodeStatus.Success)
                return status;
        return NodeStatus.Success;
    }
}
