namespace Korvan.Game;

/// <summary>A carried chip in the inventory list.</summary>
public sealed class _Sc_persoRecap_ChipInIventory : ChipView
{
    public RarityBanner banner = null!;
    public Image? puceIcon;

    public _Sc_puceData _sc_MyPuceData = null!;

    /// <summary>The chip's place in the inventory.</summary>
    public int inventoryIndex;

    public void setPuce(_Sc_puceData chip)
    {
        _sc_MyPuceData = chip;
        banner.Show(chip);
        puceIcon?.Sprite = chip.picto;
    }

    /// <summary>Puts this chip into the slot that is waiting for one.</summary>
    public void onChipClickLeft()
    {
        if (Recap is not { inChipDropPhase: false, inChipEquipPhase: true, chipSlotScriptToEquip: { } slot })
            return;
        slot.setPuce(_sc_MyPuceData);
        Sc_ChipSlots.instance.PuceSwitch(Recap.chipSlotToEquip, _sc_MyPuceData, this);
        Recap.chipSlotToEquip = 0;
        Recap.EndEquipPhase();
        _Sc_UiSoundsPlayer.instance.playPuceEquip();
    }

    public void onChipClickRight()
    {
        if (!Recap.InPhase)
            openDropMenu();
    }

    public override void openDropMenu()
    {
        Recap.chipToDropIsInInventory = true;
        Recap._sc_chipInventoryToDrop = this;
        ShowEntriesBehindMenu(true);
        base.openDropMenu();
    }

    public override void closeDropMenu(bool refocus = true)
    {
        ShowEntriesBehindMenu(false);
        base.closeDropMenu(refocus);
    }

    /// <summary>Throws the chip on the floor.</summary>
    public override void dropChip()
    {
        if (Entity.IsDoomed)
            return;
        var thrown = TryThrowOnFloor(_sc_MyPuceData);
        closeDropMenu(refocus: !thrown);
        if (!thrown)
            return;
        Recap.setFistChipInInvSelected();
        onPuceEquiped(destroy: true, newPuceData: null);
        _Sc_UiSoundsPlayer.instance.playPuceRemove();
    }

    /// <summary>The chip has left the inventory, for good or in exchange for another.</summary>
    public void onPuceEquiped(bool destroy, _Sc_puceData? newPuceData)
    {
        if (destroy)
        {
            Sc_ChipSlots.instance.puceInventoryList.Remove(_sc_MyPuceData);
            Entity.Destroy();
            Recap.inventory.setIndex();
        }
        else
        {
            setPuce(newPuceData!);
        }
        Recap.inventory.delayGenerateInventory();
    }

    protected override void OnCreated()
    {
        if (debug)
            setPuce(_sc_MyPuceData);
    }

    protected override void OnMainAction() => onChipClickLeft();

    protected override void OnSecondAction() => onChipClickRight();

    private static void ShowEntriesBehindMenu(bool behind)
    {
        foreach (var entry in Recap.inventory.Entries)
            entry.myAnimator?.SetBool("isInDropMenu", behind);
    }
}
