namespace Korvan.Game;

/// <summary>A chain of relay portals. The first only starts it: after the last comes the second.</summary>
public sealed class _Sc_portalManager : Component
{
    public List<Entity> portalList = [];

    /// <summary>The portal that fired last.</summary>
    public _Sc_PortalShoot? portalShoot;

    public void NextPortal(int previousPortal)
    {
        int next = previousPortal + 1;
        portalShoot = portalList[next < portalList.Count ? next : 1].Require<_Sc_PortalShoot>();
        portalShoot.shoot();
    }
}
