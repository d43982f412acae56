namespace Korvan.Game;

/// <summary>Counts a boss's satellites in play.</summary>
public sealed class _Sc_BossSateliteManager : Component
{
    public bool hasSatelitesActive;

    [Unbuilt]
    public void ResetSatelites() { }

    [Unbuilt]
    public void SateliteActiveNumber(bool add) { }
}
