using Spot = (int X, int Y);

namespace Korvan.Tools;

/// <summary>
/// Finds the bot's way by feeling for the colliders that stand there now. The game's own path grid will not do: it
/// knows neither doors nor traps, nor how wide the player is.
/// </summary>
internal sealed class Navigator
{
    /// <summary>The distance between spots. Where they find no way, others at half of it may.</summary>
    private const float Pitch = 2.5f;

    /// <summary>A body passes a gap that is exactly as wide as itself.</summary>
    private const float Squeeze = 0.05f;
    private const float PropCost = 25;
    private const float HazardCost = 12;
    private const int MostSpots = 40_000;
    private const int Lookahead = 8;
    private const float PlanSeconds = 2;

    private static readonly LayerMask Solids = Masks.Obstacles | LayerMask.Of(Layers.Prop, Layers.Default);
    private static readonly LayerMask Felt = Solids | LayerMask.Of(Layers.EnemyAttack, Layers.Sensor);

    private readonly List<Collider> found = [];
    private readonly List<Vector2> route = [];
    private readonly Dictionary<Spot, float> tolls = [];
    private readonly Dictionary<Spot, (float Cost, Spot From)> reached = [];
    private readonly PriorityQueue<Spot, float> frontier = new();
    private Vector2 plannedFor;
    private float planExpires;
    private float pitch = Pitch;
    private int next;

    /// <summary>Whether the last way that was asked for leads all the way.</summary>
    public bool Reaches { get; private set; }

    /// <summary>Of the pilot or the Korvan, whichever is played.</summary>
    private static float BodyRadius
    {
        get
        {
            var player = Sc_Cerveau.instance;
            var body = player.Entity[player.sc_switch.IsPilot ? PlayerLayout.Pilot : PlayerLayout.Korvan];
            return body[BodyLayout.HitCollider].Require<CircleCollider>().Radius - Squeeze;
        }
    }

    /// <summary>The solid thing that the player's body would touch at this point.</summary>
    public Collider? ObstacleAt(Vector2 point)
    {
        Physics.OverlapCircle(point, BodyRadius, found, Solids);
        return found.Find(static collider => !collider.IsTrigger);
    }

    /// <summary>The direction in which to walk, to come within some distance of a goal.</summary>
    public Vector2 Towards(Vector2 from, Vector2 goal, float within = Pitch)
    {
        while (
            next < route.Count - 1
            && Vector2.Distance(from, route[next + 1]) < Vector2.Distance(from, route[next]) + 0.5f
        )
            next++;
        if (
            Time.RealNow > planExpires
            || Vector2.Distance(goal, plannedFor) > 2 * Pitch
            || Vector2.Distance(from, route[next]) > 3 * Pitch
        )
            Plan(from, goal, within);
        if (next == route.Count - 1)
            return ((Reaches ? goal : route[next]) - from).Normalized();

        int aim = next + 1;
        while (aim < Math.Min(next + Lookahead, route.Count - 1) && IsPlain(from, route[aim + 1]))
            aim++;
        return (route[aim] - from).Normalized();
    }

    // Spots lie on the rooms' cell borders and centres alike, so that the middle of every way is one.
    private Spot SpotOf(Vector2 point) => (Maths.Round(point.X / pitch), Maths.Round(point.Y / pitch));

    private Vector2 PointOf(Spot spot) => new Vector2(spot.X, spot.Y) * pitch;

    private bool IsPlain(Vector2 from, Vector2 to)
    {
        int steps = (int)(Vector2.Distance(from, to) / pitch * 2) + 1;
        for (int i = 1; i < steps; i++)
            if (TollOf(SpotOf(Vector2.Lerp(from, to, (float)i / steps))) > 0)
                return false;
        return true;
    }

    private float TollOf(Spot spot)
    {
        if (tolls.TryGetValue(spot, out float toll))
            return toll;
        Physics.OverlapCircle(PointOf(spot), BodyRadius, found, Felt);
        foreach (var collider in found)
            toll = MathF.Max(toll, TollOf(collider));
        return tolls[spot] = toll;
    }

    private static float TollOf(Collider collider)
    {
        if (collider.IsTrigger)
            return Threats.IsTrap(collider) ? HazardCost : 0;
        if (!Solids.Contains(collider.Entity.Layer))
            return 0;
        return collider.Entity.Layer == Layers.Prop ? PropCost : float.PositiveInfinity;
    }

    private void Plan(Vector2 from, Vector2 goal, float within)
    {
        (plannedFor, next) = (goal, 0);
        within = MathF.Max(within, Pitch);
        var (start, end) = Search(from, goal, within, Pitch);
        if (!Reaches)
            (start, end) = Search(from, goal, within, Pitch / 2);
        route.Clear();
        for (var spot = end; spot != start; spot = reached[spot].From)
            route.Add(PointOf(spot));
        route.Add(PointOf(start));
        route.Reverse();
        planExpires = Time.RealNow + PlanSeconds;
    }

    /// <summary>Where the way begins, and the first spot found near enough to the goal or else the nearest of all.</summary>
    private (Spot Start, Spot End) Search(Vector2 from, Vector2 goal, float within, float apart)
    {
        pitch = apart;
        var start = SpotOf(from);
        tolls.Clear();
        reached.Clear();
        frontier.Clear();
        reached[start] = (0, start);
        frontier.Enqueue(start, 0);
        var (nearest, least) = (start, float.PositiveInfinity);
        while (least > within && reached.Count < MostSpots && frontier.TryDequeue(out var spot, out _))
        {
            float left = Vector2.Distance(PointOf(spot), goal);
            if (left < least)
                (nearest, least) = (spot, left);
            for (int dx = -1; dx <= 1; dx++)
            for (int dy = -1; dy <= 1; dy++)
                Step(spot, dx, dy, goal);
        }
        Reaches = least <= within;
        return (start, nearest);
    }

    private void Step(Spot from, int dx, int dy, Vector2 goal)
    {
        Spot to = (from.X + dx, from.Y + dy);
        float cost = reached[from].Cost + MathF.Sqrt(dx * dx + dy * dy) + TollOf(to);
        if (float.IsInfinity(cost) || (reached.TryGetValue(to, out var known) && known.Cost <= cost + 0.01f))
            return;
        if (dx != 0 && dy != 0 && float.IsInfinity(TollOf((to.X, from.Y))) && float.IsInfinity(TollOf((from.X, to.Y))))
            return;
        reached[to] = (cost, from);
        frontier.Enqueue(to, cost + Vector2.Distance(PointOf(to), goal) / pitch);
    }
}
