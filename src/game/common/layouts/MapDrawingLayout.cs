namespace Korvan.Game;

/// <summary>The children of a room's map drawing. It has exactly nine, since the floor is also found from the end.</summary>
public static class MapDrawingLayout
{
    /// <summary>Its position is where fast travel lands.</summary>
    public static readonly ChildPath Icon = new(0);
    public static readonly ChildPath Floor = new(7);
    public static readonly ChildPath Last = new(8);
}
