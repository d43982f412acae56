/*
 * Plays a timed chain of slashes that opens and closes a single trigger box, and damages each hurt
 * box that enters it while open. setStats has to run before ManualStart, because the waits and the
 * damage come from it. The chain ends by switching the parent entity off.
 */
namespace Korvan.Game;

/// <summary>Slashes twice, or four times just after a dash. Each opening of its box strikes those inside anew.</summary>
public sealed class _Sc_katana : Component
{
    public float slashInterval;
    public Entity fxSpawnpoint1 = null!;
    public Entity fxSpawnpoint2 = null!;
    public Entity fxSpawnpoint3 = null!;
    public _Sc_simpleAudioEvent? slashSoundAsset;

    private float damage;
    private float startUp;
    private float lifeTime;
    private float recovery;
    private BoxCollider damageColl = null!;

    public void setStats(float damageSent, float startUpSent, float lifeSent, float recoverySent) =>
        (damage, startUp, lifeTime, recovery) = (damageSent, startUpSent, lifeSent, recoverySent);

    public void ManualStart()
    {
        // Ends a chain still under way, which would otherwise close the box or switch the parent
        // off in the middle of the new one.
        StopAll();
        Run(Slashes(Sc_Cerveau.instance.sc_dash.justDashed));
    }

    protected override void OnCreated() => damageColl = Require<BoxCollider>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (AbilityHits.IsHurtBox(other))
            AbilityHits.StrikeHand(other, damage)?.DealDamage(Hit.Plain(damage));
    }

    private IEnumerator<Wait> Slashes(bool doubleSlash)
    {
        Slash(EffectTags.KatanaSlashFx, fxSpawnpoint1);
        yield return Wait.Seconds(slashInterval);
        Slash(EffectTags.KatanaSlashFx2, fxSpawnpoint2);
        if (doubleSlash)
        {
            yield return Wait.Seconds(slashInterval);
            // The third slash shows its effect with the box still closed. The box opens startUp *
            // 1.5 later, so a startUp of 0.2 gives a delay of 0.3 seconds.
            Slash(EffectTags.KatanaSlashFx3, fxSpawnpoint3, cutsAtOnce: false);
            yield return Wait.Seconds(startUp * 1.5f);
            damageColl.Enabled = true;
            yield return Wait.Seconds(slashInterval);
            Slash(EffectTags.KatanaSlashFx, fxSpawnpoint1);
        }
        yield return Wait.Seconds(lifeTime);
        damageColl.Enabled = false;
        yield return Wait.Seconds(recovery);
        Entity.Parent!.Active = false;
    }

    private void Slash(string effect, Entity point, bool cutsAtOnce = true)
    {
        // Closing the box first turns the later enabling into a fresh opening.
        damageColl.Enabled = false;
        slashSoundAsset.PlayAt(Position);
        Effects.PlayAt(effect, point);
        _Sc_screenShakeTween.instance.Shake(0.075f, 2.5f, fadeOUt: false);
        damageColl.Enabled = cutsAtOnce;
    }
}
