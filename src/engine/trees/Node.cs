namespace Korvan.Engine;

/// <summary>A node of a behaviour tree, and the base of every task. An instance stands in one place of one tree.</summary>
public abstract class Node
{
    /// <summary>Set before <see cref="OnAwake"/>.</summary>
    public BehaviourTree Tree { get; private set; } = null!;

    /// <summary>The entity that carries the tree.</summary>
    public Entity Owner => Tree.Entity;

    /// <summary>The node has started and has not ended yet.</summary>
    public bool IsRunning { get; private set; }

    public virtual ReadOnlySpan<Node> Children => [];

    /// <summary>Called once, before the tree's first evaluation: the place to fetch components.</summary>
    protected virtual void OnAwake() { }

    /// <summary>Called each time the node is entered, just before its first update.</summary>
    protected virtual void OnStart() { }

    /// <summary>One evaluation. After <see cref="NodeStatus.Running"/> it is called again on the next tick.</summary>
    protected abstract NodeStatus OnUpdate();

    /// <summary>Called when the node has finished or was aborted.</summary>
    protected virtual void OnEnd() { }

    /// <summary>Puts the task's fields back to their defaults. Only <see cref="BehaviourTree.ResetTasks"/> calls it; a restart never does.</summary>
    protected virtual void OnReset() { }

    protected static NodeStatus SuccessIf(bool condition) => condition ? NodeStatus.Success : NodeStatus.Failure;

    internal NodeStatus Tick()
    {
        // A pending restart unwinds the tick: nothing more runs, and the tree then aborts what is open.
        if (Tree.IsUnwinding)
            return NodeStatus.Running;
        if (!IsRunning)
        {
            IsRunning = true;
            OnStart();
        }
        var status = OnUpdate();
        if (status == NodeStatus.Running)
            return status;
        Abort();
        return status == NodeStatus.Success ? status : NodeStatus.Failure;
    }

    /// <summary>Ends the node and whatever still runs below it.</summary>
    internal void Abort()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        foreach (var child in Children)
            child.Abort();
        OnEnd();
    }

    /// <summary>Asked while a branch of lower priority runs: has a guard at the head of this one come true?</summary>
    internal virtual bool WantsControl() => false;

    internal void Attach(BehaviourTree tree, List<Node> all)
    {
        if (Tree is not null)
            throw new InvalidOperationException(
                $"One {GetType().Name} stands in two places of a tree; make a new one for each."
            );
        Tree = tree;
        all.Add(this);
        foreach (var child in Children)
            child.Attach(tree, all);
    }

    internal void Awake() => OnAwake();

    internal void Reset() => OnReset();
}
