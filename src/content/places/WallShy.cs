namespace Korvan.Content;

/// <summary>
/// Eases a large figure off the walls beside it and below it, since the circle that they stop is far narrower than
/// its picture. Whoever wants to can still press against them.
/// </summary>
public sealed class WallShy(Func<Rig> figure) : Component
{
    /// <summary>Of half the picture. The rest is the air around it, and what may touch a wall.</summary>
    private const float Girth = 0.85f;

    /// <summary>How much floor shows between its feet and a wall below it, or it would seem to stand on that.</summary>
    private const float Gap = 1.5f;

    private const float PacePerUnit = 4;
    private const float TopPace = 12;

    private Body body = null!;

    protected override void OnEnabled() => body = Entity.GetInParents<Body>()!;

    protected override void OnStep()
    {
        var rig = figure();
        float reach = Girth * rig.LocalBounds.Size.X / 2;
        var push = new Vector2(
            Shortfall(-Vector2.UnitX, reach) - Shortfall(Vector2.UnitX, reach),
            Shortfall(-Maths.Up, Gap - rig.Offset.Y)
        );
        if (push != Vector2.Zero)
            body.AddForce((PacePerUnit * push).ClampLength(TopPace) * body.Mass * body.Damping);
    }

    private float Shortfall(Vector2 way, float reach) =>
        Physics.Ray(body.SolvedPosition, way, reach, Masks.Walls) is { } hit && hit ? reach - hit.Distance : 0;
}
