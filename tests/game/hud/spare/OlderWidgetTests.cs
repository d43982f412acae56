/*
 * HUD widgets are checked here in two ways. Some are assembled on a bare screen entity, pushed a
 * value and read back after a measured time; others are the instances that a started arena
 * provides, with optional settings switched on. Time passes only through the Host, so each
 * expected fill or alpha follows from the seconds run before the check. Tests that use singletons
 * such as _Sc_LocationTitleDisplay.instance start the arena first.
 */
namespace Korvan.Tests;

/// <summary>The widgets of the earlier HUD, which no scene carries, and the settings that no scene uses.</summary>
public sealed class OlderWidgetTests
{
    [Fact]
    public void TheAbilitySlotDrainsItsCooldownAndBlinks()
    {
        using var host = new Host();
        var root = new Entity().AsScreen();
        Image Picture() => root.AddImage("icons/heart");
        var fill = Picture();
        var light = fill.Entity.AddChild("Light");
        light.Active = false;
        var animator = root.Animated(new AnimatorController().Parameter("CtReady"));
        var slot = root.Add(
            new _Sc_capaciteHUD
            {
                pictoCapacite = Picture(),
                pictoEmptyCapacite = Picture(),
                pictoCoolDownCapacite = fill,
                pictoCoolDownCapacite2 = Picture(),
                capaciteRarityBg = Picture(),
                textUtilisations = root.AddText(""),
            }
        );
        Scene.Add(root);

        slot.attributeStats(fill.Sprite, 2, 3, _Sc_capaciteHUD.StartCooldown, 0, Color.White);
        host.Seconds(1);
        Assert.Equal(0.5f, fill.Fill, 0.02f);
        // One second of the 2 second cooldown is left here, so the 1.2 limit allows 0.2 of slack.
        // The checks below read the state as soon as the light is on.
        host.Until(() => light.Active, 1.2f);

        Assert.Equal((0, true, "3"), (fill.Fill, animator.GetBool("CtReady"), slot.textUtilisations.Text));
    }

    [Fact]
    public void TheEarlierGaugesFollowWhatIsPushedToThem()
    {
        using var host = new Host();
        var hub = host.StartArena();
        var root = new Entity().AsScreen();
        Image Picture() => root.AddImage("icons/heart");
        // Marks start inactive, so one found active later was switched on by its widget.
        Entity Mark() => root.AddChild("Mark").Off();

        var cooldown = root.Add(new _Sc_attk2RobotCoolDownHud { pictoCoolDownCapacite = Picture() });
        var energy = root.Add(
            new _Sc_backUpEnergieRobotHud
            {
                energyGauge = Picture(),
                halfPointHighLighter = Mark(),
                minimimOk = Mark(),
                switchText = Mark(),
            }
        );
        var experience = root.Add(
            new _Sc_XpPiloteHud
            {
                expGauge = Picture(),
                availableSkillPoints = Mark(),
                levelUpText = Mark(),
                currentLvltext = root.AddText(""),
                fillingSpeed = 100,
            }
        );
        root.Animated(new AnimatorController());
        // The curve rises from 0 to 1 over a span of 2, which gives 0.25 at 0.5. The check expects
        // an alpha of 0.5 after half a second, so alpha is not simply this curve read at the
        // elapsed seconds.
        var flash = root.Add(
            new _Sc_levelUpHud
            {
                screenBorderImage = Picture(),
                feedbackAlphaCurve = Curve.Linear((0, 0), (2, 1)),
                levelUpText = root.AddText("").Localised(),
            }
        );
        Scene.Add(root);

        // Current energy is static while the maximum belongs to the arena's robot. It has to be
        // set before updateEnergy, which turns a quarter of the maximum into a fill of 0.25.
        _Sc_energieRobot.currentEnergy = hub._sc_energieRobot.maxEnergy / 4;
        energy.updateEnergy();
        energy.halfFilled(filled: true);
        // A cooldown of 2 seconds has lost a quarter after the half second below, hence the fill
        // of 0.75.
        cooldown.displayCoolDown(2);
        // 40 out of 40 fills the gauge completely, which earns one skill point and shows the
        // level-up text.
        experience.updateExpGauge(40, 40);
        flash.levelUp("2");
        host.Seconds(0.5f);
        Assert.Equal((0.25f, true), (energy.energyGauge.Fill, energy.switchText.Active));
        Assert.Equal(0.75f, cooldown.pictoCoolDownCapacite.Fill, 0.02f);
        Assert.Equal(0.5f, flash.screenBorderImage.Alpha, 0.03f);
        Assert.Equal((1, true), (experience.availableSkill, experience.levelUpText.Active));

        // Spending the only point hides the level-up text. The 2 seconds that follow also outlast
        // the 1.5 left on the cooldown and bring the flash back to 0.
        experience.takeOutSkillPoint(1);
        host.Seconds(2);
        Assert.Equal(
            (0, 0, false),
            (cooldown.pictoCoolDownCapacite.Fill, flash.screenBorderImage.Alpha, experience.levelUpText.Active)
        );
    }

