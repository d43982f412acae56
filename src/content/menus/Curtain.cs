namespace Korvan.Content;

/// <summary>The shutter that slides over the screen while the lift rides to the reward room.</summary>
public static class Curtain
{
    /// <summary>Far enough to clear a tall window.</summary>
    private const float Travel = 2000;
    private const float Seconds = 0.9f;

    private static readonly Vector2 HemSize = new(960, 76);

    public static void AddTo(Entity scene)
    {
        var screen = scene.AddChild("Curtain").AsScreen(ScreenOrder.Curtain);
        var group = screen.AddGroup();
        (group.Alpha, group.BlocksPointer) = (0, false);
        var shutter = group.Entity.AddDimmer(1).Entity;
        shutter.AddStretchy("ui/shutter").Stretched();
        shutter.AddImage("title/wheel", 560).Tinted(Palette.Steel);
        shutter.AddImage("title/emblem", 240);
        AddHem(shutter, Anchor.Bottom, outwards: -1);
        AddHem(shutter, Anchor.Top, outwards: 1);

        var rect = shutter.UiRect;
        rect.Offset = new Vector2(0, Travel);
        Clip Slide(float from, float to) => new Clip().Vector(v => rect.Offset = v, (0, 0, from), (Seconds, 0, to));
        var looks = Controllers
            .FollowBools("inactive", "closeDown", "closeUp", "openDown", "openUp")
            .With("inactive", new Clip())
            .With("closeDown", Slide(Travel, 0))
            .With("closeUp", Slide(-Travel, 0))
            .With("openDown", Slide(0, -Travel))
            .With("openUp", Slide(0, Travel));
        screen.Animated(looks);
        screen.Add(
            new _Sc_FadeInUp
            {
                curtain = group,
                fadeScreen = rect,
                fadeScreenCurve = Curve.Smooth((0, 0), (1, 1)),
            }
        );
    }

    /// <summary>Enough lengths of it for the widest window.</summary>
    private static void AddHem(Entity shutter, Vector2 edge, float outwards)
    {
        for (int i = -2; i <= 2; i++)
            shutter
                .AddImage("ui/curtain-hem")
                .Sized(HemSize.X + 2, HemSize.Y)
                .At(edge, i * HemSize.X, outwards * (HemSize.Y - 1))
                .Pivoted(Anchor.Centre)
                .Entity.LocalScale = new(1, -outwards);
    }
}
