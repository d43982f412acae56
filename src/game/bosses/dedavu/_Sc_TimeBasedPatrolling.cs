namespace Korvan.Game;

/// <summary>A group of orbs that patrols on a timer.</summary>
public sealed class _Sc_TimeBasedPatrolling : Component
{
    [Unbuilt]
    public void manualStart() { }

    [Unbuilt]
    public void resetRotation() { }
}
