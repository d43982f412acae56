using nkast.Aether.Physics2D;
using nkast.Aether.Physics2D.Dynamics;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Korvan.Engine;

/// <summary>Keeps solids apart, by way of the physics library. It runs no game code, and knows nothing of triggers.</summary>
internal sealed class Solver(LayerMask[] matrix)
{
    /// <summary>The share of its own half-thickness that a body may cover in a sub-step and not snag on seams.</summary>
    private const float SmoothShare = 0.25f;

    /// <summary>The share beyond which it could end up on the far side of a thin wall.</summary>
    private const float SafeShare = 0.8f;

    private const float ThinnestBody = 0.1f;

    /// <summary>The library cuts any move to 2 units a sub-step.</summary>
    private const float ThickestBody = 1.9f / SafeShare;

    private const int MostSubSteps = 48;

    /// <summary>Level solids share one library body to a square of this side: few bodies, and small coordinates.</summary>
    private const float AnchorSpacing = 128;

    private readonly SolverWorld world = new(default(nkast.Aether.Physics2D.Common.Vector2));
    private readonly Dictionary<Vector2, SolverBody> anchors = [];
    private readonly List<Mover> movers = [];

    // The library's continuous collision allocates in every step. Sub-steps do its job.
    static Solver() => Settings.ContinuousPhysics = false;

    /// <summary>Makes, remakes or removes a collider's copy, whichever it needs.</summary>
    public void Mirror(Collider collider)
    {
        if (!collider.IsRunning || collider.IsTrigger || collider.Outline.Count == 0)
        {
            Forget(collider);
            return;
        }

        Body? owner = collider.Body is { Index: >= 0 } body ? body : null;
        LayerMask meets = matrix[collider.Filing.Layer];
        Vector2 origin =
            owner?.Entity.Position ?? Vector2.Round(collider.Outline.Points[0] / AnchorSpacing) * AnchorSpacing;
        if (
            collider.Solid is { } old
            && ReferenceEquals(old.Owner, owner)
            && old.Matches(collider, owner is null ? Solid.FromSolver(old.Holder.Position) : origin, meets)
        )
            return;

        var solid = new Solid(collider, owner, owner is null ? AnchorAt(origin) : Join(owner), origin, meets);
        Forget(collider);
        collider.Solid = solid;
    }

    public void Forget(Collider collider)
    {
        if (collider.Solid is not { } solid)
            return;
        collider.Solid = null;
        solid.Remove();
        if (solid.Owner is not { } owner || --owner.SolidCount > 0)
            return;
        world.Remove(solid.Holder);
        movers.RemoveAt(IndexOf(owner));
    }

    public void Step(float seconds)
    {
        if (movers.Count == 0)
            return;
        int subSteps = 1;
        foreach (Mover mover in movers)
            subSteps = Math.Max(subSteps, Prepare(mover, seconds));
        for (int i = 0; i < subSteps; i++)
            world.Step(seconds / subSteps);
        foreach (Mover mover in movers)
            mover.Body.TakeSolution(
                mover.Start,
                Solid.FromSolver(mover.Copy.Position),
                Solid.FromSolver(mover.Copy.LinearVelocity)
            );
    }

    /// <summary>Hands a body's state to its copy, and returns the sub-steps that its speed calls for.</summary>
    private static int Prepare(Mover mover, float seconds)
    {
        var (body, copy) = (mover.Body, mover.Copy);
        copy.BodyType = body.IsKinematic ? BodyType.Kinematic : BodyType.Dynamic;
        if (!body.IsKinematic && copy.Mass != body.Mass)
            copy.Mass = body.Mass;
        if (copy.LocalCenter != default)
            copy.LocalCenter = default;
        mover.Start = body.SolvedPosition;
        if (Solid.FromSolver(copy.Position) != mover.Start)
            copy.Position = Solid.ToSolver(mover.Start);

        float halfThickness = ThickestBody;
        foreach (Fixture fixture in copy.FixtureList)
            halfThickness = Math.Clamp(((Solid)fixture.Tag).HalfThickness, ThinnestBody, halfThickness);
        Vector2 velocity = body.WantedVelocity(seconds);
        float stride = velocity.Length() * seconds,
            longestStride = MostSubSteps * SafeShare * halfThickness;
        if (!float.IsFinite(stride))
            (velocity, stride) = (Vector2.Zero, 0);
        copy.LinearVelocity = Solid.ToSolver(stride > longestStride ? velocity * (longestStride / stride) : velocity);
        return (int)MathF.Min(MathF.Ceiling(stride / (SmoothShare * halfThickness)), MostSubSteps);
    }

    private SolverBody Join(Body body)
    {
        if (body.SolidCount++ > 0)
            return movers[IndexOf(body)].Copy;
        body.Settle();
        SolverBody copy = world.CreateBody(Solid.ToSolver(body.SolvedPosition), 0, BodyType.Dynamic);
        copy.FixedRotation = true;
        copy.SleepingAllowed = false;
        movers.Add(new Mover(body, copy));
        return copy;
    }

    private int IndexOf(Body body)
    {
        int index = 0;
        while (!ReferenceEquals(movers[index].Body, body))
            index++;
        return index;
    }

    private SolverBody AnchorAt(Vector2 origin)
    {
        if (!anchors.TryGetValue(origin, out SolverBody? anchor))
            anchors[origin] = anchor = world.CreateBody(Solid.ToSolver(origin));
        return anchor;
    }

    /// <summary>A body that has solids, with its copy in the library.</summary>
    private sealed record Mover(Body Body, SolverBody Copy)
    {
        public Vector2 Start { get; set; }
    }
}
