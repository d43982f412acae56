namespace Korvan.Engine;

/// <summary>A collider drawn through a list of points.</summary>
public abstract class PointsCollider : Collider
{
    private Vector2[] points = [];

    /// <summary>The points, in the entity's own space. They are copied, and allocate only when their number changes.</summary>
    public ReadOnlySpan<Vector2> Points
    {
        get => points;
        set
        {
            if (points.Length != value.Length)
                points = new Vector2[value.Length];
            value.CopyTo(points);
            Invalidate();
        }
    }

    /// <summary>Sets the points from where they should now lie in the world. They go on following the entity.</summary>
    public void SetWorldPoints(params ReadOnlySpan<Vector2> worldPoints)
    {
        Points = worldPoints;
        if (!Matrix3x2.Invert(Entity.WorldMatrix, out Matrix3x2 toLocal))
            return;
        foreach (ref Vector2 point in points.AsSpan())
            point = Vector2.TransformNormal(point - Entity.Position, toLocal) - Offset;
    }
}
