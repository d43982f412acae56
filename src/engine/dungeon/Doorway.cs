namespace Korvan.Engine;

/// <summary>A place where a room can be joined to another. Positions are relative to the room's centre.</summary>
/// <param name="Cell">The middle one of the three floor cells in front of it.</param>
/// <param name="Threshold">Where the passage meets the room's floor.</param>
public readonly record struct Doorway(Side Side, Cell Cell, Vector2 Threshold)
{
    public const int CellsWide = 3;
    public const float Width = CellsWide * RoomMap.CellSize;

    /// <summary>Where the passage leaves the tile and meets its neighbour's.</summary>
    public Vector2 Joint => Threshold + Side.Outward() * (RoomMap.WallCells(Side) * RoomMap.CellSize);
}
