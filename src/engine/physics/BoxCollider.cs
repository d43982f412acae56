/*
 * Gives the outline four corners around the origin as a filled polygon with no radius, so turn and
 * uneven scale come from the matrix alone.
 */
namespace Korvan.Engine;

/// <summary>A rectangle that turns with its entity.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size
    {
        get;
        set => Change(ref field, value);
    } = Vector2.One;

    private protected override void Trace(ref Outline outline, in Matrix3x2 toWorld)
    {
        Vector2 half = Size / 2;
        outline.Set([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)], toWorld, radius: 0, filled: true);
    }
}
