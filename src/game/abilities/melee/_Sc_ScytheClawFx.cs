/*
 * Scales the flashes and claws by random factors between the two size limits each time manualStart
 * is called; parts passed to Resize together share one factor.
 */
namespace Korvan.Game;

/// <summary>Gives the three claw marks of a scythe hit new sizes each time.</summary>
public sealed class _Sc_ScytheClawFx : Component
{
    public float minClawSize = 1;
    public float maxClawSize = 1;
    public Entity upFlash = null!;
    public Entity midFlash = null!;
    public Entity downFlash = null!;
    public Entity upClawsBlue = null!;
    public Entity upClawsBlack = null!;
    public Entity midClawsBlue = null!;
    public Entity midClawsBlack = null!;
    public Entity downClawsBlue = null!;
    public Entity downClawsBlack = null!;

    private readonly Dictionary<Entity, Vector2> originalSizes = [];

    public void manualStart()
    {
        Resize(upFlash);
        Resize(midFlash);
        Resize(downFlash);
        Resize(upClawsBlue, midClawsBlack);
        Resize(midClawsBlue, upClawsBlack);
        Resize(downClawsBlue, downClawsBlack);
    }

    private void Resize(params ReadOnlySpan<Entity> parts)
    {
        float factor = Rng.Visual.Range(minClawSize, maxClawSize);
        foreach (var part in parts)
        {
            // Only the first sight of a part stores its scale, so factors do not build up over
            // repeated use: from 2, factors 1.5 and 0.5 give 3 and then 1, not 1.5.
            originalSizes.TryAdd(part, part.LocalScale);
            part.LocalScale = originalSizes[part] * factor;
        }
    }
}
