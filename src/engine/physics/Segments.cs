using static Korvan.Engine.Maths;

namespace Korvan.Engine;

/// <summary>Distances and ray hits on points and line segments, from which all shape tests are made.</summary>
internal static class Segments
{
    /// <summary>The offset to a point from the nearest place on the segment.</summary>
    public static Vector2 OffsetTo(Vector2 point, Vector2 a, Vector2 b)
    {
        Vector2 along = b - a,
            offset = point - a;
        float reach = Vector2.Dot(offset, along);
        if (reach <= 0)
            return offset;
        float lengthSquared = along.LengthSquared();
        return reach >= lengthSquared ? point - b : offset - along * (reach / lengthSquared);
    }

    public static bool AreWithin(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float distance)
    {
        if (Cross(b - a, c - a) * Cross(b - a, d - a) < 0 && Cross(d - c, a - c) * Cross(d - c, b - c) < 0)
            return true;
        float limit = distance * distance;
        return OffsetTo(a, c, d).LengthSquared() <= limit
            || OffsetTo(b, c, d).LengthSquared() <= limit
            || OffsetTo(c, a, b).LengthSquared() <= limit
            || OffsetTo(d, a, b).LengthSquared() <= limit;
    }

    /// <summary>Shortens a ray to where it enters a disc, if it does.</summary>
    public static bool CastAtDisc(
        Vector2 origin,
        Vector2 direction,
        Vector2 centre,
        float radius,
        ref float distance,
        ref Vector2 normal
    )
    {
        Vector2 toCentre = centre - origin;
        float aside = Cross(direction, toCentre);
        float halfChordSquared = radius * radius - aside * aside;
        if (halfChordSquared <= 0)
            return false;
        float entry = Vector2.Dot(direction, toCentre) - MathF.Sqrt(halfChordSquared);
        if (entry < 0 || entry > distance)
            return false;
        distance = entry;
        normal = Vector2.Normalize(direction * entry - toCentre);
        return true;
    }

    /// <summary>Shortens a ray to where it meets the near flank of a thick segment, if it does.</summary>
    public static bool CastAtFlank(
        Vector2 origin,
        Vector2 direction,
        Vector2 a,
        Vector2 b,
        float radius,
        ref float distance,
        ref Vector2 normal
    )
    {
        // Lets no ray slip through the corner that two segments share.
        const float Overhang = 1e-4f;

        float length = Vector2.Distance(a, b);
        if (length == 0)
            return false;
        Vector2 along = (b - a) / length,
            facing = new(-along.Y, along.X);
        float closing = -Vector2.Dot(direction, facing);
        if (closing == 0)
            return false;
        if (closing < 0)
            (facing, closing) = (-facing, -closing);
        float entry = (Vector2.Dot(origin - a, facing) - radius) / closing;
        if (entry < 0 || entry > distance)
            return false;
        float place = Vector2.Dot(origin - a + direction * entry, along);
        if (place < -Overhang || place > length + Overhang)
            return false;
        (distance, normal) = (entry, facing);
        return true;
    }
}
