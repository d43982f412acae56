namespace Korvan.Game;

/// <summary>A colour for each rarity.</summary>
public sealed record RarityColors(Color commonColor, Color epicColor, Color legendaryColor)
{
    /// <summary>Tints a graphic. A value that is no rarity leaves it as it is.</summary>
    public void Paint(Graphic graphic, int rarity) =>
        graphic.Color = rarity switch
        {
            0 => commonColor,
            1 => epicColor,
            2 => legendaryColor,
            _ => graphic.Color,
        };
}
