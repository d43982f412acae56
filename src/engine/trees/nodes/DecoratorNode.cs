namespace Korvan.Engine;

/// <summary>A node that runs one child and changes when it runs or what it reports.</summary>
internal abstract class DecoratorNode(Node child) : CompositeNode([child])
{
    protected Node Child => Children[0];

    internal override bool WantsControl() => Child.WantsControl();
}
