/*
 * Furnishes a gong that starts waves, a scale that pays out and a hatch that displays prizes. The
 * gong is built first, because the fight and the scale both take a reference to it. It also holds
 * the animators of the scale and the hatch, so its progress moves all three. Clip and state names
 * are generated from the wave count, and the loops that make the clips must agree with the names
 * the animators ask for.
 */
namespace Korvan.Content;

/// <summary>The room of the gong that calls waves, the scale that holds the winnings and the hatch that shows the next prize.</summary>
public static class MusterGong
{
    private const int Waves = _Sc_interactReward_S208.LastPhase;
    /// <summary>
    /// One fewer than the waves, so the last phase has no hatch clip or state of its own.
    /// </summary>
    private const int Prizes = Waves - 1;
    private const float Width = 13;
    private const float ScaleWidth = 7;

    private static readonly RigData GongLook = Gong();
    private static readonly RigData ScaleLook = Scale();
    private static readonly RigData HatchLook = Hatch();

    public static void Furnish(Room room)
    {
        var root = room.AddSetPiece("Muster gong");
        var scaleRoot = room.Entity.AddChild("Muster scale", room.Plan[Marker.Anchor][0]);
        // There is one state more than there are waves, since heap0 is the empty scale. Three
        // waves, for example, would give heap0 to heap3, the same range that Scale builds clips
        // for.
        var heaps = Controllers.FollowInt("state", [.. Enumerable.Range(0, Waves + 1).Select(phase => $"heap{phase}")]);
        // The room plan needs two Anchor markers: the scale takes the first and the hatch the
        // second.
        var hatch = room.Entity.AddChild("Prize hatch", room.Plan[Marker.Anchor][1]);
        hatch.AddRig(HatchLook);

        var gong = root.AddTerminal(
            new _Sc_Interact_S208
            {
                myCombatRoom = room.Fight,
                _sc_S208Anim = root.AddFigure(GongLook, Width, Palette.Brass).DrivenBy(new _Sc_S208AnimState()),
                FxParent = root.AddChild("Effect point", new(0, 7.3f)),
                socleAnimator = scaleRoot.AddFigure(ScaleLook, ScaleWidth, Palette.Gold, heaps).Require<Animator>(),
                progressObjAnimator = hatch.Animated(HatchStates()),
                progressObjSortingParent = hatch.Add(new SortingGroup { SortingLayer = SortingLayer.Background }),
                startSound = Sounds.Gong,
                exploSound = Sounds.UpgradeSuccess,
            },
            Width
        );
        (room.Fight.isS208, room.Fight.interactS208) = (true, gong);

        // The scale reads the gong it is given, so it cannot be built before it.
        var scale = scaleRoot.AddTerminal(
            new _Sc_interactReward_S208
            {
                FxParent = scaleRoot.AddChild("Effect point", new(0, 7)),
                _sc_interactS208 = gong,
                _sc_spawnObject = scaleRoot.AddItemSpawner(new(0, -8), Offer.Health, Offer.Weapon, Offer.Chip),
                startSound = Sounds.Lever,
                endSound = Sounds.ItemDrop,
            },
            ScaleWidth
        );
        // The spawner offers health, a weapon or a chip, and this sets the rarity to legendary for
        // whichever is drawn.
        scale._sc_spawnObject.setRarity = Rarity.Legendary;
        root.AddSign(new(0, -9), "signMusterGong", ["rooms/fight"], ["crebuk", "rooms/gift"], () => gong.canInteract);
        // The price is shown only between fights and after at least one phase, when there is
        // something to collect.
        scaleRoot.AddSign(
            new(0, 15),
            "signMusterScale",
            [],
            ["crebuk"],
            () => scale.canInteract && gong is { inCombat: false, currentPhase: > 0 }
        );
    }

    /// <summary>
    /// Each wave's clip lights one lamp more and swings the disc 9, -6 and 3 degrees before it
    /// comes to rest.
    /// </summary>
    private static RigData Gong()
    {
        var look = SetPieces.Look("muster-gong").Clip(Lamps.Resting("idle", 0, Waves));
        for (int wave = 1; wave <= Waves; wave++)
            look.Clip(
                Lamps
                    .Lighting($"active0{wave}", wave, Waves, 0.75f)
                    .Turn("disc", (0, 0), (0.2f, 9), (0.5f, -6), (0.8f, 3), (1, 0))
            );
        return look;
    }

    /// <summary>
    /// Counting starts at 0, unlike the gong's loop, because the empty scale needs a clip too.
    /// </summary>
    private static RigData Scale()
    {
        var look = SetPieces.Look("muster-scale");
        for (int phase = 0; phase <= Waves; phase++)
            look.Clip(Lamps.Lighting($"heap{phase}", phase, Waves, 0.5f, "prize"));
        return look;
    }

    /// <summary>
    /// Prize 0 matches no picture, so "shut" hides each prize and keeps the column at height 0.
    /// </summary>
    private static RigData Hatch()
    {
        var look = SetPieces.Look("muster-hatch").Clip(Column("shut", prize: 0, from: 0, to: 0));
        for (int prize = 1; prize <= Prizes; prize++)
            look.Clip(Column($"up{prize}", prize, from: 0, to: 1)).Clip(Column($"down{prize}", prize, from: 1, to: 0));
        return look;
    }

    /// <summary>
    /// Moves the column's height between two values while showing a single prize. With two prizes,
    /// "up1" leaves out prize-2, and "up2" leaves out prize-1.
    /// </summary>
    private static RigClip Column(string name, int prize, float from, float to)
    {
        var clip = RigClip.Keyed(name, 1.2f).Scale("column", (0, 1, from), (1, 1, to));
        foreach (int other in Enumerable.Range(1, Prizes).Except([prize]))
            clip.Without($"prize-{other}");
        return clip;
    }

    /// <summary>
    /// A prize rises from whichever state is current when "up" is true and "state" holds its
    /// number. It sinks only from its own raised state, on "goDown", and no transition leads back
    /// to "shut".
    /// </summary>
    private static AnimatorController HatchStates()
    {
        var controller = new AnimatorController().Parameter("idle").Parameter("open");
        controller.State("shut").Plays("shut");
        for (int prize = 1; prize <= Prizes; prize++)
        {
            controller.State($"down{prize}").Plays($"down{prize}");
            controller.State($"up{prize}").Plays($"up{prize}").To($"down{prize}", When.True("goDown"));
            controller.Any($"up{prize}", When.True("up"), When.Is("state", prize));
        }
        return controller;
    }
}
