namespace Korvan.Tools;

/// <summary>Every room map, built with all its doorways open and its markers shown.</summary>
public sealed class RoomGallery : IGallery
{
    public string Kind => "rooms";

    public Vector2 CellSize => new(446, 290);

    public IEnumerable<Exhibit> Exhibits() =>
        RoomPlans
            .Names.Select(RoomPlans.Load)
            .Select(plan => new Exhibit(
                plan.Name,
                host => Stage(host, plan),
                plan.Map.Footprint.Grown(-RoomMap.CellSize)
            ));

    /// <summary>Puts a room's looks at the origin, behind closed gates, without any of its rules.</summary>
    public static Entity Dress(Host host, RoomPlan plan)
    {
        Entity room = RoomScenery.Build(plan, plan.Map.Doorways);
        room.Add(new AmbientLight { Color = plan.Kit.Ambient });
        room.Add(
            new SpriteRenderer
            {
                Sprite = Art.White,
                Size = plan.Map.Size * 4,
                Color = RoomScenery.Void,
                SortingLayer = SortingLayer.Floor,
                SortingOrder = -1,
            }
        );
        foreach (Doorway doorway in plan.Map.Doorways)
            room.AddChild(Gate.Build(plan.Kit, doorway.Side).Entity).LocalPosition = doorway.Threshold;
        foreach (Vector2 place in plan[Marker.Breakable])
            room.AddChild(Scenery.Prop(Art.Sprite(Rng.Visual.Pick(plan.Kit.Breakables)), place + Rng.Visual.InDisc()));
        Scene.Add(room);
        host.Frames();
        return room;
    }

    private static void Stage(Host host, RoomPlan plan)
    {
        SpriteField pins = Dress(host, plan).Add(new SpriteField { SortingLayer = SortingLayer.Ground });
        foreach (Marker marker in Enum.GetValues<Marker>().Where(marker => marker != Marker.Breakable))
        foreach (Vector2 place in plan[marker])
            pins.Add(
                Art.White,
                Matrix3x2.CreateScale(1.6f)
                    * Matrix3x2.CreateRotation(MathF.PI / 4)
                    * Matrix3x2.CreateTranslation(place),
                char.IsDigit((char)marker) ? Color.Hex(0xff3860, 0.6f) : Palette.Highlight
            );
    }
}
