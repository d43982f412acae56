namespace Korvan.Game;

/// <summary>The screen of the upgrade bench. It shows and relays; the bench decides.</summary>
public sealed partial class _Sc_weaponUpgradeMenu : Singleton<_Sc_weaponUpgradeMenu>
{
    private static readonly Wait OpeningTime = Wait.Real(1.5f);
    private static readonly Wait HalfClosingTime = Wait.Real(0.5f);
    private static readonly Wait AttemptTime = Wait.Real(1.25f);

    public bool canBeOpen;
    public Button priceButton = null!;
    public Button plusButton = null!;
    public Button minusButton = null!;

    public _Sc_interact_weaponUpgrade sc_interact_weaponUpgrade = null!;
    public bool canBeClose;
    public bool inUnlock;

    private _Sc_weaponUpgradeMenuAnimations _sc_weaponUpgradeMenuAnim => Require<_Sc_weaponUpgradeMenuAnimations>();

    protected override void OnInstanceCreated() => ShowButtons(false);

    public void Activation(bool active)
    {
        if (active && canBeOpen)
            Run(Open());
        else if (!active && canBeClose)
            Run(Close());
    }

    public void launchUpgradeButton()
    {
        if (inUnlock)
            return;
        inUnlock = true;
        RunAfter(AttemptTime, () => inUnlock = false);
        sc_interact_weaponUpgrade.checkPuceSlotLock(fromButton: true);
    }

    /// <summary>The same try, half a second from now.</summary>
    public void LaunchUpgradeLater() => RunAfter(Wait.Real(0.5f), launchUpgradeButton);

    public void investFerailleButton()
    {
        if (!inUnlock)
            sc_interact_weaponUpgrade.investFeraille();
    }

    public void removeFerailleButton()
    {
        if (!inUnlock)
            sc_interact_weaponUpgrade.removeFeraille();
    }

    private IEnumerator<Wait> Open()
    {
        canBeOpen = false;
        ShowButtons(true);
        DisplayInput.instance.SetSelectedGameObject(priceButton.Entity);
        _sc_weaponUpgradeMenuAnim.open();
        ShowHud(false);
        setInfos(fromUpgrade: false);
        yield return OpeningTime;
        PlayerInput.instance.RegisterUndo(Pause.instance.ResumeGame);
        canBeClose = true;
    }

    private IEnumerator<Wait> Close()
    {
        canBeClose = false;
        sc_interact_weaponUpgrade.getFerailleBack();
        ShowButtons(false);
        _sc_weaponUpgradeMenuAnim.close();
        yield return HalfClosingTime;
        ShowHud(true);
        yield return HalfClosingTime;
        Pause.instance.disableWeaponUpgradeMenuComponents();
        canBeOpen = true;
    }

    private void ShowButtons(bool shown) =>
        priceButton.Entity.Active = plusButton.Entity.Active = minusButton.Entity.Active = shown;

    private static void ShowHud(bool shown)
    {
        HudCover.instance.Show(shown);
        _Sc_DisplayInputs.instance.exteriorFade(shown);
    }
}
