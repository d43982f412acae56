namespace Korvan.Engine;

/// <summary>A room's place in a dungeon layout.</summary>
public sealed class PlacedTile(TileKind kind, FlowStep step, Vector2 position)
{
    internal List<Doorway> Joined { get; } = [];

    public TileKind Kind => kind;
    public FlowStep Step => step;
    public RoomMap Map => kind.Map;

    /// <summary>The centre of the room.</summary>
    public Vector2 Position => position;

    public Rect Bounds { get; } = kind.Map.Footprint.Moved(position);

    /// <summary>The doorways that lead somewhere, the way in first. The others are to be walled up.</summary>
    public IReadOnlyList<Doorway> OpenDoorways => Joined;

    public bool OnMainPath { get; internal set; }

    /// <summary>From 0 to 1 along the main path, or along the tile's branch. A path of one tile has depth 0.</summary>
    public float Depth { get; internal set; }
}
