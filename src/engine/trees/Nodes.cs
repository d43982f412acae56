namespace Korvan.Engine;

/// <summary>The stock nodes, for declaring trees under <c>using static</c>. Where several nodes are given as a body, they run as a sequence.</summary>
public static partial class Nodes
{
    /// <summary>Runs the children in order; fails at the first that fails.</summary>
    public static Node Sequence(params Node[] children) => new SequenceNode(children);

    /// <summary>Tries the children in order of priority; succeeds at the first that succeeds.</summary>
    public static Node Selector(params Node[] children) => new SelectorNode(children);

    /// <summary>Tries the children in a random order; succeeds at the first that succeeds.</summary>
    public static Node RandomSelector(params Node[] children) =>
        new RandomSelectorNode(children, [.. children.Select(_ => 1f)]);

    public static Node RandomSelector(params (float Weight, Node Node)[] children) =>
        new RandomSelectorNode([.. children.Select(child => child.Node)], [.. children.Select(child => child.Weight)]);

    /// <summary>Runs the children side by side until all have succeeded; one failure aborts the rest.</summary>
    public static Node Parallel(params Node[] children) => new ParallelNode(children, firstEndsAll: false);

    /// <summary>Runs the children side by side; the first to end gives the result and aborts the rest.</summary>
    public static Node Race(params Node[] children) => new ParallelNode(children, firstEndsAll: true);

    /// <summary>Runs the body that many times; fails if it fails.</summary>
    public static Node Repeat(Shared<int> times, params Node[] body) => new RepeatNode(times, Body(body));

    /// <summary>Runs the body again whatever its result, beginning at most one round a tick.</summary>
    public static Node Forever(params Node[] body) => new LoopNode(until: null, Body(body));

    public static Node UntilSuccess(params Node[] body) => new LoopNode(NodeStatus.Success, Body(body));

    /// <summary>Runs the body until it fails, and then succeeds.</summary>
    public static Node UntilFailure(params Node[] body) => new LoopNode(NodeStatus.Failure, Body(body));

    public static Node Not(Node child) => new ResultNode(NodeStatus.Failure, NodeStatus.Success, child);

    public static Node Succeed(params Node[] body) =>
        new ResultNode(NodeStatus.Success, NodeStatus.Success, Body(body));

    public static Node Fail(params Node[] body) => new ResultNode(NodeStatus.Failure, NodeStatus.Failure, Body(body));

    /// <summary>Runs the body only while the condition holds, and takes over from a selector's later branches when it comes true.</summary>
    public static Node Guard(Node condition, params Node[] body) =>
        new GuardNode(condition, Body(body), abortsSelf: true, abortsLower: true);

    /// <summary>A guard that aborts only its own body.</summary>
    public static Node While(Node condition, params Node[] body) =>
        new GuardNode(condition, Body(body), abortsSelf: true, abortsLower: false);

    /// <summary>A guard that takes over from later branches, and then runs its body to the end.</summary>
    public static Node Interrupt(Node condition, params Node[] body) =>
        new GuardNode(condition, Body(body), abortsSelf: false, abortsLower: true);

    /// <summary>Fails for that much game time after the body has succeeded or was aborted.</summary>
    public static Node Cooldown(Shared<float> seconds, params Node[] body) => new CooldownNode(seconds, Body(body));

    /// <summary>Waits for game time, and at least until the next tick.</summary>
    public static Node Delay(Shared<float> seconds) => new DelayNode(seconds, seconds);

    public static Node Delay(Shared<float> least, Shared<float> most) => new DelayNode(least, most);

    /// <summary>Runs until it is aborted.</summary>
    public static Node Idle() => new FunctionNode(_ => NodeStatus.Running);

    /// <summary>Calls a function and succeeds.</summary>
    public static Node Do(Action action) => Do(_ => action());

    /// <summary>Calls a function with the tree's owner and succeeds.</summary>
    public static Node Do(Action<Entity> action) =>
        new FunctionNode(owner =>
        {
            action(owner);
            return NodeStatus.Success;
        });

    public static Node Check(Func<bool> condition) => Check(_ => condition());

    public static Node Check(Func<Entity, bool> condition) =>
        new FunctionNode(owner => condition(owner) ? NodeStatus.Success : NodeStatus.Failure);

    private static Node Body(Node[] nodes) => nodes is [var only] ? only : Sequence(nodes);
}
