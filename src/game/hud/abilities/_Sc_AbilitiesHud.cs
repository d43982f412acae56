/*
 * Shows the weapon and ability slots and runs their cooldown counts. SetAbilityObject takes one of
 * three paths, a weapon swap, an ability swap or a spawn into an empty slot, and all of them end
 * in Show, which writes an Item into the slot. updateUses and usedGun start a count, OnFrame
 * advances it, and resetAbilityCoolDown or ShowReady ends it. Many steps are delayed, so a slot
 * can change between a call and its visible result. The slot, socket and colour lists must be
 * filled before OnInstanceCreated and OnStart index them.
 */
namespace Korvan.Game;

/// <summary>The bar with the weapon and the tactical ability. It counts cooldowns down; all else is pushed to it.</summary>
public sealed partial class _Sc_AbilitiesHud : Singleton<_Sc_AbilitiesHud>
{
    public const int WeaponSlot = 0;
    public const int AbilitySlot = 1;
    private const float SwapSeconds = 0.5f;
    private const float SpawnSeconds = 0.1f;
    private const float ClearSeconds = 1.3f;

    public readonly List<AbilityObject> AbilityTable = [];
    public List<Color> rarityColourList = [];
    public Label damageText = null!;
    public Sprite? baseIcon;
    public Color inactiveColour = Color.White;
    public Color baseColor = Color.White;
    public bool coolDownOnWeapon = true;

    /// <summary>The bar is closed for the Korvan.</summary>
    public bool isHidden;

    public void SetAbilityObject(
        SlotContent type,
        int destination,
        Sprite? picto,
        float cooldown,
        int useNumber,
        int rarity,
        bool fromkorvans,
        float damage
    )
    {
        var slot = AbilityTable[destination];
        var item = new Item(type, picto, cooldown, useNumber, rarity);
        // A clear still waiting from the last use would otherwise wipe the new item up to 1.3
        // seconds after it came in.
        slot.PendingClear.Stop();
        if (damage != 0)
            ShowDamage(damage);

        // An ability slot with no uses left counts as empty and gets the spawn animation; one with
        // uses left is swapped under the "new" animation.
        if (type != SlotContent.Tactical)
            Run(SwapWeapon(slot, item, fromkorvans));
        else if (slot.useNumberAbility != 0)
            SwapAbility(slot, item);
        else
            SpawnAbility(slot, item);
    }

    public void ShowDamage(float damage) => damageText.Text = $"{(int)damage}";

    public void updateUses(UsesChange type, int destination, int loss)
    {
        var slot = AbilityTable[destination];
        if (type == UsesChange.Gained)
            slot.useNumberAbility += loss;
        if (type != UsesChange.Spent)
            return;
        slot.useNumberAbility -= loss;
        // With 2 uses, spending 1 leaves 1 and starts the cooldown; spending 1 more leaves 0, and
        // the slot is cleared with no new count.
        if (slot.useNumberAbility == 0)
            ClearAbility(destination);
        else
            slot.SetCounting(true, inactiveColour);
    }

    public void usedGun(SlotContent type, int destination)
    {
        if (coolDownOnWeapon)
            AbilityTable[destination].SetCounting(true, inactiveColour);
    }

    public void resetAbilityCoolDown(int destination) => AbilityTable[destination].SetCounting(false, baseColor);

    /// <summary>Ends the ability's count, which a passive may have cut short.</summary>
    public void ShowReady()
    {
        var ability = AbilityTable[AbilitySlot];
        if (!ability.IsCounting)
            return;
        resetAbilityCoolDown(AbilitySlot);
        // The count ends in any case, but the flash is left out while the bar is hidden or the
        // launcher holds no ability.
        if (!isHidden && Sc_Cerveau.instance._sc_tacticalAbilityLauncher._sc_tacticalAbility != null)
            AnimateNextFrame(ability._abilityAnimator, _Sc_AbilityHudAnimator.Ready);
    }

    public void cancelCooldown(int destination)
    {
        if (destination is WeaponSlot or AbilitySlot)
            resetAbilityCoolDown(destination);
    }

    public void ClearAbility(int destination)
    {
        var slot = AbilityTable[destination];
        // A weapon slot falls back to the base icon at once, with one bare socket, while an
        // ability slot first plays its closing animation.
        if (slot.type == SlotContent.Weapon)
        {
            Replace(slot, new(slot.type, baseIcon));
            ClearChips();
            return;
        }
        AnimateNextFrame(slot._abilityAnimator, _Sc_AbilityHudAnimator.Close);
        slot.PendingClear.Stop();
        // The wait outlasts the 1 second that the Close state takes to reach Empty, so the picture
        // stays until the slot has closed. The handle is kept on the slot so that a new item or a
        // second clear can stop it.
        slot.PendingClear = RunAfter(ClearSeconds, () => Replace(slot, new(SlotContent.Tactical, Icon: null)));
    }

    /// <summary>Has no effect: a slot empties when its last use is spent.</summary>
    public void desactivateAbility(int destination) { }

