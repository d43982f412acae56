namespace Korvan.Game;

/// <summary>What a room can show on the map, in the order of the icon table.</summary>
public enum MapIcon
{
    Empty,
    Chest,
    Health,
    PowerUp,
    Energy,
    Shop,
    Boss,
    Start,
    OpenedChest,
    Special,
}
