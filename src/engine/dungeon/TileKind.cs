namespace Korvan.Engine;

/// <summary>A room that the generator may place, and how to build it once its place and its open doorways are known.</summary>
/// <param name="Build">Returns the tile's object tree, outside the scene and centred on the origin.</param>
public sealed record TileKind(RoomMap Map, Func<PlacedTile, Entity> Build);
