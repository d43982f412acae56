namespace Korvan.Game;

/// <summary>The children of a room controller. Spawners are further direct children.</summary>
public static class RoomLayout
{
    /// <summary>Also carries the counter of minimap icons.</summary>
    public static readonly ChildPath DoorSet = new(0);
    public static readonly ChildPath Traps = new(0, 0);
    public static readonly ChildPath MapDrawing = new(1);
    public static readonly ChildPath MinionSummoner = new(3);

    /// <summary>Also carries the position picker.</summary>
    public static readonly ChildPath RocketSummoner = new(4);
}
