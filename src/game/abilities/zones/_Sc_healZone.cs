namespace Korvan.Game;

/// <summary>Heals the player's bodies while they stand in it, then destroys the whole object that it belongs to.</summary>
public sealed class _Sc_healZone : Component
{
    public float lifetime = 5;
    public float healValue = 1;
    public float healInterval = 0.1f;

    // A loop notices that its body has left only at its next tick, so a body that comes straight back carries on with it.
    private readonly Dictionary<Component, Sequence> loops = [];

    protected override void OnStart() => RunAfter(lifetime, () => Entity.Root.Destroy());

    protected override void OnTriggerEnter(Collider other)
    {
        if (BodyOf(other) is not { } body)
            return;
        Mark(body, isInside: true);
        if (body.Get<_Sc_CharaHealthOpti>() is { } health && !IsHealing(health))
            loops[health] = health.launchAoeHealLoop(healValue, healInterval);
        if (body.Get<_Sc_piloteHealth>() is { } pilot && !IsHealing(pilot))
            loops[pilot] = pilot.launchAoeHealLoop(1, 1);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (BodyOf(other) is { } body)
            Mark(body, isInside: false);
    }

    private static Entity? BodyOf(Collider other) => other.Entity.Layer == Layers.Player ? other.Entity.Parent : null;

    private static void Mark(Entity body, bool isInside)
    {
        body.Get<_Sc_CharaHealthOpti>()?.isInAoeHeal = isInside;
        body.Get<_Sc_piloteHealth>()?.isInAoeHeal = isInside;
    }

    private bool IsHealing(Component health) => loops.TryGetValue(health, out var loop) && loop.IsRunning;
}
