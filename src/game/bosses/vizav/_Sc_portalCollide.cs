namespace Korvan.Game;

/// <summary>The trigger of a relay portal, two levels below its manager. An enemy shot in it fires the next portal.</summary>
public sealed class _Sc_portalCollide : Component
{
    public int portalId;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.Bullet && other.Get<_Sc_bulletTriggerEnemy>() != null)
            Entity.Parent!.Parent!.Require<_Sc_portalManager>().NextPortal(portalId);
    }
}
