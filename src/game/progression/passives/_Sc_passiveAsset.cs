namespace Korvan.Game;

/// <summary>What the menus show of one passive. The rules know it only by its code.</summary>
public sealed class _Sc_passiveAsset
{
    public int branch;
    public string passiveRef = "ref";
    public string passiveName = "name";
    public string passiveDescription = "name";
    public Sprite? passiveSprite;
    public int passiveRarity;
}
