/*
 * Runs one scythe from appearance to removal as a timed sequence in Live, while OnFrame turns it
 * and OnTriggerEnter deals the hits. Call setStats first, then ManualStart, which hides the blade
 * and starts the sequence. The hits and the sequence meet in hitATarget: AddSpin sets it, and Live
 * reads it at the end of each period to decide on another. Switching the entity off also frees the
 * launch for the next scythe.
 */
namespace Korvan.Game;

/// <summary>Spins around the player, and goes on for another period whenever it has found a victim in the last one.</summary>
public sealed class _Sc_Scythe : Component
{
    private const float AppearSeconds = 0.35f;

    public float startUp;
    public float vanishTime;

    /// <summary>Only a killing blow earns another period.</summary>
    public bool spinOnKill;
    public Entity fxSpawnPoint = null!;
    public _Sc_simpleAudioEvent? scytheLaunchSound;
    public _Sc_simpleAudioEvent? scytheSound;

    public bool hitATarget;

    private float damage;
    private float speed;
    private float spinTime;
    private bool canSpin;

    private Entity Blade => Entity[0];

    private Entity Sweep => Entity[1];

    public void setStats(float damageSent, float speesSent, float spinTimeSent) =>
        (damage, speed, spinTime) = (damageSent, speesSent, spinTimeSent);

    public void ManualStart()
    {
        scytheLaunchSound.PlayAt(Position);
        Blade.Active = false;
        // The hit box stays off until Live turns it on, so nothing is struck during the start-up.
        SetSpinning(false);
        Run(Live());
    }

    public void AddSpin(Collider struck)
    {
        hitATarget = true;
        Entity.Angle = Rng.Rules.Range(0f, 360f);
        Effects.Play(EffectTags.ScytheSpinUp, struck.Position, Entity.Angle)?.Get<_Sc_ScytheClawFx>()?.manualStart();
        Jolt(0.75f);
    }

    protected override void OnFrame()
    {
        if (canSpin)
            Entity.LocalAngle += speed * Time.Delta;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!AbilityHits.IsHurtBox(other) || AbilityHits.StrikeHand(other, damage) is not { } target)
            return;
        // Tested before the damage is dealt, as health would already have dropped afterwards. With
        // damage 30, a target at 30 counts as killed and one at 31 does not.
        if (spinOnKill && target.currentHealth <= damage)
            AddSpin(other);
        target.DealDamage(Hit.Plain(damage));
        if (!spinOnKill)
            AddSpin(other);
    }

    // However it ends, the next launch must not find it still out.
    protected override void OnDeactivated()
    {
        if (_Sc_ScytheLaunch.Exists)
            _Sc_ScytheLaunch.instance.scytheOn = false;
    }

    private static void Jolt(float force) => _Sc_screenShakeTween.instance.Shake(0.075f, force, fadeOUt: false);

    private void SetSpinning(bool on) => Sweep.Active = Require<BoxCollider>().Enabled = canSpin = on;

    private IEnumerator<Wait> Live()
    {
        Effects.PlayOn(EffectTags.ScytheSpawnFx, fxSpawnPoint);
        yield return Wait.Seconds(AppearSeconds);
        Blade.Active = true;
        Jolt(1);
        // startUp counts from the beginning, so the part already waited is taken off: 1 leaves
        // 0.65 seconds.
        yield return Wait.Seconds(startUp - AppearSeconds);
        do
        {
            // Cleared for each period, so an old hit cannot keep the loop alive. With spinTime 2,
            // a hit in the first period and none in the second, it spins for 4 seconds.
            hitATarget = false;
            scytheSound.PlayAt(Position);
            SetSpinning(true);
            yield return Wait.Seconds(spinTime);
        } while (hitATarget);
        SetSpinning(false);
        yield return Wait.Seconds(0.15f);
        var vanishing = Effects.PlayOn(EffectTags.ScytheVanishFx, fxSpawnPoint);
        Jolt(1);
        yield return Wait.Seconds(0.1f);
        Sc_Cerveau.instance._sc_piloteHealth.Entity[PilotLayout.Scythe].Active = Blade.Active = false;
        yield return Wait.Seconds(vanishTime);
        // Detached before the scythe is switched off, so that the effect does not go with it.
        vanishing?.SetParent(null);
        Entity.Active = false;
        Entity.SetParent(null);
    }
}
