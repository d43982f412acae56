/*
 * Compares contacts, queries and sweeps with slow answers that are simple enough to trust, on
 * scenes drawn from seeded random numbers. AnyCollider builds the shapes, Disturb changes them
 * between steps, and Tracker turns enter and exit calls into a set of touching pairs. A test
 * passes one Random through all its helpers, so an extra draw anywhere changes everything that
 * follows for that seed. The Host has to exist before the colliders, which join the scene as they
 * are made.
 */
namespace Korvan.Tests;

/// <summary>Physics against a brute-force search, on random scenes.</summary>
public sealed class RandomSceneTests
{
    private const int Layers = 4;
    private static readonly Vector2 Centre = new(-2560, 3000);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ContactsAndQueriesAgreeWithASearchOfAllPairs(int seed)
    {
        using var host = new Host();
        var random = new Random(seed);
        Physics.SetLayersMeet(0, 0, false);
        Physics.SetLayersMeet(1, 3, false);
        var touching = new HashSet<(Collider, Collider)>();
        var colliders = Enumerable.Range(0, 150).Select(_ => AnyCollider(random)).ToList();
        // Every tracker writes to the one set, with its own collider first, so a touching pair
        // appears twice, as (a, b) and (b, a).
        foreach (var collider in colliders)
            collider.Entity.Add(new Tracker(collider, touching));
        for (int i = 0; i < colliders.Count; i += 5)
            colliders[i].Overlooks = LayerMask.Of(2);

        for (int step = 0; step < 60; step++)
        {
            foreach (var collider in colliders)
                Disturb(collider, random);
            var live = colliders.FindAll(collider => collider.IsRunning);
            // Runs after the changes but before the step, so the queries cannot lean on the step
            // to bring them up to date.
            CompareQueries(live, random);
            host.World.Tick(Time.FixedStep);

            // Evaluated when SetEquals reads it, after the tick. No entity here has a Body, so the
            // tick moves nothing and the shapes still lie where Disturb left them.
            var expected =
                from a in live
                from b in live
                where
                    a != b
                    && (a.IsTrigger || b.IsTrigger)
                    && Physics.LayersMetBy(a.Entity.Layer).Contains(b.Entity.Layer)
                    && !a.Overlooks.Contains(b.Entity.Layer)
                    && !b.Overlooks.Contains(a.Entity.Layer)
                    && a.Overlaps(b)
                select (a, b);
            // Keeps the comparison from passing merely because both sides are empty.
            Assert.NotEmpty(touching);
            Assert.True(touching.SetEquals(expected), $"Step {step}");
        }
    }

    [Fact]
    public void ShapesOverlapWheneverTheyShareAPointAndASweepFindsWhatSmallStepsFind()
    {
        using var host = new Host();
        var random = new Random(4);
        for (int trial = 0; trial < 400; trial++)
        {
            Collider a = AnyCollider(random),
                b = AnyCollider(random);
            a.Position = b.Position + Spread(random, 5);
            Rect area = a.Bounds.Intersection(b.Bounds);
            bool sharePoint = Enumerable
                .Range(0, 200)
                .Select(_ => area.Centre + Spread(random, 0.5f) * area.Size)
                .Any(point => a.Contains(point) && b.Contains(point));
            // Holds in one direction only: a shared point proves an overlap, but 200 random points
            // may all miss a thin one.
            Assert.True(a.Overlaps(b) || !sharePoint);
            if (a.Overlaps(b))
                continue;

            Vector2 start = a.Position,
                travel = Spread(random, 8);
            // Walks the travel in 200 steps and keeps the first that touches, or 0 for none. Step
            // 50, for example, means that contact began at about 0.25 of the way.
            int firstTouch = Enumerable
                .Range(1, 200)
                .FirstOrDefault(i =>
                {
                    a.Position = start + travel * i / 200;
                    return a.Overlaps(b);
                });
            a.Position = start + travel;
            // The value is dropped, so the read is there for its effect on the collider; keep it
            // between the move and the use of Outline.
            _ = a.Bounds;
            // Called with the collider already at the end of its travel; share comes back as a
            // fraction of that travel, counted from its start.
            bool ranInto = a.Outline.RanInto(b.Outline, travel, out float share);
            Assert.Equal(firstTouch > 0, ranInto);
            // The tolerance of 0.01 equals two of the 200 steps. Without a touch, share has to be
            // 0 as well.
            Assert.Equal(firstTouch / 200f, share, 0.01f);
        }
    }

    [Fact]
    public void OneSeedGivesOneRun()
    {
        var first = Play();
        // 150 of the entries are final positions, so over 850 contacts must have been written down
        // for the comparison to mean something.
        Assert.True(first.Count > 1000);
        Assert.Equal(first, Play());

        // Makes a new Host and a new Random each time. The entries hold frame numbers, so frame
        // counting has to start afresh with the Host for two runs to match.
        static List<string> Play()
        {
            using var host = new Host();
            var random = new Random(5);
            var story = new List<string>();
            var colliders = Enumerable.Range(0, 150).Select(_ => AnyCollider(random)).ToList();
            foreach (var collider in colliders[..100])
            {
                collider.Entity.Add(new Body { Velocity = Spread(random, 30), AngularVelocity = 20 });
                collider.Entity.Add(new Diarist(story));
            }
            host.Seconds(1.5f);
            return [.. story, .. colliders.Select(collider => collider.Position.ToString())];
        }
    }

