/*
 * Spawns the ring template at the player plus an offset, lets the ring read its stats from this
 * component and then counts a use of the ability.
 */
namespace Korvan.Game;

/// <summary>Makes a ring of orbiting shots, unless the player already has one.</summary>
public sealed class _Sc_gravityProjLaunch : MakingLaunch
{
    public Vector2 offset;

    public Template projectileObj = null!;
    public float damage;
    public float lifetime;
    public bool explosion;
    public float explosionDamage;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public bool bulletDestroyOnEnm;
    public bool bulletDestroyOnWall;
    public bool bulletOnDestruction;
    public bool doubleBulletOnDestruction;
    public bool bulletDestroyOnBullet;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        // Null means that a ring already hangs directly on the player. Leaving here, before the
        // count, keeps that press from spending a use.
        if (MakeUnlessCarried<_Sc_gravityProj>(projectileObj, offset) is not { } ring)
            return;
        ring.setStats(this);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
