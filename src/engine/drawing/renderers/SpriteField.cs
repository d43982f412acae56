using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>Many still sprites on one object, such as a room's floor: drawn in the order added, and only where seen.</summary>
public sealed class SpriteField : Renderer
{
    private readonly List<Piece> pieces = [];
    private readonly SpriteField? original;
    private Rect localBounds;

    public SpriteField() => SortingLayer = SortingLayer.Floor;

    private SpriteField(SpriteField original) => (this.original, pieces) = (original, original.pieces);

    public int Count => pieces.Count;

    /// <summary>Multiplies the tint of every piece.</summary>
    public Color Color { get; set; } = Color.White;

    public override Rect Bounds => (original ?? this).localBounds.Transformed(Entity.WorldMatrix);

    /// <summary>A field that shows all that is ever added to this one, at another place in the order.</summary>
    public SpriteField Twin() => new(this);

    /// <summary>Adds a sprite with its origin at a local position.</summary>
    public void Add(Sprite sprite, Vector2 position) => Add(sprite, Matrix3x2.CreateTranslation(position), Paint.Plain);

    public void Add(Sprite sprite, in Matrix3x2 pose, in Paint paint) =>
        Add(sprite, sprite.Bounds, DrawList.Whole, pose, paint);

    /// <summary>Adds the piece <paramref name="uv"/> of a sprite, stretched over an area that the pose then moves.</summary>
    public void Add(Sprite sprite, in Rect area, in Rect uv, in Matrix3x2 pose, in Paint paint)
    {
        var bounds = area.Transformed(pose);
        localBounds = Count == 0 ? bounds : localBounds.Union(bounds);
        pieces.Add(new Piece(sprite, area, uv, pose, paint, bounds));
    }

    public override void Draw(DrawList list)
    {
        var world = Entity.WorldMatrix;
        if (!Matrix3x2.Invert(world, out var toLocal))
            return;

        var view = list.View.Transformed(toLocal);
        int first = list.Count;
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(pieces))
        {
            if (piece.Bounds.Overlaps(view))
                list.Sprite(piece.Sprite, piece.Area, piece.Uv, piece.Pose * world, piece.Paint);
        }
        if (Color != Color.White)
            list.Multiply(first, Color);
    }

    /// <summary>One placed picture, ready to draw.</summary>
    private readonly record struct Piece(Sprite Sprite, Rect Area, Rect Uv, Matrix3x2 Pose, Paint Paint, Rect Bounds);
}
