namespace Korvan.Tests;

/// <summary>Plays a pilot who runs at a bearing from straight away from an enemy, and dashes when no way is safe.</summary>
internal sealed class Dodger(Host host, float bearing)
{
    /// <summary>The seconds that a person needs to answer a wind-up.</summary>
    public const float Reaction = 0.25f;

    private const float Stride = 4;
    private const float Clearance = 3.5f;

    public static readonly float[] Bearings = [80, -80, 35, -35, 110, -110, 0];

    private readonly Hands hands = new(host);
    private readonly Threats threats = new();

    /// <summary>Plays two frames. A pilot who is not alarmed moves only out of the way of what is coming.</summary>
    public void Step(Vector2 enemy, bool alarmed)
    {
        var here = Sc_Cerveau.instance.Position;
        threats.Look(here);
        var warnings = BossArena.Warnings.ToList();
        float Danger(Vector2 way) =>
            MathF.Max(
                threats.DangerOf(here, way * Balance.Motion.PilotSpeed, freeSeconds: 1),
                warnings.Exists(line => Covers(line, here + Stride * way)) ? 0.6f : 0
            );
        bool Walled(Vector2 way) => Physics.Ray(here, way, 5, Masks.Obstacles);
        var wish = (here - enemy).Normalized().Rotated(bearing);
        var best = Hands.Ways.MaxBy(way => Vector2.Dot(way, wish) - 4 * Danger(way) - (Walled(way) ? 3 : 0));
        // Among warning lines the thing to do is to find a gap and stay in it.
        bool runs = (alarmed && warnings.Count == 0) || Danger(Vector2.Zero) > 0;
        hands.Walk(runs ? best : Vector2.Zero);
        if (runs && Danger(best) > 0.8f)
            hands.Tap("Dash");
        hands.Wait(2);
    }

    private static bool Covers(LineRenderer line, Vector2 point)
    {
        for (int i = 1; i < line.PointCount; i++)
        {
            var (from, along) = (line[i - 1], line[i] - line[i - 1]);
            float share = Math.Clamp(Vector2.Dot(point - from, along) / along.LengthSquared(), 0, 1);
            if (Vector2.Distance(point, from + share * along) < Clearance)
                return true;
        }
        return false;
    }
}
