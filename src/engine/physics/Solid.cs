/*
 * Turns a collider's outline into fixtures on a solver body, and later tells whether those
 * fixtures still fit. Solver.Mirror asks Matches first; on a mismatch it builds a new Solid, whose
 * constructor adds the fixtures at once, and only then has the old one removed, so a moving body's
 * holder never runs out of solids in between. Remove takes away the fixtures but leaves the
 * holder, whose lifetime is the Solver's concern.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vertices = nkast.Aether.Physics2D.Common.Vertices;

namespace Korvan.Engine;

/// <summary>A solid collider's copy in the solver, as it stood relative to the solver body that holds it.</summary>
internal sealed class Solid
{
    /// <summary>How far a shape may drift from its copy, by rounding or otherwise, before it is copied again.</summary>
    private const float Tolerance = 0.02f;

    private const float Density = 1;
    private const int MostCorners = 8;

    private readonly List<Fixture> fixtures = [];
    private readonly Vector2[] points;
    private readonly float radius;
    private readonly int layer;
    private readonly LayerMask meets;

    /// <summary>
    /// The origin must be where the holder stands, since fixture coordinates are relative to it.
    /// </summary>
    public Solid(Collider collider, Body? owner, SolverBody holder, Vector2 origin, LayerMask meets)
    {
        (Owner, Holder, this.meets) = (owner, holder, meets);
        (radius, layer) = (collider.Outline.Radius, collider.Filing.Layer);
        points = collider.Outline.Points.ToArray();
        foreach (ref Vector2 point in points.AsSpan())
            point -= origin;
        Vector2 size = collider.Outline.Bounds.Max - collider.Outline.Bounds.Min;
        // A flat box of 3 by 0.5 gives 0.25. Solver.Prepare sizes its sub-steps by the thinnest
        // solid on a body.
        HalfThickness = radius > 0 ? radius : MathF.Min(size.X, size.Y) / 2;

        if (collider.Outline.Filled)
            AddPolygon(points);
        else
            AddLine();
    }

    /// <summary>The moving body it belongs to; none for a part of the level.</summary>
    public Body? Owner { get; }

    public SolverBody Holder { get; }
    public float HalfThickness { get; }

    public static SolverVector ToSolver(Vector2 v) => new(v.X, v.Y);

    public static Vector2 FromSolver(SolverVector v) => new(v.X, v.Y);

    /// <summary>
    /// Compares with the points as they were copied, not with those of the last call, so slow drift
    /// adds up until it passes the tolerance.
    /// </summary>
    public bool Matches(Collider collider, Vector2 origin, LayerMask layersMet)
    {
        ReadOnlySpan<Vector2> now = collider.Outline.Points;
        if (
            layer != collider.Filing.Layer
            || meets != layersMet
            || now.Length != points.Length
            || MathF.Abs(radius - collider.Outline.Radius) > Tolerance
        )
            return false;
        for (int i = 0; i < now.Length; i++)
            if (Vector2.DistanceSquared(now[i] - origin, points[i]) > Tolerance * Tolerance)
                return false;
        return true;
    }

    public void Remove()
    {
        foreach (Fixture fixture in fixtures)
        {
            // The library keeps removed fixtures in its spare nodes, where they must not keep a whole scene alive.
            fixture.Tag = null;
            Holder.Remove(fixture);
        }
    }

    private void AddLine()
    {
        // Circles round off the ends and joints. They also make a lone point solid, as the loop
        // below needs two.
        if (radius > 0)
            foreach (Vector2 point in points)
                Add(new CircleShape(radius, Density) { Position = ToSolver(point) });
        for (int i = 1; i < points.Length; i++)
        {
            Vector2 a = points[i - 1],
                b = points[i];
            // Normalizing a segment of no length would give NaN corners.
            if (Vector2.Distance(a, b) < Tolerance)
                continue;
            // From (0, 0) to (4, 0) with radius 0.5 this is (0, 0.5), so the box spans y from -0.5
            // to 0.5.
            Vector2 aside = Vector2.Normalize(new(a.Y - b.Y, b.X - a.X)) * radius;
            if (radius < Tolerance)
                Add(new EdgeShape(ToSolver(a), ToSolver(b)));
            else
                AddPolygon([a - aside, b - aside, b + aside, a + aside]);
        }
    }

    private void AddPolygon(Vector2[] corners)
    {
        var vertices = new Vertices(corners.Select(ToSolver));
        if (vertices.GetArea() < Tolerance * Tolerance)
            return;
        // Outlines come in either winding, but the convexity test and the ear clipping expect this
        // one.
        vertices.ForceCounterClockWise();
        if (vertices.Count <= MostCorners && vertices.IsConvex())
            Add(new PolygonShape(vertices, Density));
        else
            foreach (Vertices piece in Triangulate.ConvexPartition(vertices, TriangulationAlgorithm.Earclip))
                Add(new PolygonShape(piece, Density));
    }

    private void Add(Shape shape)
    {
        Fixture fixture = Holder.CreateFixture(shape);
        fixture.Friction = 0;
        // Layer 3 becomes the bit 8, the form in which the other fixture's mask is tested.
        fixture.CollisionCategories = (Category)(1 << layer);
        fixture.CollidesWith = (Category)meets.Bits;
        // Lets Solver.Prepare get from a fixture back to its thickness.
        fixture.Tag = this;
        fixtures.Add(fixture);
    }
}
