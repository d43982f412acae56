/*
 * Tries two fixed places at the end of the root's children and spends a use only if a body there
 * was revived.
 */
namespace Korvan.Game;

/// <summary>Revives the first dead body that has a health bar.</summary>
public sealed class _Sc_resurectionLaunch : Component
{
    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        var bodies = Entity.Root.Children;
        // Needs at least two children under the root. || stops at the first success, so with both
        // dead only the second to last revives.
        if (TryRevive(bodies[^2], "RezC1") || TryRevive(bodies[^1], "RezC2"))
            abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private static bool TryRevive(Entity body, string report)
    {
        if (body.Get<_Sc_CharaHealthOpti>() is not { isDead: true } health)
            return false;
        Log.Info("LazunchRez");
        health.Resurection();
        Log.Info(report);
        return true;
    }
}
