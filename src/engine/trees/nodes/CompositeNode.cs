namespace Korvan.Engine;

/// <summary>A node that runs several children.</summary>
abstract class CompositeNode(Node[] children) : Node
{
    public sealed override ReadOnlySpan<Node> Children => children;
}
