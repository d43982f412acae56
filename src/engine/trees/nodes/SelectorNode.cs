namespace Korvan.Engine;

/// <summary>Tries its children in order until one succeeds. A guard of an earlier child may take over from the running one.</summary>
internal sealed class SelectorNode(Node[] children) : CompositeNode(children)
{
    private int current;

    protected override void OnStart() => current = 0;

    protected override NodeStatus OnUpdate()
    {
        if (FirstToWantControl(before: current) is int earlier)
        {
            Children[current].Abort();
            current = earlier;
        }
        for (; current < Children.Length; current++)
            if (Children[current].Tick() is var status and not NodeStatus.Failure)
                return status;
        return NodeStatus.Failure;
    }

    internal override bool WantsControl() => FirstToWantControl(before: Children.Length) != null;

    private int? FirstToWantControl(int before)
    {
        for (int i = 0; i < before; i++)
            if (Children[i].WantsControl())
                return i;
        return null;
    }
}
