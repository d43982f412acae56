namespace Korvan.Game;

/// <summary>The arms of an open bolas, which strike an enemy each time they sweep it.</summary>
public sealed class _Sc_bolasCollider : Component
{
    public float damagesToDeal;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!AbilityHits.IsHurtBox(other))
            return;
        var hit = AbilityHits.HandOf(other) is { } hand
            ? Hit.Plain(damagesToDeal * hand.damageMultiplicator)
            : new Hit { damageToDeal = damagesToDeal };
        AbilityHits.StrikeHand(other, damagesToDeal)?.DealDamage(hit);
    }
}
