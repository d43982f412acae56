/*
 * Runs its whole life in Fall, which OnStart begins, so setStats must already have supplied the
 * lifetime and switches by then. The entity destroys itself at the end, whichever of its outcomes
 * are on.
 */
namespace Korvan.Game;

/// <summary>One strike: it shakes as a warning, then explodes and may leave a damaging or a healing area.</summary>
public sealed class _Sc_missile : Explosive
{
    /// <summary>
    /// Share of the lifetime that passes before the shaking: with a lifetime of 2, it shakes at 1.2
    /// seconds and strikes 0.8 seconds later.
    /// </summary>
    private const float CalmShare = 0.6f;

    public Template aoePrefab = null!;
    public Template healPrefab = null!;
    public bool canPushback;
    public float pushbackForce;

    private float damage;
    private float lifetime;
    private bool explosion;
    private bool aoe;
    private bool heal;
    private ExplosionAfflictions afflictions;

    public void setStats(_Sc_missileLaunch tuning)
    {
        (damage, lifetime) = (tuning.damage, tuning.lifetime);
        (explosion, aoe, heal) = (tuning.explosion, tuning.aoe, tuning.heal);
        afflictions = Inflicting(tuning.canStun, tuning.stunTime, tuning.canDot, tuning.dotDamage, tuning.dotDuration);
    }

    /// <summary>
    /// Pushback comes from this missile's own fields, while the damage and afflictions come from
    /// the launch.
    /// </summary>
    public void ActivateExplosion(Entity spawn) =>
        Explode(spawn, Blast(damage, canPushback, pushbackForce), afflictions);

    protected override void OnStart() => Run(Fall());

    private IEnumerator<Wait> Fall()
    {
        yield return Wait.Seconds(CalmShare * lifetime);
        Entity.ShakePosition(1, 1, 90);
        yield return Wait.Seconds((1 - CalmShare) * lifetime);
        if (explosion)
            ActivateExplosion(Entity);
        if (aoe)
            aoePrefab.Spawn(Position);
        if (heal)
            healPrefab.Spawn(Position);
        Entity.Destroy();
    }
}
