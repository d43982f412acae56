namespace Korvan.Engine;

/// <summary>An open line with no inside: a beam, a link, a thin wall.</summary>
public sealed class EdgeCollider : PointsCollider
{
    /// <summary>Half the line's thickness, in world units whatever the scale.</summary>
    public float Radius
    {
        get;
        set => Change(ref field, value);
    }

    private protected override void Trace(ref Outline outline, in Matrix3x2 toWorld) =>
        outline.Set(Points, toWorld, MathF.Abs(Radius), filled: false);
}
