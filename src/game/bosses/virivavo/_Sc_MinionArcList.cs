namespace Korvan.Game;

/// <summary>The arcs that link one of Virivavo's minions.</summary>
public sealed class _Sc_MinionArcList : Component
{
    [Unbuilt]
    public void ClearLinks() { }
}
