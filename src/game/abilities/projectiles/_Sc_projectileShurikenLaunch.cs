/*
 * Draws how many shurikens a volley has and how many volleys follow, then fires them through the
 * fan from pools. If the orbit cooldown is over and the roll succeeds, the launch becomes six
 * single shots that circle the player instead. shootProj fires one volley and, while any remain,
 * starts burstCD, which waits and calls it again. The shot count and the volleys left live in
 * fields that this loop reads, while the choice of orbit travels along as an argument.
 */
namespace Korvan.Game;

/// <summary>Fires volleys of shurikens, or by chance six that orbit the player.</summary>
public sealed class _Sc_projectileShurikenLaunch : Singleton<_Sc_projectileShurikenLaunch>
{
    private const int OrbitCount = 6;
    private const float OrbitSpeed = 260;
    private const float OrbitScale = 0.1f;
    private const float ThrownScale = 0.4f;
    private const float OrbitCooldown = 9;

    public Fan fan = null!;
    public Vector2 offset;

    public float projectileSpeed = 1;
    public int projMinNumber = 1;
    public int projMaxNumber = 1;
    public int projMinBurst = 1;
    public int projMaxBurst = 1;
    public float projectileDamage = 1;
    public float projectileLifetime = 5;
    public float projectileLifetimeGrav = 5;
    public float gravityChance = 25;

    private int projectileNumber;
    private int projectileBurstNumber;
    /// <summary>
    /// False for nine seconds from the start of an orbiting launch, whether or not its shots are
    /// still out. Launches in that time throw ordinary volleys.
    /// </summary>
    private bool canGravity = true;

    /// <summary>
    /// Sits under the grandparent of this object, so both parents must exist. Shots placed there
    /// follow the player, and cleanShuriken finds them by searching it.
    /// </summary>
    private Entity OrbitHolder => Entity.Parent!.Parent![PlayerLayout.GravityShurikenHolder];

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        projectileNumber = Rng.Rules.Range(projMinNumber, projMaxNumber);
        projectileBurstNumber = Rng.Rules.Range(projMinBurst, projMaxBurst);
        bool orbits = canGravity && Roll.From0To99.Below(gravityChance);
        if (orbits)
        {
            (projectileNumber, projectileBurstNumber) = (1, OrbitCount);
            Run(canGravityCD());
        }
        shootProj(orbits);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    public void cleanShuriken()
    {
        foreach (var shuriken in OrbitHolder.GetAllInChildren<_Sc_pistolBullet>())
            shuriken.launchDestroyBullet("From CT Shuriken Clean");
    }

    /// <summary>Tells an object who launched it. Volleys have no need of that.</summary>
    public void sendObjInfo(Entity made) =>
        made.Get<_Sc_abilityGetInfo>()?.getPlayerInfo(Entity.Parent!, Entity.Parent!.Parent!);

    private IEnumerator<Wait> canGravityCD()
    {
        canGravity = false;
        yield return Wait.Seconds(OrbitCooldown);
        canGravity = true;
    }

    private IEnumerator<Wait> burstCD(bool orbits)
    {
        yield return Wait.Seconds(orbits ? 0.22f : 0.15f);
        shootProj(orbits);
    }

    private void shootProj(bool orbits)
    {
        foreach (var point in fan.Volley(projectileNumber))
        {
            // An empty pool costs the volley this one shot; the other points still fire.
            if (Pools.Take(orbits ? PoolTags.ShurikenGravityPooler : PoolTags.ShurikenPooler) is { } shuriken)
                setProjectileStats(shuriken, point, orbits);
        }
        // Takes off the volley just fired. A draw of 3 fires with 2 left, then 1, then 0, and
        // stops there.
        if (--projectileBurstNumber > 0)
            Run(burstCD(orbits));
    }

    private void setProjectileStats(Entity shuriken, Entity point, bool orbits)
    {
        var shot = shuriken.Require<_Sc_pistolBullet>();
        shuriken.PlaceAt(point);
        if (orbits)
        {
            // Keeps a wall from ending the orbit, which may sweep through one as the player moves.
            shot.destroyOnWall = false;
            shuriken.Require<_Sc_rotateAround>().rotationSpeed = OrbitSpeed;
            shuriken.Position += offset;
            shuriken.SetParent(OrbitHolder);
        }
        else
            Effects.Play(EffectTags.KnifeThrowFx, Position, Entity.Angle, Entity.Parent);
        // An orbiting shot has no speed of its own, because _Sc_rotateAround moves it around the
        // holder.
        shot.bulletSpeed = shot.originalSpeed = orbits ? 0 : projectileSpeed;
        shot.bulletDamage = projectileDamage;
        shot.bulletIsSet = true;
        shot.bulletLifeTime = orbits ? projectileLifetimeGrav : projectileLifetime;
        shuriken.Active = true;
        shot.Activation(fromPool: false, enemySourceNew: null);
        // Thrown shurikens vary between 0.28 and 0.56 in scale, 0.4 times a factor from 0.7 to
        // 1.4. Orbiting ones share one size.
        shuriken.LocalScale = new(orbits ? OrbitScale : ThrownScale * Rng.Rules.Range(0.7f, 1.4f));
    }
}
