namespace Korvan.Game;

/// <summary>Heals the player's bodies while they stand in it, then destroys the whole object that it belongs to.</summary>
public sealed class _Sc_healZone : Component
{
    public float lifetime = 5;
    public float healValue = 1;
    public float healInterval = 0.1f;

    // A body has several colliders, and is inside until the last has left.
    private readonly HashSet<Collider> inside = [];

    // A loop notices that its body has left only at its next tick, so a body that comes straight back carries on with it.
    private readonly Dictionary<Component, Sequence> loops = [];

    protected override void OnStart() => RunAfter(lifetime, () => Entity.Root.Destroy());

    protected override void OnTriggerEnter(Collider other)
    {
        if (BodyOf(other) is not { } body)
            return;
        inside.Add(other);
        Mark(body);
        if (body.Get<_Sc_CharaHealthOpti>() is { } health && !IsHealing(health))
            loops[health] = health.launchAoeHealLoop(healValue, healInterval, () => Holds(body));
        if (body.Get<_Sc_piloteHealth>() is { } pilot && !IsHealing(pilot))
            loops[pilot] = pilot.launchAoeHealLoop(1, 1, () => Holds(body));
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (BodyOf(other) is not { } body)
            return;
        inside.Remove(other);
        Mark(body);
    }

    private static Entity? BodyOf(Collider other) => other.Entity.Layer == Layers.Player ? other.Entity.Parent : null;

    /// <summary>Zones may overlap, and each heals whoever is inside it.</summary>
    private static void Mark(Entity body)
    {
        bool isInside = Scene.All<_Sc_healZone>().Exists(zone => zone.Holds(body));
        body.Get<_Sc_CharaHealthOpti>()?.isInAoeHeal = isInside;
        body.Get<_Sc_piloteHealth>()?.isInAoeHeal = isInside;
    }

    private bool Holds(Entity body) => inside.Any(part => part.Entity.Parent == body);

    private bool IsHealing(Component health) => loops.TryGetValue(health, out var loop) && loop.IsRunning;
}
