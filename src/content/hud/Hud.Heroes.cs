namespace Korvan.Content;

public static partial class Hud
{
    private const float DialSide = 128;
    private const float DialInset = 10;
    private const float BarsLeft = DialSide - 16;
    private const float FillInset = 27;
    private const float BesideDial = DialInset + DialSide;
    private const float HeartSide = 44;

    /// <summary>Hearts shrink to end where the energy bar does, until they would be too small to count.</summary>
    private const float SnugHeartRow = 352;
    private const float SmallestHearts = 0.8f;
    private const float WidestHeartRow = 1130;

    private const float KeySide = 64;
    private const float KeyCapSide = 34;

    private static readonly Template Heart = Vital("heart", "icons/heart-empty");
    private static readonly Template Shield = Vital("shield", empty: null);

    private static _Sc_iconSwitchHudAnim AddHeroCorner(Entity parent, UiRect walletCorner)
    {
        var shade = parent.AddCorner("Shade", Anchor.TopLeft).Add(new UiGroup());
        shade.Entity.AddStretchy("ui/hud-corner").Sized(760, 250).At(Anchor.TopLeft);
        var room = shade.Entity.AddChild("Room").Sized(490, DialSide).At(Anchor.TopLeft);
        room.Add(new InSight(Seen.Hud, () => room.UiRect.Bounds.InWorld()));
        AddEnergy(parent.AddCorner("Energy corner", Anchor.TopLeft), shade);
        var (driver, pilot) = parent.AddHudGroup<_Sc_iconSwitchHudAnim>("Pilot", -60, 0);
        var row = pilot.AddCorner("Hearts", Anchor.TopLeft).AddRow(0).At(Anchor.TopLeft, BesideDial, -DialInset);
        row.Add<UiGroup>();
        row.Add(new ShrinkToWidth(WidestHeartRow) { Snug = SnugHeartRow, SmallestSnugScale = SmallestHearts });
        driver._viePilotHud = row.Add(
            new _Sc_viePiloteHud
            {
                originalHeart = row,
                heartPref = Heart,
                shieldPref = Shield,
                shakeIntensity = 0.8f,
                damageColor = Palette.Rose,
            }
        );

        // One group, which the tutorial shows together with the hearts.
        var record = pilot.AddGroup("Experience").Entity;
        var corner = record.AddCorner("Level", Anchor.TopLeft);
        corner.GivingWay(
            Manners.Record,
            corner.AddChild("Line").Sized(310, 26).At(Anchor.TopLeft, BesideDial, -100).UiRect
        );
        var experience = AddExperience(corner);
        AddPortrait(record, corner, experience, walletCorner);
        return driver;
    }

    private static Template Vital(string name, string? empty) =>
        new(
            name,
            icon =>
            {
                var body = icon.Sized(HeartSide).AddChild("Body").Sized(HeartSide);
                if (empty != null)
                    body.AsImage(empty);
                var fill = body.AddImage($"icons/{name}", HeartSide);
                fill.FillMode = FillMode.FromBottom;
                fill.Entity.Add(
                    new _Sc_colorFlick
                    {
                        flickSize = new(0.3f),
                        interval = 0.7f,
                        flickSpeed = 4,
                        fillingSpeed = 4,
                        gainPunch = new(-0.2f, 0.5f),
                    }
                );
            }
        );

    private static void AddPortrait(Entity record, Entity corner, UiGroup experience, UiRect walletCorner)
    {
        var mount = record
            .AddCorner("Build", Anchor.BottomLeft)
            .GivingWay(Manners.HudPart, walletCorner)
            .AddChild("Portrait")
            .AsImage("ui/round-button")
            .Sized(KeySide)
            .At(Anchor.BottomLeft, DialInset, 8)
            .Entity;
        var line = corner
            .AddText("", TextStyles.Caption.Outlined() with { Color = Palette.Text }, 300)
            .Aligned(Anchor.Left)
            .At(Anchor.TopLeft, BesideDial, -102);

        // Both tell the level, so the name gives way to the gauge with a temple's first experience.
        corner.Add(new ActiveWhile(line.Entity, () => experience.Alpha == 0));
        var portrait = new _Sc_pilotPortrait { nameText = line.Localised() };
        portrait.characterTable.Add(new("hudPilot", mount.AddImage("icons/pilot", 46)));
        portrait.characterTable.Add(new("hudCadet", mount.AddImage("icons/pilot-cadet", 46)));
        var key = mount.AddBox("Key");
        key.AddGlyph(ActionType.Options, KeyCapSide).At(Anchor.BottomRight, 18, -4);
        mount.Add(new ActiveWhile(key, () => PersoRecapScreen.instance.canOpenOnBoarding));
        mount.Add(portrait);
    }

