namespace Korvan.Content;

/// <summary>Eases an enemy away from its neighbours until their figures, far larger than their solid circles, stand apart.</summary>
public sealed class Spacing(EnemyLook look, Body body) : Component
{
    private const float Pace = 11;
    private const float Range = 9;

    /// <summary>How much of its width and height a figure keeps free. A head may hide the feet of whoever is behind.</summary>
    private static readonly Vector2 Share = new(0.6f, 0.48f);

    private static readonly LayerMask Footings = LayerMask.Of(Layers.EnnemyWallBlocker, Layers.Flyer);

    private readonly List<Collider> near = [];

    private Vector2 Reach => Share * new Vector2(look.Width, look.Height);

    protected override void OnStep()
    {
        Physics.OverlapCircle(Position, Range, near, Footings);
        var push = Vector2.Zero;
        foreach (var collider in near)
            if (collider.Entity.Get<Spacing>() is { } other && other != this)
                push += Away(other);
        if (push != Vector2.Zero)
            body.AddForce(Pace * push.ClampLength(1) * body.Mass * body.Damping);
    }

    /// <summary>Weaker the further they are apart, so that they come to rest.</summary>
    private Vector2 Away(Spacing other)
    {
        var apart = (Position - other.Position) / (Reach + other.Reach);
        float distance = apart.Length();
        return distance is 0 or >= 1 ? Vector2.Zero : apart * ((1 - distance) / distance);
    }
}
