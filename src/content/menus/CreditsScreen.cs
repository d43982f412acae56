namespace Korvan.Content;

/// <summary>The credits that roll after the ending.</summary>
public static class CreditsScreen
{
    private const float BelowScreen = -560;

    public static readonly Template Template = new("Credits", Build);

    private static readonly (string RoleKey, string[] Names)[] Libraries =
    [
        ("creditsRuntime", [".NET"]),
        ("creditsWindow", ["SDL", "SDL3-CS"]),
        ("creditsDrawing", ["Silk.NET", "OpenGL"]),
        ("creditsVectors", ["Skia", "SkiaSharp", "Svg.Skia"]),
        ("creditsPhysics", ["Aether.Physics2D"]),
        ("creditsFont", ["Inter"]),
    ];

    private static readonly string[] Cast = ["creatures/pilot-front", "creatures/korvan"];

    private static void Build(Entity screen)
    {
        var group = screen.AsScreen(ScreenOrder.Menus).Add(new UiGroup { Alpha = 0 });
        screen.AddVista();
        screen.AddImage("fx/glow", 1700).Tinted(Palette.CobaltShade.WithAlpha(0.35f));
        var wheel = screen.AddImage("title/wheel", 1250).Tinted(Color.White.WithAlpha(0.07f)).Entity;
        var turning = new Clip(120, loop: true).Eased(Ease.Linear).Angle(wheel, (0, 0), (120, 360));
        wheel.Animated(Controllers.Playing(turning), realTime: true);

        var roll = screen.AddColumn(70).Pivoted(Anchor.Top);
        Fill(roll);
        foreach (var line in roll.GetAllInChildren<Label>())
            line.Entity.Add(new FadesAtEdges(line));
        UiLayout.Rebuild(roll);

        var footer = screen.AddFooter();
        var credits = screen.Add(
            new _Sc_creditsScreen
            {
                textTransform = roll.UiRect,
                music = Music.Credits,
                smoothTime = 1.2f,
                startpos = new Vector2(0, BelowScreen),
                newPos = new Vector2(0, roll.UiRect.Height - BelowScreen),
            }
        );
        footer.AddHint(ActionType.UICancel, "creditsSkip", credits.Skip);
        footer.AddHint(ActionType.UISubmit, "creditsFaster");

        Clip Fade(float from, float to, float seconds) =>
            new Clip().Float(a => group.Alpha = a, (0, from), (seconds, to));

        // Closing cuts the music. It comes back for the end screen, which would be silent otherwise.
        var looks = new AnimatorController()
            .With("waiting", new Clip())
            .With("opening", Fade(0, 1, 0.4f))
            .With(
                "closing",
                Fade(1, 0, 0.5f)
                    .Flag(on => group.BlocksPointer = on, (0, false))
                    .Event(0.3f, () => _Sc_biomeMusic.instance.playMenuMusic())
            )
            .Any("opening", When.Is("state", 1))
            .Any("closing", When.Is("state", 3));
        screen.Animated(looks, realTime: true);
    }

    private static void Fill(Entity roll)
    {
        roll.AddImage("title/logo").Sized(900, 260);
        AddCredit(roll, "creditsMadeBy").AddLocalised("creditsTeam", TextStyles.Title);
        var cast = roll.AddRow(0, Anchor.Bottom);
        foreach (var (index, figure) in Cast.Index())
            cast.AddImage(figure, 220 * (index + 1));

        roll.AddTitle("", TextStyles.Heading).Localised("creditsMadeWith");
        foreach (var (role, names) in Libraries)
        {
            var credit = AddCredit(roll, role);
            foreach (var name in names)
                credit.AddText(name, TextStyles.Value with { Size = 40 });
        }
        roll.AddDivider(600);
        roll.AddImage("title/emblem", 220);
        roll.AddLocalised("creditsThanks", TextStyles.Title);
    }

    private static Entity AddCredit(Entity roll, string roleKey)
    {
        var credit = roll.AddColumn(6);
        credit.AddLocalised(roleKey, TextStyles.Caption with { Size = 26, Color = Palette.Brass });
        return credit;
    }
}
