namespace Korvan.Engine;

/// <summary>Where a dungeon's tiles stand and how they are joined. The first tile is the start, at the origin.</summary>
public sealed record DungeonLayout(IReadOnlyList<PlacedTile> Tiles, IReadOnlyList<Connection> Connections)
{
    /// <summary>The smallest rectangle around all tiles.</summary>
    public Rect Bounds
    {
        get
        {
            Vector2 min = Tiles.Select(tile => tile.Bounds.Min).Aggregate(Vector2.Min);
            Vector2 max = Tiles.Select(tile => tile.Bounds.Max).Aggregate(Vector2.Max);
            return Rect.FromCentre((min + max) / 2, max - min);
        }
    }

    /// <summary>Makes one attempt to lay the flow out within the limits; none if it does not fit.</summary>
    public static DungeonLayout? TryPlan(DungeonFlow flow, Rect limits, bool allowRepeats, int seed) =>
        new DungeonPlanner(limits, allowRepeats, new Random(seed)).Plan(flow);
}
