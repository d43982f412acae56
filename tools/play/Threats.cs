namespace Korvan.Tools;

/// <summary>What may hurt the bot soon. Like a person, it needs a moment to notice a thing and to see where it goes.</summary>
public sealed class Threats
{
    private const float Sight = 32;
    private const float ReactionSeconds = 0.2f;
    private const float Margin = Balance.Pilot.HitRadius + 0.9f;
    private const float SmallThing = 5;

    /// <summary>Of a walk that never leaves a warning's mark: enough to make the bot dash.</summary>
    private const float MarkDanger = 0.85f;

    private static readonly LayerMask Harmful = LayerMask.Of(Layers.EnemyProj, Layers.EnemyAttack, Layers.EnemyTrigger);
    private static readonly float[] Moments = [0.06f, 0.13f, 0.2f, 0.3f, 0.42f];

    private readonly List<Collider> found = [];
    private readonly List<(Collider Shape, Rect Bounds, Vector2 Velocity)> noticed = [];
    private readonly Warnings warnings = new();
    private readonly List<Warnings.Mark> marks = [];
    private Dictionary<Component, (Vector2 Place, float Since)> seen = [],
        seenBefore = [];
    private float lastLook;

    /// <summary>Whether a trigger is part of the room and hurts whoever steps on it.</summary>
    public static bool IsTrap(Collider trigger) =>
        trigger.Entity.Layer == Layers.EnemyAttack || trigger.Entity.Tag == Tags.Trap;

    public void Look(Vector2 from)
    {
        float elapsed = Time.Now - lastLook;
        if (elapsed <= 0)
            return;
        (lastLook, seen, seenBefore) = (Time.Now, seenBefore, seen);
        seen.Clear();
        noticed.Clear();
        Physics.OverlapCircle(from, Sight, found, Harmful);
        foreach (var shape in found)
        {
            var bounds = shape.Bounds;
            if (Notice(shape, bounds.Centre) is { } moved)
                noticed.Add((shape, bounds, moved / elapsed));
        }
        marks.Clear();
        foreach (var (source, mark) in warnings.Shown())
            if (Notice(source, mark.From) != null)
                marks.Add(mark);
    }

    /// <summary>0 when a walk is safe, and the nearer to 1 the sooner it ends in a hit.</summary>
    /// <param name="freeSeconds">For how long the walk goes on before a wall stops it.</param>
    public float DangerOf(Vector2 from, Vector2 velocity, float freeSeconds) =>
        MathF.Max(DangerOfHits(from, velocity, freeSeconds), DangerOfMarks(from, velocity, freeSeconds));

    /// <summary>How far a thing has moved since the last look, once it has been in sight for long enough.</summary>
    private Vector2? Notice(Component thing, Vector2 place)
    {
        (Vector2 Place, float Since) before = seenBefore.GetValueOrDefault(thing, (place, Time.Now));
        seen[thing] = (place, before.Since);
        return Time.Now - before.Since >= ReactionSeconds ? place - before.Place : null;
    }

    // A mark does not hurt yet, so what counts is how soon a walk is out of it.
    private float DangerOfMarks(Vector2 from, Vector2 velocity, float freeSeconds)
    {
        if (marks.Count == 0)
            return 0;
        int inside = Moments.Count(moment =>
            marks.Exists(mark => mark.Covers(from + velocity * MathF.Min(moment, freeSeconds), Margin))
        );
        return MarkDanger * inside / Moments.Length;
    }

    private float DangerOfHits(Vector2 from, Vector2 velocity, float freeSeconds)
    {
        foreach (float moment in Moments)
        foreach (var (shape, bounds, drift) in noticed)
            if (Touches(shape, bounds, from + velocity * MathF.Min(moment, freeSeconds) - drift * moment))
                return 1 - moment;
        return 0;
    }

    private static bool Touches(Collider shape, in Rect bounds, Vector2 point)
    {
        if (!bounds.Grown(Margin).Contains(point))
            return false;
        if (MathF.Max(bounds.Size.X, bounds.Size.Y) < SmallThing)
            return true;
        foreach (var way in Hands.Ways)
            if (shape.Contains(point + way * Margin) || shape.Contains(point + way * Margin / 2))
                return true;
        return false;
    }
}
