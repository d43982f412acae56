namespace Korvan.Tests;

/// <summary>What the tests of tactical abilities share.</summary>
public abstract class AbilityTest : IDisposable
{
    protected readonly Host host = new();

    protected static _Sc_piloteHealth Pilot => Sc_Cerveau.instance._sc_piloteHealth;

    public void Dispose()
    {
        host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>A slow enemy shot that flies along the x axis, to the left.</summary>
    protected static _Sc_pistolBullet FireEnemyShot(Vector2 from, float speed = 12)
    {
        var shot = Pools.Place<_Sc_pistolBullet>(PoolTags.EnmBasicBulletsPooler, from, 180)!;
        shot.GetStats(
            new()
            {
                damage = 1,
                speed = speed,
                lifeTime = 20,
            }
        );
        shot.canHitPlayer = shot.bulletDestroyOnEnemy = true;
        shot.Activation();
        return shot;
    }
}
