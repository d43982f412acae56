namespace Korvan.Game;

/// <summary>Plants a turret beside the player.</summary>
public sealed class _Sc_tourelleLaunch : MakingLaunch
{
    public Entity tourelleSpawnPoint = null!;

    public Template? tourelleObj;
    public Template? projPrefab;
    public int projectileNumber;
    public float projectileSpeed;
    public float projectileCdTime;
    public float projectileDamage;
    public bool projectileCanStun;
    public float projectileStunTime;
    public bool projectileCanExplode;
    public float projectileExplodeDamage;
    public bool projectileCanDot;
    public float projectileDotDamage;
    public float projectileDotDuration;
    public bool projectileCanPushback;
    public float projectilePushbackForce;
    public bool projectileCanBurst;
    public int projectileBurstNumber;
    public float projectileBurstDelay;
    public float detectionDistance;
    public float lifetime;
    public bool explodeOnDeath;
    public float explodeOnDeathDamage;
    public bool explodeOnDeathCanStun;
    public float explodeOnDeathStunTime;
    public bool explodeOnDeathPushback;
    public float explodeOnDeathPushbackForce;
    public bool explodeOnDeathCanDot;
    public float explodeOnDeathDotDamage;
    public float explodeOnDeathDotDuration;
    public float rotationRange;
    public float transformRange;
    public float angleSp;
    public float angleSpUp;
    public float angleSpUp2;
    public float angleSpDown;
    public float angleSpDown2;
    public float projSize = 1;
    public bool canGhost;
    public bool canFollow;
    public bool multiTarget;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        instantiate();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private void instantiate()
    {
        if (
            Effects.Place<_Sc_tourelleCerveau>(EffectTags.TourelleObj, tourelleSpawnPoint.Position, 0) is not { } turret
        )
            return;
        Effects.Play(EffectTags.TourelleSpawnFx, turret.Position);
        turret.setStats(this);
        turret.ManualStart();
        Introduce(turret.Entity);
    }
}
