namespace Korvan.Engine;

/// <summary>A node that runs several children.</summary>
internal abstract class CompositeNode(Node[] children) : Node
{
    public sealed override ReadOnlySpan<Node> Children => children;
}
