namespace Korvan.Content;

/// <summary>What an icon is set in: the frame of a rarity, or of a branch of passives.</summary>
public enum IconFrame
{
    Common,
    Epic,
    Legendary,
    Attack,
    Energy,
    Survival,
}
