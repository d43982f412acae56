namespace Korvan.Content;

/// <summary>Fires that stay cold until the player first comes near.</summary>
public static class Torches
{
    private const float NoticeRadius = 24;

    /// <summary>From a shrine's brazier to the statue on its right.</summary>
    private static readonly Vector2 StatuePlace = new(7.5f, 0.5f);

    public static Template Plain(BiomeKit kit) =>
        new(
            "Torch",
            root =>
            {
                var torch = root.AddChild("Visuals").AddChild(Scenery.ColdBrazier(kit, Vector2.Zero));
                torch.Add(Kindling(torch.AddChild(Scenery.BrazierFlame(kit))));
                AddLight(root, kit, ofStatues: false);
            }
        );

    /// <summary>A brazier between two small statues, which shine once it burns.</summary>
    public static Template Shrine(BiomeKit kit) =>
        new(
            "Shrine",
            root =>
            {
                var visuals = root.AddChild("Visuals");
                var statues = visuals.AddChild("Statues");
                foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                {
                    var statue = statues.AddChild(Scenery.Prop(kit["statue"], StatuePlace * new Vector2(side, 1)));
                    statue.LocalScale = new(0.6f);
                    statue.AddObstacle(3, height: 14);
                    statue.Add(Kindling(statue.AddChild("Shine", new(0, 9)).Glow(kit.LampLight.Faded(0.45f), 14)));
                }

                var fire = visuals.AddChild("Torch", -0.05f * Maths.Up);
                fire.Add<SortingGroup>();
                fire.AddChild(Scenery.BrazierFlame(kit));
                visuals.AddChild(Scenery.ColdBrazier(kit, Vector2.Zero));
                AddLight(root, kit, ofStatues: true);
            }
        );

    private static Animator Kindling(Entity flame)
    {
        float size = flame.LocalScale.X;
        var controller = new AnimatorController();
        controller.State("cold").Plays(flame.Still(0)).To("lit", When.True("light"));
        controller.State("lit").Plays(new Clip().Eased(Ease.OutBack).Scale(flame, (0, 0), (0.4f, size)));
        return new Animator { Controller = controller };
    }

    private static void AddLight(Entity root, BiomeKit kit, bool ofStatues)
    {
        root.AddChild("Shape", new(0, 5)).Rise(kit.LampLight, 4, EffectRecipes.Forever, "mote");
        root.AddObstacle(2);
        root.AddChild(RoomSolids.FireGuard(Vector2.Zero));
        var light = root.AddChild("Light");
        light.Add(
            new Light
            {
                Color = kit.LampLight,
                Radius = 20,
                Flicker = 0.06f,
                Pool = 0.2f,
            }
        );
        light.Add(
            new _Sc_LightIntensityCurve
            {
                totalTime = 1,
                intensityCurve = Curve.Smooth((0, 0), (0.3f, 0.9f), (1, 0.55f)),
            }
        );
        light
            .AddChild("Trigger")
            .AsZone(NoticeRadius)
            .Add(new _Sc_triggerEnterActivateLights { isTorch = true, isStatueTorch = ofStatues });
    }
}
