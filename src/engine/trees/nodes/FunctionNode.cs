namespace Korvan.Engine;

/// <summary>A task that is just a function of the tree's owner.</summary>
internal sealed class FunctionNode(Func<Entity, NodeStatus> update) : Node
{
    protected override NodeStatus OnUpdate() => update(Owner);
}
