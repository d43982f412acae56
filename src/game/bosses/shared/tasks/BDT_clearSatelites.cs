namespace Korvan.Game;

/// <summary>Ends what a boss has in play: its lasers, orbs, turrets or minions.</summary>
public sealed class BDT_clearSatelites : AiAction
{
    public bool isDedavu;
    public bool isAkrux;
    public bool isVirivavo;
    public bool isAzimech;

    /// <summary>0 cancels the turrets, 1 kills the minions.</summary>
    public int idToSend;
    public bool hasRotatingOrbs;
    public List<Entity> rotateOrbParents = [];
    public _Sc_DedavuLavaOrbManager? lavaOrbManager;
    public _Sc_DedavuRandomLasers? _dedavuRandomLasers;

    protected override void Act()
    {
        if (isVirivavo)
            _dedavuRandomLasers?.cancelLasers();
        if (isDedavu)
            ClearOrbs();
        else if (isAkrux || isVirivavo || isAzimech)
            Owner.Require<_Sc_BossSateliteLists>().cancelSatelites(idToSend);
    }

    private void ClearOrbs()
    {
        if (lavaOrbManager != null)
        {
            Log.Info("lavaOrb_ callClearList");
            lavaOrbManager.clearList();
        }
        if (!hasRotatingOrbs)
            return;
        foreach (var holder in rotateOrbParents)
        {
            holder.DeactivateChildren();
            while (holder.ChildCount > 0)
                holder[0].SetParent(null);
        }
    }
}
