namespace Korvan.Content;

/// <summary>
/// Keeps warnings and the player's blades on the floor of the room that the player is in, and off its walls and the land
/// beyond. One of a pair opens the clip just before them in the order of drawing, and the other closes it just after.
/// </summary>
public sealed class WarningClip : Renderer
{
    /// <summary>The order of a warning in <see cref="SortingLayer.Ground"/>: above every other mark.</summary>
    public const int WarningOrder = 10;

    /// <summary>The order of a wide field of the player's, which is cut likewise.</summary>
    public const int FieldOrder = WarningOrder - 1;

    /// <summary>The order in <see cref="SortingLayer.Background"/> of a long blade, which is cut likewise.</summary>
    public const int BladeOrder = 10;

    private readonly Rect floor;
    private readonly bool opens;

    private WarningClip(Rect floor, SortingLayer layer, int order, bool opens) =>
        (this.floor, SortingLayer, SortingOrder, this.opens) = (floor, layer, order, opens);

    public override Rect Bounds => floor.Moved(Entity.Position);

    public static void AddTo(Entity room, RoomMap map)
    {
        var floor = Rect.Around(Vector2.Zero, map.Size);
        Cut(SortingLayer.Ground, FieldOrder, WarningOrder);
        Cut(SortingLayer.Background, BladeOrder, BladeOrder);

        void Cut(SortingLayer layer, int first, int last)
        {
            room.Add(new WarningClip(floor, layer, first - 1, opens: true));
            room.Add(new WarningClip(floor, layer, last + 1, opens: false));
        }
    }

    public override void Draw(DrawList list)
    {
        if (!Sc_Cerveau.Exists || !Bounds.Contains(Sc_Cerveau.instance.Position))
            return;
        if (opens)
            list.PushClip(Bounds);
        else
            list.PopClip();
    }
}
