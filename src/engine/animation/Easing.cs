namespace Korvan.Engine;

/// <summary>The curves behind <see cref="Ease"/>.</summary>
public static class Easing
{
    private const float Overshoot = 1.7f;

    /// <summary>The eased fraction at <paramref name="t"/>, which is clamped to 0..1.</summary>
    public static float At(this Ease ease, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var left = 1 - t;
        return ease switch
        {
            Ease.In => t * t,
            Ease.Out => 1 - left * left,
            Ease.InOut => t * t * (3 - 2 * t),
            Ease.OutBack => 1 + left * left * (Overshoot - (Overshoot + 1) * left),
            Ease.Step => t < 1 ? 0 : 1,
            _ => t,
        };
    }

    /// <summary>The eased progress of <paramref name="time"/> from <paramref name="start"/> to <paramref name="end"/>.</summary>
    public static float Between(this Ease ease, float start, float end, float time) =>
        end > start ? ease.At((time - start) / (end - start))
        : time >= end ? 1
        : 0;
}
