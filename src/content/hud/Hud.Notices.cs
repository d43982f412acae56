namespace Korvan.Content;

public static partial class Hud
{
    private const float BossBarTop = 102;
    private const float RestingSpeed = 4;

    /// <summary>Not the green of poison, in which it would pass for the experience bar.</summary>
    private static readonly Color PoisonedBoss = Color.Hex(0xd23c96);

    /// <summary>In a fight the player runs past many a thing without wanting it.</summary>
    private static bool IsHeroAtRest => Sc_Cerveau.instance.Require<Body>().Velocity.Length() < RestingSpeed;

    private static UiGroup AddLevelUpNotice(Entity parent)
    {
        var slide = new Slide(parent.AddBox("Level-up notice"), -80);
        var panel = slide.Content.AddPanel(362, 96).At(Anchor.TopLeft, DialInset, -152);
        panel.Require<Image>().TakesPointer = false;
        panel.GivingWay(Manners.HudPart);
        var halo = panel.AddHalo(Palette.Mint, 130).At(Anchor.Left, -19);
        halo.Entity.Animated(Controllers.Playing(halo.Breathing(0.2f, 0.7f)));
        panel.AddImage("icons/plus", 44).At(Anchor.Left, 24);
        panel
            .AddLocalised("hudLevelUp", TextStyles.Selected with { Size = 24, Color = Palette.Mint }, 210)
            .Aligned(Anchor.Left)
            .At(Anchor.Left, 78, 14);
        panel
            .AddLocalised("hudSpendPoint", TextStyles.Secondary with { Size = 21 }, 210)
            .Aligned(Anchor.Left)
            .At(Anchor.Left, 78, -15);
        panel.AddGlyph(ActionType.LevelUp, 42).At(Anchor.Right, -24);

        slide.Between([When.True("Open"), When.True("ReOpen")], [When.True("Close"), When.True("end")]);
        var driver = slide.Widget.Add(new _Sc_notificationsAnimation { lvlUpNotif = true });
        slide.Widget.Add(new _Sc_levelUpNotif { _sc_notificationsAnimation = driver, pointerTarget = panel });
        return slide.Widget.Require<UiGroup>();
    }

    private static void AddPrompt(Entity parent, Slide bossBar, Slide objective)
    {
        var slide = new Slide(parent.AddSwitchable("Prompt"), y: -16);
        var foot = slide.Content.AddChild("Foot").Sized(0).At(Anchor.Bottom, FootCentre);
        var row = foot.AddRow(10).At(Anchor.Bottom);
        slide.Content.Add(new ActiveWhile(row, () => !Pause.instance.inAMenu));
        row.Add(new ShrinkToWidth(FootWidth));
        foot.Add<SmallInFight>();
        foot.Add(
            new FootOfScreen(() =>
                objective.IsSeen ? ObjectiveHeight + 18
                : bossBar.IsSeen ? BossBarTop
                : 10
            )
        );
        var prompt = new _Sc_DisplayInputs();
        (prompt.background, prompt._InputIndication, prompt._textPro) = AddPromptHint(row, ActionType.Interact);
        (prompt.recycleInputParent, prompt.recycleIndication, prompt._textProRecycle) = AddPromptHint(
            row,
            ActionType.Recycle
        );
        slide.Between([When.True("open"), When.True("idle")], [When.True("close")]);
        slide.Widget.Add(prompt);
    }

    private static (Entity, _Sc_InputIndication, _Sc_LoadTextlanguage) AddPromptHint(Entity row, ActionType action)
    {
        var hint = row.AddPatch(Palette.Ink.WithAlpha(0.72f), 0, 0)
            .Entity.AsStack(vertical: false, 10, padding: new Insets(8, 5, 18, 5));
        hint.GivingWay(Manners.Prompt, wanted: () => !Combat.IsOn || IsHeroAtRest);
        var glyph = hint.AddGlyph(action, 42).Require<_Sc_InputIndication>();
        return (hint, glyph, hint.AddText("", TextStyles.Hud with { Size = 25 }).Localised());
    }

