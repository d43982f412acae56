namespace Korvan.Game;

/// <summary>An extra trigger that ends its shot on walls and doors.</summary>
public sealed class _Sc_bulletsWallDestroyTrigger : Component
{
    public _Sc_pistolBullet? pistolBullet;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag is Tags.Wall or Tags.Door && pistolBullet != null)
            pistolBullet.launchDestroyBullet("fromWall");
    }
}
