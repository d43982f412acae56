namespace Korvan.Game;

/// <summary>The core of a black hole, where enemy shots end.</summary>
public sealed class _Sc_blackHole : Component
{
    public _Sc_simpleAudioEvent? blackHoleSpawnSound;

    public float lifetime;

    public void setStats(float lifetimeReceived)
    {
        lifetime = lifetimeReceived;
        blackHoleSpawnSound.PlayAt(Position);
    }
}
