namespace Korvan.Game;

/// <summary>Says which wave the enemy under a spawner belongs to.</summary>
public sealed class _Sc_WaveIdentifier : Component
{
    public int waveNumber;
}
