namespace Korvan.Engine;

/// <summary>Reports its child's success and failure as other results.</summary>
internal sealed class ResultNode(NodeStatus onSuccess, NodeStatus onFailure, Node child) : DecoratorNode(child)
{
    protected override NodeStatus OnUpdate() =>
        Child.Tick() switch
        {
            NodeStatus.Success => onSuccess,
            NodeStatus.Failure => onFailure,
            _ => NodeStatus.Running,
        };

    internal override bool WantsControl() => false;
}
