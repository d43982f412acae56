namespace Korvan.Engine;

/// <summary>The flight of a dead figure's parts: out from the middle, and one bounce, shrinking all the way. The head lands last.</summary>
internal static class Scatter
{
    private const float FirstLanding = 0.62f;

    /// <summary>The part's place in the rig when the flight is <paramref name="progress"/> (0..1) done.</summary>
    public static Matrix3x2 Fly(RigPart part, in Matrix3x2 start, float progress, float size)
    {
        if (part.Role == PartRole.Still)
            return start * Matrix3x2.CreateScale(1 - Ease.In.Between(0.6f, 1, progress));

        var isHead = part.Role == PartRole.Head;
        var t = Math.Min(1, progress * (isHead ? 1 : 1.1f + 0.2f * part.Quirk));
        var from = Vector2.Transform(part.Pivot, start);
        var away = part.Side != 0 ? part.Side : part.Index % 2 * 2 - 1;
        var floor = Math.Min(from.Y, size * (0.2f * part.Quirk - 0.02f));
        var arc = size * (isHead ? 0.45f : 0.2f + 0.3f * part.Quirk);
        var height =
            t < FirstLanding
                ? float.Lerp(from.Y, floor, t / FirstLanding) + arc * Moves.Hump(t / FirstLanding)
                : floor + 0.25f * arc * Moves.Hump((t - FirstLanding) / (1 - FirstLanding));
        var pose = new PartPose
        {
            Offset = new Vector2(
                away * size * (isHead ? 0.35f : 0.5f + 0.35f * part.Quirk) * Ease.Out.At(Ease.Out.At(t)),
                height - from.Y
            ),
            Angle = -away * (isHead ? 50 : 100 + 200 * part.Quirk) * Ease.Out.At(t),
            Scale = new Vector2((1 - 0.4f * Ease.Out.Between(0, 0.3f, t)) * (1 - Ease.In.Between(0.2f, 1, t))),
        };
        return start * pose.About(from);
    }
}
