/*
 * Composes two still pictures from art and generated layout, with no run started. Look dresses one
 * room, places figures, warnings, shots and a HUD by hand, and adds the short-lived effects last
 * so that they are still visible at the end. Dungeon describes a flow of rooms, lets
 * DungeonGenerator lay it out, and then fits a camera to the result. The generator gets its rooms
 * and doors through callbacks, BareTile and Passage, which build an entity once the placement is
 * known.
 */
namespace Korvan.Tools;

/// <summary>The look of the places, posed without any of the game's rules.</summary>
public static class PlaceScenarios
{
    /// <summary>
    /// Look puts the muzzle flash and the impact at these two points, and AddShots strings the
    /// friendly shots between them, so moving either keeps the three in line.
    /// </summary>
    private static readonly Vector2 Muzzle = new(-19, -3.2f);
    private static readonly Vector2 Struck = new(6, 0);

    /// <summary>A fight in a room built from its map: the picture that all art is judged beside.</summary>
    [Scenario("look")]
    public static void Look(Host host)
    {
        host.Spawn(new Camera { IsMain = true, Size = 37 }, new Vector2(0, 5.5f));
        Entity room = RoomGallery.Dress(host, RoomPlans.Load("court/fight-cistern"));
        Figure(room, "pilot", new(-24, -6), "walk");
        Figure(room, "cantor", new(10, 14), "idle");
        Figure(room, "cantor", new(33, -2), "windUp", facing: -1);
        Figure(room, "kiln", new(28, 13), "idle");
        Figure(room, "tusker", new(22, -21), "windUp", facing: -1);
        Rig victim = Figure(room, "tusker", new(11, -2), "walk", facing: -1);
        room.AddChild("Zone", new(-14, -18)).WarningZone(12, 2);
        // The angle is the bearing from the tusker at (22, -21) to the pilot at (-24, -6): 46 to
        // the left and 15 up gives about 162 degrees. Move either figure and it has to be worked
        // out again.
        room.AddChild("Lane", new(17, -19)).WarningLane(15, 4.5f, 2).LocalAngle = 162;
        AddShots(room);
        AddHud();
        host.Seconds(0.5f);

        // From here on things last only briefly, so they are added after the half second in which
        // the clips and warnings play, and just three frames before the end.
        victim.SetSkin("HIT");
        room.AddChild("Muzzle", Muzzle).Muzzle(FxColor.Friendly, 5);
        room.AddChild("Impact", Struck).Impact(FxColor.Friendly, 7);
        host.Spawn(new Label { Text = "48", Style = TextStyles.Critical }, new(16, 7));
        host.Spawn(new Label { Text = "12", Style = TextStyles.Damage }, new(18, 3.5f));
        host.Frames(3);
    }

    /// <summary>A few generated rooms from afar, to show how passages, gates and secret walls join them.</summary>
    [Scenario("dungeon")]
    public static DungeonLayout Dungeon(Host host)
    {
        BiomeKit kit = BiomeKit.Court;
        TileKind[] Tiles(RoomKind kind) =>
            [.. RoomPlans.Of(kit, kind).Select(plan => new TileKind(plan.Map, tile => BareTile(plan, tile)))];

        // The limits run from -80 to 380 across and from -60 to 260 upwards.
        var generator = host.Spawn(new DungeonGenerator { LimitsCentre = new(150, 100), LimitsSize = new(460, 320) });
        // The path is a start room, three fights and a boss, with a secret room as a branch that
        // only the fights may host. The boss and secret steps bring their own Door; the other
        // steps leave it to the flow's open gate.
        generator.Flow = new DungeonFlow
        {
            MainPath =
            [
                new(Tiles(RoomKind.Start)),
                new(Tiles(RoomKind.Fight), 3, 3) { HostsBranches = true },
                new(Tiles(RoomKind.Boss))
                {
                    Door = way => Passage(way, side => Gate.Build(kit, side, boss: true).Entity),
                },
            ],
            Branches =
            [
                new(
                    new FlowStep(Tiles(RoomKind.Secret))
                    {
                        Door = way => Passage(way, side => Gate.SecretWall(kit, side)),
                    }
                ),
            ],
            Door = way => Passage(way, OpenGate),
        };
        generator.Generate();
        // Layout is null until generation has finished, and all that follows reads it.
        host.Until(() => generator.Layout != null);

        DungeonLayout layout = generator.Layout!;
        host.Spawn(new AmbientLight { Color = kit.Ambient });
        // Size is half the height in view, and the width is turned into height for a 16:9 picture.
        // Bounds of 320 by 100 need a height of 180, so Size is 90; bounds of 320 by 200 are ruled
        // by their height and give 100.
        host.Spawn(
            new Camera { IsMain = true, Size = MathF.Max(layout.Bounds.Height, layout.Bounds.Width * 9 / 16) / 2 },
            layout.Bounds.Centre
        );
        host.Frames();
        return layout;

        Entity OpenGate(Side side)
        {
            Gate gate = Gate.Build(kit, side);
            gate.Openness = 1;
            return gate.Entity;
        }
    }

