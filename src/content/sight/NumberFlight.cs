namespace Korvan.Content;

/// <summary>
/// Puts a floating number in a free lane over a head, and keeps it with that head. When the lanes are full the oldest
/// gives way, but not to a tick. A damage number goes out early rather than lie on the hero, a face, a bar, a shot, loot
/// or a status sign, and no number shows inside a card. The equal hits of one volley add up.
/// </summary>
public sealed class NumberFlight(Label label, Canvas canvas) : Component
{
    /// <summary>The scale at which a number appears.</summary>
    public const float Pop = 1.25f;

    private const float RiseSpeed = 3;
    private const float FigureHeight = 0.8f;
    private const float VolleySeconds = 0.2f;

    /// <summary>How far apart two enemies stand whose numbers still add up. The ticks of a wide area are told but once.</summary>
    private const float ClumpWidth = 12;
    private const float TickingWidth = 24;

    /// <summary>Wide enough that two neighbours are not read as one number.</summary>
    private static readonly Vector2 Gap = new(1.8f, 0.5f);

    /// <summary>The best first. Each is a number's lower corner on the side of the head's axis, and spares the bar.</summary>
    private static readonly Vector2[] Lanes = [new(2.6f, 0.4f), new(-2.6f, 0.4f)];

    private static readonly List<NumberFlight> Others = [];

    private bool isPlaced;
    private bool isTick;
    private Rect room;
    private float age;
    private float volleyBegan;
    private Entity? source;
    private Vector2 sourceWasAt;

    /// <summary>The room that it takes, if it is shown.</summary>
    public Rect? Box => canvas.Enabled ? room.Moved(Position) : null;

    protected override void OnEnabled() => (isPlaced, age, volleyBegan, canvas.Enabled) = (false, 0, Time.Now, false);

    protected override void OnFrame()
    {
        age += Time.Delta;
        Entity.Position += new Vector2(0, RiseSpeed * Time.Delta);
    }

    // Its text and its scale are set only after it has been enabled.
    protected override void OnLateFrame()
    {
        if (isPlaced && !canvas.Enabled)
            return;
        Scene.All(Others);
        canvas.Enabled = isPlaced ? Follow() : Place();
        isPlaced = true;
        Others.Clear();
    }

    /// <returns>Whether it found room.</returns>
    private bool Place()
    {
        var holder = Entity.Parent!;
        isTick = holder.Scale.Y < 1;
        AbsorbVolley(isTick ? TickingWidth : ClumpWidth);
        var text = new Vector2(label.TextSize.X, label.FontSize * FigureHeight) * holder.Scale * Pop;
        room = Rect.Around(Vector2.Zero, text + Gap);

        source = holder.Get<_Sc_textSize>()?.Source;
        var head = holder.Position;
        sourceWasAt = source != null ? source.Position : head;
        return TakeLane(head);
    }

    /// <returns>Whether it still has room.</returns>
    private bool Follow()
    {
        // A dead enemy goes back to its pool, and may come out again elsewhere.
        if (source == null || !source.ActiveInScene)
            source = null;
        else
        {
            Entity.Position += source.Position - sourceWasAt;
            sourceWasAt = source.Position;
        }
        var box = room.Moved(Position);
        if (IsInTheWay(box))
            return false;
        Displace(box, olderThan: age);
        return true;
    }

    private bool IsInTheWay(Rect box)
    {
        var ink = Rect.Around(box.Centre, (box.Size - Gap) / Pop);
        return Sight.In(box, Manners.Number.Shuns).IsAny
            || Sight.In(ink, Manners.Number.Betters, except: isTick ? null : source?.Parent).IsAny;
    }

    private void AbsorbVolley(float width)
    {
        if (Entity.Parent!.Get<_Sc_textSize>() is not { } damage)
            return;
        foreach (var other in Others)
        {
            if (
                other.Box == null
                || Time.Now - other.volleyBegan > VolleySeconds
                || Vector2.Distance(other.Position, Position) > width
                || other.Entity.Parent!.Get<_Sc_textSize>() is not { } older
                || !damage.Absorb(older)
            )
                continue;
            volleyBegan = Math.Min(volleyBegan, other.volleyBegan);
            other.Hide();
        }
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

    private bool TakeLane(Vector2 head)
    {
        var (best, bestAge) = (default(Rect), -1f);
        foreach (var lane in Lanes)
        {
            var box = Rect.Around(head + lane + new Vector2(MathF.Sign(lane.X), 1) * room.Size / 2, room.Size);
            if (IsInTheWay(box))
                continue;
            float youngest = YoungestIn(box);
            if (youngest > bestAge)
                (best, bestAge) = (box, youngest);
        }
        if (bestAge < 0 || (isTick && float.IsFinite(bestAge)))
            return false;

        Displace(best, olderThan: 0);
        Entity.Position = best.Centre - room.Centre;
        return true;
    }

    private void Displace(Rect box, float olderThan)
    {
        foreach (var other in Others)
            if (other != this && other.age >= olderThan && other.IsIn(box))
                other.Hide();
    }

    private void Hide() => canvas.Enabled = false;

    private bool IsIn(Rect area) => Box is { } box && box.Overlaps(area);
}
