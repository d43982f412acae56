namespace Korvan.Engine;

/// <summary>Draws a line through points in world space, whatever its object's pose.</summary>
public sealed class LineRenderer : Renderer
{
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
    }

    private void DrawBand(DrawList list, in LineBand band, float total)
    {
        float travelled = 0;
        for (int i = 1; i < count; i++)
        {
            float length = Vector2.Distance(points[i - 1], points[i]);
            if (length == 0)
                continue;

            var along = (points[i] - points[i - 1]) / length;
            float period = band.Repeat > 0 ? band.Repeat : length;
            float phase = band.Repeat > 0 ? (travelled - band.Scroll * Time.Now) / period : 0;
            for (float copy = (MathF.Floor(phase) - phase) * period; copy < length; copy += period)
            {
                var (from, to) = (MathF.Max(copy, 0), MathF.Min(copy + period, length));
                var (start, end) = (points[i - 1] + along * from, points[i - 1] + along * to);
                var (startSide, startColor) = CrossSection(band, along, (travelled + from) / total);
                var (endSide, endColor) = CrossSection(band, along, (travelled + to) / total);
                list.Quad(
                    band.Sprite,
                    new(start - startSide, end - endSide, end + endSide, start + startSide),
                    new Rect((from - copy) / period, 0, (to - from) / period, 1),
                    new(startColor, endColor, endColor, startColor),
                    band.Paint.Blend,
                    band.Paint.Flash
                );
            }
            travelled += length;
        }
    }

    private (Vector2 Side, Color Color) CrossSection(in LineBand band, Vector2 along, float fraction)
    {
        float left = MathF.Min(Fade, 1);
        float width = float.Lerp(StartWidth, EndWidth, fraction) * band.Width * MathF.Sqrt(left);
        var color = Color.Lerp(StartColor, EndColor, fraction) * band.Paint.Tint;
        return (new Vector2(-along.Y, along.X) * (width / 2), color with { A = color.A * left });
    }
}
