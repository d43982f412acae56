/*
 * Makes an exhibit of each named room plan, staged in one of two ways. Start and reward rooms are
 * only dressed: Dress builds their looks without a run. The others start a real arena, in which
 * Stage switches off what covers the room, pins the enemies' places and lets time pass. Either way
 * the room's position comes back through the exhibit's Origin, which means something only after
 * staging.
 */
namespace Korvan.Tools;

/// <summary>Every room, furnished as a run finds it, with pins where its enemies appear.</summary>
public sealed class RoomGallery : IGallery
{
    /// <summary>The last of a special room's items is laid out this long after the start.</summary>
    private const float LayOutSeconds = 3;

    public string Kind => "rooms";

    public Vector2 CellSize => new(446, 290);

    public IEnumerable<Exhibit> Exhibits() => RoomPlans.Names.Select(RoomPlans.Load).Select(ExhibitOf);

    /// <summary>Puts a room's looks at the origin, behind closed gates, without any of its rules.</summary>
    public static Entity Dress(Host host, RoomPlan plan)
    {
        Entity room = RoomScenery.Build(plan, plan.Map.Doorways);
        room.Add(new AmbientLight { Color = plan.Kit.Ambient });
        foreach (Doorway doorway in plan.Map.Doorways)
            room.AddChild(Gate.Build(plan.Kit, doorway.Side).Entity).LocalPosition = doorway.Threshold;
        // Kind and offset of each prop are drawn from Rng.Visual, so they depend on the state of
        // that generator.
        foreach (Vector2 place in plan[Marker.Breakable])
            room.AddChild(Scenery.Prop(Art.Sprite(Rng.Visual.Pick(plan.Kit.Breakables)), place + Rng.Visual.InDisc()));
        Scene.Add(room);
        host.Frames();
        return room;
    }

    private static Exhibit ExhibitOf(RoomPlan plan)
    {
        // Shared by both lambdas below: staging writes it, and Origin reads it afterwards. Until
        // then it is zero.
        var centre = Vector2.Zero;
        return new(plan.Name, host => centre = Stage(host, plan), plan.Map.Footprint.Grown(-RoomMap.CellSize))
        {
            Origin = () => centre,
        };
    }

    /// <summary>Starts a run that holds the room, and gives the room's centre.</summary>
    private static Vector2 Stage(Host host, RoomPlan plan)
    {
        if (plan.Kind is RoomKind.Start or RoomKind.Reward)
            return Dress(host, plan).Position;

        // The part after the slash names the room, as "boss" in "court/boss"; a name without a
        // slash would throw here.
        var room = host.StartArena(plan.Kit.Biome, plan.Name.Split('/')[1], enter: false).Room.Entity;
        foreach (var culling in Scene.All<_Sc_CullingRoom>())
        {
            culling.Require<Collider>().Enabled = false;
            culling.forceCulling();
        }
        room.GetInChildren<_Sc_roomShadowFadeOut>()?.Entity.Active = false;
        Scene.All<RoomVeil>().ForEach(veil => veil.Enabled = false);
        Pin(room, plan);
        host.Seconds(plan.Kind == RoomKind.Special ? LayOutSeconds : 0.1f);
        // Cameras, overlay canvases and map sprites are looked up after the wait, so those that
        // were created during it are switched off too.
        Scene.All<Camera>().ForEach(camera => camera.Enabled = false);
        foreach (var canvas in Scene.All<Canvas>().Where(canvas => canvas.IsOverlay))
            canvas.Enabled = false;
        foreach (var patch in Scene.All<SpriteRenderer>().Where(picture => picture.Entity.Layer == Layers.Map))
            patch.Enabled = false;
        return room.Position;
    }

    private static void Pin(Entity room, RoomPlan plan)
    {
        var pins = room.AddChild("Pins");
        // Takes the waves in order and the boss's place last. Where two waves share a place, two
        // pins lie on each other and cover 84% instead of 60%.
        foreach (
            var place in Enumerable.Range(0, RoomPlan.WaveCount).SelectMany(plan.Spawners).Concat(plan[Marker.Boss])
        )
        {
            var pin = pins.AddChild("Pin", place);
            pin.LocalAngle = 45;
            pin.Add(
                new SpriteRenderer
                {
                    Sprite = Art.White,
                    Size = new(1.6f),
                    Color = Palette.Rose.WithAlpha(0.6f),
                    SortingLayer = SortingLayer.Ground,
                }
            );
        }
    }
}
