/*
 * Turns one trigger into shots, with settings that the equipped ability has written into the
 * fields beforehand. Without a special mode, launch spawns a new shot at the fan points that match
 * the count; otherwise FireModes sends one shot for each mode set, from a pool or, for the death
 * orb, from a template after a delay. Both ways meet in setProjectileStats, which tunes, switches
 * on and activates the shot. The use is counted once at the end, however many shots left.
 */
namespace Korvan.Game;

/// <summary>Fires a fan of new shots, or one special shot for each mode that is set.</summary>
public sealed class _Sc_projectileLaunch : TunedLaunch
{
    public bool projExplosionToSend;
    public float projExplosionDamageToSend;
    public Fan fan = null!;
    public Entity knifeSpawnPoint = null!;
    public Entity deathOrbSpawnPoint = null!;

    /// <summary>The marker to which a boomerang returns.</summary>
    public Template emptyObject = null!;
    public _Sc_simpleAudioEvent? deathOrbSound;
    public _Sc_simpleAudioEvent? javelotSound;
    public _Sc_simpleAudioEvent? burstOrbSound1;
    public _Sc_simpleAudioEvent? burstOrbSound2;

    public float projectileSpeed = 1;
    public int projectileNumber = 1;
    public float projectileDamage = 1;
    public float projectileLifetime = 5;
    public bool projectileDot;
    public bool projectileStun;
    public float projectileDotDamage;
    public float projectileDotTime;
    public float projectileStunTime;
    public bool projectileCanPushback;
    public float projectilePushbackForce;
    public float projectileBounceNumber;
    public bool projHoming;
    public bool projBulletOnDestroy;
    public bool projDoubleBulletOnDestroy;
    public bool projDestroyOnWall;
    public bool projDestroyOnEnm;
    public bool projDestroyOnProj;
    public bool projRandomProperties;
    public bool projCanCurse;
    public float projCurseTime;
    public float projCurseRatio = 1;
    public bool projCanShareAfflicts;
    public bool projExponentialDamage;
    public float projDamageIncrease;
    public int projSharpDamages;
    public bool isJavelot;
    public bool isBoomerang;
    public bool isDeathOrb;
    public bool isBurstOrb;
    public bool isThunderOrb;
    public Template? projectilePrefab;
    public Template? projectilePrefab2;
    public Template? projectilePrefab3;

    private bool IsOrb => isBurstOrb || isThunderOrb;

    /// <summary>
    /// A new mode has to be listed here too, or launch takes the fan branch and never reaches
    /// FireModes.
    /// </summary>
    private bool HasMode => projExponentialDamage || isBoomerang || isJavelot || isDeathOrb || IsOrb;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (HasMode)
            FireModes(abilityLauncher._sc_tacticalAbility);
        else
            foreach (var point in fan.Volley(projectileNumber))
                FireNew(point);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    /// <summary>
    /// Separate tests rather than a chain, so modes that are set together all fire. The ability is
    /// the one that the launcher held before the use was counted.
    /// </summary>
    private void FireModes(_Sc_tacticalAbility? ability)
    {
        // The boomerang gets its ability after it has been activated. If the pool gives no shot,
        // the assignment is skipped.
        if (isBoomerang)
            FirePooled(PoolTags.BoomerangPooler)?.boomerangObjectAbility = ability;
        if (isJavelot)
        {
            FirePooled(PoolTags.JavelotPooler);
            javelotSound.PlayAt(Position);
        }
        if (projExponentialDamage)
            FirePooled(PoolTags.KnifePooler);
        if (isDeathOrb)
        {
            // The delayed part runs on a copy of this component. If another ability is equipped
            // during the 0.6 seconds, the orb still leaves with the values of its own launch.
            Run(AsTuned(this).orbDelay());
            deathOrbSound.PlayAt(Position);
        }
        if (isBurstOrb)
        {
            FirePooled(PoolTags.BusrtOrbPooler);
            burstOrbSound1.PlayAt(Position);
            burstOrbSound2.PlayAt(Position);
        }
        if (isThunderOrb)
        {
            _Sc_screenShakeTween.instance.Shake(1, 1, 35, 50);
            FirePooled(PoolTags.ThunderOrb);
        }
    }

    /// <summary>
    /// The range excludes 3, so the draw is 0, 1 or 2 and the last arm stands for 2. FireNew draws
    /// for itself, so the shots of one volley can come from different templates.
    /// </summary>
    private Template? randomObject() =>
        !projRandomProperties
            ? projectilePrefab
            : Rng.Rules.Range(0, 3) switch
            {
                0 => projectilePrefab,
                1 => projectilePrefab2,
                _ => projectilePrefab3,
            };

