namespace Korvan.Content;

/// <summary>Eases a pickup off the others that lie where it drops, for as long as it slides. Wares and offers stay put.</summary>
public sealed class DropSpacing(PricedPickUp pickup) : Component
{
    /// <summary>Between two middles. Pictures are taller than they are wide.</summary>
    private static readonly Vector2 Room = new(5.5f, 6.5f);

    private const float Pace = 22;

    private readonly List<Collider> near = [];
    private Body body = null!;
    private _Sc_pickUpMovement motion = null!;

    protected override void OnCreated() => (body, motion) = (Require<Body>(), Require<_Sc_pickUpMovement>());

    protected override void OnStep()
    {
        if (!pickup.myColl.Enabled || pickup.hasPrice || motion.fromShop)
            return;
        Physics.OverlapCircle(Position, 2, near, LayerMask.Of(Layers.Pickup));
        var push = Vector2.Zero;
        foreach (var collider in near)
            if (collider.Entity.GetInParents<DropSpacing>() is { } other && other != this)
            {
                var apart = (Position - other.Position) / Room;
                float distance = apart.Length();
                if (distance is > 0 and < 1)
                    push += apart / distance * (1 - distance);
            }
        if (push != Vector2.Zero)
            body.AddForce(Pace * push.ClampLength(1) * body.Mass * body.Damping);
    }
}
