/*
 * Draws a child on start and keeps ticking that one while it runs; only its failure draws another,
 * and the node fails once Draw gives null.
 */
namespace Korvan.Engine;

/// <summary>Tries its children in a random order until one succeeds. A heavier child tends to come earlier.</summary>
internal sealed class RandomSelectorNode(Node[] children, float[] weights) : CompositeNode(children)
{
    private readonly float[] untried = new float[weights.Length];
    private int? current;

    protected override void OnStart()
    {
        weights.CopyTo(untried, 0);
        current = Draw();
    }

    protected override NodeStatus OnUpdate()
    {
        for (; current is int index; current = Draw())
            if (Children[index].Tick() is var status and not NodeStatus.Failure)
                return status;
        return NodeStatus.Failure;
    }

    private int? Draw()
    {
        float total = untried.Sum();
        if (total <= 0)
            return null;
        float roll = Rng.Rules.Range(0f, total);
        int drawn = 0;
        // With weights 1 and 3, a roll of 2.5 leaves 1.5 after the first child and falls below
        // zero at the second, which is drawn.
        for (int i = 0; i < untried.Length && roll >= 0; i++)
        {
            if (untried[i] <= 0)
                continue;
            drawn = i;
            roll -= untried[i];
        }
        // A zero weight marks the child as tried until OnStart copies the weights again.
        untried[drawn] = 0;
        return drawn;
    }
}
