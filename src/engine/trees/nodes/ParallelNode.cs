namespace Korvan.Engine;

/// <summary>Runs all its children side by side, until all have succeeded or one fails, or else until the first ends.</summary>
internal sealed class ParallelNode(Node[] children, bool firstEndsAll) : CompositeNode(children)
{
    private bool isFirstTick;

    protected override void OnStart() => isFirstTick = true;

    protected override NodeStatus OnUpdate()
    {
        bool anyRunning = false;
        foreach (var child in Children)
        {
            if (!isFirstTick && !child.IsRunning)
                continue;
            var status = child.Tick();
            if (status == NodeStatus.Running)
                anyRunning = true;
            else if (firstEndsAll || status == NodeStatus.Failure)
                return status;
        }
        isFirstTick = false;
        return anyRunning ? NodeStatus.Running : NodeStatus.Success;
    }
}
