/*
 * Builds the lift template, whose moving parts are all driven by an integer named "state". The
 * cabin floor and the two barriers each carry their own animator, made by the same helper, so all
 * of them understand the same five stages. The trigger branch stands apart from the visuals, and
 * the root's own animator makes only the visuals swell in.
 */
namespace Korvan.Content;

/// <summary>The lift from a boss room to the reward room.</summary>
public static class Lifts
{
    public static readonly Template Speedrun = new(
        "Lift",
        root =>
        {
            var trigger = root.AddChild("Logic").AddChild("Trigger").AsZone(radius: 1.5f, tag: Tags.Ascenseur);
            trigger.Add(new _Sc_speedrunAscenseur { ascenseurSound = Sounds.Lift });
            trigger.Add<ArmedWhenClear>();

            var visuals = root.AddChild("Visuals");
            AddBarrier(visuals.AddChild("Back", new(0, 4.5f)), "bars");
            AddBarrier(visuals.AddChild("Front", new(0, -4.5f)), "rail");
            var cabin = visuals.AddPiece("lift#floor", SortingLayer.Ground);
            InSight.MarkLandmark(cabin);
            var floor = cabin.Entity;
            var beam = floor
                .AddChild("Beam")
                .Rise(FxColor.Gold, 11, EffectRecipes.Forever)
                .Glow(FxColor.Gold, 24)
                .Off();
            Clip Beam(bool on) => new Clip().Active(beam, (0, on));
            // In the order waiting, closing, leaving, opening, landing: the beam is lit only while
            // leaving and landing.
            floor.Animated(States(Beam(on: false), Beam(on: false), Beam(on: true), Beam(on: false), Beam(on: true)));
            floor.Add(
                new Light
                {
                    Color = Palette.Saffron,
                    Intensity = 0.5f,
                    Radius = 14,
                }
            );
            visuals.AddChild("Emergence").Dust(FxColor.Dust, 14, 12);
            root.Add(Portals.Appearing(visuals));
        }
    );

    /// <summary>The one in front is only knee-high, or it would put the hero behind bars.</summary>
    private static void AddBarrier(Entity side, string part)
    {
        var bars = side.AddPiece($"lift#{part}").Entity;
        Clip Height(float from, float to) => new Clip().Eased(Ease.Out).Scale(bars, (0, 1, from), (0.35f, 1, to));
        // Closing raises the bars from 0.08 to full height in 0.35 seconds and opening lowers them
        // again. Leaving and landing hold them at full height, so the cabin looks shut on both
        // rides.
        bars.Animated(States(Height(0.08f, 0.08f), Height(0.08f, 1), Height(1, 1), Height(1, 0.08f), Height(1, 1)));
    }

    private static AnimatorController States(Clip waiting, Clip closing, Clip leaving, Clip opening, Clip landing) =>
        Controllers
            .FollowInt("state", "waiting", "closing", "leaving", "opening", "landing")
            .With("waiting", waiting)
            .With("closing", closing)
            .With("leaving", leaving)
            .With("opening", opening)
            .With("landing", landing);
}
