namespace Korvan.Game;

/// <summary>The arcs that touch one of Virivavo's minions, and go out with it.</summary>
public sealed class _Sc_MinionArcList : Component
{
    private readonly List<_Sc_EnemyArcLink> links = [];

    public void addLink(_Sc_EnemyArcLink arc) => links.Add(arc);

    public void ClearLinks()
    {
        foreach (var arc in links)
        {
            if (arc != null)
                arc.DesactivateArc();
        }

        links.Clear();
    }
}
