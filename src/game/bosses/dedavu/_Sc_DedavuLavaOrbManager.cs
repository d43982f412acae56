namespace Korvan.Game;

/// <summary>The lava orbs in play.</summary>
public sealed class _Sc_DedavuLavaOrbManager : Singleton<_Sc_DedavuLavaOrbManager>
{
    public readonly List<Entity> orbs = [];

    public void addOrb(bool add, Entity orb)
    {
        if (add)
            orbs.Add(orb);
        else
            orbs.Remove(orb);
    }

    /// <summary>Sinks them all at once.</summary>
    public void clearList()
    {
        foreach (var orb in orbs)
            orb.Require<_Sc_dedavuLavaOrb>().desactivation();
        orbs.Clear();
    }
}
