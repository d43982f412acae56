namespace Korvan.Game;

/// <summary>The Korvan's gauge: the pilot fills it, and the Korvan lives on it.</summary>
public sealed partial class _Sc_energieRobot : PlayerPart
{
    /// <summary>The most that one hit earns.</summary>
    private const float LargestGain = 50;
    private const float E011Delay = 0.86f;

    /// <summary>Taken off an amount, it undoes the floating number's rounding up.</summary>
    private const float HalfAPercent = 0.005f;

    /// <summary>One gauge for both bodies, which outlives scene loads.</summary>
    public static float currentEnergy;

    public HeroDataAsset heroDataHolder = null!;
    public float minimumEnergy = 100;
    public float maxEnergy = 300;

    /// <summary>The player's own switch needs more than this.</summary>
    public float minimumEnergyToUnSiwtch = 3;

    /// <summary>The floating number of a change. Its first child carries the text.</summary>
    public Template? healFeedbackPrefab;

    public float killIncrementEnergie = 50;
    public float dashIncrementEnergie = 25;
    public float psymValueMultiplier = 1;
    public float incrementEnergyMultiplier = 2;
    public float E010psymBonus = 2;

    // In percent.
    public float A006Malus = 50;
    public float E006Bonus = 50;
    public float E013EnergyBoost = 10;
    public float E015EnergyBoost = 10;

    public float durationShake;
    public float intensityShake;
    public float randomnessShake;
    public int vibratoShake;

    /// <summary>The gauge has reached <see cref="minimumEnergy"/>.</summary>
    public bool korvanReady;

    private float baseMaxEnergy;

    /// <summary>Awards too small for a number of their own, which count with the next.</summary>
    private float untold;

    private static Sc_Switch _sc_switch => Hub.sc_switch;

    private static _Sc_energieRobotHud Widget => _Sc_energieRobotHud.instance;

    public void incrementEnergy(float value, bool fromAttack) =>
        Earn(MathF.Min(value, LargestGain / incrementEnergyMultiplier), fromAttack);

    public void incrementEnergyPickUp(float value, bool fromOnBoarding)
    {
        if (Passive.Has(Passive.E010))
            value *= E010psymBonus;
        var overflows = currentEnergy < maxEnergy && currentEnergy + value > maxEnergy;
        Gain(value);
        energyHealFeedback(value);
        gainEnergyFx();
        if (overflows && fromOnBoarding)
            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
    }

    public void killIncrementEnergy()
    {
        if (KorvanIsActive)
            Award(killIncrementEnergie);
    }

    /// <summary>Fills the gauge.</summary>
    public void E021IncrementEnergy()
    {
        var missing = maxEnergy - currentEnergy;
        if (missing <= 0)
            return;
        currentEnergy = maxEnergy;
        Gain(0);
        energyHealFeedback(missing);
    }

    /// <summary>Takes energy as a special room's price.</summary>
    public void S107giveEnergy(float amount)
    {
        currentEnergy = MathF.Max(currentEnergy - amount, 0);
        sendPlayerDamageFeedBack(isDotReceived: false, isStunReceived: false);
        Rumble(rumbleHitStrenght, rumbleHitTime);
        CheckShortfall();
        UpdateWidget();
        Widget.energyDamageFeedback();
    }

    /// <summary>Empties the gauge for a new run, in which only a full one readies the Korvan.</summary>
    public void resetEnergy()
    {
        currentEnergy = 0;
        minimumEnergy = maxEnergy = baseMaxEnergy;
        decreaseValue = baseDecreaseValue;
        timeMultipliser = 1;
        shieldCost = baseShieldCost;
        e024isUnlocked = Animation.shieldSpedUp = false;
        LoseReadiness();
        UpdateWidget();
        startIncreaseEnergy();
    }

    /// <summary>With E011, the side guns salute a gauge that has just become ready.</summary>
    public void checkBonusE011()
    {
        if (!PilotIsActive || !Passive.Has(Passive.E011))
            return;
        Effects.PlayOn(EffectTags.SacredAuraFx, Entity);
        Run(delayE011());
    }

    /// <summary>Adds energy that no attack earned, and shows what it came to, to the nearest percent, unless that is none.</summary>
    public void Award(float amount)
    {
        untold += Earn(amount);
        float rounded = untold - maxEnergy * HalfAPercent;
        if (rounded > 0)
        {
            energyHealFeedback(rounded);
            untold = 0;
        }
        gainEnergyFx();
    }

    public void gainEnergyFx() => Effects.PlayOn(EffectTags.EnergyGainFx, Entity);

    public void energyHealFeedback(float value)
    {
        var text = healFeedbackPrefab?.Spawn(Position + _Sc_piloteHealth.TextOffset, 0, Entity);
        text?[0].Require<_Sc_setTextValueEnergy>().receiveText(value, maxEnergy);
    }

    public void sendScreenshake() => Shake(durationShake, intensityShake, vibratoShake, randomnessShake);

    protected override void OnCreated()
    {
        baseMaxEnergy = maxEnergy;
        baseDecreaseValue = decreaseValue;
        baseShieldCost = shieldCost;
    }

    protected override void OnStart()
    {
        startIncreaseEnergy();
        if (currentEnergy == maxEnergy && PilotIsActive)
            korvanReady = _sc_switch.canSwitch = true;
    }

    private static void UpdateWidget(bool isFromPassive01 = false, bool fromAttack = false, bool isDecrease = false) =>
        Widget.updateEnergy(isFromPassive01, fromAttack, isDecrease);

    /// <summary>All energy but a pack's is earned here, so that the passives scale it. Returns what it came to.</summary>
    private float Earn(float amount, bool fromAttack = false, bool isFromPassive01 = false)
    {
        if (_Sc_roundManager.InTutorial && !_Sc_TutorialProgression.instance.unlockedPsym)
            return 0;
        amount *= incrementEnergyMultiplier * psymValueMultiplier;
        if (Passive.Has(Passive.A006))
            amount = amount.Raised(-A006Malus);
        if (Passive.Has(Passive.E006))
            amount = amount.Raised(E006Bonus);
        Gain(amount, fromAttack, isFromPassive01);
        return amount;
    }

    private void Gain(float amount, bool fromAttack = false, bool isFromPassive01 = false)
    {
        currentEnergy = MathF.Min(currentEnergy + amount, maxEnergy);
        UpdateWidget(isFromPassive01, fromAttack);
        CheckReadiness();
    }

    private void CheckReadiness()
    {
        if (currentEnergy < minimumEnergy)
            return;
        if (!korvanReady)
            checkBonusE011();
        korvanReady = true;
        _sc_switch.canSwitch |= PilotIsActive;
    }

    private void CheckShortfall()
    {
        if (currentEnergy < minimumEnergy)
            LoseReadiness();
    }

    private void LoseReadiness()
    {
        korvanReady = false;
        _sc_switch.canSwitch &= KorvanIsActive;
    }

    private IEnumerator<Wait> delayE011()
    {
        yield return Wait.Seconds(E011Delay);
        FireSideGuns(KorvanLayout.SideGun1, KorvanLayout.SideGun2);
    }

    private void FireSideGuns(params ReadOnlySpan<ChildPath> guns)
    {
        foreach (var gun in guns)
            Entity[gun].Require<_Sc_LdoAllyShoot>().launchSwitchAtk(stalactite: false);
        Shake(0.25f, force: 4);
    }
}
