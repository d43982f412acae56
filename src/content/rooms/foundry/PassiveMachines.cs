/*
 * Furnishes two machines, each a terminal with a figure, an effect point and a sign that follows
 * whether it can still be used. Their looks are built once as static rig data, while the figures
 * and terminals are made anew for each room. The lesson engine is animated by a controller that
 * follows bools, the war anvil by a driver component.
 */
namespace Korvan.Content;

/// <summary>The two rooms whose machines give a passive.</summary>
public static class PassiveMachines
{
    private const float Width = 12;

    /// <summary>
    /// Must stay above EngineLook: static fields are initialised from top to bottom, and
    /// LessonEngine loops over this array, which would still be null if it came later.
    /// </summary>
    private static readonly string[] Emblems = ["orb-survival", "orb-attack", "orb-energy"];

    private static readonly RigData EngineLook = LessonEngine();

    /// <summary>
    /// The ram is lowest at 0.28, 0.56 and 0.88 of the clip, and the crystal is squashed at the
    /// same keys. The third blow flattens it to height 0. HammerBlows in FoundryRoomPools repeats
    /// these times in seconds, so moving a blow means changing both.
    /// </summary>
    private static readonly RigData AnvilLook = SetPieces
        .Look("war-anvil")
        .Clip("idleOff", Move.Idle)
        .Clip("idleOn", Move.Idle)
        .Clip(
            RigClip
                .Keyed("active", 2.5f)
                .Shift(
                    "ram",
                    (0, 0, 0),
                    (0.24f, 0, 1),
                    (0.28f, 0, -2.8f),
                    (0.5f, 0, 1),
                    (0.56f, 0, -2.8f),
                    (0.84f, 0, 1.4f),
                    (0.88f, 0, -3.4f)
                )
                .Scale(
                    "crystal",
                    (0.26f, 1, 1),
                    (0.28f, 1.3f, 0.5f),
                    (0.4f, 1, 1),
                    (0.54f, 1, 1),
                    (0.56f, 1.3f, 0.5f),
                    (0.7f, 1.2f, 1.2f),
                    (0.85f, 1.2f, 1.2f),
                    (0.88f, 2, 0)
                )
        );

    public static void FurnishLessonEngine(Room room)
    {
        var root = room.AddSetPiece("Lesson engine");
        var states = Controllers.FollowBools("idle", "activation");
        var machine = root.AddTerminal(
            new _Sc_interact_S204
            {
                skeletonChild = root.AddFigure(EngineLook, Width, Palette.Gold, states),
                fxParent = root.AddChild("Effect point", new(0, 13)),
                activationSound = Sounds.UpgradeCharge,
            },
            Width
        );
        root.AddSign(new(0, -9), "signLessonEngine", [], ["plus", "rank"], () => machine.canInteract);
    }

    public static void FurnishWarAnvil(Room room)
    {
        var root = room.AddSetPiece("War anvil");
        // The embers never run out by themselves, so they are created switched off and handed to
        // the machine.
        var machine = root.AddTerminal(
            new _Sc_Interact_s205
            {
                _sc_S205LdoAnim = root.AddFigure(AnvilLook, Width, Palette.Attack).DrivenBy(new _Sc_S205LdoAnim()),
                embers = root.AddChild("Embers", new(0, 6)).Rise(FxColor.Fire, 7, EffectRecipes.Forever, "mote").Off(),
                startSound1 = Sounds.MachineStart,
                startSound2 = Sounds.SteamVent,
                chargeSound = Sounds.UpgradeCharge,
                endSound = Sounds.HammerImpact,
            },
            Width
        );
        root.AddSign(new(0, -9), "signWarAnvil", [], ["passive-attack"], () => machine.canInteract);
    }

    private static RigData LessonEngine()
    {
        // The halo makes three full turns. The orbs spread until 0.4, then meet at the middle by
        // 0.6, about 1.47 s in, close to the 1.45 s at which the room's start effect bursts. The
        // core swells just after that and is gone at the end.
        var activation = RigClip
            .Keyed("activation", 2.45f)
            .Turn("halo", (0, 0), (1, -1080))
            .Shift("orb-survival", (0, 0, 0), (0.4f, -1.5f, 0), (0.6f, 5, 1))
            .Shift("orb-attack", (0, 0, 0), (0.4f, 0, 1.5f), (0.6f, 0, -3.4f))
            .Shift("orb-energy", (0, 0, 0), (0.4f, 1.5f, 0), (0.6f, -5, 1))
            .Scale("core", (0.55f, 1), (0.65f, 2.4f), (0.92f, 2), (1, 0));
        // The orbs shrink to nothing by 0.62, right after they meet, so the swelling core seems to
        // take them in.
        foreach (string emblem in Emblems)
            activation.Scale(emblem, (0.5f, 1), (0.62f, 0));
        return SetPieces.Look("lesson-engine").Clip(activation);
    }
}
