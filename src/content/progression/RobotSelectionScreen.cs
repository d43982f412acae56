namespace Korvan.Content;

/// <summary>The screen on which the player picks a Korvan and its upgrades.</summary>
public static partial class RobotSelectionScreen
{
    private const float Left = -440;
    private const float Right = 500;
    private const float FigureSide = 390;

    public static SelectionPerso AddTo(Entity panels)
    {
        var root = panels.AddBox("Robot selection").PoppingIn();
        root.Active = false;
        root.AddDimmer(0.85f).Stretched(-200);
        root.AddHeadline("selectTitle").At(0, 470);
        var screen = root.Add<SelectionPerso>();

        var robots = root.AddRow(14).At(Left, 330);
        screen._korvansButton = robots.Add<_Sc_KorvynsButtonActivation>();
        foreach (var hero in Heroes.All)
            screen.charSelectButtonsList.Add(AddRobotButton(robots, screen, hero));
        AddPreview(root.AddPanel(940, 620).At(Left, -80), screen);

        screen._playButton = AddPlayButton(root.AddChild("Play").Sized(460, 80).At(Right, -452), screen);
        screen.m_ComposUpOngletManager = AddUpgrades(root, screen, robots.Add<UiGroup>());
        var footer = root.AddFooter();
        footer.AddBackHint();
        footer.AddSelectHint();
        AddPurchase(root, screen.m_ComposUpOngletManager);
        return screen;
    }

    private static _Sc_OnselectPlayButton AddPlayButton(Entity holder, SelectionPerso screen)
    {
        var glow = holder.AddHalo(Palette.Saffron, 240);
        glow.Entity.LocalScale = new(3.6f, 1);
        holder.Animated(
            Controllers
                .FollowBools("unSelect", "selected", "pressed")
                .With("unSelect", glow.Opacity((0, 0)))
                .With(
                    "selected",
                    new Clip(loop: true).Float(alpha => glow.Alpha = alpha, (0, 0.25f), (0.7f, 0.55f), (1.4f, 0.25f))
                )
                .With("pressed", glow.Opacity((0, 1), (0.5f, 0.3f)))
        );

        var button = holder.AddKeyButton("selectPlay", width: 460);
        var play = button.Entity.Add(new _Sc_OnselectPlayButton { _selectPerso = screen });
        button.Clicked += play.Press;
        return play;
    }

    private static OnSelectPerso AddRobotButton(Entity row, SelectionPerso screen, HeroDataAsset hero)
    {
        var button = row.AddTile(176, 150).Voiced();
        var tile = button.Entity;
        var mark = tile.AddImage("ui/hud-dial", 146);
        var portrait = tile.AddImage("title/emblem", 96);
        var controller = Controllers
            .Pulses("free", "isPressed")
            .With("free", mark.Opacity((0, 0)).Scale(portrait.Entity, (0, 1)))
            .With("isPressed", mark.Opacity((0, 1)).Eased(Ease.OutBack).Scale(mark.Entity, (0, 0.6f), (0.2f, 1)));
        controller
            .AddLayer()
            .State("breathing")
            .Plays(new Clip(loop: true).Eased(Ease.InOut).Scale(portrait.Entity, (0, 1), (0.9f, 1.08f), (1.8f, 1)));
        tile.Animated(controller);
        screen._korvansButton.korvansButton.Add(
            tile.Add(new _Sc_charSelectEnvoieAnim { portrait = portrait, restingTint = new(0.62f, 0.62f, 0.68f) })
        );
        button.Clicked += tile.Add<_Sc_OnSelectKorvanButton>().UseFunction;
        return tile.Add(new OnSelectPerso { heroData = hero, selecPerso = screen });
    }

    private static void AddPreview(Entity panel, SelectionPerso screen)
    {
        var stage = panel.AddChild("Portrait").Sized(440, 600).At(-220, 0);
        var portrait = screen.portrait = stage.Add(
            new _Sc_charSelectPortraitAnimations
            {
                figures = stage.AddHeroFigures(FigureSide).At(0, 80),
                sizeTable = [.. Korvans.All.Select(model => new Vector2(FigureSide * model.Stature))],
            }
        );
        stage.AddRankMarks(portrait.rankBorder).At(0, -148);
        portrait.gauge = stage.AddChild("Gauge").At(0, -222).AsHeroGauge(380);
        stage.Animated(
            new AnimatorController().With("charSelectKorvansPortraitStart", portrait.figures.Entity.Pop(0.85f))
        );

        var sheet = panel.AddColumn(12, Anchor.TopLeft).At(Anchor.TopLeft, 490, -40);
        screen.KorvanName = sheet
            .AddText("", TextStyles.Title with { Color = Palette.Highlight }, 400)
            .Aligned(Anchor.Left)
            .Localised();
        var scores = screen.CharacterScores = sheet.Add(
            new _Sc_charSelectStatsAnimations
            {
                description = sheet.AddParagraph("", 400, 170).Localised(),
                offenseStat = AddRating(sheet, "selectOffense", Palette.Saffron),
                rangeStat = AddRating(sheet, "selectRange", Palette.Cyan),
                mobilityStat = AddRating(sheet, "selectMobility", Palette.Mint),
                easyStat = AddRating(sheet, "selectEase", Palette.Violet),
            }
        );
        var group = sheet.Add<UiGroup>();
        scores.Entity.Animated(
            new AnimatorController().With(
                "charSelect_korvansStatsStart",
                new Clip().Float(alpha => group.Alpha = alpha, (0, 0.2f), (0.2f, 1))
            )
        );
    }

    private static Image AddRating(Entity sheet, string key, Color color)
    {
        var row = sheet.AddChild(key).Sized(400, 54);
        row.AddLocalised(key, TextStyles.Caption, 400).Aligned(Anchor.Left).At(Anchor.TopLeft);
        return row.AddBar(color, 400, 24).At(Anchor.Bottom).Fill;
    }
}