    /// <summary>
    /// Plays the effect at the middle of the fan first, then makes the orb at its own spawn point.
    /// The template is drawn after the wait.
    /// </summary>
    private IEnumerator<Wait> orbDelay()
    {
        Effects.PlayOn(EffectTags.DeathOrbSpawn, fan.Middle);
        yield return Wait.Seconds(0.6f);
        FireNew(deathOrbSpawnPoint);
    }

    /// <summary>
    /// Takes both position and angle from the point, which is what spreads the fan. With no
    /// template in the chosen slot, it makes no shot.
    /// </summary>
    private void FireNew(Entity point)
    {
        if (randomObject() is { } template)
            setProjectileStats(template.Spawn(point.Position, point.Angle).Require<_Sc_pistolBullet>());
    }

    /// <summary>
    /// Pooled shots start from the middle of the fan, whatever the projectile number. Returns null
    /// when the pool has nothing to give, so callers must allow for that.
    /// </summary>
    private _Sc_pistolBullet? FirePooled(string pool)
    {
        if (Pools.Take(pool)?.Require<_Sc_pistolBullet>() is not { } shot)
            return null;
        shot.Entity.PlaceAt(fan.Middle);
        setProjectileStats(shot);
        return shot;
    }

    private void setProjectileStats(_Sc_pistolBullet shot)
    {
        // Spawns a fresh marker at the launcher's present position for the boomerang to come back
        // to. It has to be set before the shot is activated.
        if (isBoomerang)
            shot.boomerangObjectTarget = emptyObject.Spawn(Position);
        Tune(shot);
        if (IsOrb)
            shot.Entity.ShakeScale(0.5f, 0.5f, 50, 75);
        // Comes after Tune, so that a shot taken from a pool wakes with its new values and not
        // those of an earlier flight.
        shot.Entity.Active = true;
        shot.Activation(fromPool: false, enemySourceNew: null);
        // Runs after Activation, so these values stand over whatever that call leaves in the same
        // fields. With random properties the shot keeps its own.
        if (!projRandomProperties)
            Afflict(shot);
        if (IsOrb || isJavelot)
            _Sc_screenShakeTween.instance.Shake(0.1f, 1);
        if (isJavelot || projExponentialDamage)
            Effects.Play(EffectTags.KnifeThrowFx, knifeSpawnPoint.Position, Entity.Angle);
    }

    /// <summary>
    /// Writes the flags of unset modes as well, as false, so a reused shot does not keep a role
    /// from an earlier launch. Stun and damage over time are left to Afflict, since they depend on
    /// the random setting.
    /// </summary>
    private void Tune(_Sc_pistolBullet shot)
    {
        shot.bulletSpeed = shot.originalSpeed = projectileSpeed;
        shot.bulletDamage = projectileDamage;
        shot.bulletLifeTime = projectileLifetime;
        shot.bulletCanPushback = projectileCanPushback;
        shot.bulletPushbackForce = projectilePushbackForce;
        shot.bulletBounceNumber = projectileBounceNumber;
        shot.bulletExplode = projExplosionToSend;
        shot.bulletExplodeDamage = projExplosionDamageToSend;
        shot.bulletHoming = projHoming;
        shot.bulletBulletOnDestruction = projBulletOnDestroy;
        shot.bulletDoubleBulletOnDestruction = projDoubleBulletOnDestroy;
        shot.destroyOnWall = projDestroyOnWall;
        shot.bulletDestroyOnEnemy = projDestroyOnEnm;
        shot.destroyOnBullet = projDestroyOnProj;
        shot.bulletCanCurse = projCanCurse;
        shot.bulletCurseRatio = projCurseRatio;
        shot.bulletCurseTime = projCurseTime;
        shot.bulletCurseCanAfflict = projCanShareAfflicts;
        shot.isKnife = projExponentialDamage;
        shot.damageIncrease = projDamageIncrease;
        shot.sharpDamages = projSharpDamages;
        shot.isJavelot = isJavelot;
        shot.isBoomerangObject = isBoomerang;
        shot.isDeathOrb = isDeathOrb;
        shot.armoured = shot.isBurstOrb = isBurstOrb;
        shot.isThunderorb = isThunderOrb;
        shot.bulletIsSet = true;
    }

    private void Afflict(_Sc_pistolBullet shot)
    {
        shot.bulletCanStun = projectileStun;
        shot.bulletStunTime = projectileStunTime;
        shot.bulletCanDot = projectileDot;
        shot.bulletDotDamage = projectileDotDamage;
        shot.bulletDotDuration = projectileDotTime;
    }
}
