namespace Korvan.Game;

/// <summary>Fires volleys of shurikens, or by chance six that orbit the player.</summary>
public sealed class _Sc_projectileShurikenLaunch : Singleton<_Sc_projectileShurikenLaunch>
{
    private const int OrbitCount = 6;
    private const float OrbitSpeed = 260;
    private const float OrbitScale = 0.1f;
    private const float ThrownScale = 0.4f;
    private const float canGravityCD = 9;

    public float projectileSpeed = 1;
    public int projMinNumber = 1;
    public int projMaxNumber = 1;
    public int projMinBurst = 1;
    public int projMaxBurst = 1;
    public float projectileDamage = 1;
    public float projectileLifetime = 5;
    public float projectileLifetimeGrav = 5;
    public float gravityChance = 25;
    public int projectileNumber;
    public int projectileBurstNumber;
    public Fan fan = null!;
    public Vector2 offset;
    public bool canGravity = true;

    private Entity OrbitHolder => Entity.Parent!.Parent![PlayerLayout.GravityShurikenHolder];

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        projectileNumber = Rng.Rules.Range(projMinNumber, projMaxNumber);
        projectileBurstNumber = Rng.Rules.Range(projMinBurst, projMaxBurst);
        bool orbits = canGravity && Roll.From0To99.Below(gravityChance);
        if (orbits)
        {
            (canGravity, projectileNumber, projectileBurstNumber) = (false, 1, OrbitCount);
            RunAfter(canGravityCD, () => canGravity = true);
        }
        Run(shootProj(orbits));
        abilityLauncher.reduceNumberOfUse(false);
    }

    public void cleanShuriken()
    {
        foreach (var shuriken in OrbitHolder.GetAllInChildren<_Sc_pistolBullet>())
            shuriken.launchDestroyBullet("From CT Shuriken Clean");
    }

    private IEnumerator<Wait> shootProj(bool orbits)
    {
        FireVolley(orbits);
        while (--projectileBurstNumber > 0)
        {
            yield return Wait.Seconds(orbits ? 0.22f : 0.15f);
            FireVolley(orbits);
        }
    }

    private void FireVolley(bool orbits)
    {
        foreach (var point in fan.Volley(projectileNumber))
        {
            if (Pools.Take(orbits ? PoolTags.ShurikenGravityPooler : PoolTags.ShurikenPooler) is { } shuriken)
                setProjectileStats(shuriken, point, orbits);
        }
    }

    private void setProjectileStats(Entity shuriken, Entity point, bool orbits)
    {
        var shot = shuriken.Require<_Sc_pistolBullet>();
        shuriken.PlaceAt(point);
        if (orbits)
        {
            shot.destroyOnWall = false;
            shuriken.Require<_Sc_rotateAround>().rotationSpeed = OrbitSpeed;
            shuriken.Position += offset;
            shuriken.SetParent(OrbitHolder);
        }
        else
            Effects.Play(EffectTags.KnifeThrowFx, Position, Entity.Angle, Entity.Parent);
        shot.bulletSpeed = shot.originalSpeed = orbits ? 0 : projectileSpeed;
        shot.bulletDamage = projectileDamage;
        shot.bulletIsSet = true;
        shot.bulletLifeTime = orbits ? projectileLifetimeGrav : projectileLifetime;
        shuriken.Active = true;
        shot.Activation(false, null);
        shuriken.LocalScale = new(orbits ? OrbitScale : ThrownScale * Rng.Rules.Range(0.7f, 1.4f));
    }
}
