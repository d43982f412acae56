namespace Korvan.Game;

/// <summary>A row of a loot table: the highest rolls, of 0 to 99, that give each rarity.</summary>
public sealed class biomeLootValues
{
    public float CommonRarity;
    public float EpicRarity;
    public float LegRarity;

    public int RollRarity() => Rarity.Of(Roll.From0To99.Draw(), LegRarity, EpicRarity);
}
