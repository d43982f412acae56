/*
 * Keeps a health value that falls and rises either in one call or over time. DefineDamageType is
 * the entry for a hit: it applies the direct part through ReceiveDamage and may then start a Dot.
 * Dot and Hot choose between a ticking routine, which goes through ReceiveDamage or ReceiveHeal
 * and so through a subclass's overrides, and a continuous one, which changes currentHealth itself
 * each frame through Drift. Subclasses supply Init and CharacterDeath.
 */
namespace Korvan.Game;

/// <summary>The prototype's health, with damage and healing at once or over time.</summary>
public abstract class BaseClass_Health : Component
{
    public float characterBaseHealth = 100;
    public float characterMaxBaseHealth = 150;
    public float hitStopTime = 0.01f;
    public float deathHitStopTime = 0.01f;
    public Template? hitFeedback;
    public Entity? feedbackSpawnPoint;

    public float currentHealth;
    public float maxHealth;
    public bool isInvincible;

    protected float baseHealth;
    protected bool canGetDot = true;
    protected bool isDead;

    public abstract void Init();

    public virtual void ReceiveDamage(float damage)
    {
        if (isInvincible)
            return;
        currentHealth -= damage;
        // Zero already counts as death, so a hit of exactly the remaining health kills.
        if (currentHealth <= 0)
            CharacterDeath();
    }

    /// <summary>
    /// Capped at maxHealth: at 140 of 150, a heal of 20 gives 150.
    /// </summary>
    public virtual void ReceiveHeal(float heal) => currentHealth = MathF.Min(currentHealth + heal, maxHealth);

    public abstract void CharacterDeath();

    public void DefineDamageType(float directDamage, bool canDot, float dotDamage, float timeInterval, int ticks)
    {
        ReceiveDamage(directDamage);
        if (canDot)
            Dot(timeInterval, dotDamage, ticks);
    }

    /// <summary>Damage over time. Every request flips <see cref="canGetDot"/>, so a refused one re-arms it.</summary>
    public void Dot(float time, float damage, int ticks)
    {
        // Zero ticks selects the continuous routine, and a negative count starts nothing.
        if (canGetDot && ticks >= 0)
            Run(ticks > 0 ? TickDamage(ticks, time, damage) : NonTickingDot(time, damage));
        canGetDot = !canGetDot;
    }

    public void Hot(float time, float healValue, int ticks)
    {
        if (ticks >= 0)
            Run(ticks > 0 ? TickHeal(ticks, time, healValue) : NonTickingHot(time, healValue));
    }

    private IEnumerator<Wait> TickDamage(int ticks, float time, float value)
    {
        for (var tick = 0; tick < ticks; tick++)
        {
            // The wait comes first, so 3 ticks at 2 seconds land after 2, 4 and 6 seconds.
            yield return Wait.Seconds(time);
            ReceiveDamage(value);
            Log.Info(" Tick " + currentHealth);
        }
        canGetDot = true;
        Log.Info(Entity.Name + " done with Dot!");
    }

    private IEnumerator<Wait> TickHeal(int ticks, float time, float value)
    {
        for (var tick = 0; tick < ticks; tick++)
        {
            yield return Wait.Seconds(time);
            ReceiveHeal(value);
        }
        Log.Info(Entity.Name + " done with Hot!");
    }

    private IEnumerator<Wait> NonTickingDot(float time, float damage)
    {
        Log.Info(Entity.Name + " is gonna take " + damage + " in " + time + " seconds");
        // Spreads the damage by frame time: 10 over 5 seconds is 2 a second, or 0.2 in a frame of
        // 0.1. A time of zero or less never enters the loop, so the division is not reached.
        for (var elapsed = 0f; elapsed < time; elapsed += Time.Delta)
            yield return Drift(-damage / time);
        canGetDot = true;
        Log.Info("Hello After waiting for 3 seconds");
    }

    private IEnumerator<Wait> NonTickingHot(float time, float healValue)
    {
        Log.Info("Hello Before Waiting");
        for (var elapsed = 0f; elapsed < time; elapsed += Time.Delta)
            yield return Drift(healValue / time);
        Log.Info("Hello After waiting for x seconds");
    }

    private Wait Drift(float perSecond)
    {
        Log.Info("Current Health: " + currentHealth);
        currentHealth += perSecond * Time.Delta;
        return Wait.Frame;
    }
}
