namespace Korvan.Game;

public sealed partial class PersoRecapScreen
{
    private const float LineFadeSeconds = 0.3f;

    private static readonly Wait FocusDelay = Wait.Real(0.1f);
    private static readonly Wait TooltipDelay = Wait.Real(0.15f);

    /// <summary>The five slot views, by slot.</summary>
    public List<_Sc_persoRecap_ChipSlot> Slots = [];
    public _Sc_persoRecap_EquipedWeapon equippedWeapon = null!;
    public _Sc_persoRecap_Inventory inventory = null!;

    /// <summary>A slot's tooltip: a <see cref="ChipTooltip"/>.</summary>
    public Template tooltipPucePrefab = null!;

    /// <summary>An inventory entry's tooltip: an <see cref="InfoCard"/>.</summary>
    public Template tooltipPuceInInventoryPrefab = null!;
    public Entity ToolTipsParent = null!;

    /// <summary>The lines that light up between the inventory and the slot being filled; a slot's line is two children.</summary>
    public Animator chipInventoryLine = null!;
    public List<Entity> chipSlotLines = [];

    public Entity? tooltipObject;
    public Entity? tooltipObjectInInventory;

    public bool inChipEquipPhase;
    public int chipSlotToEquip;
    public _Sc_persoRecap_ChipSlot? chipSlotScriptToEquip;
    public bool inChipDropPhase;
    public bool chipToDropIsInInventory;
    public _Sc_persoRecap_ChipInIventory? _sc_chipInventoryToDrop;

    /// <summary>Whether a slot is waiting for a chip, or a drop menu is open.</summary>
    public bool InPhase => inChipEquipPhase || inChipDropPhase;

    public void setWeaponMenu()
    {
        var weapon = Sc_Cerveau.instance.sc_player_fire.myWeaponData;
        equippedWeapon.setWeapon(weapon);
        inventory.Rebuild();
        foreach (var slot in Slots)
        {
            if (slot.index < weapon?.puceSlotNumber)
                slot.setPuce(Sc_ChipSlots.instance.GetPuceAt(slot.index));
            else
                slot.setPuceLock();
        }
    }

    public void clearChipSlots() => Slots.ForEach(slot => slot._sc_puceData = null);

    /// <summary>Drops the chips of the slots that a new weapon lacks.</summary>
    public void weaponChanged(_Sc_weaponData weapon)
    {
        foreach (var slot in Slots.Skip(weapon.puceSlotNumber))
            slot.dropChip();
    }

    public void setButtonsAnim(bool on)
    {
        foreach (var view in Slots.Concat<ChipView>(inventory.Entries))
            view.myAnimator?.Enabled = on;
    }

    public void setChipEquipPhaseSprites(int slot)
    {
        chipInventoryLine.SetBool("Open", true);
        if (chipSlotLines.ElementAtOrDefault(slot) is not { } line)
            return;
        SetLine(line, "Open", true);
        setLineAnimVide(line, empty: false);
    }

    public void UnsetChipEquipPhaseSprites()
    {
        chipInventoryLine.SetBool("Open", false);
        chipSlotLines.ForEach(line => SetLine(line, "Open", false));
        RunAfter(LineFadeSeconds, () => chipSlotLines.ForEach(line => setLineAnimVide(line, empty: true)));
        Slots.ForEach(slot => slot.setSelectedAnim(false));
    }

    public void EndEquipPhase()
    {
        inChipEquipPhase = false;
        chipSlotScriptToEquip = null;
        setButtonsAnim(true);
        UnsetChipEquipPhaseSprites();
    }

    public void HideChipTooltips()
    {
        if (tooltipObject != null)
            tooltipObject.Active = false;
        if (tooltipObjectInInventory != null)
            tooltipObjectInInventory.Active = false;
    }

    public void setLastChipSlotSelected() =>
        FocusSoon(() => setEventSystemCurrentSelected(Slots[chipSlotToEquip].Entity));

    public void setLastChipInInventorySelected() =>
        FocusSoon(() =>
        {
            if (_sc_chipInventoryToDrop != null)
                setEventSystemCurrentSelected(_sc_chipInventoryToDrop.Entity);
        });

    public void setFistChipSlotSelected() =>
        FocusSoon(() =>
        {
            if (menuState == WeaponTab)
                setEventSystemCurrentSelected(Slots[0].Entity);
            HideChipTooltips();
            RunAfter(
                TooltipDelay,
                () =>
                {
                    if (menuState == WeaponTab)
                        Slots[0].Require<PersoRecap_OnHoverChip>().OnSelect();
                }
            );
        });

    public void setFistChipInInvSelected() =>
        FocusSoon(() =>
        {
            if (inventory.Entries.FirstOrDefault() is { } first)
                setEventSystemCurrentSelected(first.Entity);
            else
                setFistChipSlotSelected();
        });

    private static void setLineAnimVide(Entity line, bool empty) => SetLine(line, "Vide", empty);

    private static void SetLine(Entity line, string parameter, bool value)
    {
        foreach (var stretch in line.Children)
            stretch.Require<Animator>().SetBool(parameter, value);
    }

    private void FocusSoon(Action move)
    {
        if (!usingKeyboard)
            RunAfter(FocusDelay, move);
    }

    private void EnableSlotButtons(bool enable) => Slots.ForEach(slot => slot.EnableButton(enable && !slot.locked));

    private void CancelPhase()
    {
        var backToInventory = !inChipEquipPhase && chipToDropIsInInventory;
        EndEquipPhase();
        foreach (var view in Slots.Concat<ChipView>(inventory.Entries))
            view.closeDropMenu(refocus: false);
        if (backToInventory)
            setLastChipInInventorySelected();
        else
            setLastChipSlotSelected();
    }
}