    /// <summary>
    /// Scenery and solids get the same open doorways, so the walls that are seen and the walls that
    /// block leave the same gaps.
    /// </summary>
    private static Entity BareTile(RoomPlan plan, PlacedTile placed)
    {
        var tile = new Entity(plan.Name);
        tile.AddChild(RoomScenery.Build(plan, placed.OpenDoorways));
        tile.AddChild(RoomSolids.Build(plan, placed.OpenDoorways));
        return tile;
    }

    private static Entity Passage(Connection way, Func<Side, Entity> end)
    {
        var door = new Entity("Door");
        // Each end is set back from the middle against its side's outward direction, towards its
        // own room. For a passage of length 10 that leaves eastwards, the exit's end lies at (-5,
        // 0) and the entry's, facing west, at (5, 0).
        foreach (Side side in (Side[])[way.Exit.Side, way.Entry.Side])
            door.AddChild(end(side)).LocalPosition = -side.Outward() * way.Length / 2;
        return door;
    }

    private static Rig Figure(Entity room, string creature, Vector2 place, string clip, float facing = 1)
    {
        Entity figure = room.AddChild(creature, place);
        figure.LocalScale = new Vector2(facing, 1);
        figure.Shadow(7);
        Rig rig = figure.AddRig($"creatures/{creature}");
        // A wind-up plays once, while the other clips repeat for as long as the scene runs.
        rig.Play(clip, loop: clip != "windUp");
        return rig;
    }

    private static void AddShots(Entity room)
    {
        // Gives three shots, at 0.3, 0.54 and 0.78 of the way; the next step, 1.02, is past the
        // limit.
        for (float along = 0.3f; along < 0.9f; along += 0.24f)
            Shot("fx/shot-friendly", Vector2.Lerp(Muzzle, Struck, along), (Struck - Muzzle).Angle(), FxColor.Friendly);
        // Four shots, at 176, 194, 212 and 230 degrees, on an arc of radius 15 centred just above
        // the cantor at (10, 14). The next loop does the same for the one at (33, -2), with a
        // radius of 26.
        for (float angle = 176; angle < 240; angle += 18)
            Shot("fx/shot-enemy", new Vector2(10, 18) + Maths.Direction(angle) * 15, angle, FxColor.Hostile);
        for (float angle = 188; angle < 230; angle += 12)
            Shot("fx/shot-enemy", new Vector2(33, 1) + Maths.Direction(angle) * 26, angle, FxColor.Hostile);
        Shot("fx/shot-enemy-heavy", new Vector2(-10, -11), 0, FxColor.Hostile);

        void Shot(string picture, Vector2 place, float angle, Color glow)
        {
            // The chain ends in AddChild, so this is the Head and not the shot's root. Only the
            // picture is turned below, and the shadow stays level.
            Entity shot = room.AddChild("Shot", place).Shadow(2.2f, 3.5f).Glow(glow, 6).AddChild("Head");
            shot.LocalAngle = angle;
            shot.Add(new SpriteRenderer { Sprite = Art.Sprite(picture), SortingLayer = SortingLayer.EnemyShots });
        }
    }

    /// <summary>
    /// The amounts are fixed here and not read from a game, so the HUD can be drawn without a
    /// player.
    /// </summary>
    private static void AddHud()
    {
        Entity hud = new Entity("Hud").AsScreen();
        Entity hearts = hud.AddRow(2).At(Anchor.TopLeft, 150, -20);
        foreach (string icon in (string[])["heart", "heart", "heart", "heart-empty", "shield", "shield"])
            hearts.AddImage($"icons/{icon}", 52);
        hud.AddBar(Palette.Energy, 320, value: 0.72f).At(Anchor.TopLeft, 134, -78);
        hud.AddBar(Palette.Mint, 280, 16, 0.42f).At(Anchor.TopLeft, 134, -116);
        hud.AddImage("ui/hud-dial", 136)
            .At(Anchor.TopLeft, 16, -16)
            .Entity.AddImage("icons/passive-energy", 76)
            .At(Anchor.Centre);

        Entity wallet = hud.AddRow(28).At(Anchor.BottomLeft, 24, 12);
        foreach (
            (string icon, string amount) in ((string, string)[])
                [("crebuk", "248"), ("nanite", "36"), ("scrap", "12"), ("key", "2")]
        )
            wallet.AddCounter($"icons/{icon}", amount);

        Entity weapon = hud.AddImage("ui/hud-weapon").Sized(384, 120).At(Anchor.BottomRight, -14, 12).Entity;
        weapon.AddImage("icons/weapon-pistol", 90).At(Anchor.Left, 20);
        weapon.AddText("Sunspike", TextStyles.Caption).Tinted(Palette.Epic).At(Anchor.TopLeft, 130, -20);
        Entity chips = weapon.AddRow(2).At(Anchor.BottomLeft, 126, 20);
        // These names carry their folder, unlike those of the hearts, because the empty sockets
        // lie under ui and the chips under icons.
        foreach (
            string chip in (string[])
                ["icons/chip-split", "icons/chip-burn", "icons/chip-chain", "ui/chip-socket", "ui/chip-socket"]
        )
            chips.AddImage(chip, 44);
        hud.AddImage("ui/hud-dial", 120)
            .At(Anchor.BottomRight, -404, 12)
            .Entity.AddImage("icons/ability-bomb", 68)
            .At(Anchor.Centre);
        // Added last, so the HUD enters the scene with its whole tree in place.
        Scene.Add(hud);
    }
}
