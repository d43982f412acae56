namespace Korvan.Game;

/// <summary>A task that can find a way to dash back: the first of its table that is not blocked.</summary>
public abstract class BackDashTask : AiCondition
{
    /// <summary>What has either tag blocks a way.</summary>
    public string? tagToDetect;
    public string? tagToDetect2;
    public LayerMask myLayerMask = LayerMask.None;
    public float movelaserRange;
    public List<Heading> directionTable = [];
    public Shared<Vector2> backDashPosition = Vector2.Zero;

    protected bool Blocks(RayHit hit) => hit.HasTag(tagToDetect, tagToDetect2);

    protected bool TryPickBackDash()
    {
        foreach (var way in directionTable)
        {
            if (Blocks(Probe.Ahead(way.spawnPoint, movelaserRange, myLayerMask)))
                continue;
            backDashPosition.Value = way.destination.Position;
            return true;
        }
        return false;
    }
}
