/*
 * Uses the ray hit itself as the answer, so the mask and range decide what counts and tags play no
 * part.
 */
namespace Korvan.Game;

/// <summary>Whether a ray meets anything.</summary>
public sealed class BDT_RayCastDetectTag : AiCondition
{
    public Entity spawnPoint = null!;
    public float laserRange;
    public LayerMask myLayerMask = LayerMask.None;

    protected override bool Holds() => Probe.Ahead(spawnPoint, laserRange, myLayerMask);
}
