/*
 * Puts a weapon, ability, chip or passive behind a button. Each public Init turns its asset into
 * an icon, a name key, a click action and an ownership test, and hands them to the private Init,
 * which stores the test and hooks the click. Check reruns the test on enabling and after a click.
 * Weapons and abilities are granted through CheatGeneral.GrantAndHide, while chips and passives
 * are changed here directly.
 */
namespace Korvan.Game;

/// <summary>An entry of an item tab: it gives its asset, and marks whether the player has it.</summary>
public sealed class WeaponButton : Component
{
    public Button m_Button = null!;
    public Image m_Icon = null!;

    /// <summary>The mark of an asset that the player owns.</summary>
    public Image m_Select = null!;
    public _Sc_LoadTextlanguage m_Info = null!;

    /// <summary>
    /// Answers false until Init replaces it, so an enable that comes before Init leaves the mark
    /// off.
    /// </summary>
    private Func<Sc_Cerveau, bool> isOwned = _ => false;

    private static List<_Sc_puceData> Inventory => Sc_ChipSlots.instance.puceInventoryList;

    /// <summary>
    /// Ownership goes by name, because the held weapon is a copy and not the same object as this
    /// asset.
    /// </summary>
    public void Init(_Sc_weaponData weapon) =>
        Init(
            weapon.weaponPicto,
            weapon.weaponName,
            () => SelectBaseWeapon(weapon),
            hub => hub.sc_player_fire.myWeaponData?.weaponName == weapon.weaponName
        );

    public void Init(_Sc_tacticalAbility ability) =>
        Init(
            ability.abilitySprite,
            ability.abilityName,
            () => SelectAbility(ability),
            hub => hub._sc_tacticalAbilityLauncher._sc_tacticalAbility?.abilityName == ability.abilityName
        );

    public void Init(_Sc_puceData chip) =>
        Init(chip.icon, chip.puceName, () => SelectChip(chip), _ => CheckChips(chip));

    public void Init(_Sc_passiveAsset passive) =>
        Init(passive.passiveSprite, passive.passiveName, () => SelectPassive(passive), _ => CheckPassives(passive));

    public void Check() => m_Select.Enabled = Sc_Cerveau.Exists && isOwned(Sc_Cerveau.instance);

    protected override void OnEnabled() => Check();

    private static bool CheckChips(_Sc_puceData chip) => Inventory.Contains(chip);

    private static bool CheckPassives(_Sc_passiveAsset passive) => Sc_EndStats.instance.ListPassif.Contains(passive);

    // Play changes what it holds, so it gets a copy, as from a pickup.
    private static void SelectBaseWeapon(_Sc_weaponData weapon) =>
        CheatGeneral.GrantAndHide(hub =>
        {
            hub.sc_player_fire.myWeaponData = weapon.Copy();
            hub.sc_player_fire.checkWeapon();
        });

    private static void SelectAbility(_Sc_tacticalAbility ability) =>
        CheatGeneral.GrantAndHide(hub => hub._sc_tacticalAbilityLauncher.changeAbility(ability.Copy()));

    private void Init(Sprite? icon, string nameKey, Action select, Func<Sc_Cerveau, bool> owned)
    {
        m_Icon.Sprite = icon;
        m_Info.setText(nameKey);
        isOwned = owned;
        // Delegates run in the order they are added, so the mark is refreshed after the action.
        // Each Init adds another handler, so a second call on one button would make a click act
        // twice.
        m_Button.Clicked += select + Check;
        Check();
    }

    private void SelectChip(_Sc_puceData chip)
    {
        if (!Sc_ChipSlots.Exists)
            return;
        // A chip toggles: an owned one is removed, and a new one is added only below the limit, so
        // at 6 of 6 a click adds nothing.
        if (CheckChips(chip))
            Sc_ChipSlots.instance.removePuceFromInventory(chip);
        else if (Inventory.Count < Sc_ChipSlots.instance.inventoryLimit)
            Sc_ChipSlots.instance.addPuceToInventory(chip, _puceObj: null);
        Entity.GetInParents<CheatChips>()!.SetCount(Inventory.Count);
    }

    private void SelectPassive(_Sc_passiveAsset passive)
    {
        if (!Sc_Cerveau.Exists || CheckPassives(passive))
            return;
        Sc_Cerveau.instance._sc_playerPassiveStats.unlockPassive(passive.branch, passive.passiveRef, isForced: true);
        OnLearntSkillDelegate.LearnedSkill(passive);
    }
}
