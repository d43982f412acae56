namespace Korvan.Engine;

/// <summary>Runs its body if a condition holds, and keeps checking the condition so as to abort a branch when it flips.</summary>
internal sealed class GuardNode(Node condition, Node body, bool abortsSelf, bool abortsLower)
    : CompositeNode([condition, body])
{
    private int checkedOnTick;
    private bool holds;

    /// <summary>The body failed with the condition true. Taking over again before it flips would starve the branches below.</summary>
    private bool isSpent;

    private Node Condition => Children[0];
    private Node Body => Children[1];

    protected override NodeStatus OnUpdate()
    {
        bool mustCheck = abortsSelf || !Body.IsRunning;
        bool wasJustChecked = checkedOnTick == Tree.TickCount;
        checkedOnTick = 0;
        if (mustCheck && !(wasJustChecked ? holds : Check()))
            return NodeStatus.Failure;
        var status = Body.Tick();
        isSpent = status == NodeStatus.Failure;
        return status;
    }

    internal override bool WantsControl()
    {
        if (!abortsLower)
            return false;
        // Conditions may act or draw at random, so the entry that follows reuses this answer.
        checkedOnTick = Tree.TickCount;
        return Check() && !isSpent;
    }

    private bool Check()
    {
        holds = Condition.Tick() == NodeStatus.Success;
        Condition.Abort();
        isSpent &= holds;
        return holds;
    }
}
