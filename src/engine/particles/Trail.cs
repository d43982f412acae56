namespace Korvan.Engine;

/// <summary>A ribbon that tapers away behind a moving object. It starts empty at each activation.</summary>
public sealed class Trail : Renderer
{
    private const int MaxPoints = 48;
    private const float ShortestStep = 0.05f;

    /// <summary>A longer move in one frame is a teleport, and leaves no ribbon.</summary>
    private const float LongestStep = 25;

    /// <summary>Newest first.</summary>
    private readonly (Vector2 Position, float Time)[] points = new (Vector2, float)[MaxPoints];

    public Trail() => (SortingLayer, SortingOrder) = (SortingLayer.FX, -2);

    /// <summary>Seconds that a point of the ribbon lasts.</summary>
    public float Seconds { get; set; } = 0.2f;

    /// <summary>The width at the head, in the object's units.</summary>
    public float Width { get; set; } = 1;

    public Color Color { get; set; } = Color.White;

    public Blend Blend { get; set; }

    /// <summary>The share of the width taken by a white centre line.</summary>
    public float Core { get; set; }

    public bool Emitting { get; set; } = true;

    public int Count { get; private set; }

    public override Rect Bounds
    {
        get
        {
            var (min, max) = (Entity.Position, Entity.Position);
            for (var i = 0; i < Count; i++)
                (min, max) = (Vector2.Min(min, points[i].Position), Vector2.Max(max, points[i].Position));
            return new Rect(min - new Vector2(WorldWidth), max + new Vector2(WorldWidth));
        }
    }

    private float WorldWidth => Width * Math.Abs(Entity.Scale.Y);

    public void Clear() => Count = 0;

    public override void Draw(DrawList list)
    {
        DrawBand(list, WorldWidth, Color);
        if (Core > 0)
            DrawBand(list, WorldWidth * Core, Color.White with { A = Color.A });
    }

    protected override void OnDisabled() => Clear();

    protected override void OnPose()
    {
        while (Count > 0 && Time.Now - points[Count - 1].Time > Seconds)
            Count--;
        var step = Count == 0 ? ShortestStep : Vector2.Distance(Entity.Position, points[0].Position);
        if (!Emitting || step < ShortestStep)
            return;
        Count = step > LongestStep ? 1 : Math.Min(Count + 1, MaxPoints);
        Array.Copy(points, 0, points, 1, Count - 1);
        points[0] = (Entity.Position, Time.Now);
    }

    private void DrawBand(DrawList list, float width, Color color)
    {
        var flown = 0f;
        for (var i = 1; i < Count; i++)
        {
            var (head, tail) = (points[i - 1].Position, points[i].Position);
            var headSide = Side(i - 1) * Nose(flown, width);
            flown += Vector2.Distance(head, tail);
            var tailSide = Side(i) * Nose(flown, width);
            var (headColor, tailColor) = (
                color with
                {
                    A = color.A * Left(i - 1),
                },
                color with
                {
                    A = color.A * Left(i),
                }
            );
            list.Quad(
                Art.White,
                new(tail - tailSide, head - headSide, head + headSide, tail + tailSide),
                DrawList.Whole,
                new(tailColor, headColor, headColor, tailColor),
                Blend
            );
        }
    }

    /// <summary>The width at a distance behind the head, which is as round as the ribbon is wide.</summary>
    private static float Nose(float distance, float width)
    {
        var ahead = Math.Max(0, 1 - 2 * distance / width);
        return width * MathF.Sqrt(1 - ahead * ahead);
    }

    private float Left(int point) =>
        point == Count - 1 ? 0 : Math.Max(0, 1 - (Time.Now - points[point].Time) / Seconds);

    private Vector2 Side(int point)
    {
        var along = points[Math.Max(point - 1, 0)].Position - points[Math.Min(point + 1, Count - 1)].Position;
        return along == Vector2.Zero ? along : Vector2.Normalize(new Vector2(-along.Y, along.X)) * (Left(point) / 2);
    }
}
