using static Korvan.Engine.Nodes;

namespace Korvan.Tests;

/// <summary>The stock nodes, variables and guards.</summary>
public sealed class BehaviourTreeTests : IDisposable
{
    private readonly Host host = new();
    private string said = "";

    public void Dispose() => host.Dispose();

    /// <summary>A task that reports its hooks.</summary>
    private sealed class Probe(Action<string> say) : Node
    {
        protected override void OnAwake() => say("awake ");

        protected override void OnStart() => say("start ");

        protected override NodeStatus OnUpdate() => NodeStatus.Running;

        protected override void OnEnd() => say("end ");

        protected override void OnReset() => say("reset ");
    }

    private Node Say(string word) => Do(() => said += word);

    private Node NewProbe() => new Probe(word => said += word);

    private static BehaviourTree Plant(Func<TreeVariables, Node> build, bool ticksItself = false)
    {
        var entity = new Entity("planted");
        var tree = entity.Add(new BehaviourTree(build) { TicksItself = ticksItself });
        Scene.Add(entity);
        return tree;
    }

    /// <summary>What each tick said, with a bar between ticks.</summary>
    private string Ticks(BehaviourTree tree, int count = 1) =>
        string.Join(
            '|',
            Enumerable
                .Range(0, count)
                .Select(_ =>
                {
                    said = "";
                    host.Frames(1);
                    tree.Tick();
                    return said;
                })
        );

    [Fact]
    public void StockNodesChainWithinATickAndWaitAcrossTicks()
    {
        (Node Root, string Expected)[] cases =
        [
            (Sequence(Say("a"), Delay(0), Say("b"), Fail(), Say("c")), "a|b|a"),
            (Selector(Fail(Say("a")), Not(Say("b")), Succeed(Fail(Say("c"))), Say("d")), "abc|abc|abc"),
            (Sequence(Repeat(3, Say("a")), Idle()), "aaa||"),
            (Forever(Say("a")), "a|a|a"),
            (Forever(Say("a"), Delay(0), Say("b")), "a|ba|ba"),
            (Sequence(UntilFailure(Fail(Say("a"))), UntilSuccess(Fail(Say("b"))), Say("c")), "ab|b|b"),
            (Sequence(Parallel(Say("a"), Delay(0)), Say("b"), Idle()), "a|b|"),
            (Sequence(Race(Forever(Say("a")), Delay(0)), Say("b"), Idle()), "a|ab|"),
            (Selector(Parallel(NewProbe(), Fail()), Idle()), "awake start end ||"),
            (RandomSelector((0, Say("a")), (1, Say("b")), (9, Fail())), "b|b|b"),
        ];
        foreach (var (root, expected) in cases)
            Assert.Equal(expected, Ticks(Plant(_ => root), 3));
    }

    [Fact]
    public void VariablesAreSharedByNameAndSurviveARestart()
    {
        var tree = Plant(v =>
            Sequence(Add(v.Int("shots", 1), 2), Check(() => v.Int("shots").Value == 3), Say("three"))
        );
        Assert.Equal("three|", Ticks(tree, 2));
        tree.Restart();
        Assert.Equal(5, tree.Variables.Find<int>("shots")!.Value);
        Assert.Null(tree.Variables.Find<int>("Shots"));
        Assert.Throws<InvalidOperationException>(() => tree.Variables.Float("shots"));
    }

    [Fact]
    public void AGuardAbortsLowerBranchesAndThenItsOwn()
    {
        var tree = Plant(v => Selector(Selector(Guard(Is(v.Bool("stunned")), Say("stun "), Idle())), NewProbe()));
        Assert.Equal("awake start |", Ticks(tree, 2));
        tree.Variables.Bool("stunned", true);
        Assert.Equal("end stun |", Ticks(tree, 2));
        tree.Variables.Bool("stunned", false);
        Assert.Equal("start |", Ticks(tree, 2));
    }

    [Fact]
    public void AGuardWhoseBodyFailsTakesOverOnlyWhenItFlips()
    {
        var tree = Plant(v => Selector(Guard(Is(v.Bool("near")), Fail(Say("try "))), NewProbe()));
        Ticks(tree);
        tree.Variables.Bool("near", true);
        Assert.Equal("end try start ||", Ticks(tree, 3));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void StoppingFromInsideATickRunsNothingMore(bool deactivate)
    {
        void Stop(Entity owner)
        {
            if (deactivate)
                owner.Active = false;
            else
                owner.Get<BehaviourTree>()!.Restart();
        }

        var tree = Plant(_ => Parallel(NewProbe(), Sequence(Do(Stop), Say("never"))));
        Assert.Equal("awake start end ", Ticks(tree));
        tree.Entity.Active = true;
        Assert.Equal("start end ", Ticks(tree));
    }

    [Fact]
    public void WaitsAndCooldownsRunOnGameTime()
    {
        Plant(
            _ => Selector(Cooldown(1, Interrupt(Succeed(), Say("!"))), Forever(Delay(0.4f), Say("."))),
            ticksItself: true
        );
        Plant(_ => Say("only when ticked"));
        host.Seconds(1.1f);
        Assert.Equal("!..!", said);
        Time.Scale = 0;
        host.Seconds(2);
        Assert.Equal("!..!", said);
    }
}
