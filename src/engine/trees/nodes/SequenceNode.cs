/*
 * Keeps its place in current between ticks, so a running child resumes without the finished ones
 * being ticked again; OnStart rewinds it.
 */
namespace Korvan.Engine;

/// <summary>Runs its children in order until one fails.</summary>
internal sealed class SequenceNode(Node[] children) : CompositeNode(children)
{
    private int current;

    protected override void OnStart() => current = 0;

    protected override NodeStatus OnUpdate()
    {
        for (; current < Children.Length; current++)
            if (Children[current].Tick() is var status and not NodeStatus.Success)
                return status;
        return NodeStatus.Success;
    }

    /// <summary>
    /// Only the first child is asked, and an empty sequence never wants control.
    /// </summary>
    internal override bool WantsControl() => Children is [var first, ..] && first.WantsControl();
}
