namespace Korvan.Game;

/// <summary>The player's live shots that can be linked by a chain.</summary>
public sealed class _Sc_potentialChainTarget : Component
{
    public readonly List<Entity> targets = [];
    public float maxDistance;

    public void addTarget(Entity newTarget, bool add) => targets.SetListed(newTarget, add);

    /// <summary>The nearest other shot within reach; of equals, the earliest.</summary>
    public Entity? getTarget(Entity seeker, Entity? exception)
    {
        Entity? lastClosestTarget = null;
        float lastSmallestTarget = float.MaxValue;
        foreach (var target in targets)
        {
            float gap = seeker.DistanceTo(target);
            if (target != seeker && target != exception && gap <= maxDistance && gap < lastSmallestTarget)
                (lastClosestTarget, lastSmallestTarget) = (target, gap);
        }
        return lastClosestTarget;
    }
}
