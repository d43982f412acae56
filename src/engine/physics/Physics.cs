namespace Korvan.Engine;

/// <summary>
/// The layer matrix, rays and overlaps. Queries hit triggers and solids alike, and see all that has moved so far.
/// Without a mask they look at <see cref="LayerMask.Usual"/>.
/// </summary>
public static class Physics
{
    /// <summary>The fastest that anything travels. A collider that seems to go faster has teleported and is not swept.</summary>
    public const float TopSpeed = 360;

    public const float LongestRay = 2000;

    internal static PhysicsService Service => World.Service<PhysicsService>();

    /// <summary>The layers that a layer collides and raises triggers with. At first, all meet all.</summary>
    public static LayerMask LayersMetBy(int layer) => Service.Matrix[layer];

    /// <summary>Lets a layer meet these layers and no others. The matrix is symmetric, so their rows change too.</summary>
    public static void SetLayersMetBy(int layer, LayerMask others)
    {
        for (int other = 0; other < LayerMask.LayerCount; other++)
            SetLayersMeet(layer, other, others.Contains(other));
    }

    public static void SetLayersMeet(int a, int b, bool meet = true) => Service.SetLayersMeet(a, b, meet);

    /// <summary>
    /// The nearest hit along a ray. The direction need not be a unit, but a zero one hits nothing. A ray that starts
    /// inside a collider hits it at distance 0; one that starts on a surface and points away does not.
    /// </summary>
    public static RayHit Ray(Vector2 origin, Vector2 direction, float distance = LongestRay, LayerMask? mask = null) =>
        Service.Ray(origin, direction, distance, mask ?? LayerMask.Usual);

    /// <summary>The nearest hit on the way from one point to another.</summary>
    public static RayHit Line(Vector2 from, Vector2 to, LayerMask? mask = null) =>
        Ray(from, to - from, Vector2.Distance(from, to), mask);

    /// <summary>Refills a list with the colliders that touch a circle, oldest first, and returns their number.</summary>
    public static int OverlapCircle(Vector2 centre, float radius, List<Collider> results, LayerMask? mask = null)
    {
        Service.Overlap(centre, radius, mask ?? LayerMask.Usual, results);
        return results.Count;
    }

    /// <summary>The oldest collider that touches a circle, if any does.</summary>
    public static Collider? OverlapCircle(Vector2 centre, float radius, LayerMask? mask = null) =>
        Service.FirstOverlap(centre, radius, mask ?? LayerMask.Usual);

    public static Collider? OverlapPoint(Vector2 point, LayerMask? mask = null) => OverlapCircle(point, 0, mask);

    /// <summary>Moves an entity without touching what lies between. Only short jumps need it: long ones are recognised.</summary>
    public static void Teleport(Entity entity, Vector2 position)
    {
        entity.Position = position;
        ForgetTravel(entity);
    }

    private static void ForgetTravel(Entity entity)
    {
        entity.Get<Body>()?.Settle();
        foreach (Component component in entity.Components)
            (component as Collider)?.ForgetTravel();
        foreach (Entity child in entity.Children)
            ForgetTravel(child);
    }
}
