namespace Korvan.Game;

/// <summary>A health pack, an energy pack or a key, as cards and shops present it.</summary>
public sealed class _Sc_itemData
{
    public string itemName = "";
    public string itemDescription = "";
    public Sprite? itemPicto;
    public int crebukPrice;
    public int nanitePrice;
    public int itemRarity;

    public string ItemName => itemName;
    public string ItemDescription => itemDescription;
    public Sprite? ItemPicto => itemPicto;
    public int CrebukPrice => crebukPrice;
    public int NanitePrice => nanitePrice;
    public int ItemRarity => itemRarity;
}
