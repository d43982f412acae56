namespace Korvan.Game;

/// <summary>The press of an upgrade button: it equips, unequips or offers the upgrade for sale.</summary>
public sealed class _Sc_OnSelectComposUpButton : Component, ISelectHandler
{
    private const float UnequipSeconds = 0.215f;

    /// <summary>0 for the first attack, 1 for the second.</summary>
    public int type;
    public _Sc_ComposUpButtonSettings _composUpSettings = null!;
    public _Sc_ComposUpDescription _composupDescription = null!;
    public _Sc_ComposUpOngletManager _ongletmanager = null!;
    public UiGroup equippedContour = null!;
    public UiGroup unEquippedContour = null!;
    public _Sc_ComposUpContourAnim contourAnim = null!;

    /// <summary>Says which of two equipped upgrades this is.</summary>
    public Label orderBadge = null!;

    private bool isEqupped;

    public void OnSelect() => _composupDescription.setText(_composUpSettings.getname(), _composUpSettings.getDescrip());

    public void Press()
    {
        UseFunction(forceDesactivation: false);
        _Sc_UiSoundsPlayer.instance.playComposUpEquip();
    }

    public void UseFunction(bool forceDesactivation)
    {
        if (forceDesactivation)
        {
            SetEquipped(false);
            ShowContour();
        }
        else if (_Sc_UnlockCompsUp.instance.IsBusy || !_composUpSettings.getavailableStatus())
            return;
        else if (isEqupped)
            Unequip();
        else if (_composUpSettings.getUnLockedStatus())
            Equip();
        else
            OfferForSale();
    }

    private void Equip()
    {
        StopAll();
        SetEquipped(true);
        ShowContour();
        _ongletmanager.ChangeComposUpLineUp(type, this, add: true);
        contourAnim.setState(_Sc_ComposUpContourAnim.Bump);
    }

    private void Unequip()
    {
        SetEquipped(false);
        _ongletmanager.ChangeComposUpLineUp(type, this, add: false);
        contourAnim.setState(_Sc_ComposUpContourAnim.Close);
        RunAfter(UnequipSeconds, ShowContour);
    }

    private void OfferForSale()
    {
        _ongletmanager.buttonDesactivationForUnlock(type, active: false);
        _Sc_UnlockCompsUp.instance.setSats(
            _composUpSettings.getCompoData()!,
            this,
            _composUpSettings.getLevelRequired(),
            _composUpSettings.getComposUpNumber()
        );
    }

    private void ShowContour() => (equippedContour.Alpha, unEquippedContour.Alpha) = isEqupped ? (1, 0) : (0, 1);

    private void SetEquipped(bool equipped)
    {
        isEqupped = equipped;
        _Sc_ComposUpList.instance.updateNewComposUpList(_composUpSettings.getId(), equipped);
    }
}
