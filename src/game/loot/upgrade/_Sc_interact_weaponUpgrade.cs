namespace Korvan.Game;

/// <summary>The upgrade bench, which sells a try at the weapon's next chip slot. Scrap raises the odds.</summary>
public sealed class _Sc_interact_weaponUpgrade() : Station("interactionObjectUpgradeWeapon")
{
    public const int Certain = 100;
    private const int FirstUpgradedLevel = 2;

    private static readonly Wait Suspense = Wait.Real(0.8f);
    private static readonly Wait StepSpacing = Wait.Real(0.05f);

    public int crebukCost1 = 500;
    public int crebukCost2 = 1000;
    public int crebukCost3 = 2000;
    public int crebukCost4 = 3000;
    public int succesRate1 = 100;
    public int succesRate2 = 70;
    public int succesRate3 = 40;
    public int succesRate4 = 20;
    public int criticSuccesRate = 10;

    /// <summary>The percentage points that each unit of scrap adds.</summary>
    public float ferailleBonus = 2;

    /// <summary>The scrap that one step invests or takes back.</summary>
    public float ferailleCost = 5;
    public int EpicPuceChance = 55;
    public int LegendaryPuceChance = 10;

    public int chipSlotToUnlock;
    public int currentCrebukCost = 500;
    public float currentSuccesRate = 100;
    public float ferailleInvested;

    private bool isCritic;

    private bool canInvest = true;
    private bool canRemove = true;

    public int bonusSuccesRate => (int)(ferailleInvested * ferailleBonus);
    public float SuccessChance => currentSuccesRate + bonusSuccesRate;
    public Price Price => new(currentCrebukCost, 0);
    public bool HasSlotLeft => Weapon.puceSlotNumber < _Sc_weaponData.MostSlots;
    public bool CanTry => HasSlotLeft && Wallet.CanPay(Price);
    public bool ScrapWouldHelp => HasSlotLeft && SuccessChance < Certain && ferailleCost <= Wallet.ferailleCount;

    private static _Sc_moneyManager Wallet => _Sc_moneyManager.instance;
    private static _Sc_weaponUpgradeMenu Menu => _Sc_weaponUpgradeMenu.instance;
    private static _Sc_UiSoundsPlayer Sounds => _Sc_UiSoundsPlayer.instance;
    private static _Sc_weaponData Weapon => Sc_Cerveau.instance.sc_player_fire.myWeaponData!;

    public override void Interact()
    {
        Menu.sc_interact_weaponUpgrade = this;
        checkPuceSlotLock(fromButton: false);
        Pause.instance.WeaponUpgradePause();
    }

    /// <summary>Finds the next slot and its price and, from the button, tries to unlock it.</summary>
    public void checkPuceSlotLock(bool fromButton)
    {
        var slots = _Sc_StockedChipSlots.instance.chipSlotsList;
        for (int i = 0; i < slots.Count; i++)
        {
            if (i < Weapon.puceSlotNumber)
                slots[i].setPuce(Sc_ChipSlots.instance.GetPuceAt(i));
            else
                slots[i].setPuceLock();
        }
        if (HasSlotLeft)
            chipSlotToUnlock = Weapon.puceSlotNumber;
        getPrices(fromButton);
    }

    public void getPrices(bool fromButton)
    {
        (currentCrebukCost, currentSuccesRate) = chipSlotToUnlock switch
        {
            1 => (crebukCost1, succesRate1),
            2 => (crebukCost2, succesRate2),
            3 => (crebukCost3, succesRate3),
            4 => (crebukCost4, succesRate4),
            _ => (currentCrebukCost, currentSuccesRate),
        };
        if (fromButton && CanTry)
            checkIfSucces();
    }

    /// <summary>Takes the crebuks whatever comes of it. Invested scrap is spent only by a success.</summary>
    public void checkIfSucces()
    {
        Wallet.Spend(Price);
        Sounds.playWeaponUpgradeStart();
        Sounds.playWeaponUpgradeCharge();
        if (!Roll.From0To100.AtMost(SuccessChance))
        {
            RunAfter(Suspense, Sounds.playWeaponUpgradeFailed);
            Menu.chipSlotUnlockFailed();
            Menu.setFerailleInfos(fromFeraille: false, fromUpgrade: false);
            return;
        }
        _Sc_AchievmentsManager.Report(Achievement.ScrapSpent, ferailleInvested);
        ferailleInvested = 0;
        isCritic = Roll.From0To100.AtMost(criticSuccesRate) || Passive.Has(Passive.S036);
        Menu.chipSlotUnlockAnim(isCritic);
        RunAfter(Suspense, () => upgradeWeapon(isCritic));
    }

    public void upgradeWeapon(bool isCritic)
    {
        Weapon.puceSlotNumber++;
        ReportLevels(Weapon.puceSlotNumber);
        Sounds.playWeaponUpgradeEnd();
        if (isCritic)
        {
            Sounds.playWeaponUpgradeCritic();
            var lists = Puces.instance;
            var chips = Rarity.DrawEach(lists.commonPuces, lists.epicPuces, lists.legendaryPuces);
            Sc_ChipSlots.instance.forceEquipChip(
                chipSlotToUnlock,
                chips[Rarity.Of(Roll.From0To100.Draw(), LegendaryPuceChance, EpicPuceChance)]
            );
        }
        Sc_Cerveau.instance.sc_player_fire.checkWeapon();
        checkPuceSlotLock(fromButton: false);
        Menu.setInfos(fromUpgrade: true);
    }

    public void investFeraille()
    {
        if (!canInvest || !ScrapWouldHelp)
            return;
        canInvest = false;
        RunAfter(StepSpacing, () => canInvest = true);
        ferailleInvested += ferailleCost;
        Wallet.removeMoney(0, 0, (int)ferailleCost, playSound: false, fromShop: false);
        Menu.setFerailleInfos(fromFeraille: true, fromUpgrade: false);
    }

    public void removeFeraille()
    {
        if (!canRemove || ferailleInvested < ferailleCost)
            return;
        canRemove = false;
        RunAfter(StepSpacing, () => canRemove = true);
        Refund(ferailleCost);
    }

    public void getFerailleBack() => Refund(ferailleInvested);

    // A weapon's level is its number of slots. Those it was found with count too, or the lowest could never be earned.
    private static void ReportLevels(int slots)
    {
        for (int level = FirstUpgradedLevel; level <= slots; level++)
            _Sc_AchievmentsManager.Report(Achievement.WeaponUpgraded, level - FirstUpgradedLevel);
    }

    private void Refund(float scrap)
    {
        ferailleInvested -= scrap;
        Wallet.addMoney(0, 0, (int)scrap, Multiplier: false);
        Menu.setFerailleInfos(fromFeraille: true, fromUpgrade: false);
    }
}
