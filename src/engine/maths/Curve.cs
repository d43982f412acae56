namespace Korvan.Engine;

/// <summary>A number that changes over time, through keys with tangents. Past its ends it holds, unless it loops.</summary>
public sealed class Curve(params Curve.Key[] keys)
{
    public bool Loops { get; init; }

    /// <summary>The time of the last key.</summary>
    public float Duration => keys.Length == 0 ? 0 : keys[^1].Time;

    public static Curve Constant(float value) => new(new Key(0, value));

    /// <summary>Straight lines between the points.</summary>
    public static Curve Linear(params (float Time, float Value)[] points)
    {
        float Slope(int from) =>
            from < 0 || from + 1 >= points.Length || points[from + 1].Time == points[from].Time
                ? 0
                : (points[from + 1].Value - points[from].Value) / (points[from + 1].Time - points[from].Time);
        return new([.. points.Select((point, i) => new Key(point.Time, point.Value, Slope(i - 1), Slope(i)))]);
    }

    /// <summary>Eases out of each point and into the next.</summary>
    public static Curve Smooth(params (float Time, float Value)[] points) =>
        new([.. points.Select(point => new Key(point.Time, point.Value))]);

    public Curve Looping() => new(keys) { Loops = true };

    public float Evaluate(float time)
    {
        if (keys.Length == 0)
            return 0;
        var start = keys[0].Time;
        if (Loops && Duration > start)
            time = start + Maths.Repeat(time - start, Duration - start);
        if (time <= start)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].Time)
                return Between(keys[i - 1], keys[i], time);
        return keys[^1].Value;
    }

    private static float Between(Key from, Key to, float time)
    {
        var span = to.Time - from.Time;
        var t = (time - from.Time) / span;
        var bend = t * (1 - t) * span * ((1 - t) * from.OutSlope - t * to.InSlope);
        return from.Value + (to.Value - from.Value) * Maths.SmoothStep(t) + bend;
    }

    /// <summary>A point of a curve, with the slopes at which the curve arrives and leaves.</summary>
    public readonly record struct Key(float Time, float Value, float InSlope = 0, float OutSlope = 0);
}
