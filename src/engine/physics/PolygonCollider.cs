namespace Korvan.Engine;

/// <summary>A filled polygon, convex or not, in either winding.</summary>
public sealed class PolygonCollider : PointsCollider
{
    private protected override void Trace(ref Outline outline, in Matrix3x2 toWorld) =>
        outline.Set(Points, toWorld, radius: 0, filled: true);
}
