namespace Korvan.Game;

/// <summary>A barrel that any shot, or a flyer's body, sets off.</summary>
public sealed class _Sc_Baril : Component
{
    private static readonly barils Dud = new("dud", weight: 0, skeletonPref: null, damages: 0);

    public List<barils> barilsTable = [];
    public bool isRandom;
    public float timeBeforeDeath;
    public bool canHitPlayer = true;
    public bool canHitEnm = true;

    private bool alreadyExploded;

    /// <summary>The type that it took when it started. Without one its explosion is harmless.</summary>
    public barils? Type { get; private set; }

    private Animator? objAnimator => Entity[0].Get<Animator>();

    protected override void OnStart()
    {
        Type = isRandom ? DrawType() : barilsTable.Find(row => row.isForcedPrefab);
        if (Type == null)
            return;
        Entity[0].Require<Rig>().Data = Type.skeletonPref;
        objAnimator?.SetBool("idle", true);
        Entity.LocalScale = Type.scale;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!alreadyExploded && SetsOff(other.Entity))
            Explode();
    }

    private static bool SetsOff(Entity other) =>
        (other.Tag == Tags.Bullet && (other.Layer == Layers.PlayerProj || other.Parent?.Tag == Tags.EnnemyDamage))
        || (other.Layer == Layers.EnemyTrigger && other.Name == ObjectNames.EnnemyColliderFly);

    private barils? DrawType()
    {
        int roll = Rng.Rules.Range(0, barilsTable.Sum(row => row.weight) + 1),
            cumulative = 0;
        return barilsTable.Find(row => (cumulative += row.weight) >= roll);
    }

    private void Explode()
    {
        alreadyExploded = true;
        Detonate(Type ?? Dud);
        objAnimator?.SetBool("idle", true);
        objAnimator?.SetBool("death", true);
        Entity.Destroy(timeBeforeDeath);
    }

    private void Detonate(barils type) =>
        _Sc_explosion.Detonate(
            PoolTags.EnemyExplosionPooler,
            Position,
            new ExplosionStats
            {
                damageB = type.damages,
                canHitPlayerSource = canHitPlayer,
                canHitEnmSource = canHitEnm,
                canFreezeB = type.canFreeze,
                freezeDurationB = type.freezeDuration,
                freezeForceB = type.freezeForce,
            },
            new ExplosionAfflictions
            {
                canStunReceived = type.canStun,
                stunTimeReceived = type.stunTime,
                canDotReceived = type.canDot,
                dotDamageReceived = type.dotDamages,
                dotTimeReceived = type.dotTime,
            }
        );
}
