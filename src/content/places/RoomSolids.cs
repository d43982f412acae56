namespace Korvan.Content;

/// <summary>Builds what stops bodies and shots in a room: walls, low walls, furniture and holes.</summary>
public static class RoomSolids
{
    private static readonly (Marker Marker, float Radius)[] Furniture =
    [
        (Marker.Column, 2.6f),
        (Marker.Statue, 3),
        (Marker.Landmark, 3),
        (Marker.Brazier, 2),
    ];

    /// <summary>How far holes reach up, since a body's circle is at its chest and its feet are to stay off them.</summary>
    private const float HoleMargin = 1.5f;

    private static readonly Rect NearFire = new(-2.5f, -4.5f, 5, 12);

    /// <summary>Keeps what is dropped from coming to rest before a brazier or in its flame.</summary>
    public static Entity FireGuard(Vector2 brazier)
    {
        var fence = new Entity("Fire guard") { Layer = Layers.Fire, LocalPosition = brazier };
        fence.Add(new CapsuleCollider { Size = NearFire.Size, Offset = NearFire.Centre });
        return fence;
    }

    /// <summary>One child for each collider. Keep it out of culling: paths are scanned and rays cast off screen too.</summary>
    /// <param name="open">The doorways that lead somewhere; the others stay wall.</param>
    public static Entity Build(RoomPlan plan, IReadOnlyList<Doorway> open)
    {
        RoomMap map = plan.Map;
        var grid = new RoomGrid(map, open);
        var root = new Entity("Solids");

        foreach (
            Rect area in map.Rectangles(
                grid.Cells().Where(cell => grid.IsWall(cell) || map.TerrainAt(cell) == Terrain.LowWall)
            )
        )
            Solid(Tags.Wall, Layers.LdObject, area.Centre).Add(new BoxCollider { Size = area.Size });

        foreach (Rect area in map.Rectangles(map.Cells.Where(cell => map.TerrainAt(cell) == Terrain.Hole)))
        {
            var margin = new Vector2(0, HoleMargin);
            Solid(Tags.Hole, Layers.Hole, area.Centre + margin / 2).Add(new BoxCollider { Size = area.Size + margin });
        }

        foreach ((Marker marker, float radius) in Furniture)
        foreach (Vector2 place in plan[marker])
            Solid(Tags.Wall, Layers.LdObject, place).Add(new CircleCollider { Radius = radius });
        foreach (Vector2 place in plan[Marker.Brazier])
            root.AddChild(FireGuard(place));

        return root;

        Entity Solid(string tag, int layer, Vector2 place) =>
            root.AddChild(
                new Entity(tag)
                {
                    Tag = tag,
                    Layer = layer,
                    LocalPosition = place,
                }
            );
    }
}
