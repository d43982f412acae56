/*
 * Checks Physics.Ray and the overlap queries against distances that can be worked out by hand.
 * Shapes are put into the world and queried mostly without a step in between, so the queries have
 * to take in changes of position, scale and layer by themselves.
 */
namespace Korvan.Tests;

/// <summary>Rays and overlaps.</summary>
public sealed class QueryTests : PhysicsFixture
{
    /// <summary>
    /// The scale doubles each shape about x = 10: the circle's radius becomes 2 and gives 8, the
    /// capsule's half length becomes 3 and gives 7. The polygon has a notch on its near side, at x
    /// = 1, so the ray goes in as far as 12.
    /// </summary>
    [Theory]
    [InlineData("circle", 8)]
    [InlineData("box", 9)]
    [InlineData("capsule", 7)]
    [InlineData("polygon", 12)]
    [InlineData("edge", 10)]
    public void ARayHitsEachScaledShapeOnItsNearSide(string shape, float distance)
    {
        Collider collider = shape switch
        {
            "circle" => Sensor(),
            "box" => Box(1, 3),
            "capsule" => new CapsuleCollider { Size = new(3, 1) },
            "polygon" => new PolygonCollider
            {
                Points = [new(-1, 2), new(1, 1), new(1, -1), new(-1, -2), new(3, -2), new(3, 2)],
            },
            _ => new EdgeCollider { Points = [new(0, -1), new(0, 1)] },
        };
        // The negative Y mirrors the shape and turns the order of its points round, yet the normal
        // must still face the ray.
        Put(shape, 10, 0, collider).LocalScale = new(2, -2);
        Put("behind", 20, 0, Box(1, 9));

        // The direction is 7 long, but distances are still measured in world units.
        var hit = Physics.Ray(Vector2.Zero, new(7, 0));
        Assert.Same(collider, hit.Collider);
        Assert.Equal(distance, hit.Distance, 0.001f);
        AssertNear(new(distance, 0), hit.Point);
        AssertNear(-Vector2.UnitX, hit.Normal);
        Assert.False(Physics.Ray(Vector2.Zero, Vector2.UnitX, distance - 0.1f));
    }

    [Fact]
    public void QueriesObeyMasksAndSeeWhatMovedInThisFrame()
    {
        var parent = Put("parent", 0, 50);
        var target = parent.AddChild().Add(Sensor());
        Steps();
        Assert.False(Physics.Ray(Vector2.Zero, Vector2.UnitX));
        parent.Position = new(900, 0);
        // No step has run since the parent moved, so the query itself must notice the child's new
        // place.
        Assert.True(Physics.Ray(Vector2.Zero, Vector2.UnitX, float.PositiveInfinity));
        // The centres are 3 apart and the radii add up to 3.1, so they just touch.
        Assert.Same(target, Physics.OverlapCircle(new(897, 0), 2.1f));
        Assert.False(Physics.Ray(Vector2.Zero, Vector2.UnitX, mask: LayerMask.None));
        // A ray without a direction hits nothing, even when it starts inside a collider.
        Assert.False(Physics.Ray(new(900, 0), Vector2.Zero));

        target.Entity.Layer = LayerMask.IgnoredByRays;
        Assert.Null(Physics.OverlapPoint(new(900, 0)));
        Assert.Same(target, Physics.OverlapPoint(new(900, 0), LayerMask.All));
    }

    [Fact]
    public void ARayFromInsideHitsAtOnceAndOneThatBouncesOffASurfaceDoesNot()
    {
        Collider[] walls = [Box(40, 4), Sensor(6), new EdgeCollider { Points = [new(-20, 0), new(20, 0)] }];
        foreach (var wall in walls)
        {
            // So far out, floats near 5000 are about 0.0005 apart, so a hit point may round to
            // either side of the surface.
            var entity = Put("wall", 5000, -5000, wall);
            entity.Angle = 17;
            for (int angle = 25; angle < 190; angle += 3)
            {
                Vector2 direction = -Maths.Direction(angle);
                var hit = Physics.Ray(entity.Position - direction * 30, direction);
                Assert.True(hit);
                // A bounced ray starts on the surface and must not hit it again, while one that
                // goes on inwards hits at distance 0. An edge has no inside and is exempt from the
                // second rule.
                Assert.False(Physics.Ray(hit.Point, Vector2.Reflect(direction, hit.Normal)));
                Assert.True(
                    wall is EdgeCollider || Physics.Ray(hit.Point, direction) is { Collider: not null, Distance: 0 }
                );
            }
            Assert.True(
                wall is EdgeCollider || Physics.Ray(entity.Position, Maths.Up) is { Collider: not null, Distance: 0 }
            );
            // The walls share one place, so each is switched off before the next is tested.
            entity.Active = false;
        }
    }

    [Fact]
    public void WorldPointsLandWhereTheyAreGivenUnderATurnedAndScaledEntity()
    {
        var beam = new EdgeCollider { IsTrigger = true };
        var entity = Put("beam", 30, 30, beam);
        (entity.Angle, entity.LocalScale) = (70, new(-2, 3));
        // Comes after the turn and the scale, since the points are given in world space and have
        // to be fitted to the entity as it stands.
        beam.SetWorldPoints(new(5, -5), new(5, 5));
        AssertNear(new(5, 0), Physics.Ray(Vector2.Zero, Vector2.UnitX).Point);
    }
}
