namespace Korvan.Game;

/// <summary>One side of the chip comparison: two texts and four pictures.</summary>
public sealed record ChipHalf(
    _Sc_LoadTextlanguage Name,
    _Sc_LoadTextlanguage Description,
    Image Picto,
    Image Background,
    Image Brand,
    Image Rarity
)
{
    public void Fill(_Sc_puceData chip, bool shown)
    {
        Name.setText(chip.puceName);
        Description.setText(chip.description);
        (Picto.Sprite, Background.Sprite, Brand.Sprite, Rarity.Sprite) = (
            chip.picto,
            chip.spriteFond,
            chip.familyIcon,
            chip.rarityBorder
        );
        Show(shown);
    }

    public void Show(bool shown)
    {
        Name.textToSet!.Enabled = Description.textToSet!.Enabled = shown;
        Picto.Entity.Active = Background.Entity.Active = Brand.Entity.Active = Rarity.Entity.Active = shown;
    }
}
