namespace Korvan.Game;

public sealed partial class _Sc_weaponUpgradeMenu
{
    private const float FillPerFrame = 0.1f;

    public RarityLook look = null!;
    public Image weaponPicto = null!;
    public _Sc_LoadTextlanguage weaponName = null!;
    public UpgradeSlotView[] chipSlots = [];
    public Color ChipSlotContourLockColor;
    public Color ChipSlotFondLockColor;
    public Color ChipSlotFondColor;
    public Color ferailleButtonOn;
    public Color ferailleButtonOff;
    public Graphic plusBackground = null!;
    public Graphic minusBackground = null!;
    public Label ferailleNumber = null!;
    public Label crebukPrice = null!;
    public Entity priceTag = null!;

    /// <summary>Takes the price's place once every slot is open.</summary>
    public Entity noSlotsLeft = null!;
    public Label successTextNumber = null!;
    public Image circleFerailleSuccess = null!;
    public Image circleBaseSuccess = null!;
    public Label crebukInfo = null!;
    public Label ferailleInfo = null!;

    private bool fillSuccessFeraille;
    private Sequence fillDelay;

    private float BaseShare => sc_interact_weaponUpgrade.currentSuccesRate / _Sc_interact_weaponUpgrade.Certain;
    private float successFerailleFillAmount =>
        sc_interact_weaponUpgrade.SuccessChance / _Sc_interact_weaponUpgrade.Certain;

    protected override void OnFrame()
    {
        if (!fillSuccessFeraille)
            return;
        circleBaseSuccess.Fill = Maths.MoveTowards(circleBaseSuccess.Fill, BaseShare, FillPerFrame);
        circleFerailleSuccess.Fill = Maths.MoveTowards(
            circleFerailleSuccess.Fill,
            successFerailleFillAmount,
            FillPerFrame
        );
        fillSuccessFeraille = circleFerailleSuccess.Fill < Maths.Clamp01(successFerailleFillAmount);
    }

    public void setInfos(bool fromUpgrade)
    {
        var weaponData = Sc_Cerveau.instance.sc_player_fire.myWeaponData!;
        SetWeaponInfos(weaponData);
        setChipsInfos(weaponData.puceSlotNumber);
        setFerailleInfos(fromFeraille: false, fromUpgrade);
    }

    /// <summary>Shows the money and the odds. The circles jump after an investment, and otherwise fill from empty.</summary>
    public void setFerailleInfos(bool fromFeraille, bool fromUpgrade)
    {
        var (station, wallet) = (sc_interact_weaponUpgrade, _Sc_moneyManager.instance);
        crebukInfo.Text = $"{wallet.crebuksCount}";
        ferailleInfo.Text = $"{wallet.ferailleCount}";
        ferailleNumber.Text = $"{station.ferailleInvested}";
        plusBackground.Color = station.ScrapWouldHelp ? ferailleButtonOn : ferailleButtonOff;
        minusBackground.Color = station.ferailleInvested > 0 ? ferailleButtonOn : ferailleButtonOff;
        (priceTag.Active, noSlotsLeft.Active) = (station.HasSlotLeft, !station.HasSlotLeft);
        priceButton.Interactable = station.CanTry;
        crebukPrice.Text = $"{station.Price.Payable().Crebuks}";
        crebukPrice.Color = wallet.CanPay(station.Price) ? Color.White : new Color(1, 0, 0);
        successTextNumber.Text = station.HasSlotLeft ? $"{station.SuccessChance}%" : "-";

        fillDelay.Stop();
        fillSuccessFeraille = false;
        circleBaseSuccess.Fill = fromFeraille && station.HasSlotLeft ? BaseShare : 0;
        circleFerailleSuccess.Fill = fromFeraille && station.HasSlotLeft ? successFerailleFillAmount : 0;
        if (!fromFeraille && station.HasSlotLeft)
            fillDelay = RunAfter(Wait.Real(fromUpgrade ? 0.35f : 1.5f), () => fillSuccessFeraille = true);
    }

    public void chipSlotUnlockAnim(bool critic) => SlotToUnlock.unlock(critic);

    public void chipSlotUnlockFailed() => SlotToUnlock.unlockFail();

    private _Sc_weaponUpgradeChipSlotAnimations SlotToUnlock =>
        chipSlots[sc_interact_weaponUpgrade.chipSlotToUnlock].Animations;

    private void SetWeaponInfos(_Sc_weaponData weaponData)
    {
        weaponName.setText(weaponData.weaponName);
        look.Show(weaponData.rarityFromObject);
        weaponPicto.Sprite = weaponData.weaponPicto;
    }

    private void setChipsInfos(int unlockedSlots)
    {
        for (int i = 0; i < chipSlots.Length; i++)
        {
            var view = chipSlots[i];
            bool isLocked = i >= unlockedSlots;
            var chip = isLocked ? null : Sc_ChipSlots.instance.GetPuceAt(i);
            view.Lock.Active = isLocked;
            view.NextMark.Active = i == unlockedSlots;
            view.Icon.Entity.Active = chip is not null;
            view.Icon.Sprite = chip?.picto;
            view.Background.Color = isLocked ? ChipSlotFondLockColor : ChipSlotFondColor;
            view.Contour.Color =
                isLocked ? ChipSlotContourLockColor
                : chip is null ? Color.White
                : look.ColorOf(chip.rarityFromObject);
        }
    }
}
