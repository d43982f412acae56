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
    public _Sc_ComposUpContourAnim contourAnim = null!;

    /// <summary>Says which of two equipped upgrades this is.</summary>
    public Label orderBadge = null!;
    public bool isEqupped;

    public void OnSelect() =>
        _composupDescription.setText(_composUpSettings.composUpName, _composUpSettings.composUpDescription);

    public void Press()
    {
        UseFunction(false);
        _Sc_UiSoundsPlayer.instance.playComposUpEquip();
    }

    public void UseFunction(bool forceDesactivation)
    {
        if (forceDesactivation)
        {
            SetEquipped(false);
            equippedContour.Alpha = 0;
        }
        else if (_Sc_UnlockCompsUp.instance.IsBusy || !_composUpSettings.available)
            return;
        else if (isEqupped)
            Unequip();
        else if (_composUpSettings.unlocked)
            Equip();
        else
            OfferForSale();
    }

    private void Equip()
    {
        StopAll();
        SetEquipped(true);
        equippedContour.Alpha = 1;
        _ongletmanager.ChangeComposUpLineUp(type, this, add: true);
        contourAnim.setState(_Sc_ComposUpContourAnim.Bump);
    }

    private void Unequip()
    {
        SetEquipped(false);
        _ongletmanager.ChangeComposUpLineUp(type, this, add: false);
        contourAnim.setState(_Sc_ComposUpContourAnim.Close);
        RunAfter(UnequipSeconds, () => equippedContour.Alpha = 0);
    }

    private void OfferForSale()
    {
        _ongletmanager.buttonDesactivationForUnlock(type, false);
        _Sc_UnlockCompsUp.instance.setSats(
            _composUpSettings._compoData!,
            this,
            _composUpSettings.levelRequired,
            _composUpSettings.composUpNumber
        );
    }

    private void SetEquipped(bool equipped)
    {
        isEqupped = equipped;
        _Sc_ComposUpList.instance.updateNewComposUpList(_composUpSettings.idToSend, equipped);
    }
}
