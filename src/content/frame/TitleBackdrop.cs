namespace Korvan.Content;

/// <summary>The view behind the title and the main menu: the pilot and the Korvan on a ledge before the temples at dusk.</summary>
public static class TitleBackdrop
{
    private const float LedgeHeight = -19;

    public static void AddTo(Entity scene)
    {
        var camera = scene.AddChild("Camera");
        camera.Add(
            new Camera
            {
                IsMain = true,
                Size = 29,
                Background = Palette.Ink,
            }
        );
        camera.Add<PostEffects>();

        var view = scene.AddChild("Backdrop");
        AddLayer(view, "title/sky", default, 0);
        AddWheel(view);
        AddLayer(view, "title/temples", new(0, 6), 2);
        AddLayer(view, "title/ruins", new(0, -29), 3);
        AddLayer(view, "title/ledge", new(0, LedgeHeight), 4);

        AddFigure(view, "creatures/korvan", new(30, LedgeHeight - 0.5f), size: 1.7f, shadow: 24);
        var pilot = AddFigure(view, "creatures/pilot", new(10.5f, LedgeHeight - 1.6f), size: 1.4f, shadow: 9);
        pilot.View = RigView.Front;
        AddFidget(pilot);
        view.AddChild("Embers", new(10, -24))
            .Emit(
                "mote",
                FxColor.Gold,
                new()
                {
                    Rate = 7,
                    Lifetime = (4, 8),
                    Area = new(120, 14),
                    Rise = 0.8f,
                    Speed = (0.5f, 2),
                    Size = (0.3f, 0.7f),
                }
            );
    }

    private static SpriteRenderer AddLayer(Entity view, string sprite, Vector2 position, int order) =>
        view.AddChild(sprite, position)
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite(sprite),
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = order,
                }
            );

    /// <summary>The wheel in the sky turns one way, the other way or to and fro, anew at each visit.</summary>
    private static void AddWheel(Entity view)
    {
        var hub = view.AddChild("Wheel", new(28, 3));
        var wheel = AddLayer(hub, "title/wheel", default, 1);
        wheel.Color = Palette.Saffron.WithAlpha(0.4f);
        Clip Turning(float degrees) =>
            new Clip(240, loop: true).Eased(Ease.Linear).Angle(wheel.Entity, (0, 0), (240, degrees));
        var turns = Controllers
            .FollowInt("animState", "forth", "back", "rocking")
            .With("forth", Turning(360))
            .With("back", Turning(-360))
            .With("rocking", new Clip(40, loop: true).Angle(wheel.Entity, (0, 0), (20, 25), (40, 0)));
        wheel.Entity.Animated(turns);
        hub.Add<_Sc_randomAnimation>();
    }

    private static Rig AddFigure(Entity view, string sheet, Vector2 position, float size, float shadow) =>
        view.AddChild(sheet, position).AddChild("Figure").Shadow(shadow).AddRig(sheet, size: size);

    /// <summary>Has a waiting figure hop now and then.</summary>
    private static void AddFidget(Rig figure)
    {
        figure.Data!.Clip(new RigClip("hop", Move.Jump, 0.66f) { Loop = true });
        figure.Entity.Animated(Controllers.FollowInt("state", "idle", "hop"));
        figure.Entity.Parent!.Add<_Sc_launchAnimRandomDelay>();
    }
}
