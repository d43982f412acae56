namespace Korvan.Game;

/// <summary>The children of a room's map drawing. It has exactly nine, since the floor is also found from the end.</summary>
public static class MapDrawingLayout
{
    public static readonly ChildPath Icon = new(0);

    /// <summary>Where fast travel lands, since the middle of the room, where the icon is, need not be free.</summary>
    public static readonly ChildPath Landing = new(1);
    public static readonly ChildPath Floor = new(7);
    public static readonly ChildPath Last = new(8);
}
