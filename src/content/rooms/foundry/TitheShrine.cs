/*
 * Furnishes a shrine that takes payment in three steps, a row of trays that shows the progress and
 * a lever that hands out the rewards. Two terminals share the work: the shrine holds the steps,
 * the price bubble and the drivers of each picture, and the lever's terminal holds the item
 * spawners and a reference to the shrine. The shrine must therefore be built before the lever's
 * terminal. Most rigs and drivers start in a "dark" state, and the later states are numbered by
 * step.
 */
namespace Korvan.Content;

/// <summary>The room of the shrine that is paid in steps, with its lever and its three trays.</summary>
public static class TitheShrine
{
    /// <summary>
    /// Must equal the number of entries in StepColors: the shrine's steps are made from the
    /// colours, but the trays, lamps and spawners are counted from this.
    /// </summary>
    private const int Steps = 3;
    private const float Width = 11;
    private const float LeverWidth = 6;
    private const float TrayPitch = 10;
    /// <summary>
    /// Both the end of the pull and the "idleOff" pose use this angle, so the stick does not jump
    /// when one follows the other.
    /// </summary>
    private const float Pulled = -64;

    /// <summary>
    /// The pipe is placed from this too, at half its x plus 1, which is 11.5, so it stays between
    /// shrine and lever if the lever moves.
    /// </summary>
    private static readonly Vector2 LeverPlace = new(21, 0);
    private static readonly Color[] StepColors = [Palette.SaffronShade, Palette.Saffron, Palette.Gold];

    private static readonly RigData ShrineLook = Counting("tithe-shrine", 0.25f);
    private static readonly RigData TraysLook = Counting("tithe-trays", 1.35f);

    /// <summary>
    /// In "idle" the stick twitches twice in the first 0.4 of each second and then rests.
    /// </summary>
    private static readonly RigData LeverLook = SetPieces
        .Look("tithe-lever")
        .Clip("dark", Move.Still)
        .Clip(new RigClip("idle", Move.Still, 1).Turn("stick", (0, 0), (0.1f, -7), (0.2f, 0), (0.3f, -7), (0.4f, 0)))
        .Clip(RigClip.Keyed("active", 0.4f).Turn("stick", (0, 0), (0.3f, 8), (1, Pulled)))
        .Clip(new RigClip("idleOff", Move.Still, 1).Turn("stick", (0, Pulled)));

    /// <summary>
    /// Lever and pipe are run by the same driver type, so this rig needs the same four clip names
    /// as LeverLook.
    /// </summary>
    private static readonly RigData PipeLook = SetPieces
        .Look("tithe-pipe")
        .Clip(SetPieces.Resting("dark", "charge"))
        .Clip(new RigClip("idle", Move.Still, 1).Fade("charge", (0, 0.3f), (0.5f, 1), (1, 0.3f)))
        .Clip("active", Move.Shake)
        .Clip(SetPieces.Resting("idleOff", "charge"));