    [Fact]
    public void TheComparisonShowsTheHeldChipOnlyWithAFullHand()
    {
        using var host = new Host();
        host.StartServices();
        var root = new Entity().AsScreen();
        Image Picture() => root.AddImage("icons/heart");
        ChipHalf Half() =>
            new(root.AddText("").Localised(), root.AddText("").Localised(), Picture(), Picture(), Picture(), Picture());
        var (found, blank) = (Chips.Common[0], Chips.Common[1]);
        var panel = root.Add(
            new _Sc_PucesDisplay
            {
                floor = Half(),
                current = Half(),
                _puceDataVide = blank,
            }
        );
        Scene.Add(root);
        host.Frames();

        panel.displayTypePuce(1, _pucedataSelected: null, 2, found);
        Assert.Equal(
            (found.picto, true, false),
            (panel.floor.Picto.Sprite, panel.floor.Picto.Entity.Active, panel.current.Picto.Entity.Active)
        );
        // With 2 as the third argument the held side stayed hidden; with 3 it appears, and the
        // null selection is drawn with the blank chip's picture.
        panel.displayTypePuce(1, _pucedataSelected: null, 3, found);

        Assert.Equal((blank.picto, true), (panel.current.Picto.Sprite, panel.current.Picto.Entity.Active));
    }

    [Fact]
    public void ABannerCanFadeInAndARemnantCanFadeOut()
    {
        using var host = new Host();
        host.StartArena();
        host.Seconds(6);
        var title = _Sc_LocationTitleDisplay.instance;
        Pause.instance.enableLocationComponents();
        var gauge = _Sc_HealthBossDisplay.instance.gauge;
        _Sc_HealthBossDisplay.instance.Open(0);
        // The remnant gets its own group, so its alpha can be read apart from the rest of the
        // gauge. The group is assigned before canFadeRemnant is set and before another frame runs.
        gauge.remnantCanvasGroup = gauge.healthGaugeRemnant.Entity.Add<UiGroup>();
        title.canFadeIn = gauge.canFadeRemnant = true;

        // By 1.2 seconds the two fades have ended at opposite values: the banner at 1 and the
        // remnant at 0.
        host.Seconds(1.2f);
        Assert.Equal((1, 0), (title.banner.Alpha, gauge.remnantCanvasGroup.Alpha));
        // The wait is taken from the banner's own activeTime plus a second for fading, so it still
        // fits if that duration changes.
        host.Seconds(title.activeTime + 1);
        Assert.Equal(0, title.banner.Alpha);
    }

    [Fact]
    public void ATipBoxSpeaksThroughThePromptWhileItIsTouched()
    {
        using var host = new Host();
        host.StartArena();
        // The box stays at the origin with a radius of 4, and the later move to x = 30 takes the
        // player well outside it.
        var box = new Entity().AsZone(radius: 4, tag: Tags.TutorialBox);
        box.Add(new _Sc_TutorialBox { textToDisplay = "hudVictory" });
        Scene.Add(box);
        host.Frames(4);
        var prompt = _Sc_DisplayInputs.instance;
        // textToDisplay holds a text key, and the prompt shows the text found for it: "hudVictory"
        // becomes "Victory".
        Assert.Equal((true, "Victory"), (prompt.isActive, prompt._textPro.textToSet!.Text));
        host.MovePlayer(new(30, 0));
        host.Frames(4);
        Assert.False(prompt.isActive);
    }

    [Fact]
    public void ADefeatShowsItsWordAlone()
    {
        using var host = new Host();
        host.StartArena();
        var texts = Scene.Find<_Sc_TextHud>()!;
        texts.displayEndGameText(victory: false);
        host.Seconds(0.3f);
        // Both texts are checked, because showing the defeat text must also leave the victory text
        // disabled.
        Assert.Equal((true, false), (texts.defeatText.Enabled, texts.victoryText.Enabled));
    }
}