    public void resetUi()
    {
        // The ability's clear comes 1.3 seconds later, and a count left running until then could
        // still end in ShowReady.
        cancelCooldown(AbilitySlot);
        ClearAbility(AbilitySlot);
        ClearAbility(WeaponSlot);
    }

    protected override void OnInstanceCreated()
    {
        foreach (var slot in AbilityTable)
            Replace(slot, new(slot.type, slot.type == SlotContent.Weapon ? baseIcon : null));
        ShowUses(AbilityTable[WeaponSlot], false);
    }

    protected override void OnStart()
    {
        pucesSlots[0].setState(_Sc_chipSlotWeaponHudAnimation.Idle);
        // A slot that already holds uses by now keeps its own animation.
        if (AbilityTable[AbilitySlot] is { useNumberAbility: 0 } slot)
            slot._abilityAnimator.setState(_Sc_AbilityHudAnimator.Empty);
    }

    protected override void OnFrame()
    {
        var weapon = AbilityTable[WeaponSlot];
        // Count returns false on the frame after the time is reached, so the full gauge is drawn
        // once before the reset.
        if (weapon.IsCounting && !weapon.Count(weapon.cooldownAbility))
            resetAbilityCoolDown(WeaponSlot);

        var ability = AbilityTable[AbilitySlot];
        // The passive halves the cooldown and is looked up each frame, so gaining it in mid-count
        // takes effect at once: 5 seconds into a cooldown of 8, the limit drops to 4 and the count
        // is over.
        if (ability.IsCounting && !ability.Count(ability.cooldownAbility / (Passive.Has(Passive.A033) ? 2 : 1)))
            ShowReady();
    }

    private static void ShowUses(AbilityObject slot, bool shown) =>
        slot.useNumberText.Enabled = slot.backgroundUsesAbility.Enabled = shown;

    private void AnimateNextFrame(StateDriver driver, int state) => RunAfter(Wait.Frame, () => driver.setState(state));

    private void SwapAbility(AbilityObject slot, Item item)
    {
        AnimateNextFrame(slot._abilityAnimator, _Sc_AbilityHudAnimator.New);
        slot.parentAbility.Require<UiGroup>().Alpha = 1;

        // The figures go in at once, since a use may be spent before the picture has changed.
        (slot.useNumberAbility, slot.cooldownAbility) = (item.Uses, item.Cooldown);
        slot.SetCounting(false, baseColor);
        // The uses are read when the delay ends, not when it is set: 3 uses with 1 spent meanwhile
        // show as 2. Show is called rather than Replace, which would cancel the cooldown that this
        // use has started.
        RunAfter(SwapSeconds, () => Show(slot, item with { Uses = slot.useNumberAbility }));
    }

    private void SpawnAbility(AbilityObject slot, Item item)
    {
        // The content goes in before the animation starts, and the Spawn state then raises the
        // group's alpha.
        Replace(slot, item);
        RunAfter(SpawnSeconds, () => slot._abilityAnimator.setState(_Sc_AbilityHudAnimator.Spawn));
    }

    private IEnumerator<Wait> SwapWeapon(AbilityObject slot, Item item, bool isKorvans)
    {
        AnimateNextFrame(slot._abilityAnimatorWeapon, _Sc_AbilityHudAnimationWeapon.New);
        yield return Wait.Seconds(SwapSeconds);
        // The old weapon stays visible for the first half second of the flash, and its cooldown
        // runs on until this point.
        Replace(slot, item);
        // Chips belong to the weapon slot alone; a weapon put in another slot leaves the sockets
        // as they are. For a weapon, Uses is the number of sockets to open.
        if (slot != AbilityTable[WeaponSlot])
            yield break;
        puceMaster.Active = !isKorvans;
        if (!isKorvans)
            LayOutChips(item.Uses);
    }

    /// <summary>Puts an item in the place of another, whose count goes with it.</summary>
    private void Replace(AbilityObject slot, Item item)
    {
        slot.SetCounting(false, baseColor);
        Show(slot, item);
    }

    /// <summary>
    /// Leaves a running count alone; callers that want it ended go through Replace. The rarity must
    /// be a valid index into rarityColourList.
    /// </summary>
    private void Show(AbilityObject slot, Item item)
    {
        slot.type = item.Type;
        slot.ShowIcon(item.Icon);
        slot.cooldownAbility = item.Cooldown;
        slot.useNumberAbility = item.Uses;
        slot.rarityAbility = item.Rarity;
        slot.backgroundAbility.Color = rarityColourList[item.Rarity];
        // A weapon's number counts its sockets and is therefore kept hidden, as is an ability's
        // count of 0.
        ShowUses(slot, item is { Type: SlotContent.Tactical, Uses: > 0 });
    }

    /// <summary>What the display shows of one ability.</summary>
    private readonly record struct Item(
        SlotContent Type,
        Sprite? Icon,
        float Cooldown = 0,
        int Uses = 0,
        int Rarity = 0
    );
}
