namespace Korvan.Game;

/// <summary>The head of a weapon's or chip's panel, which grows richer with the rarity.</summary>
public sealed class RarityBanner(RarityLook look, _Sc_LoadTextlanguage nameText, _Sc_LoadTextlanguage rarityText)
{
    private static readonly string[] ChipKeys = ["PopUpChipCommon", "PopUpChipEpic", "PopUpChipLegendary"];

    private static readonly string[][] WeaponKeys =
    [
        ["PopUpPistolCommon", "PopUpRifleCommon", "PopUpShotGunCommon", "PopUpSniperCommon"],
        ["PopUpPistoEpic", "PopUpRifleEpic", "PopUpShotGunEpic", "PopUpSniperEpic"],
        ["PopUpPistoLegendary", "PopUpRifleLegendary", "PopUpShotGunLegendary", "PopUpSniperLegendary"],
    ];

    public void Show(_Sc_puceData chip) =>
        Show(chip.puceName, chip.rarityFromObject, ChipKeys.ElementAtOrDefault(chip.rarityFromObject));

    public void Show(_Sc_weaponData weapon) =>
        Show(
            weapon.weaponName,
            weapon.weaponRarity,
            WeaponKeys.ElementAtOrDefault(weapon.weaponRarity)?.ElementAtOrDefault(weapon.weaponType)
        );

    private void Show(string name, int rarity, string? rarityKey)
    {
        nameText.setText(name);
        if (rarityKey != null)
            rarityText.setText(rarityKey);
        look.Show(rarity);
    }
}
