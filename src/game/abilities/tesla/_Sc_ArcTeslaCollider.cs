namespace Korvan.Game;

/// <summary>The foot of a pylon, or an arc: it hurts the enemies that touch it. Several on one enemy do not add up.</summary>
public sealed class _Sc_ArcTeslaCollider : Component
{
    public float damageInterval = 0.4f;

    public float damage;
    public bool killBullets;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Conducts(other))
            return;
        if (AbilityHits.HandOf(other) is not { } hand)
        {
            AbilityHits.HealthOf(other)?.launchArcDamageLoop(damage, damageInterval, 0, 0, fromSatelite: false);
            return;
        }
        hand._bossHealth.launchArcDamageLoop(
            damage,
            damageInterval,
            BossHands.CritChance,
            BossHands.CritBonus,
            fromSatelite: false
        );
        hand.launchArcDamageLoop(
            damage,
            damageInterval,
            BossHands.CritChance,
            BossHands.CritBonus,
            fromSatelite: false
        );
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!Conducts(other))
            return;
        AbilityHits.OwnerOf(other)?.removeArc();
        AbilityHits.HandOf(other)?.removeArc();
    }

    private static bool Conducts(Collider other) =>
        AbilityHits.IsHurtBox(other) && other.Entity.Tag is Tags.Enemy or Tags.HandBox;
}
