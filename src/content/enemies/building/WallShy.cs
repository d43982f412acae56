namespace Korvan.Content;

/// <summary>
/// Eases a large figure off what lies beside it and below it, since the circle that walls stop is far narrower than
/// its picture. Whoever wants to can still press against them.
/// </summary>
public sealed class WallShy(Func<Rig> figure) : Component
{
    /// <summary>
    /// The most of its headway that walls, and furniture too, cost a walker. One who is held up makes none, and so gets
    /// through any gap that is wide enough for its feet.
    /// </summary>
    public const float Hindrance = 0.3f;

    /// <summary>Of half the picture. The rest is the air around it, and what may touch a wall.</summary>
    private const float Girth = 0.85f;

    /// <summary>How much floor shows between its feet and a wall below it, or it would seem to stand on that.</summary>
    private const float Gap = 1.5f;

    /// <summary>How far its feet stand apart, of its reach to each side.</summary>
    private const float Stance = 0.6f;

    private const float PacePerUnit = 4;
    private const float TopPace = 12;

    private Body body = null!;

    /// <summary>What it keeps off.</summary>
    public LayerMask Shunned { get; init; } = Masks.Walls;

    /// <summary>What walks it, if it finds its own way.</summary>
    public PathAgent? Walker { get; init; }

    private float MostPace =>
        Walker != null && Walker.Velocity != Vector2.Zero ? MathF.Min(TopPace, Hindrance * Walker.Headway) : TopPace;

    protected override void OnEnabled() => body = Entity.GetInParents<Body>()!;

    protected override void OnStep()
    {
        var rig = figure();
        float reach = Girth * rig.LocalBounds.Size.X / 2;
        float left = Shortfall(0, -Vector2.UnitX, reach),
            right = Shortfall(0, Vector2.UnitX, reach);
        float below = 0;
        foreach (float foot in (ReadOnlySpan<float>)[Stance * (left - reach), 0, Stance * (reach - right)])
            below = MathF.Max(below, Shortfall(foot, -Maths.Up, Gap - rig.Offset.Y));
        var push = new Vector2(left - right, below);
        if (push != Vector2.Zero)
            body.AddForce((PacePerUnit * push).ClampLength(MostPace) * body.Mass * body.Damping);
    }

    private float Shortfall(float aside, Vector2 way, float reach) =>
        Physics.Ray(body.SolvedPosition + new Vector2(aside, 0), way, reach, Shunned) is { } hit && hit
            ? reach - hit.Distance
            : 0;
}