    /// <param name="shade">Lies behind the gauge, and gives way to an enemy there in its place.</param>
    private static void AddEnergy(Entity parent, UiGroup shade)
    {
        var slide = new Slide(parent.AddBox("Energy"), -60);
        slide.Between(
            [When.Is("state", _Sc_energieRobotHudAnim.Open)],
            [When.Is("state", _Sc_energieRobotHudAnim.Closed)]
        );
        var gauge = new _Sc_energieRobotHud { robotReadySound = Sounds.KorvanReady };
        var bar = slide.Content.AddImage("ui/hud-energy").Sized(352, 45).At(Anchor.TopLeft, BarsLeft, -56).Entity;
        AddEnergyFill(bar, gauge);
        AddPercentage(bar, gauge);
        var dial = AddKorvanDial(slide.Content, gauge);

        var driver = new _Sc_energieRobotHudAnim();
        (gauge.SwitchFillbar, driver.switchInfosAnimator) = AddHoldHint(
            dial.AddBox("Switch"),
            ActionType.Switch,
            DialSide - 20
        );
        var shield = slide.Content.AddChild("Shield").Sized(KeySide).At(Anchor.TopLeft, 458, -70);
        (gauge.ShieldFillbar, driver.shieldInfosAnimator) = AddHoldHint(
            shield,
            ActionType.Shield,
            KeySide,
            "icons/shield"
        );
        slide.Widget.Add(new SoundSource { Group = MixerGroups.Effects });
        slide.Widget.Add(driver);
        slide.Widget.Add(gauge);
        bar.Add(
            new _Sc_camTriggerHudEnergy { hudEnergyCanvasGroup = shade, myLayerMask = Masks.Enemies | Masks.Player }
        );
    }

    private static void AddEnergyFill(Entity bar, _Sc_energieRobotHud gauge)
    {
        var fill = gauge.EnergyBarreFillImage = bar.AddImage("ui/hud-energy-fill")
            .Sized(304, 19.5f)
            .At(Anchor.Left, FillInset);
        bar.AddImage("ui/hud-energy-ticks").Sized(304, 19.5f).At(Anchor.Left, FillInset);
        Clip Flashing(Color color, float seconds) =>
            new Clip(seconds, loop: true).Tint(
                tint => fill.Color = tint,
                (0, color),
                (seconds / 2, Palette.Energy),
                (seconds, color)
            );

        var controller = new AnimatorController()
            .With("normal", new Clip().Tint(tint => fill.Color = tint, (0, Palette.Energy)))
            .With("hit", Flashing(Palette.Rose, 0.25f))
            .With("low", Flashing(Palette.Saffron, 0.4f))
            .With("ready", Flashing(Color.Lerp(Palette.Energy, Color.White, 0.6f), 1.2f));
        When unhurt = When.False("hit");
        When notLow = When.IsNot("state", _Sc_energyHudFillAnimations.Low);
        controller
            .Any("hit", When.True("hit"))
            .Any("low", unhurt, When.Is("state", _Sc_energyHudFillAnimations.Low))
            .Any("ready", unhurt, notLow, When.True("energyReady"))
            .Any("normal", unhurt, notLow, When.False("energyReady"));
        fill.Entity.Animated(controller);
        gauge._sc_energyHudFillAnimations = fill.Entity.Add<_Sc_energyHudFillAnimations>();
    }

    private static void AddPercentage(Entity bar, _Sc_energieRobotHud gauge)
    {
        var text = gauge.psymAmountText = bar.AddText("00%", TextStyles.Hud with { Size = 22 }, 70)
            .Aligned(Anchor.Right)
            .At(Anchor.Right, -20)
            .Pivoted(Anchor.Centre);
        Clip Coloured(Color color) => text.Entity.Still().Tint(tint => text.Color = tint, (0, color));

        var controller = new AnimatorController();
        controller
            .State("rest")
            .Plays(Coloured(Palette.Text))
            .To("damage", When.True("energyDamage"))
            .To("ready", When.True("energyReady"))
            .To("newEnergyBarGain", When.True("gain"))
            .To("newEnergyBarGainAttack", When.True("gainAttack"));

        // The bar under it turns rose.
        controller.State("damage").Plays(Coloured(Palette.SaffronLight)).To("rest", When.False("energyDamage"));
        // Not in the colour of the fill, which a full gauge has under it.
        controller.State("ready").Plays(Coloured(Palette.Highlight)).To("rest", When.False("energyReady"));
        controller.State("newEnergyBarGain").Plays(text.Entity.Bump(1.35f)).Then("rest", When.False("gain"));
        controller
            .State("newEnergyBarGainAttack")
            .Plays(text.Entity.Bump(1.15f))
            .Then("rest", When.False("gainAttack"));
        text.Entity.Animated(controller);
        gauge._sc_energyBarreTextAnim = text.Entity.Add<_Sc_energyBarreTextAnim>();
    }

