namespace Korvan.Game;

public sealed partial class _Sc_energieRobot
{
    private const float BlinkTime = 0.1f;
    private const float CrebukFxDelay = 0.25f;

    public float hitDecreaseValue = 100;
    public float dotDecreaseValue = 100;

    /// <summary>What a hit on an empty gauge costs with E022.</summary>
    public int hitDecreaseCrebukValue = 500;
    public float invulTime = 0.1f;

    public Template? hitFeedback;
    public Template? dotFeedback;
    public Template? stunFeedback;
    public Entity feedbackSpawnPoint = null!;
    public float rumbleHitStrenght;
    public float rumbleHitTime;

    /// <summary>The grace after a hit or a switch, which lasts <see cref="invulTime"/>.</summary>
    public bool frameInvincible;

    /// <summary>Hits are dodged, as in a dash.</summary>
    public bool isInvincible;
    public bool isInAoeDmg;

    /// <summary>One hit on the Korvan, which cannot die but pays for it.</summary>
    public void damage()
    {
        if (!KorvanIsActive)
            return;
        if (isInvincible)
            RewardDodge();
        else if (frameInvincible)
            return;
        else if (currentEnergy <= 0 && Passive.Has(Passive.E022))
            damageOnCrebuk();
        else
            damageOnEnergy();
    }

    public void damageOnEnergy()
    {
        var mayOwe = Passive.Has(Passive.E022);
        var loss = Passive.Has(Passive.E003) ? hitDecreaseValue / 2 : hitDecreaseValue;
        currentEnergy -= loss;
        energyHealFeedback(-loss);
        Rumble(rumbleHitStrenght, rumbleHitTime);
        if (!mayOwe)
            CheckShortfall();
        UpdateWidget();
        Widget.energyDamageFeedback();
        if (currentEnergy <= 0 && !mayOwe)
        {
            BreakDown();
            return;
        }

        sendPlayerDamageFeedBack(isDotReceived: false, isStunReceived: false);
        if (currentEnergy <= 0)
            checkCrebukEnergy();
    }

    public void damageOnCrebuk()
    {
        if (Wallet.crebuksCount > 0)
        {
            int before = Wallet.crebuksCount;
            Wallet.removeMoney(hitDecreaseCrebukValue, 0, 0, playSound: false, fromShop: false);
            Hub.Require<_Sc_moneyDisplay>().Show(new(before - Wallet.crebuksCount, 0), add: false);
        }
        Rumble(rumbleHitStrenght, rumbleHitTime);
        if (Wallet.crebuksCount > 0)
            sendPlayerDamageFeedBack(isDotReceived: false, isStunReceived: false);
        else
            BreakDown();
    }

    /// <summary>A tick of poison on the gauge, whichever body is active. It never forces the switch by itself.</summary>
    public void dotDamage()
    {
        if (frameInvincible || isInvincible || currentEnergy <= 0)
            return;
        currentEnergy = MathF.Max(currentEnergy - dotDecreaseValue, 0);
        energyHealFeedback(-dotDecreaseValue);
        CheckShortfall();
        UpdateWidget();
        switchInvincibility();
    }

    public void sendPlayerDamageFeedBack(bool isDotReceived, bool isStunReceived)
    {
        if (!KorvanIsActive)
            return;
        Hub.SpoilPerfect();
        if (frameInvincible)
            return;
        switchInvincibility();
        Hub.Get<_Sc_PlayerHitFeedback>()?.FeedBcakCall(fromKorvan: true, isShield: false);
        Animation.changeHitBool(true);
        if (Hub._sc_piloteHealth.CurrentHealth > 0)
            _Sc_piloteHealth.Border?.damageFeedBack(lostShield: false);
        var feedback =
            isDotReceived ? dotFeedback
            : isStunReceived ? stunFeedback
            : hitFeedback;
        feedback?.Spawn(feedbackSpawnPoint.Position, feedbackSpawnPoint.Angle, Hub.Entity);
        Run(meshBlinking());
    }

    public void switchInvincibility() => Run(InvincibilityTimer());

    public void launchAoeDamageLoop(int damageValue, float damageInterval) => Run(aoeDamageLoop(damageInterval));

    private void RewardDodge()
    {
        if (Passive.Has(Passive.E005))
            Award(dashIncrementEnergie);
    }

    private void BreakDown()
    {
        currentEnergy = 0;
        LoseReadiness();
        if (KorvanIsActive)
            _sc_switch.ForceSwitch();
        Run(delayDisableCrebukFx());
        if (_Sc_roundManager.InTutorial)
            sendPlayerDamageFeedBack(isDotReceived: false, isStunReceived: false);
    }

    private IEnumerator<Wait> delayDisableCrebukFx()
    {
        yield return Wait.Seconds(CrebukFxDelay);
        EndCrebukBurn();

        // A switch that was refused leaves the Korvan to run on whatever it has found since.
        checkCrebukEnergy();
    }

    private IEnumerator<Wait> InvincibilityTimer()
    {
        frameInvincible = true;
        yield return Wait.Seconds(invulTime);
        frameInvincible = false;
    }

    private IEnumerator<Wait> meshBlinking()
    {
        var figure = Animation.Figure;
        do
        {
            figure.Show(false);
            yield return Wait.Seconds(BlinkTime);
            figure.Show(KorvanIsActive);
            yield return Wait.Seconds(BlinkTime);
        } while (frameInvincible && KorvanIsActive);
    }

    private IEnumerator<Wait> aoeDamageLoop(float damageInterval)
    {
        while (KorvanIsActive && isInAoeDmg)
        {
            damage();
            yield return Wait.Seconds(damageInterval);
        }
    }
}
