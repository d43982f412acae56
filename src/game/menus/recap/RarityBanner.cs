namespace Korvan.Game;

/// <summary>The head of a weapon's or chip's panel, which grows richer with the rarity.</summary>
public sealed class RarityBanner
{
    private const int Epic = 1;
    private const int Legendary = 2;

    private static readonly string[] ChipKeys = ["PopUpChipCommon", "PopUpChipEpic", "PopUpChipLegendary"];

    private static readonly string[][] WeaponKeys =
    [
        ["PopUpPistolCommon", "PopUpRifleCommon", "PopUpShotGunCommon", "PopUpSniperCommon"],
        ["PopUpPistoEpic", "PopUpRifleEpic", "PopUpShotGunEpic", "PopUpSniperEpic"],
        ["PopUpPistoLegendary", "PopUpRifleLegendary", "PopUpShotGunLegendary", "PopUpSniperLegendary"],
    ];

    public required Image headerBg { get; init; }

    /// <summary>Shown from epic on.</summary>
    public required Entity bgPattern { get; init; }

    public required Entity legendaryDeco { get; init; }

    public required _Sc_LoadTextlanguage Name { get; init; }

    public required _Sc_LoadTextlanguage Rarity { get; init; }

    public required RarityColors Colors { get; init; }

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
        Name.setText(name);
        if (rarityKey != null)
            Rarity.setText(rarityKey);
        Colors.Paint(headerBg, rarity);
        bgPattern.Active = rarity >= Epic;
        legendaryDeco.Active = rarity == Legendary;
    }
}
