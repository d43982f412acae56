namespace Korvan.Game;

/// <summary>The player's side of chips, which go into the inventory.</summary>
public sealed class _Sc_pucePickUp()
    : PickUpController<_Sc_puceObject, _Sc_pucePopUp>(Tags.PuceObject, PoolTags.PucePopUpPooler)
{
    public override void Select(Entity closestCt)
    {
        base.Select(closestCt);
        closestCt[PickupLayout.Chip.SelectionMark].Active = true;
    }

    public override void Deselect()
    {
        if (Item != null)
            Item.Entity[PickupLayout.Chip.SelectionMark].Active = false;
        base.Deselect();
    }

    protected override bool IsOffered(_Sc_puceObject item) => item.canPickUp;

    protected override void Fill(_Sc_pucePopUp card, _Sc_puceObject item) =>
        card.setPuce(item.puceData, item.hasPrice, item.crebukPriceTextComp);

    protected override void Interact(_Sc_puceObject item)
    {
        if (_Sc_roundManager.InTutorial)
            _Sc_TutorialProgression.instance.unlockedChip = true;
        bool isBought = item.hasPrice;
        if (isBought && !item.CheckPurchase())
            return;
        var slots = Sc_ChipSlots.instance;
        if (slots.puceInventoryList.Count >= slots.inventoryLimit)
        {
            SystemMessage.instance.DisplayMessage(SystemMessage.InventoryFull);
            return;
        }

        item.PlayPickUpEffect();
        slots.addPuceToInventory(item.puceData, item.Entity);
        pickUpSound.PlayFlat();
        if (item.isOnBoardingPuce)
            EndLesson(item, isBought);
        if (isBought && item.Price != default)
        {
            item.removeMoney();
            Log.Info("S018_ CALL");
            item.passifS018Call();
        }
    }

    // The tutorial goes on with the room's doors after a purchase, and with the inventory after a gift.
    private static void EndLesson(_Sc_puceObject chip, bool wasBought)
    {
        _Sc_onBoardingObjectiveHud.instance.specialObjectiveEnd(
            hasDial: true,
            chip.onBoardingPuceDial,
            startFight: false,
            roomFight: null,
            enableRecap: false
        );
        if (wasBought)
        {
            if (chip.roomToOpen != null)
                chip.roomToOpen.endFight();
            return;
        }
        Sc_Cerveau.instance.Entity[PlayerLayout.Pilot].Require<_Sc_dialogueOnPnj>().objectiveOpenRecap = true;
        foreach (var slot in _Sc_StockedChipSlots.instance.chipSlotsList)
            (slot.isOnBoarding, slot.roomToOpen) = (true, chip.roomToOpen);
        PersoRecapScreen.instance.isOnBoarding = true;
        chip.isOnBoardingPuce = false;
    }
}
