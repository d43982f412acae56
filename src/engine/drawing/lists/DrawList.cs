namespace Korvan.Engine;

/// <summary>What to draw, back to front, as plain data. Positions are y up: world units, or pixels in an overlay.</summary>
/// <param name="capacity">The quads that it holds before it has to grow.</param>
public sealed class DrawList(int capacity = 256)
{
    public const int NoClip = -1;

    /// <summary>The uv rectangle of a whole sprite.</summary>
    public static readonly Rect Whole = new(0, 0, 1, 1);

    private const float Slant = 0.2f;

    /// <summary>The view is parted into cells, as many to a row as a mask has bits, to tell roughly what lies on what.</summary>
    private const int CellRows = 36;
    private const int CellColumns = 64;

    private readonly List<Rect> clips = [];
    private readonly Stack<int> outerClips = [];
    private readonly Stack<DrawQuad> sinking = [];
    private DrawQuad[] quads = new DrawQuad[capacity];
    private int clip = NoClip;
    private Rect? clearing;
    private int clearingAt;

    /// <summary>The area that will be seen; a renderer with much to draw skips what lies outside.</summary>
    public Rect View { get; private set; }

    public int Count { get; private set; }

    public ReadOnlySpan<DrawQuad> Quads => quads.AsSpan(0, Count);

    public IReadOnlyList<Rect> Clips => clips;

    /// <summary>Empties the list for a new picture of the given area.</summary>
    public void Reset(Rect view)
    {
        View = view;
        (Count, clearing) = (0, null);
        clips.Clear();
        DropClips();
    }

    /// <summary>Draws a sprite at its own size, with its origin, turn and scale given by <paramref name="pose"/>.</summary>
    public void Sprite(Sprite sprite, in Matrix3x2 pose, in Paint paint) =>
        Sprite(sprite, sprite.Bounds, Whole, pose, paint);

    /// <summary>Stretches the piece <paramref name="uv"/> of a sprite over <paramref name="area"/>, which the pose then moves.</summary>
    public void Sprite(Sprite sprite, in Rect area, in Rect uv, in Matrix3x2 pose, in Paint paint) =>
        Quad(sprite, CornersOf(area, pose), uv, new Corners<Color>(paint.Tint), paint.Blend, paint.Flash);

    /// <summary>Fills an upright rectangle with a colour.</summary>
    public void Fill(in Rect area, in Paint paint) => Sprite(Art.White, area, Whole, Matrix3x2.Identity, paint);

    /// <summary>Draws the piece <paramref name="uv"/> of a sprite between any four points.</summary>
    public void Quad(
        Sprite sprite,
        in Corners<Vector2> points,
        in Rect uv,
        in Corners<Color> colors,
        Blend blend = Blend.Normal,
        Color flash = default
    )
    {
        ref var quad = ref Append();
        quad.Sprite = sprite;
        quad.Points = points;
        quad.Uv = uv;
        quad.Colors = colors;
        quad.Blend = blend;
        quad.Flash = flash;
    }

    /// <summary>
    /// Draws a character with the pen at <paramref name="pen"/> on the baseline and <paramref name="size"/> to the em, both
    /// then moved by the pose. For an outlined text, draw all its swollen glyphs in ink first and the letters over them.
    /// </summary>
    public void Glyph(in Glyph glyph, Vector2 pen, float size, in Matrix3x2 pose, Color color)
    {
        var points = CornersOf(new Rect(pen.X, pen.Y, size, size), pose);
        if (glyph.Slanted)
        {
            var lean = (points.BottomRight - points.BottomLeft) * Slant;
            points.TopLeft += lean;
            points.TopRight += lean;
        }
        Append() = new DrawQuad
        {
            Glyph = glyph,
            Points = points,
            Colors = new(color),
            Clip = clip,
        };
    }

    /// <summary>Hides what follows outside an upright rectangle, until <see cref="PopClip"/>. Clips nest.</summary>
    public void PushClip(Rect area)
    {
        if (clip != NoClip)
        {
            var min = Vector2.Max(area.Min, clips[clip].Min);
            area = new Rect(min, Vector2.Max(min, Vector2.Min(area.Max, clips[clip].Max)));
        }
        outerClips.Push(clip);
        clip = clips.Count;
        clips.Add(area);
    }

    public void PopClip() => clip = outerClips.Pop();

    /// <summary>The corners of a rectangle after a transform.</summary>
    public static Corners<Vector2> CornersOf(in Rect area, in Matrix3x2 pose)
    {
        var origin = Vector2.Transform(area.Min, pose);
        var across = new Vector2(pose.M11, pose.M12) * area.Width;
        var up = new Vector2(pose.M21, pose.M22) * area.Height;
        return new(origin, origin + across, origin + across + up, origin + up);
    }

    internal void DropClips()
    {
        outerClips.Clear();
        clip = NoClip;
    }

    /// <summary>Multiplies the colours of the quads from <paramref name="first"/> on.</summary>
    internal void Multiply(int first, Color factor)
    {
        foreach (ref var quad in quads.AsSpan(first..Count))
        {
            var (a, b, c, d) = quad.Colors;
            quad.Colors = new(a * factor, b * factor, c * factor, d * factor);
        }
    }

