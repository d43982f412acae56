namespace Korvan.Game;

/// <summary>A friendly turret. It has an enemy's guns, loaded with the ability's shots, and a tree that aims them.</summary>
public sealed class _Sc_tourelleCerveau : Explosive
{
    public const int DetectionChild = 2;
    private const int VisualChild = 5;

    private static readonly int[] GunChildren = [0, 3, 4];

    public float timeBeforeAction;
    public Entity spawnPoint = null!;
    public Entity spawnPointUp = null!;
    public Entity spawnPointUp2 = null!;
    public Entity spawnPointDown = null!;
    public Entity spawnPointDown2 = null!;

    public float detectionField;
    public bool canFollow;
    public bool tourMultiTarget;
    public bool canShoot;

    private float tourelleLifeTime;
    private bool tourcanExplodeOnDeath;

    private TurretStats shots;
    private ExplosionStats blast;
    private ExplosionAfflictions afflictions;

    public void setStats(_Sc_tourelleLaunch tuning)
    {
        (detectionField, tourelleLifeTime) = (tuning.detectionDistance, tuning.lifetime);
        (tourcanExplodeOnDeath, canFollow, tourMultiTarget) = (
            tuning.explodeOnDeath,
            tuning.canFollow,
            tuning.multiTarget
        );
        shots = ShotsOf(tuning);
        blast = Blast(tuning.explodeOnDeathDamage, tuning.explodeOnDeathPushback, tuning.explodeOnDeathPushbackForce);
        afflictions = Inflicting(
            tuning.explodeOnDeathCanStun,
            tuning.explodeOnDeathStunTime,
            tuning.explodeOnDeathCanDot,
            tuning.explodeOnDeathDotDamage,
            tuning.explodeOnDeathDotDuration
        );
        foreach (int gun in GunChildren)
            Entity[gun].Angle = 0;
        spawnPoint.Angle = tuning.angleSp;
        (spawnPointUp.Angle, spawnPointUp2.Angle) = (tuning.angleSpUp, tuning.angleSpUp2);
        (spawnPointDown.Angle, spawnPointDown2.Angle) = (tuning.angleSpDown, tuning.angleSpDown2);
        Entity[VisualChild]
            .Require<_Sc_ctTourelleAnimations>()
            .getSkin(
                tourMultiTarget ? 3
                : tuning.projectileCanDot ? 2
                : canFollow ? 1
                : 0
            );
    }

    public void ManualStart()
    {
        StopAll();
        canShoot = false;
        RunAfter(timeBeforeAction, () => canShoot = true);
        RunAfter(tourelleLifeTime, End);
        foreach (var gun in Entity.GetAll<_Sc_attkEnnemy>())
        {
            gun.getCerveau(shots);
            gun.resetCd();
        }
        Entity[DetectionChild].Require<_Sc_TourelleDetection>().ManualStart();
    }

    public void ActivateExplosion(Entity spawn) => Explode(spawn, blast, afflictions);

    private static TurretStats ShotsOf(_Sc_tourelleLaunch tuning) =>
        new()
        {
            tourProjNumber = tuning.projectileNumber,
            tourSpeed = tuning.projectileSpeed,
            tourCadence = tuning.projectileCdTime,
            tourDegats = tuning.projectileDamage,
            tourIsStun = tuning.projectileCanStun,
            tourStunTime = tuning.projectileStunTime,
            tourCanExplode = tuning.projectileCanExplode,
            tourExploDegats = tuning.projectileExplodeDamage,
            tourCanDot = tuning.projectileCanDot,
            tourDotDamage = tuning.projectileDotDamage,
            tourDotDuration = tuning.projectileDotDuration,
            tourCanPushBack = tuning.projectileCanPushback,
            tourPushBackForce = tuning.projectilePushbackForce,
            tourLifetime = tuning.lifetime,
            tourCanBurst = tuning.projectileCanBurst,
            tourBurstNumber = tuning.projectileBurstNumber,
            tourBurstDelay = tuning.projectileBurstDelay,
            tourRotationRange = tuning.rotationRange,
            tourTranfsormRange = tuning.transformRange,
            tourProjSize = tuning.projSize,
            tourCanGhost = tuning.canGhost,
        };

    private void End()
    {
        if (tourcanExplodeOnDeath)
            ActivateExplosion(Entity);
        Effects.Play(EffectTags.TeslaEndFx, Position);
        Entity.Active = false;
    }
}
