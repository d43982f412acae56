namespace Korvan.Game;

/// <summary>The life of one of Vizav's clones.</summary>
public sealed class _Sc_VizavCloneLifeTime : Component
{
    [Unbuilt]
    public void manualStart() { }
}
