/*
 * Checks velocities and resting places of bodies against sums done by hand. Tests of single steps
 * call Steps, which ticks the world directly, while those about smooth motion run whole frames
 * through Host. The numbers rest on a fixed step of 0.02 seconds, so 50 steps make one second.
 */
namespace Korvan.Tests;

/// <summary>How bodies move.</summary>
public sealed class BodyTests : PhysicsFixture
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ForceImpulseAndDampingActAlikeInAndOutOfTheSolver(bool solid)
    {
        var body = new Body { Mass = 2 };
        var entity = Put("body", 0, 0, body, new CircleCollider { IsTrigger = !solid });
        body.AddForce(new(100, 0));
        Steps(2);
        body.AddImpulse(new(4, 0));
        // The force lasts for one step although two are run: 100 / 2 * 0.02 = 1. The impulse adds
        // 4 / 2 = 2 at once, which makes 3.
        AssertNear(new(3, 0), body.Velocity);
        Assert.Equal(solid, body.IsSolid);

        body.Damping = 10;
        for (int i = 0; i < 100; i++)
        {
            body.AddForce(new(0, 350));
            Steps();
        }
        // Force and damping balance at 350 / 2 / 10 = 17.5, and the old sideways speed of 3 has
        // died away in the 2 seconds.
        AssertNear(new(0, 17.5f), body.Velocity);

        body.AngularVelocity = 90;
        Steps(50);
        // 50 steps at 90 a second give 90, so Damping, still 10, leaves the spin alone.
        Assert.Equal(90, entity.Angle, 0.01f);
        entity.Active = false;
        Assert.Equal((Vector2.Zero, 0), (body.Velocity, body.AngularVelocity));
    }

    [Fact]
    public void ASolidBodyMovesEvenlyBetweenStepsAndLandsExactlyWhereItIsPut()
    {
        var body = new Body { Velocity = new(30, 0) };
        var entity = Put("body", 0, 0, body, new CircleCollider());
        Host.Frames(5);
        for (int i = 0; i < 12; i++)
        {
            Vector2 before = entity.Position;
            Host.Frames();
            // Compares neighbouring frames, so a body that stood still in one frame and caught up
            // in the next would fail even with the right average speed.
            AssertNear(before + new Vector2(30f / App.FrameRate, 0), entity.Position);
        }
        (entity.Position, body.Velocity) = (new(-9999, 0), Vector2.Zero);
        Host.Frames(3);
        // Must be exact after a few frames, with no gliding from the old place and no leftover
        // speed.
        AssertNear(new(-9999, 0), entity.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AChildBodyFollowsItsParentAndAddsItsOwnMotion(bool solid)
    {
        var parent = Put("parent", 0, 0);
        var child = parent.AddChild();
        child.Add(new Body { Velocity = new(0, 10) });
        child.Add(new CircleCollider { IsTrigger = !solid });
        for (int i = 0; i < 60; i++)
        {
            parent.Position += new Vector2(0.5f, 0);
            Host.Frames();
        }
        // The parent moves 60 * 0.5 = 30 to the right, and the child's own speed of 10 lifts it by
        // 10 in that one second.
        AssertNear(new(30, 10), child.Position, 0.25f);
    }

    [Theory]
    [InlineData(0.3f, 150)]
    [InlineData(1.5f, 350)]
    [InlineData(0.5f, 5000)]
    public void ADashNeverLeavesARoomOfThinWalls(float radius, float speed)
    {
        Put("edges", 3000, 3000, new EdgeCollider { Points = [new(-20, 20), new(-20, -20), new(20, -20)] });
        Put("box", 3020, 3000, Box(0.2f, 41));
        // The top wall is a concave sliver, 0.3 thick in the middle and hanging 3 lower towards
        // the corners.
        Put(
            "notched",
            3000,
            3020,
            new PolygonCollider { Points = [new(-21, -3), new(0, 0), new(21, -3), new(0, 0.3f)] }
        );
        var body = new Body();
        var entity = Put("dasher", 3000, 3000, body, new CircleCollider { Radius = radius });
        var room = Rect.Around(entity.Position, new(40));
        float farthest = 0;
        for (int dash = 0; dash < 40; dash++)
        for (int frame = 0; frame < 24; frame++)
        {
            // Set again every frame, so the body keeps pressing on the wall after a hit. At speed
            // 5000 one step of 0.02 seconds would cover 100 units, well over the room's 40.
            body.Velocity = Maths.Direction(dash * 137) * speed;
            Host.Frames();
            Assert.True(room.Contains(entity.Position), $"Dash {dash} reached {entity.Position}");
            farthest = MathF.Max(farthest, Vector2.Distance(entity.Position, room.Centre));
        }
        // The walls are 20 from the centre at their nearest, so more than 24 is reached just
        // towards the corners. This shows that the body slides along walls and does not stick
        // where it hits.
        Assert.True(farthest > 24);
    }

    [Fact]
    public void ASolidStopsOnlyWhileItIsOnSolidAndOnALayerThatIsMet()
    {
        Physics.SetLayersMeet(0, 31, false);
        var door = Box(2, 10);
        Put("door", 5, 0, door);
        var body = new Body();
        var entity = Put("walker", 0, 0, body);
        entity.AddChild("feet").Add(new CircleCollider { Radius = 1 });
        (Action Change, bool Stops)[] script =
        [
            (() => { }, true),
            (() => door.Enabled = false, false),
            (() => door.Enabled = true, true),
            (() => door.IsTrigger = true, false),
            (() => door.IsTrigger = false, true),
            (() => door.Entity.Layer = 31, false),
            (() => Physics.SetLayersMeet(0, 31), true),
            (() => door.Position = new(5, 30), false),
        ];
        foreach (var (change, stops) in script)
        {
            change();
            (entity.Position, body.Velocity) = (Vector2.Zero, new(10, 0));
            Steps(50);
            // The door's near face is at x = 4 and the walker's radius is 1, so it stops at 3;
            // unhindered it covers 10 in 50 steps.
            AssertNear(new(stops ? 3 : 10, 0), entity.Position, 0.25f);
        }
    }

    [Fact]
    public void AKinematicBodyPushesAndIsNotPushed()
    {
        var pusher = Put("pusher", 0, 0, new Body { IsKinematic = true, Velocity = new(5, 0) }, Box(2, 2));
        var crate = Put("crate", 3, 0, new Body { Mass = 100, Damping = 50 }, new CircleCollider { Radius = 1 });
        Steps(100);
        AssertNear(new(10, 0), pusher.Position, 0.15f);
        // The pusher covers 5 * 2 = 10, and its half width of 1 plus the crate's radius of 1 puts
        // the crate at 12. The strong damping keeps the crate from running ahead.
        AssertNear(new(12, 0), crate.Position, 0.2f);
    }
}
