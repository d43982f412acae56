namespace Korvan.Content;

/// <summary>The Rime Archive's set pieces that ask for nothing: the map terminal and the two judges.</summary>
public sealed class ArchiveOracles : IRoomTable
{
    /// <summary>The judge's three emblems, in the order of the rewards that they stand for.</summary>
    private static readonly string[] Emblems = ["survival-float", "attack-float", "energy-float"];

    public void Register(RoomCatalog rooms)
    {
        rooms.Furnish("archive/special-s301", MapTerminal);
        rooms.Furnish("archive/special-s307", Judges);
    }

    private static void MapTerminal(Room room)
    {
        const float Width = 11;
        var unfold = RigClip
            .Keyed("activation", 1.5f)
            .Scale("chart", (0, 0.45f), (0.8f, 1.1f), (1, 1))
            .Shift("chart", (0, 0, 0), (1, 0, 1.5f));
        var look = SetPieces
            .Look("map-table")
            .Clip(new RigClip("idle", Move.Idle, 2).Scale("chart", (0, 0.45f)))
            .Clip(unfold);

        var root = room.AddSetPiece("Map terminal");
        var table = root.AddFigure(look, Width, Palette.CobaltLight, Controllers.FollowBools("idle", "activation"));
        var cover = root.AddChild("Cover");
        cover.Add(new SpriteRenderer { Sprite = Art.Sprite("rooms/map-dome"), SortOffset = -0.1f });
        var frame = root.AddChild(new Entity("Unfolded frame") { Layer = Layers.Prop });
        var terminal = root.AddTerminal(
            new _Sc_interactS301
            {
                ldoAnimator = table.Require<Animator>(),
                skeletonChild2 = cover,
                fxParent = root.AddChild("Effects", new(0, 7)),
                collActive = frame.Add(new CapsuleCollider { Size = new(3.6f, 4.6f), Offset = new(0, 2.3f) }),
                ColorMap = Palette.CobaltShade,
                startSound = Sounds.MachineStart,
                endSound = Sounds.Checkpoint,
            },
            Width
        );
        root.AddSign(new(0, 15), "signMapTerminal", [], ["rooms/chart"], () => terminal.canInteract);
    }

    private static void Judges(Room room)
    {
        var root = room.AddSetPiece("Judges");
        Animator AddStatue(int anchor, RigData look, params string[] verdicts)
        {
            var states = new AnimatorController();
            foreach (var (number, state) in ((string[])["asleep", "awake", .. verdicts]).Index())
            {
                states.State(state).Plays(state);
                states.Any(state, When.Is("state", number), When.False("end"));
            }
            states.Any("asleep", When.True("end"));
            var stand = root.AddChild("Statue", room.Plan[Marker.Anchor][anchor] - root.LocalPosition);
            return stand
                .AddFigure(look.Clip(SetPieces.Resting("asleep", "eyes")), 8, Palette.Ivory, states)
                .Require<Animator>();
        }

        var judge = SetPieces
            .Look("judge")
            .Clip(new RigClip("awake", Move.Idle, 1.6f).Turn("beam", (0, 0), (0.25f, 12), (0.75f, -12), (1, 0)));
        foreach (string emblem in Emblems)
            judge.Clip(
                RigClip
                    .Keyed(emblem, 0.5f)
                    .Scale(emblem, (0, 1), (0.5f, 2.1f), (1, 1.8f))
                    .Without([.. Emblems.Except([emblem])])
            );
        var scribe = SetPieces
            .Look("scribe")
            .Clip(new RigClip("awake", Move.Idle, 0.5f).Turn("quill", (0, 0), (0.3f, 14), (0.7f, -8), (1, 0)))
            .Clip(RigClip.Keyed("done", 0.5f).Turn("quill", (0, 0), (1, -50)).Shift("tablet", (0, 0, 0), (1, 0, 1.2f)));

        var dock = root.AddChild("Dock").AsZone(radius: 3);
        dock.AddFloorSeal("verdict");
        var judges = dock.Add(
            new _Sc_interactS307
            {
                ldoAnimator = AddStatue(0, judge, Emblems),
                ldoAnimator2 = AddStatue(1, scribe, "done"),
                rewardSpawnPoint = root.AddPedestal(new(0, 11)),
                startSound1 = Sounds.Quake,
                startSound2 = Sounds.Gong,
                endSound = Sounds.AltarBlessing,
                spawnSound = Sounds.RewardAppear,
            }
        );
        root.AddSign(
            new(0, -11),
            "signJudges",
            ["passive-survival", "passive-attack", "passive-energy"],
            ["rooms/gift"],
            () => judges.canInteract
        );
    }
}