    private static void AddBanner(Entity parent)
    {
        var root = parent.AddSwitchable("Biome banner");
        var group = root.AddChild("Banner").Sized(1640, 300).At(0, -230).Add(new UiGroup { Alpha = 0 });
        var banner = group.Entity;
        banner.AddStretchy("ui/banner-scrim").Stretched();
        var lines = banner.AddGroup("Lines").At(0, 0).Sized(1280, 170);
        lines.Entity.Add(new InSight(Seen.Label, () => group.Alpha > 0 ? lines.Entity.UiRect.Bounds.InWorld() : null));
        var title = lines.Entity.AddTitle("", TextStyles.Title with { Size = 68 }).At(0, 24);
        var subtitle = lines.Entity.AddText("", TextStyles.Heading with { Size = 28, Tracking = 0.16f }).At(0, -44);
        var opening = new Clip()
            .Eased(Ease.Out)
            .Float(alpha => lines.Alpha = alpha, (0, 0), (0.25f, 1))
            .Scale(banner, (0, 0.94f), (0.5f, 1));
        root.Add(
            new _Sc_LocationTitleDisplay
            {
                banner = group,
                myAnimator = banner.Animated(Controllers.FollowBools("idle", "open", "close").With("open", opening)),
                titleText = title.Localised(),
                subTitleText = subtitle.Localised(),
                fadeCurve = Curve.Smooth((0, 0), (1, 1)),
            }
        );
    }

    private static void AddEndTexts(Entity parent)
    {
        var root = parent.AddBox(ObjectNames.TextManager);
        var style = TextStyles.Title with { Size = 110 };
        root.Add(
            new _Sc_TextHud
            {
                victoryText = root.AddLocalised("hudVictory", style).Tinted(Palette.Gold).At(0, 200),
                defeatText = root.AddLocalised("hudDefeat", style).Tinted(Palette.Rose).At(0, 200),
            }
        );
    }

    private static Slide AddBossBar(Entity parent)
    {
        var slide = new Slide(parent.AddSwitchable("Boss bar"), y: -60);
        // At the bottom, since bosses keep above the player and it would cover their faces.
        var frame = slide.Content.AddChild("Frame").Sized(636, 44).At(Anchor.Bottom, FootCentre + 32, 10);
        var track = frame.AddPatch(Palette.RoseRim, 0, 0).Stretched(6).Entity;
        var gauge = HealthBars.AddGauge(track, markSide: 24, marksAbove: true);
        frame.AddChild("Outline").AsSliced("ui/boss-bar-outline", 12).Stretched();
        var mount = frame.AddImage("ui/hud-dial", 96).At(Anchor.BottomLeft, -82, -8).Entity;
        frame.GivingWay(Manners.HudGauge);

        var name = frame.AddText("", TextStyles.Button.Outlined() with { Size = 23 }, 540).Aligned(Anchor.Left);
        name.At(Anchor.Left, 26);
        var cursor = gauge.damageCursor!.Entity;
        cursor.Add(new HiddenBehind(cursor.Require<Image>(), name));

        var controller = new AnimatorController().With("hidden", slide.Hidden);
        controller.State("bossHealthBarStart").Plays(slide.In.Scale(frame, (0, 0.3f, 1), (0.6f, 1, 1)));
        controller.State("end").Plays(slide.Out);
        slide.Run(controller.Any("bossHealthBarStart", When.Trigger("start")).Any("end", When.Trigger("end")));
        slide.Widget.Add(
            new _Sc_HealthBossDisplay
            {
                gauge = gauge,
                picture = mount.AddImage("icons/map/boss", 60),
                nomBoss = name.Localised(),
                bossTable = [.. Enum.GetValues<BossId>().Select(BossEntry)],
                normalColor = Palette.Rose,
                dotColor = PoisonedBoss,
            }
        );
        return slide;
    }

    private static _Sc_HealthBossDisplay.bossData BossEntry(BossId boss)
    {
        string portrait = PortraitOf(boss);
        return new(NameKey(boss), Art.Sprite(Art.Exists(portrait) ? portrait : "icons/map/boss"));
    }
}
