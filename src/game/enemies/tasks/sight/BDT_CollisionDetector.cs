/*
 * Casts one ray from spawnPoint, which must hold an entity, and succeeds if the hit has any of the
 * three tags; Door and Hole count unless they are replaced.
 */
namespace Korvan.Game;

/// <summary>Whether a ray meets one of three tags.</summary>
public sealed class BDT_CollisionDetector : AiCondition
{
    public Shared<Entity?> spawnPoint = new();
    public Shared<float> laserRange = 0;
    public LayerMask myLayerMask = LayerMask.None;
    public string? tagToDetect;
    public string? tagToDetect2 = Tags.Door;
    public string? tagToDetect3 = Tags.Hole;

    protected override bool Holds() =>
        Probe.Ahead(spawnPoint.Value!, laserRange.Value, myLayerMask).HasTag(tagToDetect, tagToDetect2, tagToDetect3);
}
