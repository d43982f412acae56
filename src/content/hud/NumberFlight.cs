namespace Korvan.Content;

/// <summary>
/// Puts a floating number in a free lane over a head, clear of the hero and of the other numbers. All rise at one speed,
/// so those that start apart stay apart. When the lanes are full the oldest gives way, but not to a tick.
/// </summary>
public sealed class NumberFlight(Label label, Canvas canvas) : Component
{
    /// <summary>The scale at which a number appears.</summary>
    public const float Pop = 1.25f;

    private const float RiseSpeed = 4;
    private const float HeroMargin = 2;
    private const float FigureHeight = 0.8f;
    private const int TickLanes = 4;

    /// <summary>Wide enough that two neighbours are not read as one number.</summary>
    private static readonly Vector2 Gap = new(1.8f, 0.5f);

    /// <summary>The best first. Each is a number's lower corner on the side of the head's axis, and spares bar and brand.</summary>
    private static readonly Vector2[] Lanes =
    [
        new(2.4f, 0.4f),
        new(-2.4f, 0.4f),
        new(1.2f, 4.2f),
        new(-1.2f, 4.2f),
        new(8, 1.6f),
        new(-8, 1.6f),
        new(0, 8),
    ];

    private static readonly List<NumberFlight> Others = [];

    private bool isPlaced;
    private Rect room;
    private float age;

    /// <summary>A gain that would appear on the hero starts over their head.</summary>
    public bool IsGain { get; init; }

    /// <summary>The width of an icon before the text.</summary>
    public float Lead { get; init; }

    /// <summary>The room that it takes, if it is shown.</summary>
    public Rect? Box => canvas.Enabled ? room.Moved(Position) : null;

    protected override void OnEnabled() => (isPlaced, age, canvas.Enabled) = (false, 0, false);

    protected override void OnFrame()
    {
        age += Time.Delta;
        Entity.Position += new Vector2(0, RiseSpeed * Time.Delta);
    }

    // Its text and its scale are set only after it has been enabled.
    protected override void OnLateFrame()
    {
        if (isPlaced)
            return;
        isPlaced = true;
        var holder = Entity.Parent!;
        var text = new Vector2(label.TextSize.X, label.FontSize * FigureHeight) * holder.Scale * Pop;
        room = Rect.Around(new(text.X * (0.5f - label.Alignment.X) - Lead / 2, 0), text + Gap + new Vector2(Lead, 0));

        var head = holder.Position;
        var hero = Scene.Find<Clearing>()?.Bounds;
        if (IsGain && hero is { } body && body.Grown(HeroMargin).Contains(head))
            head = new(body.Centre.X, body.Max.Y);
        Scene.All(Others);
        canvas.Enabled = TakeLane(head, IsGain ? hero : hero?.Grown(HeroMargin), isTick: holder.Scale.Y < 1);
        Others.Clear();
    }

    /// <summary>The age of the youngest number in a box, which is infinite if there is none.</summary>
    private static float YoungestIn(Rect box)
    {
        float youngest = float.PositiveInfinity;
        foreach (var other in Others)
            if (other.IsIn(box))
                youngest = Math.Min(youngest, other.age);
        return youngest;
    }

    private bool TakeLane(Vector2 head, Rect? hero, bool isTick)
    {
        var (best, bestAge) = (default(Rect), -1f);
        foreach (var lane in Lanes.AsSpan(0, isTick ? TickLanes : Lanes.Length))
        {
            var box = Rect.Around(head + lane + new Vector2(MathF.Sign(lane.X), 1) * room.Size / 2, room.Size);
            if (hero?.Overlaps(box) != true && YoungestIn(box) is var youngest && youngest > bestAge)
                (best, bestAge) = (box, youngest);
        }
        if (bestAge < 0 || (isTick && float.IsFinite(bestAge)))
            return false;

        foreach (var other in Others)
            if (other.IsIn(best))
                other.Hide();
        Entity.Position = best.Centre - room.Centre;
        return true;
    }

    private void Hide() => canvas.Enabled = false;

    private bool IsIn(Rect area) => Box is { } box && box.Overlaps(area);
}
