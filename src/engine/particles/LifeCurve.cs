namespace Korvan.Engine;

/// <summary>A factor over a particle's life: it rushes from <paramref name="Start"/> to 1, then sinks ever faster to <paramref name="End"/>.</summary>
/// <param name="Start">The factor at birth.</param>
/// <param name="PeakAt">The share of the life at which it is 1.</param>
/// <param name="End">The factor at death.</param>
public readonly record struct LifeCurve(float Start, float PeakAt, float End)
{
    public static LifeCurve Steady => new(1, 0, 1);

    /// <summary>Full almost at once, then gone.</summary>
    public static LifeCurve Pop => new(0.55f, 0.18f, 0);

    public static LifeCurve Dwindle => new(1, 0, 0);

    public static LifeCurve Swell => new(0, 0.35f, 0);

    public static LifeCurve Expand => new(0.2f, 1, 1);

    public float At(float life) =>
        life < PeakAt
            ? float.Lerp(Start, 1, Ease.Out.At(life / PeakAt))
            : float.Lerp(1, End, Ease.In.Between(PeakAt, 1, life));
}
