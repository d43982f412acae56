namespace Korvan.Game;

/// <summary>The root of a slow zone, which holds its tuning.</summary>
public sealed class _Sc_slowZone : Component
{
    public float lifetime;
    public float speedMalus;

    public void setStats(float lifetimeReceived, float speedMalusReceived) =>
        (lifetime, speedMalus) = (lifetimeReceived, speedMalusReceived);
}
