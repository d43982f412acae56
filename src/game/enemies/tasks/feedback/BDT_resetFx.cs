/*
 * Ends the particles of the entity in fxToReset, and does nothing if the variable is empty or the
 * entity has no particle manager.
 */
namespace Korvan.Game;

/// <summary>Ends an effect at once.</summary>
public sealed class BDT_resetFx : AiAction
{
    public Shared<Entity?> fxToReset = new();

    protected override void Act()
    {
        if (fxToReset.Value != null)
            fxToReset.Value.Get<_Sc_ParticleManager>()?.endLifeTimeNow();
    }
}
