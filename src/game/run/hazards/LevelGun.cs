namespace Korvan.Game;

/// <summary>A gun of the level: it has no aim, and fires along its muzzles as they are placed.</summary>
public abstract class LevelGun : VolleyGun
{
    protected bool canDamagePlayerSource;
    protected bool canDamageEnmSource;

    /// <summary>The tag of the pool that the next shot comes from, if any.</summary>
    protected abstract string? PoolTag { get; }

    /// <summary>Pulls the trigger: a volley or a burst, and then the cooldown.</summary>
    public void checkTirLaunch()
    {
        if (!canShoot)
            return;
        if (burst)
            Run(Burst());
        else
            shootBullets(bulletNumber);
        canShoot = false;
        CallLater(cdTime, () => canShoot = true);
    }

    public virtual void shootBullets(int bulletsToShoot)
    {
        foreach (var muzzle in Muzzles(bulletsToShoot))
            ActivateBullet(muzzle);
    }

    public void ActivateBullet(Entity muzzle)
    {
        if (PoolTag is not { } pool || Pools.Take(pool) is not { } shot)
            return;
        Load(shot, muzzle);
        shot.Active = true;

        var bullet = shot.Require<_Sc_pistolBullet>();
        Prepare(bullet);
        bullet.GetStats(
            Stats with
            {
                canHitPlayerSource = canDamagePlayerSource,
                canHitEnmSource = canDamageEnmSource,
            }
        );
        bullet.Activation(fromPool: true, Entity.GetInParents<_Sc_CharaHealthOpti>());
    }

    /// <summary>Takes over another gun's shot and rhythm.</summary>
    public void getCerveau(int projectileCount, float cadence, in ShotStats shot, int burstCount, float burstInterval)
    {
        (bulletNumber, cdTime) = (projectileCount, cadence);
        (burst, burstNumber, burstDelay) = (burstCount > 0, burstCount, burstInterval);
        (speed, damage, lifetime) = (shot.speed, shot.damage, shot.lifeTime);
        (canStun, stunTime, explode, explodeDamage) = (shot.canStun, shot.stunTime, shot.explode, shot.explodeDamage);
        (canDot, dotDamage, dotDuration) = (shot.canDot, shot.dotDamage, shot.dotDuration);
        (canPushback, pushbackForce) = (shot.canPushback, shot.pushbackForce);
    }

    /// <summary>Runs on each shot before it is given its stats.</summary>
    protected virtual void Prepare(_Sc_pistolBullet bullet) { }

    private IEnumerator<Wait> Burst()
    {
        for (int volley = 0; volley < burstNumber && !isDead; volley++)
        {
            shootBullets(bulletNumber);
            yield return Wait.Seconds(burstDelay);
        }
    }
}
