namespace Korvan.Game;

/// <summary>The child of a prototype bullet that meets things.</summary>
public abstract class BaseClass_bulletTrigger : Component
{
    public Template? destroyFeedBack;
    public Entity? feedBackSpawnPoint;

    protected BaseClass_Bullet bullet => Entity.Root.Require<BaseClass_Bullet>();

    public abstract void DestroyBullet();
}
