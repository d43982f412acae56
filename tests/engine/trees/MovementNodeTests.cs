using static Korvan.Engine.Nodes;

namespace Korvan.Tests;

/// <summary>The nodes that walk and dash.</summary>
public sealed class MovementNodeTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    private static Entity Walker(Func<TreeVariables, Node> build)
    {
        var walker = new Entity("walker");
        walker.Add(new Body { Damping = 10 });
        walker.Add(new CircleCollider { Radius = 1 });
        walker.Add(new PathAgent());
        walker.Add(new BehaviourTree(build) { TicksItself = true });
        Scene.Add(walker);
        return walker;
    }

    [Fact]
    public void AWalkStopsShortOfItsTargetAndAnAbortHaltsIt()
    {
        var target = new Entity("target") { Position = new(20, 0) };
        Scene.Add(target);
        var walker = Walker(v => Selector(Guard(Is(v.Bool("stunned")), Idle()), MoveTo(target, 10, within: 5)));
        var variables = walker.Get<BehaviourTree>()!.Variables;
        host.Seconds(1);
        variables.Bool("stunned", true);
        host.Seconds(1);
        Assert.InRange(walker.Position.X, 9, 11);
        variables.Bool("stunned", false);
        host.Seconds(2);
        Assert.Equal(15, walker.Position.X, tolerance: 0.2);
    }

    [Theory]
    [InlineData(100, 30)]
    [InlineData(20, 18)]
    public void ADashEndsAtItsPointOrGivesUpAtAWall(float wallAt, float endsAt)
    {
        host.Spawn(new BoxCollider { Size = new(2, 40) }, new Vector2(wallAt, 0));
        bool ended = false;
        var walker = Walker(_ =>
            Sequence(Dash(new Vector2(30, 0), 100, timeout: 0.4f), Do(() => ended = true), Idle())
        );
        host.Seconds(1);
        Assert.True(ended);
        Assert.Equal(endsAt, walker.Position.X, tolerance: 0.6);
    }
}
