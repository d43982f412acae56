namespace Korvan.Game;

/// <summary>The card of a chip.</summary>
public sealed class _Sc_pucePopUp : PickUpCard
{
    public _Sc_puceData? _sc_puceData;

    public void setPuce(_Sc_puceData? chip, bool hasPrice, Label? priceText)
    {
        if (chip is null)
            return;
        Describe(
            chip.puceName,
            chip.description,
            chip.picto,
            chip.rarityFromObject,
            ["PopUpChipCommon", "PopUpChipEpic", "PopUpChipLegendary"]
        );
        ShowPrice(hasPrice, priceText);
    }

    protected override void Preview() => setPuce(_sc_puceData, hasPrice: false, priceText: null);
}
