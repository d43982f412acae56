namespace Korvan.Game;

/// <summary>The root of a pooled effect: plays its children, and returns to its pool when they are over.</summary>
public sealed class _Sc_ParticleManager : Component
{
    [Unbuilt]
    public void manualStart(bool isSlow = false) { }
}
