namespace Korvan.Content;

/// <summary>What a room is for. It is the first word of its map's file name.</summary>
public enum RoomKind
{
    Start,
    Fight,
    Shop,
    Treasure,
    Secret,
    MiniBoss,
    Boss,
    Reward,
    Special,
    Tutorial,
}
