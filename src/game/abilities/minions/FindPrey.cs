/*
 * Searches around its owner on each update and publishes the result through prey, which is set to
 * null, with the node failing, when no enemy qualifies. An enemy needs health above zero and
 * active spawn steps.
 */
namespace Korvan.Game;

/// <summary>Finds the hurt box of the nearest living enemy within a minion's detection circle.</summary>
public sealed class FindPrey : Node
{
    public required CircleCollider detection;
    public Shared<Entity?> prey = new();

    private readonly List<Collider> found = [];

    protected override NodeStatus OnUpdate()
    {
        Physics.OverlapCircle(Owner.Position, detection.Radius, found, Masks.Enemies);
        Entity? nearest = null;
        foreach (var hurtBox in found)
        {
            // The strict comparison keeps the first found of two equally near enemies.
            if (IsAlive(hurtBox) && (nearest == null || Owner.DistanceTo(hurtBox.Entity) < Owner.DistanceTo(nearest)))
                nearest = hurtBox.Entity;
        }
        prey.Value = nearest;
        return SuccessIf(nearest != null);
    }

    private static bool IsAlive(Collider hurtBox) =>
        AbilityHits.HealthOf(hurtBox) is { currentHealth: > 0 } health
        && health.Get<_Sc_enemySpawnSteps>() is { isActive: true };
}
