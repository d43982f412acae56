/*
 * Answers ray, circle and area searches. Each query brings stale colliders up to date, takes
 * candidates from the grid by their reach, then tests their outlines; Near alone returns the
 * candidates untested. The grid reuses one buffer for candidates, so a span must be read before
 * the next search.
 */
namespace Korvan.Engine;

internal sealed partial class PhysicsService
{
    /// <summary>A ray is searched a stretch at a time, so that a near hit spares the rest.</summary>
    private const float RayStretch = 2 * ColliderGrid.CellSize;

    private readonly List<Collider> overlapping = [];

    /// <summary>The colliders that may touch an area. Good until the next query.</summary>
    public ReadOnlySpan<Collider> Near(in Rect area, LayerMask mask)
    {
        Refresh();
        return grid.Near(area, mask);
    }

    public RayHit Ray(Vector2 origin, Vector2 direction, float distance, LayerMask mask)
    {
        // A zero direction becomes NaN here, which the finite check below turns into no hit.
        direction = Vector2.Normalize(direction);
        if (!float.IsFinite(direction.X + direction.Y + origin.X + origin.Y) || !(distance >= 0))
            return default;
        Refresh();

        distance = MathF.Min(distance, Physics.LongestRay);
        Collider? nearest = null;
        Vector2 normal = default;
        // Large colliders sit in no cell, so they are tested over the whole ray first. This also
        // opens the search that each Further call continues, so no collider is tested twice.
        CastAt(grid.Large(Stretch(0, distance), mask));
        // A hit shortens distance and so ends the loop early: after one at 5, the second stretch,
        // from 8, is not searched.
        for (float start = 0; start <= distance; start += RayStretch)
            CastAt(grid.Further(Stretch(start, MathF.Min(start + RayStretch, distance)), mask));
        return nearest is null ? default : new(nearest, origin + direction * distance, normal, distance);

        Rect Stretch(float from, float to) =>
            Rect.Between(origin + direction * from, origin + direction * to).Grown(Outline.Skin);

        void CastAt(ReadOnlySpan<Collider> candidates)
        {
            foreach (Collider candidate in candidates)
                if (candidate.Outline.Cast(origin, direction, ref distance, ref normal))
                    nearest = candidate;
        }
    }

    public void Overlap(Vector2 centre, float radius, LayerMask mask, List<Collider> results)
    {
        results.Clear();
        radius = MathF.Max(radius, 0);
        foreach (Collider candidate in Near(new Rect(centre, centre).Grown(radius), mask))
            if (candidate.Outline.IsWithin(centre, radius))
                results.Add(candidate);
        results.Sort(static (a, b) => a.Serial - b.Serial);
    }

    public Collider? FirstOverlap(Vector2 centre, float radius, LayerMask mask)
    {
        Overlap(centre, radius, mask, overlapping);
        return overlapping.Count > 0 ? overlapping[0] : null;
    }
}
