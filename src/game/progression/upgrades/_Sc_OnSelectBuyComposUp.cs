namespace Korvan.Game;

/// <summary>Pays for the upgrade on the purchase panel, and saves the slot.</summary>
public sealed class _Sc_OnSelectBuyComposUp : Component
{
    public _Sc_UnlockCompsUp _unlock = null!;
    public _Sc_NanitesDisplay _naniteDisplay = null!;

    public void UseFunction()
    {
        if (_unlock.State != _Sc_UnlockCompsUp.Idle || !_unlock.canBuy)
            return;
        var save = _Sc_DataToSave.instance;
        int price = _unlock.getPrice();
        if (save.psymAccumulated < price)
        {
            _unlock.setState(_Sc_UnlockCompsUp.NotEnough, boughtNow: false);
            return;
        }
        _unlock.canBuy = false;
        save.psymAccumulated -= price;
        save.BoughtUpgrades(_Sc_KorvansComposUpData.instance.currentHero)[_unlock.getCompoNUmber()] = true;
        _naniteDisplay.updateTotal();
        _naniteDisplay.setState(_Sc_NanitesDisplay.Bump, price);
        save.savePlayer();
        _unlock.setState(_Sc_UnlockCompsUp.Bought, boughtNow: true);
    }
}
