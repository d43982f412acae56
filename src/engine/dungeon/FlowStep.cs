namespace Korvan.Engine;

/// <summary>A stretch of a path: from <c>Min</c> to <c>Max</c> tiles in a row, each drawn from <c>Tiles</c>.</summary>
public sealed record FlowStep(IReadOnlyList<TileKind> Tiles, int Min = 1, int Max = 1)
{
    /// <summary>Builds the door that leads into these tiles, in place of the flow's own.</summary>
    public Func<Connection, Entity>? Door { get; init; }

    /// <summary>Whether branches may leave from these tiles. They only ever leave from the main path.</summary>
    public bool HostsBranches { get; init; }
}
