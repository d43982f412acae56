namespace Korvan.Game;

/// <summary>The pilot's hearts and shields. Any hit costs exactly one of either.</summary>
public sealed partial class _Sc_piloteHealth : PlayerPart
{
    public int CurrentHealth;
    public int maxhealth;
    public float invincibiltyTime;

    // Stand-ins for E028, E025 and E029.
    public bool debugPassifE028;
    public bool debugE025;
    public bool debuge029;

    public float rumbleHitTime;
    public float rumbleHitStrenght;

    public int currentShield;
    public bool godMode;
    public bool isDead;

    /// <summary>Hits are dodged: in a dash, in a shield charge with S034, and in death.</summary>
    public bool isInvincible;

    /// <summary>The grace after a hit or a switch.</summary>
    public bool isInFrameInvincible;
    public bool invincibilityStar;

    /// <summary>While its trial runs, a hit loses the trial.</summary>
    public _Sc_interact_S202? interactS202;

    // Only the developer tools touch these.
    public bool isIntutorialMode1;
    public bool isIntutorialMode2;

    private int templateMaxHealth;

    public event EventHandler? healthchanged;

    public _Sc_energieRobot _sc_energieRobot => Hub._sc_energieRobot;

    private static _Sc_viePiloteHud Hearts => _Sc_viePiloteHud.instance;

    private bool HasNothingLeft => CurrentHealth <= 0 && currentShield <= 0 && !isDead;

    public void DealDamage(in PilotHit hit = default)
    {
        if (!PilotIsActive)
            return;
        if (isInvincible && !hit.goesThroughDash)
        {
            RewardDodge();
            return;
        }
        if (hit.goesThroughDash || !(invincibilityStar || isInFrameInvincible))
            TakeHit(hit);
        if (_Sc_roundManager.InTutorial)
            Scene.Find<_Sc_CheckPointSystem>()?.Reset();
    }

    public void heartDamage(in PilotHit hit = default)
    {
        if (interactS202 != null)
        {
            if (!LoseTrial(interactS202))
                return;
            interactS202 = null;
            sendPlayerDamageFeedBack(hit.isDot, isStunReceived: false, isShield: false);
            return;
        }
        if (CurrentHealth < 0)
            return;
        Flinch();
        if (!godMode)
            LoseHeart();
        checkSpeedBoostEnergy();
        sendPlayerDamageFeedBack(hit.isDot, isStunReceived: false, isShield: false);
        if (hit.isDot)
            SufferPoison(hit.enemyHealthScript);
        if (HasNothingLeft)
            KillChara();
        else
            AvengeHeart(hit.enemyHealthScript);
    }

    public void shieldDamage(in PilotHit hit = default)
    {
        Flinch();
        if (!godMode)
        {
            currentShield--;
            Hearts.takeOutShield(1);
            if (Passive.Has(Passive.E040))
                SpillRemains();
        }
        sendPlayerDamageFeedBack(hit.isDot, isStunReceived: false, isShield: true);
        if (HasNothingLeft)
            KillChara();
        AnnounceLastStand();
        checkPassiveE028(forceShut: false);
        if (interactS202 != null)
            LoseTrial(interactS202);
    }

    /// <summary>Damage that the pilot deals fills the gauge.</summary>
    public void sendDamageToEnergy(float damage)
    {
        if (PilotIsActive)
            _sc_energieRobot.incrementEnergy(damage, fromAttack: true);
    }

    /// <summary>A dash and a shield charge may overlap, and neither may end what the other still gives.</summary>
    internal void UpdateDodging() =>
        isInvincible = isDead || Hub.sc_dash.IsProtecting || _sc_energieRobot.ChargeProtects;

    public void OnHealthChanged() => healthchanged?.Invoke(this, EventArgs.Empty);

    protected override void OnCreated() => templateMaxHealth = maxhealth;

    protected override void OnStart()
    {
        if (PlayerData.Exists && PlayerData.instance is { IsCarrying: true } carried)
            (CurrentHealth, maxhealth, currentShield) = (carried.CurrentHealth, carried.MaxHealth, carried.Shield);
        Hearts.Init(maxhealth, CurrentHealth, currentShield);
    }

    private static bool LoseTrial(_Sc_interact_S202 trial)
    {
        if (!trial.canBeHit)
            return false;
        trial.hasBeenHit = true;
        trial.hitEndRoom();
        return true;
    }

    private void TakeHit(in PilotHit hit)
    {
        var heartsFirst = debuge029 || Passive.Has(Passive.E029);
        var shielded = currentShield >= 1 && (heartsFirst ? CurrentHealth < 1 : !hit.onlyHealthDamage);
        if (shielded)
            shieldDamage(hit);
        else if (!heartsFirst || CurrentHealth >= 1)
            heartDamage(hit);
    }

    private void Flinch()
    {
        if (_sc_energieRobot.inShieldAction)
            _sc_energieRobot.cancelShieldAction();
        Rumble(rumbleHitStrenght, rumbleHitTime);
    }

    private void LoseHeart()
    {
        CurrentHealth--;
        if (isDead || !(debugE025 || Passive.Has(Passive.E025)))
        {
            Hearts.takeOutHealth(1);
            return;
        }
        addShield(1, usefx: true);
        maxhealth--;
        Hearts.increaseMaxHeath(-1, isShield: false);
    }
}
