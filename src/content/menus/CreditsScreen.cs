namespace Korvan.Content;

/// <summary>
/// The credits that roll after the ending: the pilot and the run's Korvan rest on their ledge in the evening, and the names
/// rise beside them, under the logo: first the cast, each with a portrait. The thanks come last, and stay.
/// </summary>
public static class CreditsScreen
{
    /// <summary>From the art's units to the canvas's.</summary>
    private const float ViewScale = 0.93f;
    private const float LedgeY = -380;
    private const float TextX = 470;
    private const float TextWidth = 860;

    /// <summary>Where the first line stands as the credits open, and the last as they close.</summary>
    private const float FirstLineY = 130;
    private const float LastLineY = -60;

    /// <summary>How far the roll goes: past the last line, while the thanks stand still.</summary>
    private const float Way = 1527;

    private const float FigureHeight = 168;
    private const float MaskSide = 128;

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

    private static readonly TextStyle RoleStyle = (
        TextStyles.Caption with
        {
            Size = 26,
            Color = Palette.BrassLight,
        }
    ).Outlined();

    private static KorvanModel KorvanInPlay => Korvans.All[Sc_Cerveau.Exists ? HeroDataAsset.InPlay.HeroId : 0];

    private static void Build(Entity screen)
    {
        // The dark of the story before it stays, so that the arena does not flash up between the two.
        screen.AsScreen(ScreenOrder.Menus).AddDimmer(1);
        var group = screen.AddGroup("Picture");
        group.Alpha = 0;
        var picture = group.Entity;
        AddView(picture);
        picture.AddStretchy("ui/banner-scrim").Tinted(Color.White.WithAlpha(0.7f)).Sized(1300, 1300).At(TextX, -80);
        picture.AddImage("title/logo").Sized(760, 219).At(TextX, 370);

        var window = picture.AddChild("Window").Sized(TextWidth, 690).At(TextX, -95).UiRect;
        var roll = picture.AddColumn(46).Pivoted(Anchor.Top);
        Fill(roll, window);
        UiLayout.Rebuild(roll);
        var thanks = picture.AddColumn(26).Pivoted(Anchor.Top);
        thanks.AddLocalised("creditsThanks", TextStyles.Title);
        thanks.AddDivider(560);
        var length = roll.UiRect.Height + 120;
        thanks.Add(new ComesToRest(roll.UiRect, -length, LastLineY));
        foreach (
            var line in (List<Graphic>)[.. roll.GetAllInChildren<Graphic>(), .. thanks.GetAllInChildren<Graphic>()]
        )
            if (line.Entity.Parent?.Get<FadesAtEdges>() is null)
                line.Entity.Add(new FadesAtEdges(alpha => line.Alpha = alpha, window));

        var footer = picture.AddFooter();
        var credits = screen.Add(
            new _Sc_creditsScreen
            {
                textTransform = roll.UiRect,
                music = Music.Credits,
                startpos = new Vector2(TextX, FirstLineY),
                newPos = new Vector2(TextX, FirstLineY + Way),
            }
        );
        footer.AddHint(ActionType.UICancel, "creditsSkip", credits.Skip);
        footer.AddHint(ActionType.UISubmit, "creditsFaster");
        screen.Animated(Looks(screen.Add(new UiGroup()), group), realTime: true);
    }

    /// <summary>Closing cuts the music. It comes back for the end screen, which would be silent otherwise.</summary>
    private static AnimatorController Looks(UiGroup screen, UiGroup picture) =>
        new AnimatorController()
            .With("waiting", new Clip())
            .With("opening", new Clip().Float(a => picture.Alpha = a, (0, 0), (0.4f, 1)))
            .With(
                "closing",
                new Clip()
                    .Float(a => screen.Alpha = a, (0, 1), (0.5f, 0))
                    .Flag(on => screen.BlocksPointer = on, (0, false))
                    .Event(0.3f, () => _Sc_biomeMusic.instance.playMenuMusic())
            )
            .Any("opening", When.Is("state", 1))
            .Any("closing", When.Is("state", 3));

