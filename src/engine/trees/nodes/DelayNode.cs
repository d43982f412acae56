namespace Korvan.Engine;

/// <summary>Waits for game time drawn from a range, and never ends in the tick in which it began.</summary>
internal sealed class DelayNode(Shared<float> least, Shared<float> most) : Node
{
    private float remaining;
    private int startedOnTick;

    protected override void OnStart()
    {
        remaining = least == most ? least.Value : Rng.Rules.Range(least.Value, most.Value);
        startedOnTick = Tree.TickCount;
    }

    protected override NodeStatus OnUpdate()
    {
        if (Tree.TickCount == startedOnTick)
            return NodeStatus.Running;
        remaining -= Time.Delta;
        return remaining <= 0 ? NodeStatus.Success : NodeStatus.Running;
    }
}
