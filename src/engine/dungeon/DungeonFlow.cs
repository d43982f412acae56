namespace Korvan.Engine;

/// <summary>The plan of a dungeon: a main path from start to goal, and the branches that leave it.</summary>
public sealed class DungeonFlow
{
    public required IReadOnlyList<FlowStep> MainPath { get; init; }

    /// <summary>Placed in order, so list first those that are hardest to fit.</summary>
    public IReadOnlyList<FlowBranch> Branches { get; init; } = [];

    /// <summary>No optional branch is added to a dungeon that has this many tiles.</summary>
    public int TileBudget { get; init; } = int.MaxValue;

    /// <summary>Builds a connection's door, outside the scene and centred on the origin.</summary>
    public Func<Connection, Entity>? Door { get; init; }
}