    /// <summary>The title's valley, seen from its other side.</summary>
    private static void AddView(Entity picture)
    {
        var view = picture.AddChild("View");
        view.LocalScale = new(-ViewScale, ViewScale);
        view.AddImage("title/sky").Sized(3200, 1600);
        var wheel = view.AddImage("title/wheel").Tinted(Palette.Saffron.WithAlpha(0.4f)).At(600, 90).Entity;
        wheel.Animated(
            Controllers.Playing(new Clip(240, loop: true).Eased(Ease.Linear).Angle(wheel, (0, 0), (240, 360))),
            realTime: true
        );
        AddPiece(view, "title/temples", new(0, 120));
        AddPiece(view, "title/ruins", new(0, -580));
        AddPiece(view, "title/ledge", new(-190, LedgeY));
        AddPiece(view, "title/breakfast", new(20, LedgeY - 30));

        var korvan = KorvanInPlay;
        AddFigure(view, $"creatures/korvan-{korvan.Name}-front", new(640, LedgeY - 6), 2, shadow: 620, breath: 2.8f);
        AddFigure(view, "creatures/pilot-front", new(215, LedgeY - 36), 1.7f, shadow: 230, breath: 1.4f);
    }

    private static void AddFigure(Entity view, string sprite, Vector2 feet, float size, float shadow, float breath)
    {
        view.AddImage("fx/shadow").Sized(shadow, shadow * 0.22f).At(feet.X, feet.Y);
        var figure = view.AddChild("Figure").At(feet.X, feet.Y);
        AddPiece(figure, sprite, Vector2.Zero);
        var breathing = new Clip(loop: true)
            .Eased(Ease.InOut)
            .Scale(figure, (0, size, size), (breath / 2, size * 1.006f, size * 0.985f), (breath, size, size));
        figure.Animated(Controllers.Playing(breathing), realTime: true);
    }

    /// <summary>Puts a picture's own anchor on a point.</summary>
    private static void AddPiece(Entity parent, string sprite, Vector2 place)
    {
        var image = parent.AddImage(sprite);
        var drawn = image.Sprite!;
        var centre = place + drawn.Bounds.Centre * (drawn.SourceSize.X / drawn.Size.X);
        image.At(centre.X, centre.Y);
    }

    private static void Fill(Entity roll, UiRect window)
    {
        var heroes = AddCast(roll, "creditsHeroes", columns: 3, new(270, FigureHeight + 48));
        AddMember(heroes, window, "creatures/pilot-front", "hudPilot", 0.78f * FigureHeight);
        foreach (var hero in Heroes.All)
            AddMember(
                heroes,
                window,
                $"creatures/korvan-{Korvans.All[hero.HeroId].Name}-front",
                hero.HeroName,
                FigureHeight
            );
        var bosses = AddCast(roll, "creditsBosses", columns: 4, new(205, MaskSide + 48));
        foreach (var boss in Enum.GetValues<BossId>())
            AddMember(bosses, window, Hud.PortraitOf(boss), Hud.NameKey(boss), MaskSide);

        var team = roll.AddColumn(6);
        team.AddLocalised("creditsMadeBy", RoleStyle);
        team.AddLocalised("creditsTeam", TextStyles.Title);
        var libraries = roll.AddColumn(8);
        libraries.AddLocalised("creditsMadeWith", RoleStyle);
        foreach (var (role, names) in Libraries)
        {
            var line = libraries.AddRow(14);
            line.AddLocalised(role, (TextStyles.Body with { Size = 24, Color = Palette.TextSecondary }).Outlined());
            line.AddText(string.Join(", ", names), (TextStyles.Value with { Size = 24 }).Outlined());
        }
    }

    private static Entity AddCast(Entity roll, string titleKey, int columns, Vector2 cell)
    {
        var part = roll.AddColumn(14);
        part.AddLocalised(titleKey, RoleStyle);
        return part.AddGrid(columns, cell);
    }

    /// <summary>A portrait that stands on its name.</summary>
    private static void AddMember(Entity cast, UiRect window, string portrait, string nameKey, float height)
    {
        var member = cast.AddChild("Member").Sized(0);
        var whole = member.Add(new UiGroup());
        member.Add(new FadesAtEdges(alpha => whole.Alpha = alpha, window));
        var image = member.AddImage(portrait);
        var size = image.Sprite!.Size;
        image.Sized(height * size.X / size.Y, height).Pivoted(Anchor.Bottom).At(Anchor.Bottom, 0, 44);
        member.AddLocalised(nameKey, (TextStyles.Value with { Size = 30 }).Outlined()).At(Anchor.Bottom);
    }
}
