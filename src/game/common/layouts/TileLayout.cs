namespace Korvan.Game;

/// <summary>The children of a dungeon tile.</summary>
public static class TileLayout
{
    public static readonly ChildPath Dressing = new(0);

    /// <summary>The room controller, with the fight trigger. Culling leaves it active.</summary>
    public static readonly ChildPath Room = new(1);
    public static readonly ChildPath Culling = new(2);

    // From the root of the content that a tile loads
    public static readonly ChildPath ContentDressing = new(0);
    public static readonly ChildPath ContentRoom = new(1);

    // From the dressing: the groups that the room's culling wakes and puts to sleep
    public static readonly ChildPath Decoration = new(3);
    public static readonly ChildPath Lights = new(4);
}
