namespace Korvan.Content;

/// <summary>How scenery and finds make way for figures in the picture.</summary>
public static class Veils
{
    /// <summary>The share of a figure that is its legs, which may be hidden.</summary>
    private const float Legs = 0.25f;

    /// <summary>A thing that one can pass behind. Any less of it, and whoever is there seems to stand on it.</summary>
    public static readonly Veil Prop = new(0.38f) { GoesBehind = true, Spares = Legs };

    /// <summary>It is small, and no veil of it stays in front.</summary>
    public static readonly Veil Find = new(0) { GoesBehind = true };

    /// <summary>Any less of it, and whoever is behind it seems to stand in it.</summary>
    public static readonly Veil Wall = new(0.9f);

    /// <summary>It would seem to burn on a head in front of it. Any less of it looks put out.</summary>
    public static readonly Veil Flame = new(0.7f)
    {
        Spares = 2 * Legs,
        IsWorn = true,
        AboveHead = 2.5f,
        Core = new(0.45f, 0.7f),
    };
}
