namespace Korvan.Engine;

/// <summary>Where a dungeon's tiles stand and how they are joined. The first tile is the start, at the origin.</summary>
public sealed record DungeonLayout(IReadOnlyList<PlacedTile> Tiles, IReadOnlyList<Connection> Connections)
{
    /// <summary>The smallest rectangle around all tiles.</summary>
    public Rect Bounds => Tiles.Select(tile => tile.Bounds).Aggregate((all, next) => all.Union(next));

    /// <summary>Makes one attempt to lay the flow out within the limits; none if it does not fit.</summary>
    public static DungeonLayout? TryPlan(DungeonFlow flow, Rect limits, bool allowRepeats, int seed) =>
        new DungeonPlanner(limits, allowRepeats, new RandomSource(seed)).Plan(flow);
}
