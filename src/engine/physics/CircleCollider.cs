namespace Korvan.Engine;

/// <summary>A disc. Under an uneven scale it stays round and follows the larger axis.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius
    {
        get;
        set => Change(ref field, value);
    } = 0.5f;

    private protected override void Trace(ref Outline outline, in Matrix3x2 toWorld) =>
        outline.SetCircle(toWorld.Translation, MathF.Abs(Radius) * LargerScale(toWorld));
}
