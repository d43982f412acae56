namespace Korvan.Engine;

/// <summary>Draws one sprite at its object's pose.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public Blend Blend { get; set; }

    /// <inheritdoc cref="Paint.Flash"/>
    public Color Flash { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>The size to cover in local units, or null for the sprite's own. The origin keeps its relative place.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Repeats the sprite over <see cref="Size"/>, from the bottom left, instead of stretching it.</summary>
    public bool Tiled { get; set; }

    public override Rect Bounds => Area.Transformed(Pose);

    private Matrix3x2 Pose =>
        FlipX || FlipY
            ? Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1) * Entity.WorldMatrix
            : Entity.WorldMatrix;

    private Rect Area
    {
        get
        {
            if (Sprite == null)
                return default;
            if (Size is not { } size)
                return Sprite.Bounds;
            var corner = Sprite.Bounds.Min * size / Sprite.Size;
            return new Rect(corner, corner + size);
        }
    }

    public override void Draw(DrawList list)
    {
        if (Sprite == null || Color.A <= 0)
            return;

        var paint = new Paint(Color, Blend, Flash);
        if (Tiled)
            DrawTiles(list, Sprite, paint);
        else
            list.Sprite(Sprite, Area, DrawList.Whole, Pose, paint);
    }

    private void DrawTiles(DrawList list, Sprite sprite, in Paint paint)
    {
        var (area, pose, tile) = (Area, Pose, sprite.Size);
        for (float y = area.Min.Y; y < area.Max.Y; y += tile.Y)
        {
            for (float x = area.Min.X; x < area.Max.X; x += tile.X)
            {
                var size = Vector2.Min(tile, area.Max - new Vector2(x, y));
                list.Sprite(
                    sprite,
                    new Rect(x, y, size.X, size.Y),
                    new Rect(0, 0, size.X / tile.X, size.Y / tile.Y),
                    pose,
                    paint
                );
            }
        }
    }
}
