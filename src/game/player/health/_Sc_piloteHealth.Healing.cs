namespace Korvan.Game;

public sealed partial class _Sc_piloteHealth
{
    private const float BonusDelay = 0.1f;

    /// <summary>Where the text of a gain or a loss appears, from the body.</summary>
    internal static readonly Vector2 TextOffset = new(0, 4);

    /// <summary>The floating number of a heal. Its first child carries the text.</summary>
    public Template? healFeedbackPrefab;
    public Vector2 shieldTextOffset = new(1.85f, 1.5f);
    public bool isInAoeDmg;
    public bool isInAoeHeal;

    public void InstantHealCharacter(int instantHealthToGive)
    {
        if (isDead)
            return;
        var previous = CurrentHealth;
        CurrentHealth = Math.Min(previous + instantHealthToGive, maxhealth);
        healFeedback(instantHealthToGive);
        Hearts.heal(previous, instantHealthToGive);
    }

    public void pickUpHealCharacter(bool giveFullLife)
    {
        if (isDead)
            return;
        var amount = giveFullLife ? maxhealth - CurrentHealth : 1;
        if (Passive.Has(Passive.S007))
        {
            sendBoostS007BasickAttack();
            callPowerUpFx();
        }
        InstantHealCharacter(Passive.Has(Passive.S003) ? 2 * amount : amount);
    }

    public void healFeedback(int healAmount)
    {
        var text = healFeedbackPrefab?.Spawn(Position + TextOffset, 0, Entity);
        text?[0].Require<_Sc_setTextValueHeal>().receiveText($"{healAmount}");
        if (CurrentHealth > 1)
            Border?.stopCloseDeath();
        gainHpFx();
    }

    public void gainHpFx() => Effects.PlayOn(EffectTags.HealGainFx, Entity);

    public void addShield(int shieldNumber, bool usefx)
    {
        if (usefx)
        {
            ShowShieldText();
            Effects.PlayOn(EffectTags.AddShieldEndFx, Entity);
        }
        currentShield += shieldNumber;
        Hearts.increaseMaxHeath(1, isShield: true);
        Border?.stopCloseDeath();
        checkPassiveE028(forceShut: false);
    }

    public void removeShield(int shieldNumber)
    {
        currentShield -= shieldNumber;
        Hearts.takeOutShield(shieldNumber);
        checkPassiveE028(forceShut: false);
    }

    /// <summary>Adds a full heart container, a moment later.</summary>
    public void calculateBonusHealth() => Run(applyBonusDelay(AddReceptacle));

    public void malusE006() => Run(applyBonusDelay(PayReceptacle));

    public void malusA010() => Run(applyBonusDelay(PayReceptacle));

    public void malusE030() => Run(applyBonusDelay(TradeReceptacleForShield));

    /// <summary>Removes a heart container, an empty one if there is one.</summary>
    public void damageReceptacles()
    {
        if (CurrentHealth == maxhealth)
            CurrentHealth--;
        maxhealth--;
        Hearts.increaseMaxHeath(-1, isShield: false);
    }

    public Sequence launchAoeHealLoop(int healValue, float healInterval) =>
        launchAoeHealLoop(healValue, healInterval, () => true);

    /// <summary>Heals for as long as one zone among several holds the pilot.</summary>
    internal Sequence launchAoeHealLoop(int healValue, float healInterval, Func<bool> isInZone) =>
        Run(aoeHealLoop(healValue, healInterval, isInZone));

    public void launchAoeDamageLoop(int damageValue, float damageInterval) => Run(aoeDamageLoop(damageInterval));

    internal void ShowShieldText() =>
        Pools.Place<_Sc_shieldTextLifetime>(PoolTags.TextShieldPooler, Position + shieldTextOffset)?.ManualStart();

    private static IEnumerator<Wait> applyBonusDelay(Action change)
    {
        yield return Wait.Seconds(BonusDelay);
        change();
    }

    private void AddReceptacle()
    {
        CurrentHealth++;
        maxhealth++;
        Hearts.increaseMaxHeath(1, isShield: false);
        healFeedback(1);
    }

    private void TradeReceptacleForShield()
    {
        addShield(1, usefx: false);
        PayReceptacle();
    }

    /// <summary>A passive's price, which never takes the last container.</summary>
    private void PayReceptacle()
    {
        if (maxhealth > 1)
            damageReceptacles();
    }

    private IEnumerator<Wait> aoeHealLoop(int healValue, float healInterval, Func<bool> isInZone)
    {
        while (PilotIsActive && isInAoeHeal && isInZone())
        {
            InstantHealCharacter(healValue);
            yield return Wait.Seconds(healInterval);
        }
    }

    private IEnumerator<Wait> aoeDamageLoop(float damageInterval)
    {
        while (PilotIsActive && isInAoeDmg)
        {
            if (!Passive.Has(Passive.S002))
                DealDamage();
            yield return Wait.Seconds(damageInterval);
        }
    }
}
