namespace Korvan.Game;

/// <summary>An entry portal, which swallows an enemy shot for its exit portal to fire again.</summary>
public sealed class BDT_PortalVeruvu : Component
{
    public Entity portalOut = null!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.Bullet || other.Get<_Sc_bulletTriggerEnemy>() == null)
            return;
        other.Entity.Parent!.Require<_Sc_pistolBullet>().launchDestroyBullet("fromanubis");
        portalOut.Require<_Sc_PortalVeruvuOut>().instantiateAttk();
    }
}
