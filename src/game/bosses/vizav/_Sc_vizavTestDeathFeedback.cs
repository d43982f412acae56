namespace Korvan.Game;

/// <summary>The effects of Vizav's death.</summary>
public sealed class _Sc_vizavTestDeathFeedback : Component
{
    [Unbuilt]
    public void startDeath() { }
}
