namespace Korvan.Engine;

/// <summary>What a ray met. It reads as false, and all else in it is empty, when the ray met nothing.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    /// <summary>The collider's own entity, which carries the tag and the layer.</summary>
    public Entity Entity => Collider.Entity;

    public static implicit operator bool(RayHit hit) => hit.Collider is not null;
}
