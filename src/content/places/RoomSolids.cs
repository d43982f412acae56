namespace Korvan.Content;

/// <summary>Builds what stops bodies and shots in a room: walls, low walls, furniture and holes.</summary>
public static class RoomSolids
{
    /// <summary>
    /// From the top of a piece to where a body's circle stops behind it. The circle is at its chest, and its feet are to
    /// stay clear of the picture, or it would seem to stand on the piece.
    /// </summary>
    private const float LeeDepth = 2.4f;

    /// <summary>How much narrower than the piece the ground is that is closed behind it.</summary>
    private const float LeeInset = 0.4f;

    /// <summary>How far furniture reaches below its foot.</summary>
    private const float Plinth = 1.2f;

    /// <summary>The heights are those of the pictures, from their feet.</summary>
    private static readonly (Marker Marker, float Width, float Height)[] Furniture =
    [
        (Marker.Column, 5.2f, 6.2f),
        (Marker.Statue, 6, 14),
        (Marker.Landmark, 6, 6.6f),
        (Marker.Brazier, 4, BrazierHeight),
    ];

    private const float BrazierHeight = 5.2f;

    /// <summary>Of the part of a brazier's flame that would seem to burn a foot.</summary>
    private const float FlameHeight = 6.4f;

    /// <summary>How far holes reach up, since a body's circle is at its chest and its feet are to stay off them.</summary>
    private const float HoleMargin = 1.5f;

    /// <summary>How far the picture of what is dropped reaches past its solid box, to the side and up.</summary>
    private const float DropReach = 1.5f,
        DropHeight = 4;

    private static readonly Rect NearFire = new(-2.5f, -4.5f, 5, 12);

    /// <summary>Keeps what is dropped from coming to rest before a brazier or in its flame, and bodies from standing on it.</summary>
    public static Entity FireGuard(Vector2 brazier)
    {
        var fence = new Entity("Fire guard") { Layer = Layers.Bare, LocalPosition = brazier };
        fence.Add(new CapsuleCollider { Size = NearFire.Size, Offset = NearFire.Centre });
        fence.AddChild(Lee(new(-2, 0, 4, FlameHeight)));
        return fence;
    }

    /// <summary>Keeps what is dropped, and whoever arrives, from hiding a device or seeming to be a part of it.</summary>
    /// <param name="picture">What its picture covers.</param>
    public static Entity Clearance(Rect picture)
    {
        var bare = new Rect(
            picture.Min - new Vector2(DropReach, DropHeight),
            picture.Max + new Vector2(DropReach, LeeDepth)
        );
        var clearance = new Entity("Clearance") { Layer = Layers.Bare };
        clearance.Add(new CapsuleCollider { Size = bare.Size, Offset = bare.Centre });
        return clearance;
    }

    /// <summary>Closes the ground behind a piece of furniture.</summary>
    /// <param name="picture">What its picture covers.</param>
    public static Entity Lee(Rect picture)
    {
        var closed = new Rect(picture.Min + new Vector2(LeeInset, 0), picture.Max + new Vector2(-LeeInset, LeeDepth));
        var lee = new Entity("Lee") { Tag = Tags.Wall, Layer = Layers.Lee };
        lee.Add(new BoxCollider { Size = closed.Size, Offset = closed.Centre });
        return lee;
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
        foreach (Rect piece in LowWalls.Pieces(map))
            root.AddChild(Lee(LowWalls.PictureOf(piece)));

        foreach (Rect area in map.Rectangles(map.Cells.Where(cell => map.TerrainAt(cell) == Terrain.Hole)))
        {
            var margin = new Vector2(0, HoleMargin);
            Solid(Tags.Hole, Layers.Hole, area.Centre + margin / 2).Add(new BoxCollider { Size = area.Size + margin });
        }

        foreach ((Marker marker, float width, float height) in Furniture)
        foreach (Vector2 foot in plan.FeetOf(marker))
        {
            var picture = new Rect(-width / 2, -Plinth, width, Plinth + height);
            Entity piece = Solid(Tags.Wall, Layers.LdObject, foot);
            piece.Add(new CapsuleCollider { Size = picture.Size, Offset = picture.Centre });
            if (marker == Marker.Brazier)
                root.AddChild(FireGuard(foot));
            else
                piece.AddChild(Lee(picture));
        }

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
