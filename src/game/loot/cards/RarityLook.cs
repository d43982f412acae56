namespace Korvan.Game;

/// <summary>The parts of a card's heading that tell the rarity of what it shows.</summary>
public sealed class RarityLook
{
    public Color commonColor;
    public Color epicColor;
    public Color legendaryColor;
    public Graphic titleHeader = null!;
    public Entity backgroundPattern = null!;
    public Entity backgroundPattern2 = null!;
    public Entity legendaryDeco = null!;

    /// <summary>The rarity of what is shown.</summary>
    public int Shown { get; private set; }

    public Color ColorOf(int rarity) => Rarity.Choose(rarity, commonColor, epicColor, legendaryColor);

    public void Show(int rarity)
    {
        if (!Rarity.IsValid(rarity))
            return;
        Shown = rarity;
        titleHeader.Color = ColorOf(rarity);
        backgroundPattern.Active = backgroundPattern2.Active = rarity != Rarity.Common;
        legendaryDeco.Active = rarity == Rarity.Legendary;
    }
}
