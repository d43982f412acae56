namespace Korvan.Engine;

/// <summary>A side path that leaves the main path and ends in a dead end.</summary>
public sealed record FlowBranch(params FlowStep[] Steps)
{
    /// <summary>How many are required: a layout that cannot fit them is thrown away.</summary>
    public int Min { get; init; } = 1;

    /// <summary>How many are tried at most.</summary>
    public int Max { get; init; } = 1;

    /// <summary>The part of the main path, as normalised depths, from which it may leave.</summary>
    public (float From, float To) Depths { get; init; } = (0, 1);
}
