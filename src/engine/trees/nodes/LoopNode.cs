namespace Korvan.Engine;

/// <summary>Runs its child again and again, and succeeds once the child gives the awaited result, if there is one.</summary>
internal sealed class LoopNode(NodeStatus? until, Node child) : DecoratorNode(child)
{
    protected override NodeStatus OnUpdate()
    {
        bool wasRunning = Child.IsRunning;
        var status = Child.Tick();
        // At most one round begins in a tick, or a child that never waits would hang the game.
        if (wasRunning && status != NodeStatus.Running && status != until)
            status = Child.Tick();
        return status == until ? NodeStatus.Success : NodeStatus.Running;
    }
}
