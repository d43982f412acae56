namespace Korvan.Game;

/// <summary>The player's side of weapons. Whichever body takes one, it is the pilot's gun that is swapped.</summary>
public sealed class _Sc_weaponPickUp()
    : PickUpController<_Sc_weaponObject, _Sc_weaponPopUp>(Tags.WeaponObject, PoolTags.WeaponPopUpPooler)
{
    private const int GunAppearing = 1;

    protected override bool IsReady(_Sc_weaponObject item) => item.canPickUp;

    protected override bool MayRecycle(_Sc_weaponObject item) => base.MayRecycle(item) && item.canRecycle;

    protected override void Fill(_Sc_weaponPopUp card, _Sc_weaponObject item) =>
        card.setWeapon(item.weaponData, item.hasPrice, item.crebukPriceTextComp);

    protected override void Interact(_Sc_weaponObject item)
    {
        if (!item.onBoarding)
        {
            if (!(item.hasPrice ? item.CheckPurchase() : item.canRecycle))
                return;
            if (item.hasPrice)
                item.removeMoney();
        }
        pickUpWeapon(item);
    }

    private void pickUpWeapon(_Sc_weaponObject item)
    {
        if (_Sc_roundManager.InTutorial)
        {
            _Sc_TutorialProgression.instance.unlockedGun = true;
            _Sc_GunAnimState.instance.setState(GunAppearing);
            _Sc_AbilityHudParentAnimator.instance.setState(_Sc_AbilityHudParentAnimator.OpenAtStart);
        }
        item.hasPrice = false;
        Deselect();

        var attack = Sc_Cerveau.instance.sc_player_fire;
        var taken = item.weaponData;
        (attack.myWeaponData, item.weaponData) = (taken, attack.myWeaponData!);
        item.weaponRarity = item.weaponData.weaponRarity;
        PersoRecapScreen.instance.weaponChanged(taken);
        attack.checkWeapon();
        item.weaponChanged();
        item.LeaveOffer();
        pickUpSound.PlayFlat();

        if (_Sc_popUpLists.instance.selected != item)
            return;
        Select(item.Entity);
        if (Card != null)
            Card.resetAnimChipSlot();
    }
}
