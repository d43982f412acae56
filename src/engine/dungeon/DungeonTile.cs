namespace Korvan.Engine;

/// <summary>Put on each tile's root by the generator: where the tile stands in its dungeon.</summary>
public sealed class DungeonTile : Component
{
    public required PlacedTile Placement { get; init; }

    /// <inheritdoc cref="PlacedTile.Depth"/>
    public float Depth => Placement.Depth;
}
