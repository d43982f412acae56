namespace Korvan.Engine;

/// <summary>A seeded stream of random numbers, the same on every system, which tests can script.</summary>
public sealed class RandomSource(int seed)
{
    private const int Resolution = 1 << 24;

    private readonly Queue<float> scripted = [];
    private ulong state = (ulong)seed;

    /// <summary>While set, every unscripted draw lands this far into its range: 0 is the lowest result, 1 the highest.</summary>
    public float? Pinned { get; set; }

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => Range(0f, 1f);

    /// <summary>The next draws return exactly these results.</summary>
    public void Script(params ReadOnlySpan<float> results)
    {
        foreach (var result in results)
            scripted.Enqueue(result);
    }

    /// <summary>A whole number that excludes <paramref name="top"/>; an empty range gives <paramref name="low"/>.</summary>
    public int Range(int low, int top)
    {
        if (scripted.TryDequeue(out var result))
            return (int)result;
        if (top <= low)
            return low;
        var count = (ulong)((long)top - low);
        var offset = Pinned is { } fraction
            ? Math.Min((ulong)(fraction * count), count - 1)
            : (Next() >> 32) * count >> 32;
        return (int)(low + (long)offset);
    }

    /// <summary>A number between the two, both included.</summary>
    public float Range(float low, float top) =>
        scripted.TryDequeue(out var result)
            ? result
            : low + (top - low) * (Pinned ?? (Next() >> 40) / (Resolution - 1f));

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    public void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = Range(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    public Vector2 Direction() => Maths.Direction(Range(0f, 360f));

    /// <summary>A point of the unit disc, evenly spread.</summary>
    public Vector2 InDisc() => Direction() * MathF.Sqrt(Value);

    /// <summary>A point of the unit ball seen from above, and so denser towards the centre.</summary>
    public Vector2 InBall()
    {
        var height = Range(-1f, 1f);
        return Direction() * MathF.Sqrt(1 - height * height) * MathF.Cbrt(Value);
    }

    // SplitMix64.
    private ulong Next()
    {
        var mixed = state += 0x9E3779B97F4A7C15;
        mixed = (mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EB;
        return mixed ^ mixed >> 31;
    }
}
