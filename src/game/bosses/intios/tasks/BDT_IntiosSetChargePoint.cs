namespace Korvan.Game;

/// <summary>Finds where a charge stops. With the player close and a wall ahead, it picks a back-dash instead, and fails.</summary>
public sealed class BDT_IntiosSetChargePoint : BackDashTask
{
    /// <summary>The charge runs along its right axis.</summary>
    public Shared<Entity?> spawnPoint = new();
    public float laserRange;

    /// <summary>The tag of a turret, which also stops a charge.</summary>
    public string? tagToDetect3;
    public Shared<Vector2> destination = Vector2.Zero;
    public Shared<Entity?> target = new();
    public float minDistance;
    public Shared<Entity?> moveSpawnPointFront = new();

    /// <summary>Set when the charge ends at a turret. Only the tree clears it.</summary>
    public Shared<bool> wilHitTourelle = false;
    public Entity? lastBlocker;

    protected override bool Holds()
    {
        if (target.Value is { } player && Owner.DistanceTo(player) < minDistance)
        {
            var ahead = Probe.Ahead(moveSpawnPointFront.Value!, movelaserRange, myLayerMask);
            if (ahead && !Blocks(ahead))
                return true;
            if (ahead)
                Log.Info("backdash");
            if (ahead && TryPickBackDash())
                return false;
        }
        CastCharge();
        return true;
    }

    private void CastCharge()
    {
        var stop = Probe.Ahead(spawnPoint.Value!, laserRange, myLayerMask);
        if (!stop.HasTag(tagToDetect, tagToDetect2, tagToDetect3))
            return;
        (lastBlocker, destination.Value) = (stop.Entity, stop.Point);
        wilHitTourelle.Value |= stop.HasTag(tagToDetect3);
    }
}
