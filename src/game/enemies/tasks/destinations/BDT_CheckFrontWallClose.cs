namespace Korvan.Game;

/// <summary>When the target is near and a wall is ahead, picks the first open way to dash back along.</summary>
public sealed class BDT_CheckFrontWallClose : BackDashTask
{
    public Shared<Entity?> target = new();
    public float minDistance;
    public Shared<Entity?> moveSpawnPointFront = new();

    protected override bool Holds() =>
        target.Value != null
        && Owner.DistanceTo(target.Value) < minDistance
        && Blocks(Probe.Ahead(moveSpawnPointFront.Value!, movelaserRange, myLayerMask))
        && TryPickBackDash();
}
