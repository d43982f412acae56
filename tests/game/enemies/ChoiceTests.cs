namespace Korvan.Tests;

/// <summary>How enemies choose their next attack and their next spot.</summary>
public sealed class ChoiceTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ABagDealsEveryAttackOnceBeforeAnyComesAgain()
    {
        var bag = new _Sc_AttackPatternManager { actionTable = [new(4), new(5), new(6)] };
        for (int round = 0; round < 20; round++)
            Assert.Equal([4, 5, 6], new[] { bag.getAttack(), bag.getAttack(), bag.getAttack() }.Order());
    }

    [Fact]
    public void AnOverdueAttackComesFirst()
    {
        var moderator = new _Sc_AttackProbabilityModerator { mode = 1, actionTable = [new(1), new(2)] };
        Rng.Rules.Pinned = 0;
        Assert.Equal([1, 1, 1, 1, 1, 1, 2, 1], Enumerable.Range(0, 8).Select(_ => moderator.getAttack()));
    }

    [Fact]
    public void PassedOverActionsKeepTheirRunningSumAndACapForcesAChange()
    {
        var chances = new _Sc_RandomActionChances { actionTable = [new(1, 10), new(2, 10), new(3, 10)] };
        Rng.Rules.Pinned = 0;
        Assert.Equal(1, chances.getAction());
        Assert.Equal([10, 30, 40], chances.actionTable.Select(action => action.actionWeight));

        (chances.useMaxNumberOfUse, chances.maxUseTime) = (true, 1);
        Assert.Equal([1, 2, 1], Enumerable.Range(0, 3).Select(_ => chances.getAction()));
    }

    [Fact]
    public void ARandomPatrolNeverStaysWhereItIs()
    {
        var patrol = new _Sc_EnemyRandomPatrol { positionList = [new("a"), new("b"), new("c")] };
        var visits = Enumerable.Range(0, 40).Select(_ => patrol.getNextPosition(random: true, 0)).ToList();
        Assert.DoesNotContain(visits.Zip(visits.Skip(1)), step => step.First == step.Second);
        patrol.positionList = [new("only")];
        patrol.currentPosition = 0;
        Assert.Null(patrol.getNextPosition(random: true, 0));
    }

    [Theory]
    [InlineData(10, 0, NodeStatus.Success)]
    [InlineData(10, 3, NodeStatus.Failure)]
    [InlineData(7, 0, NodeStatus.Failure)]
    public void AWallCountsOnlyShortOfTheTarget(float targetX, float offset, NodeStatus expected)
    {
        Wall(new(9, 0));
        var enemy = new Entity("Enemy");
        enemy.Ensure(EnemyLayout.RayRight);
        var target = Scene.Add(new Entity("Target") { Position = new(targetX, 0) });
        Assert.Equal(
            expected,
            Tick(
                enemy,
                new BDT_RayCast
                {
                    target = target,
                    laserRange = 50,
                    myLayerMask = Masks.Walls,
                    tagToDetect = Tags.Wall,
                    offsetDistance = offset,
                }
            )
        );
    }

    [Fact]
    public void AWandererTurnsBackOnlyAsALastResortAndFailsWhenBoxedIn()
    {
        var enemy = new Entity("Enemy");
        Heading Way(float angle, int opposite)
        {
            var end = EnemyBody.AddSpoke(enemy, angle, 5);
            return new(end.Parent!, end, opposite);
        }
        var pick = new BDT_RandomMoveDirection
        {
            directionTable = [Way(0, 1), Way(180, 0)],
            laserRange = 10,
            myLayerMask = Masks.Walls,
            tagToDetect = Tags.Wall,
            canWalkback = false,
        };

        Tick(enemy, pick);
        Assert.True(pick.finalDestination.Value.X < 0);
        Wall(new(-6, 0));
        pick.Tree.Tick();
        Assert.True(pick.finalDestination.Value.X > 0);
        Wall(new(6, 0));
        pick.Tree.Tick();
        Assert.Equal(NodeStatus.Failure, pick.Tree.Status);
    }

    private static void Wall(Vector2 position)
    {
        var wall = new Entity("Wall")
        {
            Position = position,
            Tag = Tags.Wall,
            Layer = Layers.LdObject,
        };
        wall.Add(new BoxCollider { Size = new(2, 20) });
        Scene.Add(wall);
    }

    private static NodeStatus Tick(Entity owner, Node task)
    {
        var tree = owner.Add(new BehaviourTree(_ => task));
        Scene.Add(owner);
        tree.Tick();
        return tree.Status;
    }
}
