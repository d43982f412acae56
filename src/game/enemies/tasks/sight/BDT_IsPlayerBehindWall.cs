namespace Korvan.Game;

/// <summary>Whether any of three rays meets a wall whose own position is nearer than the target.</summary>
public sealed class BDT_IsPlayerBehindWall : SightTask
{
    protected override bool Holds() =>
        HasAllPoints
        && (IsBlocked(spawnPoint.Value!) || IsBlocked(spawnPointR.Value!) || IsBlocked(spawnPointL.Value!));

    private bool IsBlocked(Entity origin)
    {
        var hit = Probe.Ahead(origin, laserRange, myLayerMask);
        return hit.HasTag(tagToDetect) && targetDistance > origin.DistanceTo(hit.Entity);
    }
}
