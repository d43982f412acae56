namespace Korvan.Engine;

/// <summary>The mouse or one finger, as the interface sees it. The object is reused, so handlers must not keep it.</summary>
public sealed class Pointer
{
    private const int MouseId = -1;

    /// <summary>In pixels from the bottom left of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Pixels moved in this frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The button of the press; a finger is the left one.</summary>
    public MouseButton Button { get; internal set; }

    /// <summary>The object of the topmost graphic under the pointer.</summary>
    public Entity? Over { get; internal set; }

    public bool IsTouch => Finger != MouseId;
    public bool HasMoved => Delta != Vector2.Zero;

    internal int Finger { get; set; } = MouseId;

    /// <summary>Where the pointer is in a rectangle's own space, on whatever kind of canvas.</summary>
    public Vector2 PositionIn(UiRect rect) => Into(rect, Position);

    public Vector2 DeltaIn(UiRect rect) => Into(rect, Position) - Into(rect, Position - Delta);

    private static Vector2 Into(UiRect rect, Vector2 pixel) =>
        rect.Entity.ToLocal(Canvas.Of(rect.Entity)?.FromScreen(pixel) ?? pixel);
}
