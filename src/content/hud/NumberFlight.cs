namespace Korvan.Content;

/// <summary>
/// Puts a damage number in a free lane over its target's head, clear of the hero and of the other numbers. All rise at
/// one speed, so those that start apart stay apart. When the lanes are full the oldest gives way, but not to a tick.
/// </summary>
public sealed class NumberFlight(Label label) : Component
{
    /// <summary>The scale at which a number appears.</summary>
    public const float Pop = 1.25f;

    private const float RiseSpeed = 4;
    private const float Gap = 0.5f;
    private const float HeroMargin = 2;

    /// <summary>The best first. A lane gives a number's lower corner on the side of the target's axis; all spare the health bar.</summary>
    private static readonly Vector2[] Lanes =
    [
        new(3.2f, 0.6f),
        new(-3.2f, 0.6f),
        new(0, 4),
        new(4.6f, 4.4f),
        new(-4.6f, 4.4f),
        new(8.6f, -0.6f),
        new(-8.6f, -0.6f),
    ];

    private static readonly List<NumberFlight> Others = [];

    private bool isPlaced;
    private Vector2 size;
    private float age;

    /// <summary>The room that it takes, if it is shown.</summary>
    public Rect? Box => isPlaced && label.Enabled ? Rect.Around(Position, size) : null;

    protected override void OnEnabled() => (isPlaced, age, label.Enabled) = (false, 0, true);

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
        var holder = Entity.Parent!;
        size = new Vector2(label.TextSize.X, label.FontSize * 0.8f) * holder.Scale * Pop + new Vector2(Gap);
        Scene.All(Others);
        label.Enabled = TakeLane(holder.Position, isTick: holder.Scale.X < 1);
        Others.Clear();
        isPlaced = true;
    }

    private bool TakeLane(Vector2 head, bool isTick)
    {
        var hero = Scene.Find<Clearing>()?.Bounds.Grown(HeroMargin);
        var (best, bestAge) = (default(Rect), -1f);
        foreach (var lane in Lanes)
        {
            var box = Rect.Around(head + lane + new Vector2(MathF.Sign(lane.X), 1) * size / 2, size);
            if (hero?.Overlaps(box) != true && YoungestIn(box) is var youngest && youngest > bestAge)
                (best, bestAge) = (box, youngest);
        }
        if (bestAge < 0 || (isTick && float.IsFinite(bestAge)))
            return false;

        foreach (var other in Others)
            if (other.IsIn(best))
                other.Hide();
        Entity.Position = best.Centre;
        return true;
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

    private void Hide() => label.Enabled = false;

    private bool IsIn(Rect area) => Box is { } box && box.Overlaps(area);
}
