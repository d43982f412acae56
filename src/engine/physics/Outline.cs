using System.Diagnostics.CodeAnalysis;

namespace Korvan.Engine;

/// <summary>
/// Any shape in world space, as a run of points thickened by a radius: one point is a circle, two a capsule,
/// more a line or, when filled, a polygon (which may be concave).
/// </summary>
internal struct Outline
{
    /// <summary>How near a surface a ray must start to count as starting on it. Covers rounding far from the origin.</summary>
    public const float Skin = 0.005f;

    // A circle's point is held inline: nearly all colliders are circles, and this saves each a trip to memory.
    private Vector2 only;
    private Vector2[]? many;

    public int Count { get; private set; }
    public float Radius { get; private set; }
    public bool Filled { get; private set; }
    public Rect Bounds { get; private set; }

    [UnscopedRef]
    public readonly ReadOnlySpan<Vector2> Points =>
        Count == 1 ? new ReadOnlySpan<Vector2>(in only) : many.AsSpan(0, Count);

    public void SetCircle(Vector2 centre, float radius)
    {
        (only, Count, Radius, Filled) = (centre, 1, radius, false);
        Bounds = new Rect(centre, centre).Grown(radius);
    }

    public void Set(ReadOnlySpan<Vector2> local, in Matrix3x2 toWorld, float radius, bool filled)
    {
        if (many == null || many.Length < local.Length)
            many = new Vector2[local.Length];
        (Count, Radius, Filled) = (local.Length, radius, filled && local.Length > 2);
        only = local.IsEmpty ? toWorld.Translation : Vector2.Transform(local[0], toWorld);
        Vector2 min = only,
            max = only;
        for (int i = 0; i < local.Length; i++)
        {
            Vector2 point = many[i] = Vector2.Transform(local[i], toWorld);
            (min, max) = (Vector2.MinNative(min, point), Vector2.MaxNative(max, point));
        }
        Bounds = new Rect(min, max).Grown(radius);
    }

    public void Clear() => (Count, Bounds) = (0, float.IsFinite(Bounds.Min.X + Bounds.Max.Y) ? Bounds : default);

    public readonly bool Overlaps(in Outline other)
    {
        if (Count == 0 || other.Count == 0 || !Bounds.Touches(other.Bounds))
            return false;
        if (Count == 1)
            return other.IsWithin(only, Radius);
        if (other.Count == 1)
            return IsWithin(other.only, other.Radius);
        if (Encloses(other.only) || other.Encloses(only))
            return true;

        ReadOnlySpan<Vector2> ours = Points,
            theirs = other.Points;
        for (int i = FirstSide; i < ours.Length; i++)
        for (int j = other.FirstSide; j < theirs.Length; j++)
            if (Segments.AreWithin(Before(ours, i), ours[i], Before(theirs, j), theirs[j], Radius + other.Radius))
                return true;
        return false;
    }

    public readonly bool IsWithin(Vector2 point, float distance)
    {
        float reach = Radius + distance;
        return Count > 0 && (OffsetTo(point).LengthSquared() <= reach * reach || Encloses(point));
    }

    /// <summary>
    /// For a shape that has just come by <paramref name="travel"/> to where it is: the share of that way, 0 to 1,
    /// at which it ran into the other.
    /// </summary>
    public readonly bool RanInto(in Outline other, Vector2 travel, out float share)
    {
        float length = travel.Length(),
            distance = length,
            thickness = Radius + other.Radius;
        Vector2 direction = travel / length,
            normal = default;
        bool met = false;
        foreach (Vector2 point in Points)
            met |= other.CastAtBorder(point - travel, direction, thickness, ref distance, ref normal);
        if (Count > 1)
            foreach (Vector2 point in other.Points)
                met |= CastAtBorder(point + travel, -direction, thickness, ref distance, ref normal);
        share = met ? distance / length : 0;
        return met;
    }

    /// <summary>Shortens a ray of unit direction to where it hits the shape, if it does.</summary>
    public readonly bool Cast(Vector2 origin, Vector2 direction, ref float distance, ref Vector2 normal)
    {
        if (Count == 0)
            return false;
        if (!Bounds.Grown(Skin).Touches(new(origin, origin)))
            return CastAtBorder(origin, direction, Radius, ref distance, ref normal);

        float height = HeightOf(origin);
        if (height > Skin)
            return CastAtBorder(origin, direction, Radius, ref distance, ref normal);
        if (height < -Skin)
        {
            (distance, normal) = (0, -direction);
            return true;
        }
        return CastFromSurface(origin, direction, ref distance, ref normal);
    }

    /// <summary>A short step along the ray tells one that leaves the surface from one that digs into it.</summary>
    private readonly bool CastFromSurface(Vector2 origin, Vector2 direction, ref float distance, ref Vector2 normal)
    {
        const float Step = 10 * Skin;

        Vector2 ahead = origin + direction * Step;
        if (HeightOf(ahead) < MathF.Min(HeightOf(origin), 0) - Skin / 5)
        {
            float back = 2 * Step;
            if (!CastAtBorder(origin - direction * Step, direction, Radius, ref back, ref normal))
                normal = -direction;
            distance = 0;
            return true;
        }
        float rest = distance - Step;
        if (!CastAtBorder(ahead, direction, Radius, ref rest, ref normal))
            return false;
        distance = rest + Step;
        return true;
    }

    private readonly bool CastAtBorder(
        Vector2 origin,
        Vector2 direction,
        float radius,
        ref float distance,
        ref Vector2 normal
    )
    {
        ReadOnlySpan<Vector2> points = Points;
        bool hit = false;
        for (int i = FirstSide; i < points.Length; i++)
            hit |= Segments.CastAtFlank(
                origin,
                direction,
                Before(points, i),
                points[i],
                radius,
                ref distance,
                ref normal
            );
        if (radius > 0)
            foreach (Vector2 point in points)
                hit |= Segments.CastAtDisc(origin, direction, point, radius, ref distance, ref normal);
        return hit;
    }

    /// <summary>The distance from the surface, negative inside.</summary>
    private readonly float HeightOf(Vector2 point) => OffsetTo(point).Length() * (Encloses(point) ? -1 : 1) - Radius;

    private readonly Vector2 OffsetTo(Vector2 point)
    {
        ReadOnlySpan<Vector2> points = Points;
        Vector2 nearest = point - only;
        for (int i = FirstSide; i < points.Length; i++)
        {
            Vector2 offset = Segments.OffsetTo(point, Before(points, i), points[i]);
            if (offset.LengthSquared() < nearest.LengthSquared())
                nearest = offset;
        }
        return nearest;
    }

    private readonly bool Encloses(Vector2 point)
    {
        if (!Filled)
            return false;
        ReadOnlySpan<Vector2> points = Points;
        bool inside = false;
        Vector2 a = points[^1];
        foreach (Vector2 b in points)
        {
            if (a.Y > point.Y != b.Y > point.Y && Maths.Cross(b - a, point - a) > 0 == b.Y > a.Y)
                inside = !inside;
            a = b;
        }
        return inside;
    }

    /// <summary>Side i ends at point i, so only a closed shape has a side 0.</summary>
    private readonly int FirstSide => Filled ? 0 : 1;

    private static Vector2 Before(ReadOnlySpan<Vector2> points, int index) =>
        index == 0 ? points[^1] : points[index - 1];
}