    public static void Furnish(Room room)
    {
        var root = room.AddSetPiece("Tithe shrine");
        var figure = root.AddFigure(ShrineLook, Width, Palette.Gold);
        // The marker is in room coordinates, but the trays are a child of the set piece, so the
        // root's position is taken off.
        var trays = root.AddPedestal(room.Plan[Marker.Anchor][0] - root.LocalPosition, TraysLook);
        var leverRoot = root.AddChild("Lever", LeverPlace);
        var lever = leverRoot.AddFigure(LeverLook, LeverWidth, Palette.Saffron);
        var tag = root.AddChild("Price", new(0, 18.5f)).AsWorldCanvas(scale: 0.06f).AddChild("Tag");

        // The initializer creates the step effects, drivers and bubbles as it goes, so the figure,
        // trays, lever and price tag have to be there already.
        var shrine = root.AddTerminal(
            new _Sc_s206Visual
            {
                steps = [.. StepColors.Select((color, step) => Step(root, trays, color, step))],
                baseIntensityValue = 0,
                endIntensityValue = 0,
                crebukPrice = tag.AsPriceTag(),
                priceBubble = AsPriceBubble(tag),
                ordiAnimState = figure.DrivenBy(new _Sc_s206LdoAnimState(), waiting: "dark"),
                socleAnimState = trays.DrivenBy(new _Sc_s206SocleLdoAnimState(), waiting: "dark"),
                levierAnimState = lever.DrivenBy(new _Sc_s206LevierLdoAnimState(), waiting: "dark"),
                levierCableAnimState = root.AddPedestal(new(LeverPlace.X / 2 + 1, 0.8f), PipeLook)
                    .DrivenBy(new _Sc_s206LevierLdoAnimState(), waiting: "dark"),
                levierBubbleAnimator = AddLeverBubble(leverRoot),
                activationSoundAsset = Sounds.Payment,
                machineLongSoundSource = root.Add(
                    new SoundSource
                    {
                        Group = MixerGroups.Effects,
                        Clip = Sounds.MachineLoop.clips[0],
                        Loops = true,
                        Volume = 0.4f,
                        IsPositional = true,
                        PlaysWhenEnabled = false,
                    }
                ),
                _sc_moneyDisplayPlayer = root.Add(MoneyTexts.Display()),
            },
            Width
        );
        shrine.Entity.Add(new _Sc_s206TextColorTrigger { _sc_s206Visual = shrine });
        // The three pictures take their emission from materials held by the shrine, so these lines
        // can only follow its creation.
        figure.Require<Rig>().Renderer.Emission = shrine.myMat;
        trays.Require<Rig>().Renderer.Emission = shrine.SocleMat;
        lever.Require<Rig>().Renderer.Emission = shrine.levierMat;

        // Each step gets a spawner over its own tray. Health and keys are multiplied by 2 * (3 - 1
        // - step), which gives 4, 2 and 0, while the gear offers stay the same from step to step.
        leverRoot.AddTerminal(
            new _Sc_interact_S206
            {
                spawners =
                [
                    .. Enumerable.Range(0, Steps).Select(step => trays.AddItemSpawner(TrayOf(step), OffersOf(step))),
                ],
                _sc_s206visual = shrine,
                activationSoundAsset = Sounds.Lever,
            },
            LeverWidth
        );
        // Follows canUse, where the other rooms' signs follow canInteract.
        root.AddSign(new(0, -16.5f), "signTitheShrine", ["crebuk"], ["rooms/gift"], () => shrine.canUse);
    }

    /// <summary>
    /// Centres the row on the middle tray: steps 0, 1 and 2 lie at x -10, 0 and 10.
    /// </summary>
    private static Vector2 TrayOf(int step) => new((step - 1) * TrayPitch, 0);

    /// <summary>The further the player goes, the likelier a gift is gear.</summary>
    private static Offer[] OffersOf(int step) =>
        [.. Offer.Gear, .. new[] { Offer.Health, Offer.Key }.Select(supply => supply.Times(2 * (Steps - 1 - step)))];

    /// <summary>
    /// The effects are children of the root, not of the trays, so the trays' own position is added
    /// to the offset. Both effects start switched off. The price is the same for each step, but the
    /// third value climbs through 0.3, 0.6 and 0.9.
    /// </summary>
    private static ShrineStep Step(Entity root, Entity trays, Color color, int step)
    {
        var tray = trays.LocalPosition + TrayOf(step);
        var paid = root.AddChild("Step effect", tray).Ring(color, 12).Rise(color, 7, 0.8f);
        var gift = root.AddChild("End effect", tray)
            .BuildUp(color, 12, 1.2f, late => late.Pillar(color, 7).Sparks(color));
        return new(
            Balance.Prices.ShrineStep,
            color,
            0.3f * (step + 1),
            paid.Off().Add<_Sc_ParticleManager>(),
            gift.Off().Add<_Sc_ParticleManager>()
        );
    }

