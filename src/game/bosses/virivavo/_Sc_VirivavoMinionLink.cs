namespace Korvan.Game;

/// <summary>Pins Virivavo's minions where they stand, and joins each living one to the next by an arc.</summary>
public sealed class _Sc_VirivavoMinionLink : Component
{
    private const float LinkDelay = 0.5f;

    /// <summary>The summoner's own list, from which the dead drop out.</summary>
    private List<_Sc_CharaHealthOpti> targets = [];

    /// <summary>Each minion lays the whole ring, so n minions take n x n arcs from the pool.</summary>
    public void createLinks(List<_Sc_CharaHealthOpti> minions)
    {
        targets = minions;
        foreach (var minion in targets)
        {
            // The arcs of an earlier ring are about to be laid elsewhere.
            minion.Require<_Sc_MinionArcList>().ClearLinks();
            minion.Require<_Sc_StunState>().StunFunction(1, permaStun: true, useFx: false);
            minion.Require<_Sc_VirivavoMinionAnimState>().setState(_Sc_VirivavoMinionAnimState.Idle);
            AnchorOf(minion).Active = true;
            RunAfter(LinkDelay, LayRing);
        }
    }

    private static Entity AnchorOf(_Sc_CharaHealthOpti minion) => minion.Entity[EnemyLayout.MinionLinkEffect];

    private bool IsAlive(int index) => index < targets.Count && targets[index] is { currentHealth: > 0, isDead: false };

    private void LayRing()
    {
        for (int i = 0; i < targets.Count; i++)
        {
            int partner = IsAlive(i + 1) ? i + 1 : 0;
            if (IsAlive(i) && IsAlive(partner))
                Join(targets[i], targets[partner]);
        }
    }

    private static void Join(_Sc_CharaHealthOpti from, _Sc_CharaHealthOpti to)
    {
        if (Effects.Place<_Sc_EnemyArcLink>(EffectTags.EnemyMinionArc, AnchorOf(from).Position) is not { } arcLink)
            return;

        arcLink.Require<_Sc_ArcEnemyColl>().enmSource = from;
        arcLink.manualStart(AnchorOf(from), AnchorOf(to));
        from.Require<_Sc_MinionArcList>().addLink(arcLink);
        to.Require<_Sc_MinionArcList>().addLink(arcLink);
    }
}
