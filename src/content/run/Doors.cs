using static Korvan.Content.LevelParts;

namespace Korvan.Content;

/// <summary>The doors that stand in the passages between rooms.</summary>
public static class Doors
{
    private const float WalkwayTravel = 8.5f;

    public static Entity Plain(BiomeKit kit, Connection passage) => Build(kit, passage, boss: false);

    /// <summary>Has the boss's gate, and a walkway over a pit that draws back while the door is closed.</summary>
    public static Entity Boss(BiomeKit kit, Connection passage)
    {
        var door = Build(kit, passage, boss: true);
        door.Require<_Sc_doorResize>().passerelle = AddWalkway(door);
        return door;
    }

    /// <summary>Cracked masonry that an explosion brings down.</summary>
    public static Entity Secret(BiomeKit kit, Connection passage)
    {
        var door = Frame(kit, passage, secret: true);
        var decoration = door[DoorLayout.Decoration];
        decoration.AddMapPassage(passage);

        var plug = door.AddChild("Secret passage");
        plug.AddChild("Wall").AsBarrier(passage.Size).Add<_Sc_destroyWall>();
        var look = plug.AddChild(Gate.SecretWall(kit, passage.Exit.Side));
        look.LocalPosition = NearEnd(passage);
        plug.AddChild("Marker").AsZone(Centred(passage.Size), tag: Tags.SecretPassage);

        var overgrowth = look.AddChild(Gate.Overgrowth(kit, passage.Exit.Side));
        Crumbling(
            look.Require<SpriteRenderer>(),
            () =>
            {
                overgrowth.Active = false;
                Sounds.SecretFound.PlayFlat();
            }
        );
        return door;
    }

    /// <summary>Makes a picture the look of a wall that can be brought down.</summary>
    public static void Crumbling(SpriteRenderer look, Action fallen)
    {
        var crumble = new Clip(0.3f)
            .Float(alpha => look.Color = Color.White.WithAlpha(alpha), (0, 1), (0.25f, 0))
            .Event(
                0,
                () =>
                {
                    RunEffects.Collapse.Spawn(look.Position);
                    Sounds.WallCrumble.PlayAt(look.Position);
                    fallen();
                }
            );
        var controller = Controllers.FollowBools("idle", "destroy").With("idle", new Clip()).With("destroy", crumble);
        look.Entity.Animated(controller);
        look.Entity.Add<_Sc_murDestructibleAnimState>();
    }

    /// <summary>Drives a gate by two bools. It starts shut.</summary>
    public static AnimatorController Swinging(Gate gate, string open, string close, float seconds, bool heard)
    {
        var opening = new Clip().Float(share => gate.Openness = share, (0, 0), (seconds, 1));
        var closing = new Clip().Float(share => gate.Openness = share, (0, 1), (0.3f, 0));
        if (heard)
        {
            opening.Event(0, () => Sounds.DoorOpen.PlayAt(gate.Position));
            closing.Event(0, () => Sounds.DoorClose.PlayAt(gate.Position));
        }
        var controller = new AnimatorController();
        controller.State("shut").Plays(new Clip()).To("opening", When.True(open));
        controller.State("opening").Plays(opening).To("closing", When.True(close));
        controller.State("closing").Plays(closing).To("opening", When.True(open));
        return controller;
    }

    private static Vector2 NearEnd(Connection passage) => -passage.Direction.Outward() * passage.Length / 2;

    private static Entity Build(BiomeKit kit, Connection passage, bool boss)
    {
        var door = Frame(kit, passage, secret: false);
        door.Require<_Sc_doorResize>().isBossDoor = boss;
        door[DoorLayout.Blocker].AsBarrier(passage.Size, Tags.Door);
        Hang(door[DoorLayout.FirstLeaf], Gate.Build(kit, passage.Exit.Side, boss), NearEnd(passage), heard: true);
        Hang(door[DoorLayout.SecondLeaf], Gate.Build(kit, passage.Entry.Side), -NearEnd(passage), heard: false);
        AddFlash(door[DoorLayout.FirstLeaf][0], kit, passage);
        AddSoil(door[DoorLayout.Decoration], kit);
        return door;
    }

