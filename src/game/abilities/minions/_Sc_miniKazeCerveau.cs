/*
 * Stores what one minion needs from its launch, for the behaviour tree to read and for the blast
 * to use. setStats must run before InstantiateExplosion, as the switches, blast and afflictions
 * are filled nowhere else.
 */
namespace Korvan.Game;

/// <summary>A minion's values and its blast. Its tree walks it about, and ends it.</summary>
public sealed class _Sc_miniKazeCerveau : Explosive
{
    public Template explosionPrefab = null!;
    public Template aoePrefab = null!;
    public Template healPrefab = null!;

    public float walkSpeed;
    public float DetectionDistance;

    private bool explosionKami;
    private bool aoe;
    private bool heal;

    private ExplosionStats blast;
    private ExplosionAfflictions afflictions;

    public Entity? masterPlayer => Require<_Sc_abilityGetInfo>().player;

    public void setStats(_Sc_minikazeLaunch tuning)
    {
        (walkSpeed, DetectionDistance) = (tuning.speed, tuning.detectionDistance);
        (explosionKami, aoe, heal) = (tuning.explosion, tuning.aoe, tuning.heal);
        blast = Blast(tuning.damage, tuning.canPushback, tuning.pushbackForce);
        afflictions = Inflicting(tuning.canStun, tuning.stunTime, tuning.canDot, tuning.dotDamage, tuning.dotDuration);
    }

    /// <summary>
    /// The three switches are independent: with all of them on, three things spawn at the same
    /// spot, and with all off, none. The minion is not removed here, so another call spawns them
    /// again.
    /// </summary>
    public void InstantiateExplosion()
    {
        if (explosionKami)
        {
            var explosion = explosionPrefab.Spawn(Position).Require<_Sc_explosion>();
            explosion.GetExplStats(blast);
            explosion.getOtherStats(afflictions);
        }
        if (aoe)
            aoePrefab.Spawn(Position);
        if (heal)
            healPrefab.Spawn(Position);
    }
}
