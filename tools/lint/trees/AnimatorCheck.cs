/*
 * Compares what animators and their drivers refer to by name with what the controller holds, for
 * one entity at a time. Transition targets are looked up in their own layer, and driver parameters
 * in the animators that the driver can reach.
 */
namespace Korvan.Tools;

/// <summary>Reports transitions to nowhere, and drivers whose parameters their animator would silently ignore.</summary>
public sealed class AnimatorCheck : ITreeCheck
{
    public IEnumerable<string> ProblemsOf(Entity entity) =>
        entity.GetAll<Animator>().SelectMany(ProblemsOf).Concat(entity.GetAll<StateDriver>().SelectMany(ProblemsOf));

    private static IEnumerable<string> ProblemsOf(Animator animator) =>
        from layer in animator.Controller?.Layers ?? []
        from target in layer.Targets
        where layer.Find(target) is null
        select $"a transition leads to '{target}', which is not a state";

    private static IEnumerable<string> ProblemsOf(StateDriver driver)
    {
        // Some drivers change from one figure to another.
        var animators = driver._animator is { } own
            ? [own]
            : driver.Entity.GetAllInChildren<Animator>(includeInactive: true);
        // One animator that knows the name is enough; with no animator at all, each parameter is
        // reported.
        return driver
            .Parameters.Where(name => !animators.Exists(animator => animator.HasParameter(name)))
            .Select(name => $"{driver.GetType().Name} sets '{name}', which its animator neither reads nor declares");
    }
}
