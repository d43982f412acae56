/*
 * Builds one decorative machine for each call: AddTo makes a scaled root, and one of the builders
 * hangs pictures and an animator under it. Each builder pairs a controller with a driver
 * component, and transitions wait on parameters such as "idle", so those names are not free to
 * change. AddPart gives the pictures a common tint and places them by their pivots.
 */
namespace Korvan.Content;

/// <summary>The small machines that still work in the niches of the walls.</summary>
public static class Machinery
{
    private const float Scale = 1.15f;

    /// <summary>
    /// The order counts: AddTo picks by index, so moving or adding an entry changes the machines of
    /// existing rooms.
    /// </summary>
    private static readonly Action<Entity>[] Kinds = [AddExtractor, AddSamplingTable, AddWellhead];

    /// <summary>Stands a machine on a ledge: always the same kind in the same room.</summary>
    public static void AddTo(Entity decoration, RoomPlan plan, Vector2 ledge)
    {
        var machine = decoration.AddChild("Machine", ledge);
        machine.LocalScale = new(Scale);
        machine.Add(new SortingGroup { SortingLayer = SortingLayer.Background });
        // The name's length stands in for a random draw: "court/tutorial-01" has 17 characters, 17
        // % 3 is 2, and the room gets a wellhead.
        Kinds[plan.Name.Length % Kinds.Length](machine);
    }

    /// <summary>Catches at once, after a stutter or after a long labour, and then pumps and smokes.</summary>
    private static void AddExtractor(Entity top)
    {
        var body = top.AddChild("Extractor");
        var piston = AddPart(body, "piston");
        AddPart(body, "pump", order: 1);
        top.AddChild("Chimney", new(1.95f, 4.7f)).Smoke(FxColor.Dust.WithAlpha(0.5f), 2.5f, seconds: 0.3f);

        // Down in the first 0.3 of the time, back up in the rest: Stroke(1, 1.4f) is 1.4 below
        // rest at 0.3 seconds.
        Clip Stroke(float seconds, float depth) =>
            new Clip(loop: true)
                .Eased(Ease.InOut)
                .Position(piston, (0, 0, 0), (0.3f * seconds, 0, -depth), (seconds, 0, 0));
        var controller = new AnimatorController();
        var off = controller.State("off").Plays(new Clip());
        controller.State("pumping").Plays(Stroke(1, 1.4f));
        // The place in this array is the "startAnim" value that selects the stroke. Each one loops
        // until "idle" turns true, then gives way to "pumping".
        foreach (var (index, start) in new[] { Stroke(0.35f, 1.4f), Stroke(0.25f, 0.4f), Stroke(2, 1) }.Index())
        {
            off.To($"start{index}", When.Is("startAnim", index));
            controller.State($"start{index}").Plays(start).To("pumping", When.True("idle"));
        }

        body.Animated(controller);
        body.Add<_Sc_psymExtractorAnim>();
    }

    /// <summary>Its arm pecks at a stone, and now and then pauses over it.</summary>
    private static void AddSamplingTable(Entity top)
    {
        AddPart(top, "table");
        var arm = AddPart(top, "arm", order: 1);
        var controller = new AnimatorController();
        // Both pauses need "idle"; "idleRandom" then chooses between them, and a value other than
        // 0 or 1 leaves the arm pecking.
        controller
            .State("working")
            .Plays(new Clip(loop: true).Angle(arm, (0, 0), (0.35f, 16), (0.45f, -5), (0.7f, 0)))
            .With(() => new _Sc_animatorRandomIdle())
            .To("hovering", When.True("idle"), When.Is("idleRandom", 0))
            .To("raised", When.True("idle"), When.Is("idleRandom", 1));
        controller
            .State("hovering")
            .Plays(new Clip(loop: true).Eased(Ease.InOut).Angle(arm, (0, 0), (1, 12), (2, 0)))
            .To("working", When.False("idle"));
        controller
            .State("raised")
            .Plays(new Clip().Eased(Ease.Out).Angle(arm, (0, 0), (0.5f, 40)))
            .To("working", When.False("idle"));
        top.Animated(controller);
        top.Add<_Sc_tablePrelevementAnimations>();
    }

    /// <summary>Its valve spins up, and settles into a slow turn.</summary>
    private static void AddWellhead(Entity top)
    {
        AddPart(top, "wellhead");
        var valve = AddPart(top, "valve", order: 1);
        Clip Turn(float seconds) => new Clip(loop: true).Angle(valve, (0, 0), (seconds, -360));
        var controller = Controllers.FollowBools("start", "idle").With("start", Turn(0.6f)).With("idle", Turn(6));
        var driver = top.Add<_Sc_ExtractionpointAnimState>();
        // Asks for Idle as soon as the fast turn begins, so the spin-up leads on to the slow turn
        // by itself.
        controller.State("start").OnEnter(_ => driver.setState(_Sc_ExtractionpointAnimState.Idle));
        top.Animated(controller);
    }

    private static Entity AddPart(Entity machine, string name, int order = 0)
    {
        string picture = $"machines#{name}";
        // The sprite's own pivot serves as its place, so that parts drawn separately line up under
        // one root. A picture without Part data throws here.
        var part = machine.AddPiece(picture, place: Art.Sprite($"run/{picture}").Part!.Pivot, order: order);
        part.Color = Scenery.PropTint;
        return part.Entity;
    }
}
