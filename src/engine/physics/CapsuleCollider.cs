/*
 * Reduces the size to a two-point segment and a world radius, which the outline thickens into
 * round ends.
 */
namespace Korvan.Engine;

/// <summary>A rectangle with round ends, which lies along the longer side of its size.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 Size
    {
        get;
        set => Change(ref field, value);
    } = new(1, 2);

    private protected override void Trace(ref Outline outline, in Matrix3x2 toWorld)
    {
        Vector2 scale = new(
            new Vector2(toWorld.M11, toWorld.M12).Length(),
            new Vector2(toWorld.M21, toWorld.M22).Length()
        );
        Vector2 half = Vector2.Abs(Size) * scale / 2;
        float radius = MathF.Min(half.X, half.Y);
        // Set applies the scale again, so it is divided out here: size (1, 2) at scale (2, 3)
        // gives half (1, 3), radius 1 and a local end of 2/3, which lands 2 units out.
        Vector2 end =
            half.X > half.Y
                ? new((half.X - radius) / scale.X, 0)
                : new(0, half.Y > 0 ? (half.Y - radius) / scale.Y : 0);
        outline.Set([-end, end], toWorld, radius, filled: false);
    }
}
