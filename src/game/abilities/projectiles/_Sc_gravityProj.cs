/*
 * Tunes the shots among its children in setStats, then ties itself to the player in OnStart and
 * runs Live, which slows the ring near its end and destroys it. setStats must come first, as it
 * supplies both the shot list and the lifetime that Live waits on.
 */
namespace Korvan.Game;

/// <summary>A ring of shots that follows the player. They are never fired: they hit by touch, and end with the ring.</summary>
public sealed class _Sc_gravityProj : Component
{
    /// <summary>
    /// Share of the lifetime spent at full speed: a lifetime of 10 slows after 8.5 seconds and ends
    /// 1.5 seconds later.
    /// </summary>
    private const float FullSpeedShare = 0.85f;

    public Template? deathProjFx;

    private float gravityProjLifetime;
    private List<_Sc_pistolBullet> pistolBulletList = [];

    public void setStats(_Sc_gravityProjLaunch tuning)
    {
        gravityProjLifetime = tuning.lifetime;
        pistolBulletList = Entity.GetAllInChildren<_Sc_pistolBullet>();
        foreach (var shot in pistolBulletList)
            Tune(shot, tuning);
    }

    protected override void OnStart()
    {
        // Gives the pilot's health component a reference to this ring.
        Sc_Cerveau.instance._sc_piloteHealth.gravOrbes = Entity;
        Entity.SetParent(Require<_Sc_abilityGetInfo>().player);
        Run(Live());
    }

    private static void Tune(_Sc_pistolBullet shot, _Sc_gravityProjLaunch tuning)
    {
        shot.bulletDamage = tuning.damage;
        shot.bulletLifeTime = tuning.lifetime;
        shot.bulletExplode = tuning.explosion;
        shot.bulletExplodeDamage = tuning.explosionDamage;
        shot.bulletCanStun = tuning.canStun;
        shot.bulletStunTime = tuning.stunTime;
        shot.bulletCanDot = tuning.canDot;
        shot.bulletDotDamage = tuning.dotDamage;
        shot.bulletDotDuration = tuning.dotDuration;
        shot.bulletDestroyOnEnemy = tuning.bulletDestroyOnEnm;
        shot.destroyOnWall = tuning.bulletDestroyOnWall;
        shot.bulletBulletOnDestruction = tuning.bulletOnDestruction;
        shot.bulletDoubleBulletOnDestruction = tuning.doubleBulletOnDestruction;
        shot.destroyOnBullet = tuning.bulletDestroyOnBullet;
    }

    private IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(FullSpeedShare * gravityProjLifetime);
        foreach (var shot in Survivors())
        {
            shot.Require<_Sc_rotateAround>().reduceSpeed();
            shot.Entity.PunchScale(shot.Entity.LocalScale / 2, 1, 0);
        }
        yield return Wait.Seconds((1 - FullSpeedShare) * gravityProjLifetime);
        // Asked for again, because more shots may have gone during the slow phase, and those get
        // no closing effect.
        foreach (var shot in Survivors())
            deathProjFx?.Spawn(shot.Position);
        Entity.Destroy();
    }

    /// <summary>
    /// A spent shot may be destroyed or merely inactive, so both are checked.
    /// </summary>
    private List<_Sc_pistolBullet> Survivors() => pistolBulletList.FindAll(shot => shot != null && shot.Entity.Active);
}
