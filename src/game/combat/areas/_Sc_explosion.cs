namespace Korvan.Game;

/// <summary>The one explosion of the game. It hits whatever enters its trigger while it lasts.</summary>
public sealed class _Sc_explosion : Component
{
    public float lifeTime;
    public Entity? lightChild;
    public float lightLifeTime;

    /// <summary>A mark that is left on the floor.</summary>
    public Template? impactExplosion;
    public float shakeDuration;
    public float intensity;
    public int shakeVibrato = 50;
    public float shakeRandomness = 90;
    public float rumbleHitStrenght;
    public float rumbleHitTime;
    public _Sc_audioEvent? explosionSound;
    public _Sc_audioEvent? explosionPoisonSound;
    public _Sc_audioEvent? explosionStunSound;

    public bool miniGrenade;
    public bool missileBarrage;

    /// <summary>The enemy that is blamed for a hit on the pilot. Set it after <see cref="activation"/>.</summary>
    private _Sc_CharaHealthOpti? _sc_enemyHealth;

    private ExplosionStats stats;
    private ExplosionAfflictions afflictions;

    public ref float damage => ref stats.damageB;

    public ref bool CanStun => ref afflictions.canStunReceived;

    private bool canHitEnemy => stats.canHitEnmSource;
    private bool canShock => afflictions.canShockReceived;
    private bool CanDot => afflictions.canDotReceived;

    /// <summary>Sets off an explosion from a pool; null when the pool is spent.</summary>
    public static _Sc_explosion? Detonate(
        string pool,
        Vector2 position,
        in ExplosionStats stats,
        in ExplosionAfflictions afflictions,
        bool miniGrenade = false,
        bool missileBarrage = false
    )
    {
        var explosion = Pools.Place<_Sc_explosion>(pool, position);
        explosion?.Detonate(stats, afflictions, miniGrenade, missileBarrage);
        return explosion;
    }

    /// <summary>Writes everything that a reused explosion must be told, and sets it off.</summary>
    public void Detonate(
        in ExplosionStats stats,
        in ExplosionAfflictions afflictions,
        bool miniGrenade = false,
        bool missileBarrage = false
    )
    {
        setMiniGrenade(miniGrenade);
        setMissileBarrage(missileBarrage);
        GetExplStats(stats);
        getOtherStats(afflictions);
        activation(isTraped: false);
    }

    public void GetExplStats(in ExplosionStats sent) => stats = sent;

    public void getOtherStats(in ExplosionAfflictions sent) => afflictions = sent;

    public void setMiniGrenade(bool value) => miniGrenade = value;

    public void setMissileBarrage(bool value) => missileBarrage = value;

    public void getEnemyHealthRef(_Sc_CharaHealthOpti? enemyHealthReceived) => _sc_enemyHealth = enemyHealthReceived;

    public float getDamages() => damage;

    /// <param name="isTraped">The blast of a trap, which hurts as much but has no show of its own.</param>
    public void activation(bool isTraped)
    {
        _sc_enemyHealth = null;
        Entity.Active = true;
        lightChild.SetActive(true);
        StopAll();
        RunAfter(lifeTime, DestroyProjectile);
        RunAfter(lightLifeTime, DestroyLight);
        if (isTraped)
            return;
        ScreenShake();
        Aftermath.Scorch(EffectTags.ImpactExplo, Position);
        instantiateFx();
        playExplosionSound();
        Sc_Rumble.Hit(rumbleHitStrenght, rumbleHitTime);
    }

    public void DestroyProjectile() => Entity.Active = false;

    public void DestroyLight() => lightChild.SetActive(false);

    /// <summary>The pool of the effect that fits this explosion.</summary>
    public string checkExplosionType() =>
        missileBarrage ? PoolTags.ExplosionMissileBarragePooler
        : miniGrenade ? PoolTags.ExplosionMultipleFxPooler
        : CanStun ? PoolTags.ExplosionStunFxPooler
        : CanDot && stats.canHitPlayerSource ? PoolTags.ExplosionCorrompuePooler
        : CanDot ? PoolTags.ExplosionPoisonFxPooler
        : canShock ? PoolTags.ExplosionShockPooler
        : stats.canFreezeB ? PoolTags.ExplosionFreezeFxPooler
        : stats is { canHitPlayerSource: true, canHitEnmSource: false } ? PoolTags.ExplosionHostilePooler
        : PoolTags.ExplosionFxPooler;

