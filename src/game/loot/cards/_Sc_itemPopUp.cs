namespace Korvan.Game;

/// <summary>The card of a health pack, an energy pack or a key.</summary>
public sealed class _Sc_itemPopUp : PickUpCard
{
    public _Sc_itemData? _sc_itemData;

    public void setItem(_Sc_itemData? itemData, bool hasPrice, Label? priceText)
    {
        if (itemData is null)
            return;
        Describe(
            itemData.itemName,
            itemData.itemDescription,
            itemData.itemPicto,
            itemData.itemRarity,
            ["PopUpItemCommon", "PopUpItemEpic", "PopUpItemLegendary"]
        );
        ShowPrice(hasPrice, priceText);
    }

    protected override void Preview() => setItem(_sc_itemData, hasPrice: false, priceText: null);
}
