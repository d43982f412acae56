/*
 * Sends PathAgents through one fixed room and checks where they go, when they arrive and what
 * stops them. The constructor places the colliders and then scans them into the static PathGrid,
 * which the agents and the direct ray queries both depend on. The expected places and time limits
 * are worked out from the room's coordinates, so moving a wall means redoing them.
 */
namespace Korvan.Tests;

/// <summary>A wall with a gap at its top, a hole with a gap at its bottom, and a sealed closet in a corner.</summary>
public sealed class PathTests : PhysicsFixture
{
    private const int WallLayer = 8,
        HoleLayer = 9,
        FlyerLayer = 10;

    private static readonly Vector2 Start = new(-30, -10),
        Goal = new(30, 10),
        Closet = new(35, -20);

    /// <summary>
    /// Field initialisers run before the base constructor has made Host, so the collider is only
    /// created here and joins the scene in the constructor body.
    /// </summary>
    private readonly Collider hole = Box(10, 40);

    public PathTests()
    {
        Put(
            "border",
            0,
            0,
            new EdgeCollider { Points = [new(-40, -25), new(40, -25), new(40, 25), new(-40, 25), new(-40, -25)] }
        ).Layer = WallLayer;
        // Cuts off the corner from x = 31 and below y = -16, so Closet lies 4 units from both of
        // these edges.
        Put("closet", 0, 0, new EdgeCollider { Points = [new(31, -25), new(31, -16), new(40, -16)] }).Layer = WallLayer;
        // Covers y from -25 to 15 and leaves 10 units open at the top; the hole covers -15 to 25
        // and leaves 10 open at the bottom.
        Put("wall", -15, -5, Box(5, 40)).Layer = WallLayer;
        Put("hole", 10, 5, hole).Layer = HoleLayer;
        // Keeps the solver from stopping a flyer's collider at the hole, whatever path the grid
        // gives.
        Physics.SetLayersMeet(FlyerLayer, HoleLayer, false);
        (PathGrid.Walls, PathGrid.Holes) = (LayerMask.Of(WallLayer), LayerMask.Of(HoleLayer));
        PathGrid.Resize(Vector2.Zero, 480, 480);
        // Comes last, because the scan needs the colliders and both masks in place.
        PathGrid.Scan();
    }

    [Theory]
    [InlineData(false, 0, 15)]
    [InlineData(false, 1.2f, 15)]
    [InlineData(false, 2.5f, 15)]
    [InlineData(false, 1.5f, 60)]
    [InlineData(true, 1.5f, 15)]
    public void AnAgentCrossesTheRoomAndOnlyAFlyerCrossesTheHole(bool flying, float radius, float speed)
    {
        var agent = new PathAgent
        {
            MaxSpeed = speed,
            Flying = flying,
            KeepInsideGraph = true,
            Destination = Goal,
        };
        // At radius 0 the agent gets neither Body nor collider, so the path alone has to keep it
        // out of the walls.
        var entity =
            radius > 0
                ? Put(
                    "agent",
                    Start.X,
                    Start.Y,
                    new Body { Damping = 5 },
                    new CircleCollider { Radius = radius },
                    agent
                )
                : Put("agent", Start.X, Start.Y, agent);
        entity.Layer = flying ? FlyerLayer : 0;
        bool wasOverHole = false;
        // Checked on every tick, since a clipped wall or a shortcut over the hole would not show
        // at the goal.
        Host.Ticked += () =>
        {
            wasOverHole |= hole.Contains(entity.Position);
            Assert.Null(Physics.OverlapPoint(entity.Position, PathGrid.Walls));
        };

        // The shortest way for a point is about 107 units on foot and 76 in flight, so 140 and 95
        // units' worth of full speed leave some room for turns and wider agents.
        Host.Until(() => agent.Arrived, seconds: (flying ? 95 : 140) / speed);
        Host.Frames(3);
        AssertNear(Goal, entity.Position, 0.25f);
        Assert.Equal(flying, wasOverHole);
        Assert.Equal(0, entity.Angle);
    }

    [Fact]
    public void AnAgentObeysItsSwitchesSurvivesATeleportAndComesAsNearAsItCan()
    {
        var agent = Host.Spawn(
            new PathAgent
            {
                MaxSpeed = 30,
                Destination = Goal,
                CanMove = false,
                EndReachedDistance = 5,
            },
            Start
        );
        Host.Frames(5);
        (agent.CanMove, agent.Enabled) = (true, false);
        Host.Frames(5);
        Assert.Equal(Start, agent.Position);

        agent.Enabled = true;
        Host.Frames(5);
        agent.Position = new(30, -10);
        // The agent now stands 20 units below Goal and may stop 5 short, so 15 units at speed 30
        // take 0.5 seconds. A path kept from before the teleport would take longer.
        Host.Until(() => agent.Arrived, seconds: 0.6f);
        AssertNear(new(30, 5), agent.Position, 0.1f);

        (agent.Destination, agent.EndReachedDistance) = (Closet, 0);
        Assert.False(agent.Arrived);
        Host.Until(() => agent.Arrived);
        // The closet is sealed, so the agent ends outside it, at least 4 units from its goal.
        Assert.InRange(Vector2.Distance(agent.Position, Closet), 4, 6);

        (agent.Destination, agent.KeepInsideGraph, agent.Position) = (null, true, new(14, 0));
        Host.Frames();
        // x = 14 is inside the hole, whose nearest edge is at x = 15, so the agent is moved there
        // even without a destination.
        AssertNear(new(15, 0), agent.Position, 0.1f);
    }

    [Fact]
    public void TheNavigationRayIsStoppedByWallsAndForWalkersByHoles()
    {
        Assert.False(PathGrid.IsBlocked(Start, new(-20, 20)));
        // This line meets the wall around x = -15, which stops flyers too; the one from the origin
        // to Goal crosses just the hole.
        Assert.True(PathGrid.IsBlocked(Start, Vector2.Zero, flying: true));
        Assert.True(PathGrid.IsBlocked(Vector2.Zero, Goal));
        Assert.False(PathGrid.IsBlocked(Vector2.Zero, Goal, flying: true));
    }

    [Fact]
    public void ChasingAllocatesNothing()
    {
        var agent = Host.Spawn(new PathAgent { MaxSpeed = 5 }, Start);
        // An unmeasured first chase lets one-off allocations happen. The destination then changes
        // every frame, so repeated path searches are measured as well.
        Chase();
        Assert.Equal(0, Allocation.Of(Chase));

        void Chase()
        {
            for (int i = 0; i < 100; i++)
            {
                agent.Destination = Goal + Maths.Direction(i * 10) * 5;
                Host.Frames();
            }
        }
    }
}
