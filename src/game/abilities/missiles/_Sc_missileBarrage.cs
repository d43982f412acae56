/*
 * Runs two independent timelines from OnStart: Attack waits, picks a target and fires the salvo,
 * while End removes the battery once its lifetime is over. Both read values from setStats, which
 * therefore has to come before OnStart. The target's position is stored once and shared by every
 * missile, and Fire takes each missile from the effects and sets it up.
 */
namespace Korvan.Game;

/// <summary>A battery that picks one enemy of the room and fires all its missiles at the spot where it stood.</summary>
public sealed class _Sc_missileBarrage : Component
{
    public Template targetSprite = null!;
    public float rotationRange = 360;
    public float transformRange = 10;
    public List<Entity> spawnPoints = [];
    public _Sc_missileBarrageAnimations _sc_missilesBarrageAnimations = null!;
    public _Sc_simpleAudioEvent? TourelleSpawnSound;
    public _Sc_simpleAudioEvent? TargetSound;

    private float startDelay;
    private float missileNumber;
    private float missileDelay;
    private float damage;
    private float exploDamage;
    private float lifetime;
    private float speed;
    private Vector2 EnemyTarget;

    private static List<Entity> Targets =>
        Sc_Cerveau.instance.lastTriggerSalleEnnmies is var room && room != null ? room.enemyTargets : [];

    public void setStats(_Sc_missileBarrageLaunch tuning)
    {
        (startDelay, missileNumber, missileDelay) = (tuning.startDelay, tuning.missileNumber, tuning.missileDelay);
        (damage, exploDamage, lifetime, speed) = (tuning.damage, tuning.exploDamage, tuning.lifetime, tuning.speed);
    }

    protected override void OnStart()
    {
        Effects.PlayAt(EffectTags.TeslaSpawnFx, Entity);
        Run(End());
        Run(Attack());
        // The shooting pose is timed from the start, not from startDelay, and is skipped if the
        // room lists no enemies at that moment.
        RunAfter(0.6f, ShowShooting);
    }

    private void ShowShooting()
    {
        if (Targets.Count > 0)
            _sc_missilesBarrageAnimations.shootAnim();
    }

    private IEnumerator<Wait> End()
    {
        yield return Wait.Seconds(lifetime);
        _sc_missilesBarrageAnimations.deathAnim();
        // The half second leaves time for the death animation before the entity goes.
        Entity.Destroy(0.5f);
    }

    private IEnumerator<Wait> Attack()
    {
        TourelleSpawnSound.PlayAt(Position);
        _sc_missilesBarrageAnimations.startAnim();
        yield return Wait.Seconds(startDelay);
        if (PickTarget(Targets) is not { } enemy)
            yield break;
        // A position is kept rather than the enemy, so later missiles do not follow it when it
        // moves or dies.
        EnemyTarget = enemy.Position;
        targetSprite.Spawn(EnemyTarget);
        Fire();
        // One missile has already been fired, so the count drops before each test: 5 gives four
        // more, five in all, and 1 or less gives just the first.
        while (--missileNumber > 0)
        {
            yield return Wait.Seconds(missileDelay);
            Fire();
        }
    }

    private Entity? PickTarget(List<Entity> targets)
    {
        if (targets.Count == 0)
            return null;
        TargetSound.PlayAt(Position);
        var drawn = Rng.Rules.Pick(targets);
        // If the random pick is gone or inactive, the first enemy in the list that is out replaces
        // it, and null results when there is none.
        return IsOut(drawn) ? drawn : targets.Find(IsOut);
    }

    private static bool IsOut(Entity enemy) => enemy != null && enemy.ActiveInScene;

    private void Fire()
    {
        var point = Rng.Rules.Pick(spawnPoints);
        var scatter = new Vector2(
            Rng.Rules.Range(-transformRange, transformRange),
            Rng.Rules.Range(-transformRange, transformRange)
        );
        float angle = point.Angle + Rng.Rules.Range(-rotationRange, rotationRange);
        if (
            Effects.Place<_Sc_pistolBullet>(EffectTags.MissileBarrageBullet, point.Position + scatter, angle)
            is not { } missile
        )
            return;
        missile.bulletHomingChance = missile.bulletGhostChance = 100;
        missile.bulletDestroyOnEnemy = false;
        missile.bulletHoming = missile.isFromMissileBarrage = true;
        missile.missileBarrageTarget = EnemyTarget;
        missile.bulletDamage = damage;
        missile.bulletExplodeDamage = exploDamage;
        missile.bulletLifeTime = lifetime;
        // Missiles drift first and then rush: a speed of 12 gives 1.5 to 2 at launch, then 18 to
        // 24 after 0.75 to 1 second.
        missile.bulletSpeed = speed / Rng.Rules.Range(6f, 8f);
        missile.Activation(fromPool: true, enemySourceNew: null);
        missile.RunAfter(Rng.Rules.Range(0.75f, 1), () => missile.bulletSpeed = speed * Rng.Rules.Range(1.5f, 2));
    }
}
