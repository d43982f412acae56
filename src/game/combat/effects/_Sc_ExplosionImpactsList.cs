namespace Korvan.Game;

/// <summary>The scorch marks on the floor. Beyond a cap, a new one removes the oldest.</summary>
public sealed class _Sc_ExplosionImpactsList : Singleton<_Sc_ExplosionImpactsList>
{
    public int maxImpact = 30;

    public readonly List<_Sc_randomScaleFx> impactList = [];

    public void updateList(_Sc_randomScaleFx newImpact, bool add)
    {
        if (!add || impactList.Count < maxImpact)
        {
            impactList.SetListed(newImpact, add);
            return;
        }
        if (impactList[0] != newImpact)
            impactList[0].Entity.Active = false;
        impactList.RemoveAt(0);
    }

    public void clean()
    {
        foreach (var impact in impactList)
            impact.Entity.Active = false;
        impactList.Clear();
    }
}
