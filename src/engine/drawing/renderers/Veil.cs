namespace Korvan.Engine;

/// <summary>How a renderer makes way for the figures that it would hide. All of a <see cref="SortingGroup"/> do so together.</summary>
/// <param name="Alpha">What is left of it over a figure.</param>
public sealed record Veil(float Alpha)
{
    /// <summary>Whether it is also drawn whole behind the figure.</summary>
    public bool GoesBehind { get; init; }

    /// <summary>The share of a figure's height, from the feet up, that it may hide.</summary>
    public float Spares { get; init; }

    /// <summary>It makes way by itself, whatever its group does, and also behind a head, where it would seem to be worn.</summary>
    public bool IsWorn { get; init; }

    /// <summary>How far above a head it would still seem so.</summary>
    public float AboveHead { get; init; }

    /// <summary>The share of its box, around the middle, that is more than a halo.</summary>
    public Vector2 Core { get; init; } = Vector2.One;
}
