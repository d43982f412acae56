namespace Korvan.Game;

/// <summary>When the target is near and a wall is ahead, picks the first open way to dash back along.</summary>
public sealed class BDT_CheckFrontWallClose : AiCondition
{
    public List<Heading> directionTable = [];
    public Shared<Entity?> target = new();
    public float minDistance;
    public Shared<Entity?> moveSpawnPointFront = new();
    public Shared<Vector2> backDashPosition = Vector2.Zero;
    public float movelaserRange;
    public LayerMask myLayerMask = LayerMask.None;
    public string? tagToDetect;
    public string? tagToDetect2;

    protected override bool Holds()
    {
        if (
            target.Value == null
            || Owner.DistanceTo(target.Value) >= minDistance
            || !IsBlocked(moveSpawnPointFront.Value!)
        )
            return false;
        foreach (var way in directionTable)
        {
            if (IsBlocked(way.spawnPoint))
                continue;
            backDashPosition.Value = way.destination.Position;
            return true;
        }
        return false;
    }

    private bool IsBlocked(Entity origin) =>
        Probe.Ahead(origin, movelaserRange, myLayerMask).HasTag(tagToDetect, tagToDetect2);
}
