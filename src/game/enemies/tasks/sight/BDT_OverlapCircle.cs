/*
 * Collects the colliders around the destination and fails at the first whose entity has the tag,
 * so a spot with no colliders at all succeeds.
 */
namespace Korvan.Game;

/// <summary>Whether a spot is free of colliders with a tag.</summary>
public sealed class BDT_OverlapCircle : AiCondition
{
    public Shared<Vector2> destination = Vector2.Zero;
    public float detectionRadius = 1;
    public string targettag = Tags.Player;

    private readonly List<Collider> found = [];

    protected override bool Holds()
    {
        // Copies the circle to the owner's marker if it has one; the answer does not depend on it.
        if (Owner.Get<_Sc_DrawGizmos>() is { } marker)
            (marker.radius, marker.debugPosition) = (detectionRadius, destination.Value);
        Physics.OverlapCircle(destination.Value, detectionRadius, found, LayerMask.All);
        foreach (var collider in found)
        {
            if (collider.Entity.Tag == targettag)
                return false;
        }
        return true;
    }
}
