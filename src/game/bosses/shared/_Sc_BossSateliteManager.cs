namespace Korvan.Game;

/// <summary>Counts the hands and shots that a boss has in play.</summary>
public sealed class _Sc_BossSateliteManager : Component
{
    public int satelitesActive;

    public bool hasSatelitesActive => satelitesActive > 0;

    public void SateliteActiveNumber(bool add) => satelitesActive = Math.Max(0, satelitesActive + (add ? 1 : -1));

    public void ResetSatelites() => satelitesActive = 0;
}
