namespace Korvan.Game;

// Heals, the recoverable "potential" health, and life on a player's body.
public partial class _Sc_CharaHealthOpti
{
    public float healthToGive;

    /// <summary>Divides the maximum health at a resurrection.</summary>
    public float healthAtRezRatio = 1;

    public float potHealthDamage;
    public float LoosePotHealthTick;
    public float startLoosePotHealth;
    public float standByHeal;
    public float gainPotHealthTick;

    /// <summary>This body is the player's active one.</summary>
    public bool charActif;
    public float invincibiltyTime;
    public float timeHitStopPlayer;
    public float deathHitStopTimePlayer;

    public float potentialHealth;
    public float maxPotentialHealth;

    /// <summary>Seconds between two steps of a heal over time.</summary>
    public float healDuration;
    public bool isResurecting;
    public bool LockDecrease;

    private float pourcentRecuperable;
    private float basePourcentRecuperable;
    private float baseHealDuration;

    public void InstantHealCharacter(float instantHealthToGive, bool hasCursor)
    {
        if (IsOver)
            return;
        currentHealth = MathF.Min(currentHealth + instantHealthToGive, MaxHealth);
        potentialHealth = MathF.Max(potentialHealth, currentHealth);
        _sc_enemyHealthBar?.updateHealthDisplay(currentHealth, MaxHealth, hasRemnance: false, hasCursor);
    }

    public void InstantBlueHealCharacter(float instantBlueHealthToGive)
    {
        if (!IsOver)
            potentialHealth = MathF.Min(potentialHealth + instantBlueHealthToGive, maxPotentialHealth);
    }

    /// <summary>Heals <paramref name="healTime"/> times, up to the maximum.</summary>
    public void AbilityHealCharacter(float healValue, float healTime) =>
        Run(HealOverTime(healValue, healTime, toPotential: false));

    /// <summary>Heals <paramref name="healTime"/> times, up to the potential health.</summary>
    public void AbilityHealPotentialCharacter(float healValue, float healTime) =>
        Run(HealOverTime(healValue, healTime, toPotential: true));

    /// <summary>Heals until the potential health is reached.</summary>
    public void HealCharacter() => AbilityHealPotentialCharacter(healthToGive, float.PositiveInfinity);

    /// <summary>The resting body regains its potential health.</summary>
    public void healInSatndBy()
    {
        if (charActif)
            return;
        currentHealth = MathF.Min(currentHealth + standByHeal, potentialHealth);
        if (currentHealth < potentialHealth)
            RunAfter(gainPotHealthTick, healInSatndBy);
    }

    /// <summary>The active body loses its potential health.</summary>
    public void decreasePotHealthLoop()
    {
        if (!charActif)
            return;
        potentialHealth = MathF.Max(potentialHealth - potHealthDamage, currentHealth);
        LockDecrease = potentialHealth > currentHealth;
        if (LockDecrease)
            RunAfter(LoosePotHealthTick, decreasePotHealthLoop);
    }

    public void resetPotentialhealth() => potentialHealth = currentHealth;

    /// <summary>Each boost is a percentage of the value at the start.</summary>
    public void getBonusStats(float healthBoost, float regenHealthBoost, float regenHealthSpeedBoost)
    {
        maxhealth = maxPotentialHealth = baseMaxHealth * (1 + healthBoost / 100);
        pourcentRecuperable = basePourcentRecuperable * (1 + regenHealthBoost / 100);
        healDuration = baseHealDuration * (1 - regenHealthSpeedBoost / 100);
    }

    public void Resurection()
    {
        isDead = isResurecting = isInFrameInvincible = false;
        currentHealth = potentialHealth = MaxHealth / healthAtRezRatio;
        Get<_Sc_switchBoost>()?.activeValue(isActifReceived: false);
    }

    private IEnumerator<Wait> HealOverTime(float amount, float steps, bool toPotential)
    {
        while (true)
        {
            float cap = toPotential ? potentialHealth : MaxHealth;
            if (currentHealth >= cap)
            {
                currentHealth = cap;
                yield break;
            }
            currentHealth += amount;
            if (--steps <= 0)
                yield break;
            yield return Wait.Seconds(healDuration);
        }
    }

    private void StartPotentialDecay()
    {
        if (charActif)
            RunAfter(startLoosePotHealth, BeginDecay);
    }

    private void BeginDecay()
    {
        if (!LockDecrease && potentialHealth > currentHealth)
            decreasePotHealthLoop();
    }

    private void StartInvincibility()
    {
        isInFrameInvincible = true;
        RunAfter(invincibiltyTime, () => isInFrameInvincible = false);
    }

    private void KillPlayerBody()
    {
        if (isDead)
            return;
        AskHitStop(deathHitStopTimePlayer, "charaHealth2");
        currentHealth = potentialHealth = 0;
        isDead = true;
        StartInvincibility();
        var bodies = Entity.Root.Require<_Sc_DeathCount>();
        bodies.reduceCountChara();
        if (bodies.currentCharaAlive > 0)
            Entity.Root.Require<Sc_Switch>().ForceSwitch();
        if (bodies.currentCharaAlive <= 0)
            _Sc_roundManager.instance.GameOver(victory: false);
    }
}
