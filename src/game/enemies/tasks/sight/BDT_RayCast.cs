namespace Korvan.Game;

/// <summary>Whether an obstacle lies short of the target on any of three rays.</summary>
public sealed class BDT_RayCast : SightTask
{
    public float laserRange2;
    public float laserRange3;

    /// <summary>Also counts <see cref="tagToDetect2"/>, and grants no offset.</summary>
    public bool avoidHoles;
    public string? tagToDetect2;
    public string? tagToDetect3;

    /// <summary>How far behind an obstacle the target may be and still count as clear.</summary>
    public float offsetDistance;
    public bool useOneRay;
    public bool reverseRetun;

    protected override void OnAwake()
    {
        spawnPoint.Value ??= Owner.Find(EnemyLayout.RayCenter);
        spawnPointR.Value ??= Owner.Find(EnemyLayout.RayRight);
        spawnPointL.Value ??= Owner.Find(EnemyLayout.RayLeft);
    }

    protected override bool Holds()
    {
        bool blocked =
            HasAllPoints
            && (
                IsBlocked(spawnPoint, laserRange)
                || (!useOneRay && (IsBlocked(spawnPointR, laserRange2) || IsBlocked(spawnPointL, laserRange3)))
            );
        return blocked != reverseRetun;
    }

    private bool IsBlocked(Shared<Entity?> origin, float range)
    {
        var hit = Probe.Ahead(origin.Value!, range, myLayerMask);
        return hit.HasTag(tagToDetect, tagToDetect3, avoidHoles ? tagToDetect2 : null)
            && targetDistance > hit.Distance + (avoidHoles ? 0 : offsetDistance);
    }
}