    private static void CompareQueries(List<Collider> live, Random random)
    {
        Vector2 origin = Centre + Spread(random, 60),
            direction = Vector2.Normalize(Spread(random, 1)),
            normal = default;
        var mask = LayerMask.Of(0, 1, 3);
        var visible = live.FindAll(collider => mask.Contains(collider.Entity.Layer));
        var hit = Physics.Ray(origin, direction, 100, mask);
        float nearest = 100;
        // Cast shortens nearest when it finds a closer hit, so after the loop it holds the
        // smallest distance, or still 100 if nothing was met.
        foreach (var collider in visible)
            collider.Outline.Cast(origin, direction, ref nearest, ref normal);
        Assert.Equal(nearest, hit ? hit.Distance : 100, 0.001f);

        var found = new List<Collider>();
        Physics.OverlapCircle(origin, 12, found, mask);
        // Compares the order as well as the contents: the overlap query must report colliders in
        // the order in which they were made.
        Assert.Equal(visible.Where(collider => collider.Outline.IsWithin(origin, 12)), found);
    }

    /// <summary>
    /// Nine of the sixteen draws change something and the rest leave the collider alone, so many
    /// contacts last over several steps. Switches come up on three times out of four, which brings
    /// back what was switched off.
    /// </summary>
    private static void Disturb(Collider collider, Random random)
    {
        var entity = collider.Entity;
        // csharpier-ignore
        switch (random.Next(16))
        {
            case 0: entity.Active = random.Next(4) > 0; break;
            case 1: collider.Enabled = random.Next(4) > 0; break;
            case 2: collider.IsTrigger = !collider.IsTrigger; break;
            case 3: entity.Layer = random.Next(Layers); break;
            case 4: entity.Angle += 25; break;
            case 5: entity.LocalScale = Spread(random, random.Next(20) == 0 ? 25 : 2); break;
            // Long moves use Teleport because a plain change of Position can be swept, which would
            // report contacts passed on the way that the search of end positions does not see.
            case 6 or 7: Physics.Teleport(entity, entity.Position + Spread(random, 5)); break;
            case 8: entity.Position += Spread(random, 0.03f); break;
        }
    }

    private static Collider AnyCollider(Random random)
    {
        // Both sides fall between 0.2 and 6.2, so a size is never zero or negative.
        Vector2 size = new Vector2(3.2f) + Spread(random, 3);
        Collider collider = random.Next(5) switch
        {
            0 => new CircleCollider { Radius = size.X / 2 },
            1 => new BoxCollider { Size = size },
            2 => new CapsuleCollider { Size = size },
            3 => new EdgeCollider { Points = [-size, Vector2.Zero, new(size.X, 0)] },
            _ => new PolygonCollider { Points = [new(-2, -2), new(size.X, -2), Vector2.Zero, new(-2, size.Y)] },
        };
        (collider.IsTrigger, collider.Offset) = (random.Next(3) > 0, Spread(random, 1));
        // The name comes from the seeded source too, so it is the same in every run with that
        // seed.
        var entity = new Entity(random.Next().ToString())
        {
            Position = Centre + Spread(random, 30),
            Angle = random.Next(360),
            Layer = random.Next(Layers),
        };
        entity.Add(collider);
        Scene.Add(entity);
        return collider;
    }

    /// <summary>
    /// Draws from a square, not a circle: each axis lies between -reach and reach. With reach 5, a
    /// draw of 0.75 gives (1.5 - 1) * 5 = 2.5.
    /// </summary>
    private static Vector2 Spread(Random random, float reach) =>
        new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1) * reach;

    /// <summary>Keeps the set of pairs that touch.</summary>
    private sealed class Tracker(Collider own, HashSet<(Collider, Collider)> touching) : Component
    {
        /// <summary>
        /// Add returns false for a pair already in the set, so a second enter without an exit fails
        /// at once; Remove below catches an exit without an enter in the same way.
        /// </summary>
        protected override void OnTriggerEnter(Collider other) => Assert.True(touching.Add((own, other)));

        protected override void OnTriggerExit(Collider other) => Assert.True(touching.Remove((own, other)));
    }

    /// <summary>Writes down each contact with its frame.</summary>
    private sealed class Diarist(List<string> story) : Component
    {
        protected override void OnTriggerEnter(Collider other) => story.Add($"{Time.Frame} {this} meets {other}");

        protected override void OnTriggerExit(Collider other) => story.Add($"{Time.Frame} {this} leaves {other}");
    }
}
