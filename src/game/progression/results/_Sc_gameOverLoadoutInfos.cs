namespace Korvan.Game;

/// <summary>Shows the weapon, the chips and the ability that the run ended with.</summary>
public sealed class _Sc_gameOverLoadoutInfos : Singleton<_Sc_gameOverLoadoutInfos>
{
    public LoadoutEntry weapon = null!;
    public LoadoutEntry ability = null!;
    public readonly List<LoadoutEntry> puceSlotList = [];
    public Sprite? videImage;

    public void getInfos(_Sc_tacticalAbility? tactical, _Sc_weaponData weaponData, IReadOnlyList<_Sc_puceData?> chips)
    {
        weapon.Show(weaponData.weaponName, weaponData.weaponPicto);
        ability.Show(tactical?.abilityName ?? "EGNoTacticalAbility", tactical?.abilitySprite ?? videImage);
        SetPucesInfos(weaponData, chips);
    }

    public void SetPucesInfos(_Sc_weaponData weaponData, IReadOnlyList<_Sc_puceData?> chips)
    {
        for (int i = 0; i < puceSlotList.Count; i++)
        {
            if (i >= weaponData.puceSlotNumber)
                puceSlotList[i].Show("EGLockedSlots", picture: null, isLocked: true);
            else if (chips.ElementAtOrDefault(i) is { } chip)
                puceSlotList[i].Show(chip.puceName, chip.icon);
            else
                puceSlotList[i].Show("EGEmptySlot", videImage);
        }
    }
}
