namespace Korvan.Game;

/// <summary>Spends skill points on passives, and applies what a passive does at the moment it is learnt.</summary>
public sealed class _Sc_playerPassiveStats : Component
{
    /// <summary>Weapon damage for each attack passive, as a fraction of the weapon's own.</summary>
    public float damageBonus = 1;

    /// <summary>Percent of Korvan time for each energy passive.</summary>
    public int energyBonus = 50;
    public int currentHealth;
    public int currentMaxHealth;
    public int currentDamage;
    public int currentRobotTime;

    public static ref int availableSkillPoints => ref RunProgress.Current.SkillPoints;
    public static ref int survivalBranchValue => ref BranchLevel(Passive.SurvivalBranch);
    public static ref int attackBranchValue => ref BranchLevel(Passive.AttackBranch);
    public static ref int energyBranchValue => ref BranchLevel(Passive.EnergyBranch);

    private Sc_Cerveau Hub => field ??= Require<Sc_Cerveau>();
    private _Sc_piloteHealth Health => Hub._sc_piloteHealth;

    /// <summary>How many points have been spent on a branch.</summary>
    public static ref int BranchLevel(int branch) => ref RunProgress.Current.BranchLevels[branch];

    /// <summary>Tells the gauge and the touch controls whether there is a point to spend.</summary>
    public static void ShowSkillPoints()
    {
        _Sc_experiencGaugeHud.instance.checkSkills();
        GameEvents.ShowLevelUpButton?.Invoke(availableSkillPoints > 0);
    }

    /// <summary>Shows the level-up notice again, if a point is still waiting.</summary>
    public static void RemindOfSkillPoints()
    {
        if (availableSkillPoints > 0)
            _Sc_levelUpNotif.instance.ReOpenAnim();
    }

    /// <summary>Learns a passive and takes it off offer.</summary>
    /// <param name="branch">The passive's branch.</param>
    /// <param name="passiveRef">Its code.</param>
    /// <param name="isForced">It is a gift: it costs no point and raises no branch.</param>
    /// <param name="isReplay">It was learnt in an earlier biome, so its price in hearts is paid already.</param>
    public void unlockPassive(int branch, string passiveRef, bool isForced, bool isReplay = false)
    {
        if (branch is >= Passive.SurvivalBranch and <= Passive.EnergyBranch)
        {
            Passive.Set(passiveRef);
            PassivePools.Of(branch).RemoveAll(offer => offer.passiveRef == passiveRef);
            if (!isForced)
                BranchLevel(branch)++;
            ApplyBranch(branch, isForced);
            if (!isReplay)
                TakeHearts(passiveRef);
            ApplyAtOnce(passiveRef);
        }
        if (isForced)
            return;
        _Sc_AchievmentsManager.Report(Achievement.PassivePoint, branch);
        gainSkillPoints(-1);
        checkLevelUpNotif();
        Require<_Sc_LevelUpFeeadbackScript>().callFeeadback(branch);
    }

    public void gainSkillPoints(int spValue)
    {
        availableSkillPoints += spValue;
        ShowSkillPoints();
        getCurrentValues();
    }

    /// <summary>Refreshes the figures that the passive menu shows.</summary>
    public void getCurrentValues()
    {
        currentHealth = Health.CurrentHealth;
        currentMaxHealth = Health.maxhealth;
        currentDamage = (int)Hub.sc_player_fire.ShotDamage;
        currentRobotTime = energyBonus * energyBranchValue;
    }

    public void checkLevelUpNotif()
    {
        if (availableSkillPoints <= 0)
            _Sc_levelUpNotif.instance.endAnim();
    }

    public void resetStats()
    {
        availableSkillPoints = survivalBranchValue = attackBranchValue = energyBranchValue = 0;
        ShowSkillPoints();
        checkLevelUpNotif();
        Hub.sc_player_fire.resetDamages();
        _Sc_moneyManager.instance.S013unlocked = false;
        ForAll<_Sc_objectPriceText>(price => price.resetValuePassiveS013());
    }

    /// <summary>For testers: the immediate effects of whole groups of passives, without learning them.</summary>
    public void forceAllPassives(bool survi, bool soldi, bool scienti)
    {
        if (survi)
            Force(Passive.S013, Passive.S011);
        if (soldi)
            Force(Passive.A010, Passive.A014);
        if (scienti)
            Force(Passive.A015, Passive.A013, Passive.A031, Passive.E006, Passive.E028, Passive.E030);
    }

    private static void ForAll<T>(Action<T> action)
        where T : Component => Scene.All<T>().ForEach(action);

    private static void LowerPrices()
    {
        _Sc_moneyManager.instance.S013unlocked = true;
        ForAll<_Sc_objectPriceText>(price => price.changeValuePassiveS013());
        ForAll<PricedPickUp>(item => item.setPriceText());
        ForAll<_Sc_s206Visual>(shrine => shrine.ShowPrice());
    }

    private static void AddUsesToUntouchedAbilities()
    {
        foreach (var pickup in Scene.All<_Sc_tacticalAbilityObject>())
        {
            if (pickup.instantiatedAbility is { alreadyInteracted: false })
                pickup.checkPassiveA014();
        }
    }

    private void Force(params ReadOnlySpan<string> codes)
    {
        foreach (string code in codes)
        {
            TakeHearts(code);
            ApplyAtOnce(code);
        }
    }

    private void ApplyBranch(int branch, bool isForced)
    {
        if (branch == Passive.EnergyBranch)
            Hub._sc_energieRobot.calculateEnergyValue();
        else if (branch == Passive.AttackBranch)
            Hub.sc_player_fire.calculateBonusAttack();
        else if (!isForced)
            Health.calculateBonusHealth();
    }

    private void TakeHearts(string code)
    {
        if (code == Passive.E006)
            Health.malusE006();
        else if (code == Passive.E030)
            Health.malusE030();
        else if (code == Passive.A010)
            Health.malusA010();
    }

    private void ApplyAtOnce(string code)
    {
        var pilot = Entity[PlayerLayout.Pilot];
        switch (code)
        {
            case Passive.E028:
                Health.checkPassiveE028(forceShut: false);
                break;
            case Passive.A013:
                pilot[PilotLayout.A013Effect].Active = true;
                break;
            case Passive.A014:
                AddUsesToUntouchedAbilities();
                break;
            case Passive.A015:
                Hub.sc_switch.setMovementSpeed();
                pilot[PilotLayout.SpeedAura].Active = true;
                break;
            case Passive.A031:
                Hub.sc_dash.RestartA031Charge();
                break;
            case Passive.S011:
                ForAll<_Sc_objectPriceText>(price => price.changeColorS011());
                _Sc_KeysInventory.instance.getInfiniteKeys();
                break;
            case Passive.S013:
                LowerPrices();
                break;
        }
    }
}
