namespace Korvan.Game;

/// <summary>What a slot of the ability bar shows.</summary>
public enum SlotContent
{
    Weapon,
    Tactical,
}
