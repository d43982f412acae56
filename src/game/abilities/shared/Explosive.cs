/*
 * Gathers what an explosion needs and sets it off from the friendly pool. A subclass calls Blast
 * for damage and pushback, Inflicting for stun and damage over time, and passes both results to
 * Explode.
 */
namespace Korvan.Game;

/// <summary>An object that can end in an explosion. Its template says whom that hurts and whether it freezes.</summary>
public abstract class Explosive : Component
{
    public bool canFreeze;
    public float freezeDuration;
    public float freezeForce;
    public bool canDamagePlayerSource;
    public bool canDamageEnmSource = true;

    /// <summary>
    /// Pushback comes from the caller, while freezing and the choice of whom to hurt come from the
    /// fields, so they are the same for every blast of this object.
    /// </summary>
    protected ExplosionStats Blast(float damage, bool canPushback = false, float pushbackForce = 0) =>
        new()
        {
            damageB = damage,
            canPushbackB = canPushback,
            pushbackForceB = pushbackForce,
            canHitPlayerSource = canDamagePlayerSource,
            canHitEnmSource = canDamageEnmSource,
            canFreezeB = canFreeze,
            freezeDurationB = freezeDuration,
            freezeForceB = freezeForce,
        };

    protected static ExplosionAfflictions Inflicting(
        bool canStun,
        float stunTime,
        bool canDot = false,
        float dotDamage = 0,
        float dotTime = 0
    ) =>
        new()
        {
            canStunReceived = canStun,
            stunTimeReceived = stunTime,
            canDotReceived = canDot,
            dotDamageReceived = dotDamage,
            dotTimeReceived = dotTime,
        };

    /// <summary>
    /// Uses the entity's position at the moment of the call. The result can be null, so check it
    /// before use.
    /// </summary>
    protected static _Sc_explosion? Explode(
        Entity at,
        in ExplosionStats stats,
        in ExplosionAfflictions afflictions,
        bool isMini = false
    ) => _Sc_explosion.Detonate(PoolTags.FriendlyExplosionPooler, at.Position, stats, afflictions, miniGrenade: isMini);
}