    /// <summary>All that the rules expect of a door, with nothing to see yet.</summary>
    private static Entity Frame(BiomeKit kit, Connection passage, bool secret)
    {
        var door = new Entity("Door");
        door.AddChild("Blocker");
        Entity first = door.AddChild("Near leaf"),
            second = door.AddChild("Far leaf");
        first.AddChild("Light");
        second.AddChild("Light");
        door.AddChild("Map").Off().AddMapPassage(passage);
        door.AddChild("Decoration");
        door.AddChild(new Entity("Culling") { Tag = Tags.DoorCull })
            .Add(
                new _Sc_doorCulling
                {
                    door1 = first,
                    door2 = second,
                    isSecret = secret,
                }
            );
        door.Add(
            new _Sc_doorResize
            {
                door1 = first,
                door2 = second,
                dontRotate = true,
                biome4 = kit == BiomeKit.Engine,
            }
        );
        return door;
    }

    private static void Hang(Entity leaf, Gate gate, Vector2 place, bool heard)
    {
        leaf.LocalPosition = place;
        leaf[0]
            .Add(
                new Light
                {
                    Color = Palette.Saffron,
                    Intensity = 0.35f,
                    Radius = 11,
                }
            );
        leaf.AddChild(gate.Entity);
        leaf.Animated(Swinging(gate, "Open", "Close", seconds: 0.7f, heard));
    }

    /// <summary>What has gathered in the passage: the biome's stain or, in the foundry, loose cinders.</summary>
    private static void AddSoil(Entity decoration, BiomeKit kit)
    {
        var soils = decoration.Add<_Sc_SetDoorSoilType>().SoilsList;
        foreach (string picture in (ReadOnlySpan<string>)[kit.Patch, kit.Tuft])
        {
            var soil = decoration.AddChild("Soil", 2 * Rng.Visual.InDisc());
            soil.Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite(picture),
                    SortingLayer = SortingLayer.Walls,
                    SortingOrder = 2,
                }
            );
            soil.LocalScale = new(0.7f);
            soils.Add(soil);
        }
    }

    /// <summary>The flare at every kill, wide enough to reach both rooms.</summary>
    private static void AddFlash(Entity light, BiomeKit kit, Connection passage)
    {
        var flash = light.AddChild("Flash", -NearEnd(passage));
        flash.Add(
            new Light
            {
                Color = kit.LampLight,
                Intensity = 0,
                Radius = passage.Length,
                Pool = 0.9f,
                Squash = 1,
            }
        );
        flash.Add(
            new _Sc_LightIntensityCurve { totalTime = 0.5f, intensityCurve = Curve.Linear((0, 0.4f), (0.45f, 0)) }
        );
    }

    private static Entity AddWalkway(Entity door)
    {
        var walkway = door.AddChild("Walkway", new(0, 6));
        var platform = walkway.AddChild("Platform");
        platform.AddPiece("walkway#deck", SortingLayer.Walls, order: 4);
        walkway.AddPiece("walkway#pit", SortingLayer.Walls, order: 3);

        _Sc_PaserelleMouvement.Destinations Stop(float y, float beyond)
        {
            var stop = walkway.AddChild("Stop", new(0, y));
            stop.AddChild("Marker", new(0, beyond)).AsZone(radius: 0.5f, Layers.Default, Tags.WalkwayStop);
            return new(
                stop,
                delaybeforeFx: 0.3f,
                walkway.AddChild("Sparks", new(Doorway.Width / 2, 0)).Sparks(FxColor.Gold).Off()
            );
        }
        walkway.Add(
            new _Sc_PaserelleMouvement
            {
                destinationTable = [Stop(0, 1.3f), Stop(-WalkwayTravel, -1.3f)],
                moveSpeed = 16,
                shakeTime = 0.6f,
                shakeStrenght = 0.2f,
            }
        );
        return walkway;
    }

    /// <summary>Its ends reach under the plates of the rooms, whose corners are cut.</summary>
    private static void AddMapPassage(this Entity parent, Connection passage)
    {
        const float Overlap = 8;
        bool upright = passage.Exit.Side is Side.North or Side.South;
        var size = upright ? new Vector2(passage.Size.Y, passage.Size.X) : passage.Size;
        var patch = parent.AddMapPatch("ui/map-passage", Centred(size + new Vector2(Overlap, 0)), Palette.Brass);
        patch.LocalAngle = upright ? 90 : 0;
    }
}
