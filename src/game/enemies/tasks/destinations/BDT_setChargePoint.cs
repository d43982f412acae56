/*
 * Casts a ray from spawnPoint in the target's direction and ends the charge at the hit, provided
 * that it carries one of the tags. Without a target or such a hit, the task fails and destination
 * keeps its value.
 */
namespace Korvan.Game;

/// <summary>Finds the point of the wall behind the target, for a charge to end at.</summary>
public sealed class BDT_setChargePoint : AiCondition
{
    public Entity spawnPoint = null!;
    public Shared<Entity?> playerTarget = new();
    public Shared<Vector2> destination = Vector2.Zero;
    public float laserRange;
    public LayerMask myLayerMask = LayerMask.None;
    public string? tagToDetect;
    public string? tagToDetect2;
    public string? tagToDetect3;
    public string? tagToDetect4;

    /// <summary>Aims <see cref="offsetValue"/> below the target.</summary>
    public Shared<bool> useOffset = false;
    public float offsetValue = 8;

    protected override bool Holds()
    {
        if (playerTarget.Value == null)
            return false;
        // Only the aim is lowered, not the target: with the default offset in use, a target at Y
        // 50 is aimed at as if it stood at 42.
        var targetDestination = playerTarget.Value.Position - new Vector2(0, useOffset.Value ? offsetValue : 0);
        var hit = Physics.Ray(spawnPoint.Position, targetDestination - Owner.Position, laserRange, myLayerMask);
        if (!hit.HasTag(tagToDetect, tagToDetect2, tagToDetect3, tagToDetect4))
            return false;
        destination.Value = hit.Point;
        return true;
    }
}
