namespace Korvan.Engine;

/// <summary>Draws a line through points in world space, whatever its object's pose.</summary>
public sealed class LineRenderer : Renderer
{
    /// <summary>A picture warps on a quad that tapers, so a line whose ends differ in width is cut into slices.</summary>
    private const int TaperSlices = 12;

    /// <summary>In radians a second.</summary>
    private const float FlareSpin = 9;

    private Vector2[] points = new Vector2[2];
    private int count = 2;

    public LineRenderer() => SortingLayer = SortingLayer.FX;

    /// <summary>How many points there are; two at first. Points that are added start at zero.</summary>
    public int PointCount
    {
        get => count;
        set
        {
            if (value > points.Length)
                Array.Resize(ref points, value);
            if (value > count)
                points.AsSpan(count..value).Clear();
            count = value;
        }
    }

    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; } = 1;

    /// <summary>Sets both end widths; reads the start's.</summary>
    public float Width
    {
        get => StartWidth;
        set => StartWidth = EndWidth = value;
    }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    public LineLook Look { get; set; } = LineLook.Plain;

    /// <summary>How much of the line is left: 1 is whole, and it thins and pales away towards 0.</summary>
    public float Fade { get; set; } = 1;

    public override Rect Bounds
    {
        get
        {
            var (min, max) = (points[0], points[0]);
            foreach (var point in Points)
                (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            var margin = new Vector2(MathF.Max(StartWidth, EndWidth) * Look.Reach / 2);
            return new Rect(min - margin, max + margin);
        }
    }

    private Span<Vector2> Points => points.AsSpan(0, count);

    public Vector2 this[int index]
    {
        get => Points[index];
        set => Points[index] = value;
    }

    /// <summary>Replaces all the points.</summary>
    public void SetPoints(params ReadOnlySpan<Vector2> worldPoints)
    {
        PointCount = worldPoints.Length;
        worldPoints.CopyTo(points);
    }

    public override void Draw(DrawList list)
    {
        float length = 0;
        for (int i = 1; i < count; i++)
            length += Vector2.Distance(points[i - 1], points[i]);
        if (Fade <= 0 || length <= 0 || !float.IsFinite(length))
            return;

        for (int i = 0; i < Look.Bands.Count; i++)
        {
            var band = Look.Bands[i];
            if (band.Paint.Tint.A > 0)
                DrawBand(list, band, length);
        }
        if (Look.Flare.A > 0)
        {
            DrawFlare(list, points[0], StartWidth, StartColor);
            DrawFlare(list, points[count - 1], EndWidth, EndColor);
        }
    }

    private void DrawFlare(DrawList list, Vector2 point, float width, Color color)
    {
        float left = MathF.Min(Fade, 1);
        var tint = (color * Look.Flare).Faded(left);
        var pose =
            Matrix3x2.CreateScale(width * LineLook.FlareWidth * MathF.Sqrt(left))
            * Matrix3x2.CreateRotation(FlareSpin * Time.Now)
            * Matrix3x2.CreateTranslation(point);
        var star = Art.Sprite("fx/star");
        Layer(Art.Halo, 1, Paint.Additive(tint));
        Layer(star, 0.62f, new(tint));
        Layer(star, 0.42f, new(color.Faded(left)));

        void Layer(Sprite sprite, float share, Paint paint) =>
            list.Sprite(sprite, Rect.Around(Vector2.Zero, new(share)), DrawList.Whole, pose, paint);
    }

    private void DrawBand(DrawList list, in LineBand band, float total)
    {
        float travelled = 0;
        for (int i = 1; i < count; i++)
        {
            float length = Vector2.Distance(points[i - 1], points[i]);
            if (length == 0)
                continue;

            var segment = new Segment(points[i - 1], (points[i] - points[i - 1]) / length, travelled, total);
            float period = band.Repeat > 0 ? band.Repeat : length;
            float phase = band.Repeat > 0 ? (travelled - band.Scroll * Time.Now) / period : 0;
            for (float copy = (MathF.Floor(phase) - phase) * period; copy < length; copy += period)
                DrawCopy(list, band, segment, copy, period, length);

            if (travelled == 0)
                DrawEnd(list, band, SectionAt(band, segment, 0), -segment.Along);
            DrawEnd(list, band, SectionAt(band, segment, length), segment.Along);
            travelled += length;
        }
    }

    /// <summary>Draws what lies on the segment of the copy of the band's picture that begins at <paramref name="copy"/>.</summary>
    private void DrawCopy(DrawList list, in LineBand band, in Segment segment, float copy, float period, float length)
    {
        int slices = StartWidth == EndWidth || band.Repeat > 0 ? 1 : TaperSlices;
        float first = MathF.Max(copy, 0);
        float step = (MathF.Min(copy + period, length) - first) / slices;
        for (int slice = 0; slice < slices; slice++)
        {
            float from = first + slice * step;
            var uv = new Rect((from - copy) / period, 0, step / period, 1);
            Join(
                list,
                band.Sprite,
                uv,
                band.Paint,
                SectionAt(band, segment, from),
                SectionAt(band, segment, from + step)
            );
        }
    }

    private static void DrawEnd(DrawList list, in LineBand band, in Section at, Vector2 outward)
    {
        if (band.End != null)
            Join(
                list,
                band.End,
                DrawList.Whole,
                band.Paint,
                at,
                at with
                {
                    Centre = at.Centre + outward * at.Side.Length(),
                }
            );
    }

    private static void Join(
        DrawList list,
        Sprite sprite,
        in Rect uv,
        in Paint paint,
        in Section from,
        in Section to
    ) =>
        list.Quad(
            sprite,
            new(from.Centre - from.Side, to.Centre - to.Side, to.Centre + to.Side, from.Centre + from.Side),
            uv,
            new(from.Color, to.Color, to.Color, from.Color),
            paint.Blend,
            paint.Flash
        );

    private Section SectionAt(in LineBand band, in Segment segment, float distance)
    {
        float fraction = (segment.Before + distance) / segment.Total;
        float left = MathF.Min(Fade, 1);
        float width = float.Lerp(StartWidth, EndWidth, fraction) * band.Width * MathF.Sqrt(left);
        return new(
            segment.Start + segment.Along * distance,
            new Vector2(-segment.Along.Y, segment.Along.X) * (width / 2),
            (Color.Lerp(StartColor, EndColor, fraction) * band.Paint.Tint).Faded(left)
        );
    }

    /// <summary>A straight stretch, with the length of the line before it and in all.</summary>
    private readonly record struct Segment(Vector2 Start, Vector2 Along, float Before, float Total);

    /// <summary>A cut across the line, which reaches by <paramref name="Side"/> each way.</summary>
    private readonly record struct Section(Vector2 Centre, Vector2 Side, Color Color);
}
