namespace Korvan.Content;

/// <summary>
/// Eases a pickup off the others that lie where it drops, away from a set piece, which the press that takes it would use as
/// well, and away from a way out, which whoever fetches it would take. Wares and offers stay put.
/// </summary>
public sealed class DropSpacing(PricedPickUp pickup) : Component
{
    /// <summary>Between two middles. Pictures are taller than they are wide.</summary>
    private static readonly Vector2 Room = new(5.5f, 6.5f);

    /// <summary>From an item's middle to the trigger of such a place, so that nobody between them reaches both.</summary>
    private const float FromTrigger = 10.5f;

    private const float Pace = 22;

    /// <summary>Enough to get past a trigger in the short time for which a pickup slides.</summary>
    private const float PaceFromTrigger = 45;

    private readonly List<Collider> near = [];
    private Body body = null!;
    private _Sc_pickUpMovement motion = null!;

    protected override void OnCreated() => (body, motion) = (Require<Body>(), Require<_Sc_pickUpMovement>());

    protected override void OnStep()
    {
        if (pickup.myColl.Enabled && !pickup.hasPrice && !motion.fromShop)
            body.AddForce((PushOfOthers() + PushOfTriggers()) * body.Mass * body.Damping);
    }

    private Vector2 PushOfOthers()
    {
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
        return Pace * push.ClampLength(1);
    }

    private Vector2 PushOfTriggers()
    {
        Physics.OverlapCircle(Position, FromTrigger, near, LayerMask.Of(Layers.Sensor));
        var push = Vector2.Zero;
        foreach (var collider in near)
            if (collider.Entity.Get<SetPiece>() is { IsInService: true } || collider.Entity.Get<WayOut>() != null)
                push += (Position - collider.Bounds.Centre).Normalized();
        return PaceFromTrigger * push.Normalized();
    }
}
