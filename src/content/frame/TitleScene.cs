namespace Korvan.Content;

/// <summary>The first scene: the services that live as long as the app, the logos and the title.</summary>
public static class TitleScene
{
    public static void Build(Entity scene)
    {
        AddServices(scene);
        TitleBackdrop.AddTo(scene);
        AddTitle(scene);
        AddSplash(scene);
    }

    /// <summary>Everything that survives scene loads. The options come first, since the rest reads them when created.</summary>
    public static void AddServices(Entity scene)
    {
        scene.AddChild("Options").Add<_Sc_OptionsToSave>();
        scene
            .AddChild("Localisation")
            .Add(new _Sc_LocalisationMaster { Selected = TextStyles.Selected, Unselected = TextStyles.Unselected });
        scene.AddChild("Save slot").Add(new _Sc_DataToSave { launchOnAwake = true });
        scene.AddChild("Carried build").Add<PlayerData>();
        scene
            .AddChild("Tuning")
            .Add(
                new PlayerXP
                {
                    BaseRequiredXp = Balance.Experience.FirstLevel,
                    XpMultiplier = Balance.Experience.GrowthPerLevel,
                }
            );
        Chips.AddTo(scene);
        Progression.AddServices(scene);
        Hud.AddTimeStamps(scene);
        AudioServices.AddTo(scene);
        AddAchievements(scene);
        AddRatePopup(scene);
        LoadingScreen.AddTo(scene);
        DeveloperTools.AddServices(scene);
    }

    private static void AddAchievements(Entity scene)
    {
        var root = scene.AddChild("Achievements");
        root.Add<_Sc_SurviveLoads>();
        root.Add<_Sc_AchievementsToSave>();
        root.Add<_Sc_RealAchievementsToSave>();
        root.Add(new _Sc_AchievmentsManager { achievmentsAreActive = true });
    }

    private static void AddRatePopup(Entity scene)
    {
        var root = scene.AddChild("Rate pop-up").AsScreen(ScreenOrder.Splash);
        var popup = root.AddMenu();
        var manager = root.Add(new RateAppManager { RatePopup = popup });
        popup.AddTitle("").Localised("rateQuestion");
        popup.AddKeyButton("rateNow", manager.Rate);
        popup.AddKeyButton("rateLater", manager.Later);
        popup.Active = false;
    }

    private static void AddTitle(Entity scene)
    {
        var screen = scene.AddChild("Title").AsScreen();
        screen.AddImage("title/logo").Sized(1040, 300).At(-340, 190);
        var prompt = screen.AddText("", (TextStyles.Button with { Size = 40 }).Outlined()).At(-340, -90);
        prompt.Localised("titlePressStart");

        var controller = new AnimatorController().Ignoring("idle");
        controller
            .State("waiting")
            .Plays(new Clip(1.8f, loop: true).Float(a => prompt.Alpha = a, (0, 1), (0.9f, 0.6f), (1.8f, 1)))
            .To("start", When.True("start"));
        controller
            .State("start")
            .Plays(prompt.Opacity((0, 1), (0.6f, 0)).Scale(prompt.Entity, (0, 1), (0.6f, 1.4f)))
            .OnEnter(_ => Sounds.PressStart.PlayFlat());
        prompt.Entity.Animated(controller);
        screen.Add(new PressStart { prompt = prompt.Entity.Add<_Sc_pressstartAnimState>() });
    }

    private static void AddSplash(Entity scene)
    {
        var screen = scene.AddChild("Splash").AsScreen(ScreenOrder.Splash);
        screen.Add<UiGroup>();
        screen.AddDimmer(1);

        var team = screen.AddGroup("Team");
        team.Entity.AddImage("title/emblem", 260).At(0, 70);
        team.Entity.AddText("", TextStyles.Heading).At(0, -140).Localised("splashPresents");
        var advice = screen.AddGroup("Advice");
        var devices = advice.Entity.AddRow(40).At(0, 90);
        foreach (var glyph in (string[])["key-move", "mouse-left", "pad-left-stick"])
            devices.AddImage($"glyphs/{glyph}", 110);
        advice
            .Entity.AddParagraph("", 1400, 120, TextStyles.Body with { Size = 32 })
            .Aligned(Anchor.Top)
            .At(0, -80)
            .Localised("splashAdvice");
        team.Alpha = advice.Alpha = 0;

        screen.Add(
            new _Sc_SplashScreenManager
            {
                screenList = [new("team", team, 0.7f), new("advice", advice, 1.2f)],
                speed = 3,
                delayClean = 0.2f,
                transparenceCurve = Curve.Smooth((0, 0), (1, 1)),
            }
        );
    }
}
