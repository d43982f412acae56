namespace Korvan.Content;

/// <summary>
/// Keeps warnings on the floor of the room that the player is in, and off its walls and the land beyond. One of a pair
/// opens the clip just before them in the order of drawing, and the other closes it just after.
/// </summary>
public sealed class WarningClip : Renderer
{
    /// <summary>The order of a warning in <see cref="SortingLayer.Ground"/>: above every other mark.</summary>
    public const int WarningOrder = 10;

    /// <summary>The order of a wide field of the player's, which is cut likewise.</summary>
    public const int FieldOrder = WarningOrder - 1;

    private readonly Rect floor;

    private WarningClip(Rect floor, int order) =>
        (this.floor, SortingLayer, SortingOrder) = (floor, SortingLayer.Ground, order);

    public override Rect Bounds => floor.Moved(Entity.Position);

    public static void AddTo(Entity room, RoomMap map)
    {
        var floor = Rect.Around(Vector2.Zero, map.Size);
        room.Add(new WarningClip(floor, FieldOrder - 1));
        room.Add(new WarningClip(floor, WarningOrder + 1));
    }

    public override void Draw(DrawList list)
    {
        if (!Sc_Cerveau.Exists || !Bounds.Contains(Sc_Cerveau.instance.Position))
            return;
        if (SortingOrder < WarningOrder)
            list.PushClip(Bounds);
        else
            list.PopClip();
    }
}
