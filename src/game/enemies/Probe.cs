namespace Korvan.Game;

/// <summary>The rays that enemies feel their way with.</summary>
public static class Probe
{
    /// <summary>Casts from an object along its right axis.</summary>
    public static RayHit Ahead(Entity origin, float distance, LayerMask mask) =>
        Physics.Ray(origin.Position, origin.Right, distance, mask);

    public static bool HasTag(this RayHit hit, params ReadOnlySpan<string?> tags)
    {
        if (!hit)
            return false;
        foreach (string? tag in tags)
        {
            if (hit.Entity.Tag == tag)
                return true;
        }
        return false;
    }

    /// <summary>The ray met something that cannot be walked through.</summary>
    public static bool IsObstacle(this RayHit hit) => hit.HasTag(Tags.Wall, Tags.Hole, Tags.Door, Tags.Chest);
}
