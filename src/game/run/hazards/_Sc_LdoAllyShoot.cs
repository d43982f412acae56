namespace Korvan.Game;

/// <summary>A level gun that fires the player's shots, for passives, bombs and absorbing crystals.</summary>
public sealed class _Sc_LdoAllyShoot : LevelGun
{
    private const float StalactiteDamage = 25;

    /// <summary>Fires poison shots that gain speed.</summary>
    public bool isA042;

    private bool stalactite;

    public _Sc_LdoAllyShoot() => canDamageEnmSource = true;

    protected override string? PoolTag =>
        isA042 ? PoolTags.BasicBulletsPoolerPoisonA042
        : stalactite ? PoolTags.StalactiteBulletsPooler
        : PoolByFlight(PoolTags.BasicBulletsPooler, PoolTags.BounceBulletsPooler, PoolTags.HomingBulletsPooler);

    /// <summary>One volley at once, whatever the cooldown.</summary>
    public void launchSwitchAtk(bool stalactite)
    {
        this.stalactite = stalactite;
        shootBullets(bulletNumber);
    }

    protected override void Prepare(_Sc_pistolBullet bullet)
    {
        if (isA042)
            bullet.hasAcceleration = true;
        if (stalactite)
            damage = StalactiteDamage;
    }
}
