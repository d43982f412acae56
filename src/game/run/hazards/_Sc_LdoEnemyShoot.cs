/*
 * Picks the bullet pool from canDot and the kind of flight, and leaves the firing to LevelGun. The
 * turret loop drives these guns through isDead and checkTirLaunch.
 */
namespace Korvan.Game;

/// <summary>A level gun that fires enemy shots.</summary>
public sealed class _Sc_LdoEnemyShoot : LevelGun
{
    public Template? muzzleFx;

    public _Sc_LdoEnemyShoot() => canDamagePlayerSource = true;

    protected override string? PoolTag =>
        canDot
            ? PoolByFlight(
                PoolTags.EnmBasicDotBulletsPooler,
                PoolTags.EnmBounceDotBulletsPooler,
                PoolTags.EnmHomingDotBulletsPooler
            )
            : PoolByFlight(
                PoolTags.EnmBasicBulletsPooler,
                PoolTags.EnmBounceBulletsPooler,
                PoolTags.EnmHomingBulletsPooler
            );

    /// <summary>
    /// While isDead is set the volley is dropped, not kept for later.
    /// </summary>
    public override void shootBullets(int bulletsToShoot)
    {
        if (!isDead)
            base.shootBullets(bulletsToShoot);
    }

    public void instantiateMuzzleFx() => muzzleFx?.Spawn(spawnPoint.Position, spawnPoint.Angle, Entity);

    public void stopShootingdeath() => Destroy();

    protected override void OnStart()
    {
        if (bulletNumber is < 1 or > MostShots)
            return;
        // Walks the muzzles of the largest volley, so those that bulletNumber leaves out get
        // canRend switched off too.
        foreach (var muzzle in Muzzles(MostShots))
            muzzle?.Get<_Sc_LineRendererSign>()?.canRend = Muzzles(bulletNumber).Contains(muzzle);
    }
}
