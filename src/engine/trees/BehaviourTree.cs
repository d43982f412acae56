namespace Korvan.Engine;

/// <summary>Runs a tree of <see cref="Node"/>s for its entity. When the root ends, the next tick starts it again.</summary>
public sealed class BehaviourTree : Component
{
    private readonly List<Node> nodes = [];
    private bool isAwake;
    private bool isTicking;

    /// <summary>Builds the tree at once, so that its variables exist before any component is created.</summary>
    public BehaviourTree(Func<TreeVariables, Node> build)
    {
        Root = build(Variables);
        Root.Attach(this, nodes);
    }

    public TreeVariables Variables { get; } = new();

    public Node Root { get; }

    /// <summary>Every node, each before its children.</summary>
    public IReadOnlyList<Node> AllNodes => nodes;

    /// <summary>Tick once a frame unasked. Otherwise only <see cref="Tick"/> advances the tree.</summary>
    public bool TicksItself { get; set; }

    /// <summary>What the root gave on the last tick; inactive before the first and after a restart.</summary>
    public NodeStatus Status { get; private set; }

    internal bool IsUnwinding { get; private set; }

    internal int TickCount { get; private set; }

    /// <summary>Evaluates the tree until a node reports running or the root ends. Does nothing while disabled or inactive.</summary>
    public void Tick()
    {
        if (isTicking || !IsRunning)
            return;
        isTicking = true;
        TickCount++;
        try
        {
            AwakeOnce();
            Status = Root.Tick();
        }
        catch
        {
            // Starting over keeps one failed task from holding the tree for good.
            IsUnwinding = true;
            throw;
        }
        finally
        {
            isTicking = false;
            if (IsUnwinding)
                Restart();
        }
    }

    /// <summary>
    /// Aborts what is running, so that the next tick begins at the root. Variables and the tasks' own fields are kept.
    /// Called from one of the tree's tasks, it lets that task return and runs no other.
    /// </summary>
    public void Restart()
    {
        IsUnwinding = isTicking;
        if (isTicking)
            return;
        Status = NodeStatus.Inactive;
        Root.Abort();
    }

    /// <summary>Restarts, and has every task put its fields back to their defaults, authored values included.</summary>
    public void ResetTasks()
    {
        Restart();
        foreach (var node in nodes)
            node.Reset();
    }

    protected override void OnFrame()
    {
        if (TicksItself)
            Tick();
    }

    protected override void OnDisabled() => Restart();

    private void AwakeOnce()
    {
        if (isAwake)
            return;
        isAwake = true;
        foreach (var node in nodes)
            node.Awake();
    }
}