    private static Entity AddKorvanDial(Entity parent, _Sc_energieRobotHud gauge)
    {
        var corner = parent.AddChild("Korvan").Sized(DialSide).At(Anchor.TopLeft, DialInset, -DialInset);
        var glow = corner.AddHalo(Palette.Energy, 300);
        glow.Entity.Animated(
            Controllers
                .Pulses("off", "ready")
                .With("off", glow.Opacity((0, 0)))
                .With("ready", glow.Breathing(0.35f, 0.8f))
        );
        gauge._sc_psymGaugeFx01Animator = glow.Entity.Add<_Sc_psymGaugeFx01Animator>();

        corner.AddImage("ui/hud-dial", DialSide);
        var icon = gauge.korvansIconImage = corner.AddImage("title/emblem", 78);
        icon.Entity.Animated(
            Controllers
                .Pulses("rest", "ready")
                .Parameter("unlock")
                .With("rest", icon.Entity.Still())
                .With("ready", new Clip(1.2f, loop: true).Scale(icon.Entity, (0, 1.14f), (0.6f, 1.02f), (1.2f, 1.14f)))
        );
        gauge._sc_korvansIconAnimator = icon.Entity.Add<_Sc_korvansIconAnimator>();

        var flash = corner.AddImage("ui/hud-ring", DialSide).Tinted(Palette.Energy);
        var burst = flash.Opacity((0, 1), (0.5f, 0)).Eased(Ease.Out).Scale(flash.Entity, (0, 0.8f), (0.5f, 2));
        flash.Entity.Animated(
            Controllers.Pulses("off", "unlock").With("off", flash.Opacity((0, 0))).With("unlock", burst)
        );
        gauge._sc_psymGaugeFx02Animator = flash.Entity.Add<_Sc_psymGaugeFx02Animator>();
        return corner;
    }

    /// <summary>An action that the energy pays for. Its ring fills while the button is held.</summary>
    /// <param name="icon">None for a hint that lies on a dial with a picture of its own.</param>
    private static (Image Ring, Animator Animator) AddHoldHint(
        Entity place,
        ActionType action,
        float side,
        string? icon = null
    )
    {
        var slide = new Slide(place);
        if (icon != null)
            slide.Content.AddImage("ui/round-button", side).Entity.AddImage(icon, side * 0.6f);
        var ring = slide.Content.AddRadial("ui/hud-ring", Palette.Energy, side);
        slide.Content.AddGlyph(action, KeyCapSide).At(0, -side / 2);
        return (ring, slide.Between("Start", "End"));
    }

    /// <returns>The group by which the rules show the gauge.</returns>
    private static UiGroup AddExperience(Entity root)
    {
        var track = root.AddChild("Track").Sized(256, 18.4f).At(Anchor.TopLeft, BarsLeft + 10, -102);
        var main = track.AddGroup("Gauge");
        var bar = main.Entity.AsImage("ui/hud-experience").Entity;
        Image Fill(Color color)
        {
            var fill = bar.AddImage("ui/hud-experience-fill").Sized(232, 8).At(Anchor.Left, 13.6f).Tinted(color);
            fill.Fill = 0;
            return fill;
        }

        var badge = bar.AddRow(4).At(Anchor.Right).Pivoted(Anchor.Left);
        badge.UiRect.Offset = new(2, -4);
        var style = TextStyles.Caption.Outlined() with { Size = 19, Color = Palette.Mint };
        badge.AddLocalised("hudLevelShort", style);
        var level = badge.AddText("1", style);
        var point = bar.AddImage("icons/plus", 24).At(Anchor.Right, -4, -2).Entity;
        point.Active = false;

        // The track lights up with a gain, and goes out once the fill has caught up.
        var light = bar.AddHalo(Palette.Mint, 0).Stretched(-18);
        light.KeepsAspect = false;
        root.Animated(
            Controllers
                .FollowBools("BigExperienceGaugeIdleVide", "open", "close")
                .With("BigExperienceGaugeIdleVide", light.Opacity((0, 0)))
                .With("open", light.Opacity((0, 0.7f), (0.3f, 0.4f)))
                .With("close", light.Opacity((0, 0.4f), (0.6f, 0)))
        );
        root.Add(
            new _Sc_experiencGaugeHud
            {
                mainParent = main,
                gaugeRemnant = Fill(Palette.Ivory.WithAlpha(0.6f)),
                gaugeFill = Fill(Palette.Mint),
                currentLevelText = level,
                portraitlevelText = level,
                levelUpTextAnimator = badge.BumpingOn(1.7f, "levelUp"),
                availableSkillPoints = point,
                isTheBigOne = true,
                delayDisapear = 0.5f,
                speedRange = 40,
                lowSpeed = 45,
                highSpeed = 110,
            }
        );
        return main;
    }
}
