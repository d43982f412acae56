namespace Korvan.Content;

/// <summary>The small pieces that doors, traps and furniture are put together from.</summary>
public static class LevelParts
{
    /// <summary>How far the picture of an obstacle reaches over its foot to each side.</summary>
    private const float Overhang = 1;

    /// <summary>Makes an object a trigger over an area.</summary>
    public static Entity AsZone(this Entity entity, Rect area, int layer = Layers.Sensor, string tag = Tags.Untagged)
    {
        (entity.Layer, entity.Tag) = (layer, tag);
        entity.Add(
            new BoxCollider
            {
                Size = area.Size,
                Offset = area.Centre,
                IsTrigger = true,
            }
        );
        return entity;
    }

    /// <summary>Makes an object a round trigger.</summary>
    public static Entity AsZone(this Entity entity, float radius, int layer = Layers.Sensor, string tag = Tags.Untagged)
    {
        (entity.Layer, entity.Tag) = (layer, tag);
        entity.Add(new CircleCollider { Radius = radius, IsTrigger = true });
        return entity;
    }

    /// <summary>Makes an object a box that stops bodies and shots.</summary>
    public static Entity AsBarrier(this Entity entity, Vector2 size, string tag = Tags.Wall)
    {
        (entity.Layer, entity.Tag) = (Layers.LdObject, tag);
        entity.Add(new BoxCollider { Size = size });
        return entity;
    }

    /// <summary>Appends a circle that walkers go around and shots fly over.</summary>
    /// <param name="height">Of the picture, if nobody is to seem to stand on it.</param>
    public static Entity AddObstacle(this Entity parent, float radius, float height = 0)
    {
        var obstacle = parent.AddChild(new Entity("Obstacle") { Layer = Layers.Prop });
        obstacle.Add(new CircleCollider { Radius = radius });
        if (height > 0)
        {
            var picture = new Rect(-radius - Overhang, 0, 2 * (radius + Overhang), height);
            obstacle.AddChild(RoomSolids.Lee(picture));
            obstacle.AddChild(RoomSolids.Clearance(picture));
        }
        return obstacle;
    }

    /// <summary>Appends a picture of the level, named from the folder "run".</summary>
    public static SpriteRenderer AddPiece(
        this Entity parent,
        string picture,
        SortingLayer layer = SortingLayer.Midground,
        Vector2 place = default,
        int order = 0
    ) =>
        parent
            .AddChild(picture, place)
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite($"run/{picture}"),
                    SortingLayer = layer,
                    SortingOrder = order,
                }
            );

    /// <summary>Appends the plan of a room, with its walls and holes, that the maps show.</summary>
    public static Entity AddMapRoom(this Entity parent, RoomPlan plan, Color color)
    {
        const float Rim = 3;
        const float Ink = 1.4f;
        var room = parent.AddChild("Map room");
        void Lay(string sprite, Rect area, SortingLayer layer) =>
            room.AddMapPatch($"ui/map-{sprite}", area, color).Require<SpriteRenderer>().SortingLayer = layer;

        var map = plan.Map;
        foreach (var area in map.Rectangles(map.Cells.Where(cell => map.TerrainAt(cell) != Terrain.Wall)))
        {
            Lay("ink", area.Grown(Rim + Ink).Dragged(new(0, -Rim)), SortingLayer.Ground);
            Lay("wall", area.Grown(Rim), SortingLayer.Shadows);
            Lay("hole", area.Grown(Ink / 2), SortingLayer.Background);
        }

        // Grown a little, so that no seam shows between two.
        foreach (var area in plan.FloorRects)
            Lay("floor", area.Grown(0.2f), SortingLayer.Midground);
        return room;
    }

    /// <summary>Appends a picture that only the maps show.</summary>
    public static Entity AddMapPatch(this Entity parent, string sprite, Rect area, Color color)
    {
        var patch = parent.AddChild(
            new Entity("Map patch")
            {
                Layer = Layers.Map,
                Tag = Tags.GroundMap,
                LocalPosition = area.Centre,
            }
        );
        patch.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite(sprite),
                Size = area.Size,
                Color = color,
            }
        );
        return patch;
    }

    /// <summary>Switches an object off, and gives it back.</summary>
    public static Entity Off(this Entity entity)
    {
        entity.Active = false;
        return entity;
    }

    /// <summary>Appends a template's objects at a local place.</summary>
    public static Entity AddAt(this Entity parent, Template template, Vector2 place)
    {
        var entity = parent.AddChild(template.Build());
        entity.LocalPosition = place;
        return entity;
    }

    public static Rect Centred(Vector2 size) => Rect.Around(Vector2.Zero, size);
}
