namespace Korvan.Game;

/// <summary>What the player has met so far.</summary>
public sealed class _Sc_progressionData : Component
{
    public bool hasDiscoveredTourelles;
}
