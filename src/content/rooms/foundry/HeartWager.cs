/*
 * Furnishes a room with a heart altar, two rows of spikes across the gate and a treasure chest.
 * Furnish builds the parts first and then hands them to the altar's terminal, which holds the
 * drivers for the heart and for both spike rows. The altar knows the fight and the fight is given
 * the altar, so each can reach the other. The rig data is static and shared by each room furnished
 * here.
 */
namespace Korvan.Content;

/// <summary>The room in which a heart is staked on a fight without a hit.</summary>
public static class HeartWager
{
    private const float Width = 10;
    /// <summary>
    /// Rows stand half a gap either side of the barrier's origin, at 1 and -1, and the barrier is
    /// two gaps deep, 4, so it reaches past both.
    /// </summary>
    private const float RowGap = 2;

    /// <summary>
    /// Key times are fractions of the clip's length: in "EndWin", 0.9 of 1.5 s puts the largest
    /// size at 1.35 s. The clips that end at scale 0 pair with "idleWin" and "idleLose", which
    /// leave the whole picture out, so the heart stays gone.
    /// </summary>
    private static readonly RigData Heart = new RigData("icons/heart")
        .Clip(HeartClip("idle", 1).Without(RigClip.Whole))
        .Clip(HeartClip("active", 0.35f).Scale(RigClip.Whole, (0, 0), (0.6f, 1.5f), (1, 1)))
        .Clip(
            new RigClip("idleOn", Move.Still, 0.8f).Scale(
                RigClip.Whole,
                (0, 1),
                (0.12f, 1.2f),
                (0.25f, 1),
                (0.37f, 1.12f),
                (0.55f, 1)
            )
        )
        .Clip(
            HeartClip("EndWin", 1.5f)
                .Shift(RigClip.Whole, (0, 0, 0), (0.8f, 0, 3))
                .Scale(RigClip.Whole, (0, 1), (0.9f, 1.6f), (1, 0))
        )
        .Clip(
            HeartClip("EndLose", 0.75f)
                .Turn(RigClip.Whole, (0, 0), (0.15f, 16), (0.3f, -16), (0.45f, 16), (0.6f, -16), (1, 40))
                .Scale(RigClip.Whole, (0, 1), (0.6f, 0.9f), (1, 0))
        )
        .Clip(HeartClip("idleWin", 1).Without(RigClip.Whole))
        .Clip(HeartClip("idleLose", 1).Without(RigClip.Whole));

    /// <summary>
    /// The spikes stretch to 1.12 of their height, then sink to 0 within a second; "idleOff" is the
    /// resting look after that.
    /// </summary>
    private static readonly RigData Spikes = SetPieces
        .Look("spike-row")
        .Clip("idle", Move.Still)
        .Clip(RigClip.Keyed("active", 1).Scale("spikes", (0, 1, 1), (0.2f, 1, 1.12f), (1, 1, 0)))
        .Clip(SetPieces.Resting("idleOff", "spikes"));

    public static void Furnish(Room room)
    {
        var root = room.AddSetPiece("Heart wager");
        var stand = root.AddFigure(SetPieces.Look("wager-altar"), Width, Palette.Heart);
        stand.Add<SortingGroup>();
        var heart = stand.AddChild("Heart", new(0, 10));
        heart.AddRig(Heart).Renderer.Veil = Veils.Prop;

        var barrier = room
            .Entity.AddChild("Spikes", room.Plan[Marker.Gate][0])
            .AsBarrier(new(Doorway.Width, RowGap * 2));
        // The heart and the barrier must exist by now, because this initializer attaches drivers
        // to them and adds the spike rows.
        var altar = root.AddTerminal(
            new _Sc_interact_S202
            {
                myCombatRoom = room.Fight,
                collBloquant = barrier,
                FxParent = heart,
                _sc_coeurAnimations = heart.DrivenBy(new _Sc_S202CoeurAnimations(), waiting: "idle"),
                _sc_piquesAnimations1 = AddRow(barrier, RowGap / 2),
                _sc_piquesAnimations2 = AddRow(barrier, -RowGap / 2),
                startSound = Sounds.AltarSacrifice,
                endSoundCharge = Sounds.Failure,
                endSound = Sounds.AltarBlessing,
            },
            Width
        );
        (room.Fight.isS202, room.Fight.interactS202) = (true, altar);
        // The chest is placed while furnishing, not on a win; what the altar is given to control
        // is the barrier.
        room.Add(Chests.Treasure, room.Plan[Marker.Anchor][0]);
        root.AddSign(
            new(0, -9),
            "signHeartWager",
            ["heart", "rooms/fight"],
            ["heart", "rooms/gift"],
            () => altar.canInteract
        );
    }

    /// <summary>
    /// These clips play once and hold. "idleOn" is built without this helper so that the heartbeat
    /// repeats.
    /// </summary>
    private static RigClip HeartClip(string name, float seconds) => new(name, Move.Still, seconds) { Loop = false };

    private static _Sc_S202PiquesAnimations AddRow(Entity barrier, float y)
    {
        var row = barrier.AddChild("Row", new(0, y));
        row.Add(new SortingGroup { SortingLayer = SortingLayer.Midground });
        var spikes = row.AddChild("Spikes");
        spikes.AddRig(Spikes);
        var driver = spikes.DrivenBy(new _Sc_S202PiquesAnimations(), waiting: "idle");
        // DrivenBy has to come first, since the animator and its controller are looked up on the
        // entity here. Each row hooks its own "active" state, so the sound comes from that row's
        // position.
        spikes.Require<Animator>().Controller!.State("active").OnEnter(_ => Sounds.SpikesIn.PlayAt(spikes.Position));
        return driver;
    }
}