    protected override void OnTriggerEnter(Collider other)
    {
        var touched = other.Entity;
        if (canHitEnemy && touched.Tag == Tags.HandBox)
            HitHand(other.Require<_Sc_VeruvuHandHealthData>());
        if (canHitEnemy && touched.Layer == Layers.EnemyTrigger)
            HitEnemy(other);
        if (stats.canHitPlayerSource && touched.Layer == Layers.Player)
            HitPlayer(other);
        if (touched.Tag == Tags.AnimatedEnviro)
            other.Get<_Sc_animatedEnviro>()?.hitAnim();
        else if (touched.Tag == Tags.Wall)
            other.Get<_Sc_destroyWall>()?.activeDestruction();
        else if (touched.Tag == Tags.ObjDestruc)
            _Sc_objDestrucRandomSkin.Strike(other);
    }

    private void ScreenShake()
    {
        if (!missileBarrage && _Sc_screenShakeTween.Exists)
            _Sc_screenShakeTween.instance.Shake(
                shakeDuration,
                intensity,
                shakeVibrato,
                shakeRandomness,
                shakeTrueCam: true
            );
    }

    private void instantiateFx()
    {
        if (Pools.Place(checkExplosionType(), Position) is not { } effect)
            return;
        ActivateFx(effect);
        instantiateImpact();
    }

    private static void ActivateFx(Entity effect)
    {
        effect.Get<_Sc_feedBackLifeTime>()?.Activation();
        effect.Get<_Sc_ParticleManager>()?.manualStart();
    }

    private void instantiateImpact() => impactExplosion?.Spawn(Position);

    private void playExplosionSound()
    {
        if (CanStun)
            explosionStunSound.PlayAt(Position);
        else if (CanDot)
            explosionPoisonSound.PlayAt(Position);
        else
            explosionSound.PlayFlat();
    }

    private Hit HitOf(float amount) =>
        Hit.Plain(amount) with
        {
            isDot = CanDot,
            dotDamages = afflictions.dotDamageReceived,
            dotDuration = afflictions.dotTimeReceived,
            isStun = CanStun,
            stunTime = afflictions.stunTimeReceived,
            critChance = afflictions.critChanceReceived,
            critBonus = afflictions.critBonusReceived,
        };

    private void HitHand(_Sc_VeruvuHandHealthData hand)
    {
        var hit = HitOf(damage * hand.damageMultiplicator);
        if (hand.affectDots)
            hit.dotDamages *= hand.damageMultiplicator;
        hand.damageHand(hit.damageToDeal, CanDot, CanStun, crit: true);
        hand._bossHealth?.DealDamage(hit);
    }

    private void HitEnemy(Collider hurtBox)
    {
        var enemy = hurtBox.OnParent<_Sc_CharaHealthOpti>();
        var brought = Afflictions.Poisoned.If(CanDot) | Afflictions.Stunned.If(CanStun);
        enemy?.DealDamage(HitOf(enemy.WithAfflictionBonus(damage, afflictions.afflictionRatioSent, brought)));
        if (stats.canPushbackB && hurtBox.OnParent<Body>() is { } colliderRb)
            colliderRb.AddImpulse((hurtBox.Position - Position).Normalized() * stats.pushbackForceB);
        if (CanStun)
            enemy?.Stun(afflictions.stunTimeReceived);
        if (canShock)
            enemy?.Electrochoc();
        if (stats.canFreezeB)
            enemy?.Slow(stats.freezeForceB, stats.freezeDurationB);
    }

    private void HitPlayer(Collider body)
    {
        if (body.OnParent<_Sc_CharaHealthOpti>() is { isInvincible: false } health)
            health.DealDamage(Hit.Plain(damage));
        body.Entity.GetInParents<_Sc_piloteHealth>()?.DealDamage(new() { enemyHealthScript = _sc_enemyHealth });
    }
}
