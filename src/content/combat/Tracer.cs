using System.Runtime.InteropServices;

namespace Korvan.Content;

/// <summary>The tapered line of fire that a player's shot draws along its way, and that lingers after it has landed.</summary>
public sealed class Tracer(LineRenderer line) : Component
{
    private const float LingerSeconds = 0.35f;
    private const float Longest = 45;
    private const int MostPoints = 12;
    private const float HeadSize = 3;

    /// <summary>The line gets a corner when the shot leaves it by more than this cosine.</summary>
    private const float Straight = 0.99f;

    private readonly List<Vector2> way = new(MostPoints + 1);
    private ShotHalo? followed;
    private int flight;

    /// <summary>How much it would be missed: 0 when it is gone, and 1 until its shot has landed.</summary>
    public float Strength => line.Enabled ? line.Fade : 0;

    public void Follow(ShotHalo halo)
    {
        way.Clear();
        line.SetPoints(halo.Position, halo.Position);
        (followed, line.Fade, line.Enabled) = (halo, 1, true);
    }

    protected override void OnLateFrame()
    {
        if (followed is not null)
            Trace(followed);
        else if (line.Enabled)
            line.Fade -= Time.Delta / LingerSeconds;
        line.Enabled &= line.Fade > 0;
    }

    private void Trace(ShotHalo halo)
    {
        // A shot has its place and its stats only after it was switched on.
        if (way.Count == 0)
            flight = halo.Shot.Flight;
        if (!halo.IsRunning || halo.Shot.Flight != flight || halo.Shot is { isDying: true } or { bulletSpeed: <= 0 })
        {
            (followed, halo.IsRaised) = (null, false);
            return;
        }
        // Its height in the room carries it over furniture and flames, but whoever it flies past stays in sight.
        halo.IsRaised = !Sight.In(Rect.Around(halo.Position, new(HeadSize)), Seen.Enemy).IsAny;
        line.Fade = halo.Strength;
        Extend(halo.Position);
        Trim();
        line.SetPoints(CollectionsMarshal.AsSpan(way));
    }

    private void Extend(Vector2 point)
    {
        if (way.Count > 0 && point == way[^1])
            return;
        if (way.Count > 1 && Vector2.Dot(Heading(way[^2], way[^1]), Heading(way[^1], point)) > Straight)
            way[^1] = point;
        else
            way.Add(point);

        static Vector2 Heading(Vector2 from, Vector2 to) => Vector2.Normalize(to - from);
    }

    private void Trim()
    {
        if (way.Count > MostPoints)
            way.RemoveAt(0);
        float left = Longest;
        for (int i = way.Count - 1; i > 0; i--)
        {
            float length = Vector2.Distance(way[i], way[i - 1]);
            if (length > left)
            {
                way[i - 1] = Vector2.Lerp(way[i], way[i - 1], left / length);
                way.RemoveRange(0, i - 1);
                return;
            }
            left -= length;
        }
    }
}
