namespace Korvan.Content;

/// <summary>The room in which the copyist's press stamps a second of one of the player's chips.</summary>
public static class ChipCopier
{
    private const float ReaderWidth = 8;
    private const float PressWidth = 10;
    private const float BeamHeight = 5;

    private static readonly RigData PressLook = SetPieces
        .Look("chip-press")
        .Clip(
            RigClip
                .Keyed("press", _Sc_interactReward_S210.PressSeconds + 0.5f)
                .Shift("ram", (0, 0, 0), (0.68f, 0, 1.4f), (0.75f, 0, -3.8f), (0.85f, 0, -3.8f), (1, 0, 0))
        );

    public static void Furnish(Room room)
    {
        var copyist = room.Add(
            Speakers.Character("rooms/copyist", "copyistName", new("copyistOffer1", "copyistOffer2")),
            room.Plan[Marker.Speaker][0]
        );
        var reader = room.Entity.AddChild("Chip reader", room.Plan[Marker.Anchor][0]);
        var press = room.Entity.AddChild("Chip press", room.Plan[Marker.Anchor][1]);
        reader.AddFigure(SetPieces.Look("chip-reader"), ReaderWidth, Palette.Violet);

        var beam = reader.AddChild("Beam", new(0, BeamHeight));
        beam.Add(new SortingGroup { SortingLayer = SortingLayer.Midground, SortOffset = -BeamHeight - 0.5f });
        var empty = beam.AddChild("No chip", PickupParts.Lift);
        empty.Add(new SpriteRenderer { Sprite = Art.Sprite("rooms/no-chip") });

        var chooser = reader.AddTerminal(
            new _Sc_interact_S210
            {
                spawnPoint = beam,
                emptyFx = empty,
                startSound = Sounds.WheelTick,
            },
            ReaderWidth
        );
        var tray = press.AddPedestal(new(0, -8));
        chooser._sc_interactRewardS210 = press.AddTerminal(
            new _Sc_interactReward_S210
            {
                spawnPoint = tray,
                spawnPointFx = tray,
                pressAnimator = press
                    .AddFigure(PressLook, PressWidth, Palette.Violet, Controllers.FollowBools("idle", "press"))
                    .Require<Animator>(),
                _sc_interactS210 = chooser,
                _sc_pnj_S210 = copyist.Require<_Sc_pnj>(),
                endDialData = new("copyistDone"),
                startSound = Sounds.MachineStart,
                endSound = Sounds.HammerImpact,
            },
            PressWidth
        );
        reader.AddSign(new(0, -9), "signChipReader", [], ["chip-split"], () => chooser.canInteract);
        press.AddSign(
            new(0, -14),
            "signChipPress",
            ["chip-split"],
            ["chip-split", "chip-split"],
            () => chooser.canInteract
        );
    }
}
