namespace Korvan.Game;

/// <summary>One of the weapon's chip slots: empty, filled or locked.</summary>
public sealed class _Sc_persoRecap_ChipSlot : ChipView
{
    private static readonly Wait EquipPulse = Wait.Real(0.5f);

    public int index;
    public Image puceContourRarity = null!;
    public Image puceIcon = null!;
    public Image lockIcon = null!;

    /// <summary>Opens the drop menu for a finger, which has no second button.</summary>
    public Entity dropButton = null!;

    // The tutorial's step that ends with the first chip equipped.
    public bool isOnBoarding;
    public _Sc_TriggerSalleEnemies? roomToOpen;
    public dialogueData? puceDial;

    public _Sc_puceData? _sc_puceData;

    /// <summary>The slot lies beyond the weapon's count.</summary>
    public bool locked;

    protected override bool TakesInput => base.TakesInput && !locked;

    private Animator? puceIconAnimator => puceIcon.Get<Animator>();

    /// <summary>Shows a chip, or an empty slot.</summary>
    public void setPuce(_Sc_puceData? chip)
    {
        Show(chip, isLocked: false);
        if (chip == null)
            return;
        FocusSoon(Entity);
        Recap.rarityColors.Paint(puceContourRarity, chip.rarityFromObject);
        puceIcon.Sprite = chip.picto;
        PulseIfShown(puceIconAnimator, "Equip", EquipPulse);
        if (isOnBoarding)
            EndTutorialStep();
    }

    public void setPuceLock() => Show(chip: null, isLocked: true);

    public void EnableButton(bool enable)
    {
        var myButton = Require<Selectable>();
        myButton.Enabled = myButton.Interactable = enable;
    }

    public void setSelectedAnim(bool selected) => myAnimator?.SetBool("isSelected", selected);

    /// <summary>Asks for a chip from the inventory to go into this slot.</summary>
    public void onSlotClickLeft()
    {
        if (Recap.inChipDropPhase || Recap.inventory.Entries.FirstOrDefault() is not { } firstEntry)
            return;
        FocusSoon(firstEntry.Entity);
        Recap.UnsetChipEquipPhaseSprites();
        Recap.inChipEquipPhase = true;
        BecomeTarget();
        setSelectedAnim(true);
        Recap.setChipEquipPhaseSprites(index);
        _Sc_UiSoundsPlayer.instance.playUIclick();
    }

    public void onSlotClickRight()
    {
        if (locked || _sc_puceData == null || Recap.inChipDropPhase)
            return;
        BecomeTarget();
        if (!Recap.inChipEquipPhase)
            openDropMenu();
    }

    public override void openDropMenu()
    {
        Recap.chipToDropIsInInventory = false;
        base.openDropMenu();
    }

    /// <summary>Takes the chip out, into the inventory or, when that is full, onto the floor.</summary>
    public override void dropChip()
    {
        // The view is filled only when the screen opens, so it is the slots that know.
        var chips = Sc_ChipSlots.instance;
        if (chips.GetPuceAt(index) is not { } chip)
            return;
        var fits = chips.puceInventoryList.Count < chips.inventoryLimit;
        if (fits)
            chips.addPuceToInventory(chip, _puceObj: null);
        var left = fits || TryThrowOnFloor(chip);
        closeDropMenu();
        if (!left)
            return;
        chips.PuceRemoval(index, chip);
        setPuce(chip: null);
        PulseIfShown(myAnimator, "Unequip", EquipPulse);
        _Sc_UiSoundsPlayer.instance.playPuceRemove();
    }

    protected override void OnCreated()
    {
        if (debug)
            setPuce(_sc_puceData);
    }

    protected override void OnMainAction() => onSlotClickLeft();

    protected override void OnSecondAction() => onSlotClickRight();

    private void BecomeTarget() => (Recap.chipSlotScriptToEquip, Recap.chipSlotToEquip) = (this, index);

    private void Show(_Sc_puceData? chip, bool isLocked)
    {
        _sc_puceData = chip;
        locked = lockIcon.Enabled = isLocked;
        dropButton.Active = puceIcon.Enabled = puceContourRarity.Enabled = chip != null;
        puceContourRarity.Color = Color.White;
        EnableButton(!isLocked);
    }

    private void EndTutorialStep()
    {
        Pause.instance.Run(OpenTutorialRoom(roomToOpen));
        foreach (var slot in Recap.Slots)
            (slot.isOnBoarding, slot.roomToOpen) = (false, null);
        Recap.inChipEquipPhase = Recap.inChipDropPhase = false;
        Recap.canBeClose = true;
        Pause.instance.ResumeGame();
    }

    private IEnumerator<Wait> OpenTutorialRoom(_Sc_TriggerSalleEnemies? room)
    {
        yield return Wait.Real(0.5f);
        _Sc_onBoardingObjectiveHud.instance.specialObjectiveEnd(
            hasDial: true,
            puceDial,
            startFight: false,
            roomFight: null,
            enableRecap: false
        );
        yield return Wait.Real(0.45f);
        if (room != null)
            room.endFight();
    }
}
