namespace Korvan.Game;

/// <summary>Destroys stray shots outright. Keep it away from pooled ones, which would lose their trigger for good.</summary>
public sealed class _Sc_destroyBullet : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.Bullet)
            other.Entity.Destroy();
    }
}
