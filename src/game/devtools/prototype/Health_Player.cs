/*
 * Holds the player's current health beside a potential health, the level that Repair can bring it
 * back to. OnStart copies the base values before it calls Init, which fills the current and
 * potential health from baseHealth. ReceiveDamage lowers both and calls CharacterDeath once
 * nothing is left, which marks the player dead and invincible. Heals are then refused until
 * AutoRezLoop clears the flags and gives back a part of maxHealth.
 */
namespace Korvan.Game;

/// <summary>The prototype's player health, part of which can be regained, and which comes back by itself after a death.</summary>
public sealed class Health_Player : BaseClass_Health
{
    public float ratioVieRecup = 0.9f;
    public float rezTime = 10;
    public float healthAtRezRatio = 0.7f;
    public _Sc_switchBoost? switchBoost;

    public float ratioHealSpeed = 1;
    public bool isRepairing;

    private float potentialHealth;
    private float maxPotentialHealth;

    private _Sc_playerAnimState? playerAnimState;
    private Sc_Switch? sc_switch;
    private _Sc_DeathCount? deathCount;

    public override void Init()
    {
        playerAnimState = Entity.Root.Get<_Sc_playerAnimState>();
        sc_switch = Entity.Root.Get<Sc_Switch>();
        deathCount = Entity.Root.Get<_Sc_DeathCount>();
        isInvincible = isRepairing = isDead = false;
        canGetDot = true;
        currentHealth = potentialHealth = maxPotentialHealth = baseHealth;
        (hitStopTime, deathHitStopTime) = (0.02f, 0.05f);
    }

    public override void ReceiveDamage(float damage)
    {
        // A hit on a player with no health left only logs, so it cannot run CharacterDeath again.
        if (currentHealth > 0)
        {
            currentHealth -= damage;
            // The loss is a share of the potential, whatever the damage: at 0.9, a potential of
            // 100 falls to 10.
            potentialHealth -= potentialHealth * ratioVieRecup;
            // The hit effect and the short time stop also depend on the animation state that Init
            // looked up.
            if (playerAnimState != null)
            {
                playerAnimState.changeHitBool(true);
                hitFeedback?.Spawn((feedbackSpawnPoint ?? Entity).Position);
                StopTime(hitStopTime);
            }
            if (currentHealth <= 0)
                CharacterDeath();
        }
        DebugLog();
    }

    public override void ReceiveHeal(float heal)
    {
        if (isDead)
            return;
        currentHealth = MathF.Min(currentHealth + heal, baseHealth);
        // Lifts the potential along, so that a heal never leaves it below the current health.
        potentialHealth = MathF.Max(potentialHealth, currentHealth);
        DebugLog();
    }

    public override void CharacterDeath()
    {
        StopTime(deathHitStopTime);
        sc_switch?.ForceSwitch();
        currentHealth = potentialHealth = 0;
        isDead = isInvincible = true;
        // The count is reduced before it is compared, so the check below reads it after this
        // death. Without a counter, the comparison with 0 is false and no game over follows.
        deathCount?.reduceCountChara();
        if (deathCount?.currentCharaAlive == 0)
            _Sc_roundManager.instance.GameOver(victory: false);
        Log.Info(CharacterDeathString());
    }

    public void InstantBlueHeal(float blueHeal)
    {
        if (!isDead)
            potentialHealth = MathF.Min(potentialHealth + blueHeal, maxPotentialHealth);
    }

    public void resetPotentialhealth() => potentialHealth = currentHealth;

    /// <summary>
    /// Jumps to the potential at once, and does nothing when there is no gap to close. Within this
    /// class, only Init and AutoRezLoop clear isRepairing again.
    /// </summary>
    public void Repair()
    {
        if (currentHealth >= potentialHealth)
            return;
        isRepairing = true;
        currentHealth = potentialHealth;
    }

    /// <summary>
    /// Revives once per run, after rezTime seconds. It gives up if there is no counter or if nobody
    /// is left alive by then.
    /// </summary>
    public IEnumerator<Wait> AutoRezLoop()
    {
        yield return Wait.Seconds(rezTime);
        if (deathCount is not { currentCharaAlive: > 0 })
            yield break;
        isRepairing = isDead = isInvincible = false;
        deathCount.addCountChara();
        // With a maxHealth of 150 and a ratio of 0.7, the player returns with about 105.
        currentHealth = potentialHealth = maxHealth * healthAtRezRatio;
        switchBoost?.activeValue(isActifReceived: false);
    }

    /// <summary>All three are percentages.</summary>
    public void getBonusStats(float healthBoost, float regenHealthBoost, float regenHealthSpeedBoost)
    {
        maxHealth = maxPotentialHealth = characterMaxBaseHealth.Raised(healthBoost);
        ratioVieRecup = ratioVieRecup.Raised(regenHealthBoost);
        ratioHealSpeed = regenHealthSpeedBoost / 100;
    }

    protected override void OnStart()
    {
        baseHealth = characterBaseHealth;
        maxHealth = characterMaxBaseHealth;
        Init();
    }

    private void StopTime(float seconds)
    {
        // The instance is touched only when one exists, so a scene without it simply has no time
        // stop.
        if (_Sc_hitStop.Exists)
            _Sc_hitStop.instance.hitStop(seconds, Entity.Name, fromHitPlayer: false);
    }

    private string CharacterDeathString() => string.Format("{0} vient de mourir!", Entity.Name);

    private void DebugLog() => Log.Info(Entity.Name + " is " + currentHealth);
}