    /// <summary>Makes the quads from <paramref name="first"/> on no more solid than <paramref name="alpha"/>.</summary>
    internal void LimitAlpha(int first, float alpha)
    {
        foreach (ref var quad in quads.AsSpan(first..Count))
        {
            var (a, b, c, d) = quad.Colors;
            quad.Colors = new(Limited(a), Limited(b), Limited(c), Limited(d));
        }

        Color Limited(Color color) => color.WithAlpha(MathF.Min(color.A, alpha));
    }

    /// <summary>Puts the shapes of the solid quads from <paramref name="first"/> on behind them, shifted and in one colour.</summary>
    internal void Rim(int first, Color color, Vector2 shift)
    {
        int end = Count;
        var sheer = new Corners<Color>(Color.White.WithAlpha(color.A));
        for (int i = first; i < end; i++)
        {
            if (quads[i] is not { Sprite: { } sprite, Blend: Blend.Normal, Colors.TopLeft.A: >= 1 } quad)
                continue;
            var (a, b, c, d) = quad.Points;
            Quad(sprite, new(a + shift, b + shift, c + shift, d + shift), quad.Uv, sheer, flash: color.WithAlpha(1));
        }
        for (int i = Count - 1; i >= first; i--)
            Sift(i, sinks: i >= end);
        Settle(first);
    }

    /// <summary>Moves the halos among the quads from <paramref name="first"/> on behind the others.</summary>
    internal void SinkHalos(int first)
    {
        int passed = 0;
        for (int i = Count - 1; i >= first; i--)
        {
            Sift(i, sinks: quads[i].Sprite == Art.Halo);
            if (i == clearingAt)
                passed = sinking.Count;
        }
        clearingAt += passed;
        Settle(first);
    }

    /// <summary>
    /// Draws quads of another list again, at the same place in the view, if they lie over the quads from
    /// <paramref name="first"/> on.
    /// </summary>
    internal void RepeatOver(int first, DrawList other, Range range)
    {
        Span<ulong> taken = stackalloc ulong[CellRows];
        taken.Clear();
        foreach (ref readonly var quad in quads.AsSpan(first..Count))
        {
            var (rows, columns) = CellsOf(quad.Points, View);
            foreach (ref ulong row in taken[rows])
                row |= columns;
        }

        var scale = View.Size / other.View.Size;
        foreach (ref readonly var quad in other.Quads[range])
        {
            var (rows, columns) = CellsOf(quad.Points, other.View);
            bool isOver = false;
            foreach (ulong row in taken[rows])
                isOver |= (row & columns) != 0;
            if (!isOver)
                continue;
            var (a, b, c, d) = quad.Points;
            ref var copy = ref Append();
            copy = quad;
            copy.Points = new(Moved(a), Moved(b), Moved(c), Moved(d));
            copy.Clip = NoClip;
        }

        Vector2 Moved(Vector2 point) => View.Min + (point - other.View.Min) * scale;
    }

    /// <summary>Notes that what is drawn from now on is to stay in sight within an area.</summary>
    internal void OpenClearing(Rect area) => (clearing, clearingAt) = (area, Count);

    /// <summary>Moves the quads from <paramref name="first"/> on that cover the clearing back to where it was opened.</summary>
    internal void SinkBehindClearing(int first)
    {
        if (clearing is not { } area)
            return;
        for (int i = Count - 1; i >= clearingAt && (i >= first || sinking.Count > 0); i--)
            Sift(i, sinks: i >= first && Covers(quads[i].Points, area));
        int sunk = sinking.Count;
        Settle(clearingAt);
        clearingAt += sunk;
    }

    private static bool Covers(in Corners<Vector2> points, in Rect area) => BoxOf(points).Overlaps(area);

    private static Rect BoxOf(in Corners<Vector2> points) =>
        Rect.Between(points.BottomLeft, points.TopRight).Union(Rect.Between(points.BottomRight, points.TopLeft));

    /// <summary>The rows of cells that a quad touches, none if it is out of view, and the bits of its columns.</summary>
    private static (Range Rows, ulong Columns) CellsOf(in Corners<Vector2> points, in Rect view)
    {
        var box = BoxOf(points);
        if (!box.Overlaps(view))
            return (default, 0);
        var cells = new Vector2(CellColumns, CellRows) / view.Size;
        var (min, max) = ((box.Min - view.Min) * cells, (box.Max - view.Min) * cells);
        int left = Math.Clamp((int)min.X, 0, CellColumns - 1);
        int right = Math.Clamp((int)max.X, 0, CellColumns - 1);
        int bottom = Math.Clamp((int)min.Y, 0, CellRows - 1);
        int top = Math.Clamp((int)max.Y, 0, CellRows - 1);
        return (bottom..(top + 1), (ulong.MaxValue >> (CellColumns - 1 - right + left)) << left);
    }

    /// <summary>Going from front to back, takes a quad out, or moves it up into the room left by those taken.</summary>
    private void Sift(int index, bool sinks)
    {
        if (sinks)
            sinking.Push(quads[index]);
        else if (sinking.Count > 0)
            quads[index + sinking.Count] = quads[index];
    }

    private void Settle(int at)
    {
        while (sinking.Count > 0)
            quads[at++] = sinking.Pop();
    }

    private ref DrawQuad Append()
    {
        if (Count == quads.Length)
            Array.Resize(ref quads, Count * 2);
        quads[Count].Clip = clip;
        return ref quads[Count++];
    }
}
