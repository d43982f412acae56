namespace Korvan.Engine;

/// <summary>A set of the 32 layers. The default value is empty and matches nothing.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public const int LayerCount = 32;

    /// <summary>The layer that rays and overlaps pass over unless their mask names it.</summary>
    public const int IgnoredByRays = 2;

    public static LayerMask None => default;
    public static LayerMask All => new(uint.MaxValue);

    /// <summary>What a query given no mask looks at: every layer but <see cref="IgnoredByRays"/>.</summary>
    public static LayerMask Usual => ~Of(IgnoredByRays);

    public bool IsEmpty => Bits == 0;

    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        uint bits = 0;
        foreach (int layer in layers)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(layer);
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(layer, LayerCount);
            bits |= 1u << layer;
        }
        return new(bits);
    }

    public bool Contains(int layer) => (Bits >> layer & 1) != 0;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);

    public static LayerMask operator &(LayerMask a, LayerMask b) => new(a.Bits & b.Bits);

    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
