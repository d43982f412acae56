/*
 * Places a set of beams under spawnPoint, starts it and shares its entity in laserObect. The core
 * is lit even when no beams were placed.
 */
namespace Korvan.Game;

/// <summary>Lights Vored's core, and starts his sweeping beams.</summary>
public sealed class BDT_VoredLaunchLasers : AiAction
{
    public Entity? spawnPoint;
    public Shared<Entity?> laserObect = new();
    public Shared<Entity?> core = new();

    protected override void Act()
    {
        if (
            spawnPoint != null
            && Effects.Place<_Sc_VoredLasers>(EffectTags.VoredLaser, spawnPoint.Position, parent: spawnPoint)
                is { } lasers
        )
        {
            // A sweep leaves the set turned, so its angle is restored before it starts again.
            lasers.resetRot();
            lasers.manualStart(Health);
            laserObect.Value = lasers.Entity;
        }
        core.Value.SetActive(true);
    }
}