    /// <summary>
    /// Each step gets three clips: "active" lights its lamp, "idle" keeps it lit, and "valide"
    /// shakes once while the orb swells until 1 s and is gone at 1.25 s. Lighting is capped at half
    /// a second, so the trays' 1.35 becomes 0.5 and the shrine's 0.25 stays.
    /// </summary>
    private static RigData Counting(string picture, float seconds)
    {
        var look = SetPieces.Look(picture).Clip(Lamps.Resting("dark", 0, Steps));
        for (int step = 1; step <= Steps; step++)
            look.Clip(Lamps.Lighting($"active{step}", step, Steps, MathF.Min(seconds, 0.5f)))
                .Clip(Lamps.Resting($"idle{step}", step, Steps))
                .Clip(
                    new RigClip($"valide{step}", Move.Shake, 1.25f) { Loop = false }
                        .Lit(step, Steps)
                        .Scale("orb", (0, 1), (0.8f, 1.4f), (1, 0))
                );
        return look;
    }

    /// <summary>
    /// Builds the animator for the price tag and then adds the driver that works it. The shake and
    /// open states are named by the driver's constants, so both sides agree on them.
    /// </summary>
    private static PriceBubbleDriver AsPriceBubble(Entity tag)
    {
        const float Resting = 0.8f;
        // Each size clip also sets the angle to 0; otherwise a tag that left the shake halfway
        // would stay tilted.
        Clip Sizes(params (float Time, float Value)[] keys) => new Clip().Scale(tag, keys).Angle(tag, (0, 0));
        var controller = new AnimatorController()
            .With("vide", Sizes((0, Resting)))
            .With(PriceBubbleDriver.OpenState, Sizes((0, Resting), (0.12f, 1.15f), (0.2f, 1)))
            .With(
                PriceBubbleDriver.ShakeState,
                new Clip().Angle(tag, (0, 0), (0.08f, 12), (0.2f, -12), (0.32f, 7), (0.45f, 0))
            )
            .With("end", Sizes((0, 1), (0.1f, 1.25f), (0.3f, 0)))
            .With("over", Sizes((0, 0)));
        // These three can be entered from whichever state is current, each by the bool of the same
        // name.
        foreach (string state in (ReadOnlySpan<string>)["vide", "end", "over"])
            controller.Any(state, When.True(state));
        // "over" is left out on purpose of the loop: it has no way back to the open or shaking
        // bubble here.
        foreach (string state in (ReadOnlySpan<string>)["vide", "end"])
            controller
                .State(state)
                .To(PriceBubbleDriver.OpenState, When.True("start"))
                .To(PriceBubbleDriver.ShakeState, When.True("shake"));
        // A finished shake falls back to the open bubble without waiting for a condition.
        controller.State(PriceBubbleDriver.ShakeState).Then(PriceBubbleDriver.OpenState);
        tag.Animated(controller);
        return tag.Add<PriceBubbleDriver>();
    }

    /// <summary>
    /// The clips switch and move the sign, a child, and not the bubble that carries the animator,
    /// so hiding the sign leaves the animator's own entity on. While shown, the sign bobs 0.6 up
    /// and back once a second.
    /// </summary>
    private static Animator AddLeverBubble(Entity lever)
    {
        var bubble = lever.AddChild("Bubble", new(0, 13));
        var sign = bubble.AddSign(Vector2.Zero, "signTitheLever", [], ["rooms/gift"]);
        var controller = Controllers
            .FollowBools("idleVide", "idle")
            .With("idleVide", new Clip().Active(sign, (0, false)))
            .With(
                "idle",
                new Clip(1, loop: true).Active(sign, (0, true)).Position(sign, (0, 0, 0), (0.5f, 0, 0.6f), (1, 0, 0))
            );
        return bubble.Animated(controller);
    }
}
