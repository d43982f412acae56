namespace Korvan.Game;

/// <summary>The prototype chip that raises the maximum health.</summary>
public sealed class PuceVie : Component, PuceInterface
{
    public float LifeRatio = 1.5f;
    public Health_Player healthPlayer = null!;

    public void UpdateStats() => healthPlayer.maxHealth *= LifeRatio;

    public void DownGradeStats() => healthPlayer.maxHealth /= LifeRatio;
}
