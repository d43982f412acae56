namespace Korvan.Engine;

/// <summary>A sprite or a camera's <see cref="RenderTarget"/> over a rectangle; without one, a flat colour.</summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>The edges of the sprite that do not stretch, in its SVG's units.</summary>
    public Insets Border { get; set; }

    /// <summary>Canvas units to one unit of the border. Borders shrink further where the rectangle is too small for them.</summary>
    public float BorderScale { get; set; } = 1;

    public bool KeepsAspect { get; set; }

    public Blend Blend { get; set; }

    /// <summary>The share that is shown.</summary>
    public float Fill
    {
        get;
        set => field = float.IsNaN(value) ? 0 : Maths.Clamp01(value);
    } = 1;

    public FillMode FillMode { get; set; }

    /// <summary>The side at which a radial fill starts: <see cref="Anchor.Top"/>, Right, Bottom or Left.</summary>
    public Vector2 FillStart { get; set; } = Anchor.Top;

    /// <summary>Gives the rectangle the size that the sprite was drawn at.</summary>
    public void SetNativeSize()
    {
        if (Sprite != null)
            UiRect.Size = Sprite.SourceSize;
    }

    protected internal override void Paint(Painter painter)
    {
        var sprite = Sprite ?? Art.White;
        var area = KeepsAspect ? Painter.Fitted(sprite, Area) : Area;
        var paint = new Paint(Tint, Blend);
        if (paint.Tint.A <= 0 || Fill <= 0 || area is not { Width: > 0, Height: > 0 })
            return;

        if (Fill < 1 && FillMode is FillMode.Clockwise or FillMode.CounterClockwise)
            PaintWedges(painter, sprite, area, paint);
        else if (Border == default)
            PaintPiece(painter, sprite, area, DrawList.Whole, Filled(area), paint);
        else
            PaintSlices(painter, sprite, area, paint);
    }

    private static void PaintPiece(Painter painter, Sprite sprite, Rect piece, Rect uv, Rect shown, Paint paint)
    {
        var cut = piece.Intersection(shown);
        if (cut is not { Width: > 0, Height: > 0 })
            return;

        var uvPerUnit = uv.Size / piece.Size;
        painter.Picture(
            sprite,
            cut,
            new Rect(uv.Min + (cut.Min - piece.Min) * uvPerUnit, uv.Min + (cut.Max - piece.Min) * uvPerUnit),
            paint
        );
    }

    private static Rect Cell(ReadOnlySpan<Vector2> cuts, int column, int row) =>
        new(new Vector2(cuts[column].X, cuts[row].Y), new Vector2(cuts[column + 1].X, cuts[row + 1].Y));

    private Rect Filled(Rect area)
    {
        var hidden = area.Size * (1 - Fill);
        var margin = FillMode switch
        {
            FillMode.FromLeft => new Insets(0, 0, hidden.X, 0),
            FillMode.FromRight => new Insets(hidden.X, 0, 0, 0),
            FillMode.FromBottom => new Insets(0, hidden.Y, 0, 0),
            _ => new Insets(0, 0, 0, hidden.Y),
        };
        return margin.Shrink(area);
    }

    private void PaintSlices(Painter painter, Sprite sprite, Rect area, Paint paint)
    {
        var room = area.Size / Border.Total;
        var scale = Math.Min(BorderScale, Math.Min(room.X, room.Y));
        ReadOnlySpan<Vector2> cuts =
        [
            area.Min,
            area.Min + Border.LowerLeft * scale,
            area.Max - Border.UpperRight * scale,
            area.Max,
        ];
        ReadOnlySpan<Vector2> uvs =
        [
            Vector2.Zero,
            Border.LowerLeft / sprite.SourceSize,
            Vector2.One - Border.UpperRight / sprite.SourceSize,
            Vector2.One,
        ];
        var shown = Filled(area);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
                PaintPiece(painter, sprite, Cell(cuts, column, row), Cell(uvs, column, row), shown, paint);
        }
    }

    /// <summary>Goes by quarters, each in a frame whose axes run from the middle along its first and its last edge.</summary>
    private void PaintWedges(Painter painter, Sprite sprite, Rect area, Paint paint)
    {
        var middle = Anchor.Centre;
        var first = FillStart - middle;
        for (var quarters = 4 * Fill; quarters > 0; quarters--)
        {
            var last = FillMode == FillMode.Clockwise ? -first.Perpendicular() : first.Perpendicular();
            var hand = Maths.Direction(90 * Math.Min(quarters, 1));
            hand /= Math.Max(hand.X, hand.Y);
            var (foot, tip) = (middle + first * hand.X, middle + first * hand.X + last * hand.Y);
            painter.RightTriangle(sprite, area, middle, foot, tip, paint);

            var corner = middle + first + last;
            var rest = new Rect(Vector2.Min(foot, corner), Vector2.Max(foot, corner));
            painter.Picture(
                sprite,
                new Rect(area.Min + rest.Min * area.Size, area.Min + rest.Max * area.Size),
                rest,
                paint
            );
            first = last;
        }
    }
}
