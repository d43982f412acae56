/*
 * HUD panels are put together on a screen entity, added to the scene and checked after a call or a
 * few frames. xUnit creates a new instance of the class for each test case, so the host and root
 * fields are fresh each time and Dispose closes that host. A test starts the arena or the services
 * itself when its panel needs them, then fills in the root and adds it to the scene.
 */
namespace Korvan.Tests;

/// <summary>The panels and drivers of the HUD that no scene carries.</summary>
public sealed class SpareWidgetTests : IDisposable
{
    private readonly Host host = new();
    private readonly Entity root;

    /// <summary>
    /// Field initialisers run before a constructor body, so the host already exists when the root
    /// entity is created.
    /// </summary>
    public SpareWidgetTests() => root = new Entity().AsScreen();

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheTwoBarsAndPortraitsChangePlacesAtASwitch()
    {
        var hub = host.StartArena();
        // The health component is added disabled and its figures are set by hand: 20 of 80 for
        // health, 40 of 80 for potential health.
        var health = hub.Entity[PlayerLayout.Korvan].Add(new _Sc_CharaHealthOpti { Enabled = false });
        (health.currentHealth, health.MaxHealth, health.potentialHealth, health.maxPotentialHealth) = (20, 80, 40, 80);
        _Sc_PlayerHealthHud Bar(int body) =>
            root.Add(
                new _Sc_PlayerHealthHud
                {
                    charaId = body,
                    playerHealthImage = Picture(),
                    playerPotentialHealthImage = Picture(),
                    currentLifeTextM = root.AddText(""),
                    maxLifeTextM = root.AddText(""),
                    warningIcon = root.AddChild("Warning").Off(),
                }
            );
        var (active, standBy) = (Bar(0), Bar(1));
        var panel = root.Add(
            new _Sc_SwitchCharacterHud
            {
                aciveHealthBar = active,
                standByHealthBar = standBy,
                activeCharaPortrait = Picture(),
                inactiveCharaPortrait = Picture(),
            }
        );
        Scene.Add(root);
        panel.applyPortrait(Art.White, Art.Halo);
        host.Frames();
        // Before the switch only the stand-by bar, with charaId 1, shows the Korvan's 20; the bar
        // for body 0 is still empty.
        Assert.Equal(("", "20"), (active.currentLifeTextM.Text, standBy.currentLifeTextM.Text));

        // No frame runs between this call and the checks, so the switch has to swap the portraits
        // and refill the active bar at once.
        panel.switchHud(1);

        Assert.Equal((Art.Halo, Art.White), (panel.activeCharaPortrait.Sprite, panel.inactiveCharaPortrait.Sprite));
        // The maximum is read back from the component instead of being written as 80, so the check
        // follows whatever the property reports. Potential health is 40 / 80 = 0.5.
        Assert.Equal(
            (20 / health.MaxHealth, 0.5f),
            (active.playerHealthImage.Fill, active.playerPotentialHealthImage.Fill)
        );
        Assert.Equal(($"{(int)health.MaxHealth}", true), (active.maxLifeTextM.Text, active.warningIcon!.Active));
    }

    [Theory, InlineData(1), InlineData(2)]
    public void EachPlayerOfTheOlderControllerGetsAHealthPackage(int players)
    {
        // The players are tagged before the panel enters the scene, so they can be found from its
        // first frame. One player lights only the first package; two light both.
        for (var i = 0; i < players; i++)
            host.Spawn(new _Sc_inputManager { Enabled = false }).Entity.Tag = Tags.Player;
        var (first, second) = (root.AddChild("First").Off(), root.AddChild("Second").Off());
        root.Add(new _Sc_HudDisplay { healhPackageP1 = first, healhPackageP2 = second });
        Scene.Add(root);
        host.Frames();
        Assert.Equal((true, players == 2), (first.Active, second.Active));
    }

    [Fact]
    public void ThePanelOfFiguresKeepsItsWordsAndTheCoverStartsOpaque()
    {
        root.AddChild("Backdrop");
        var lines = root.AddBox("Lines");
        var (level, points) = (lines.AddText("Level "), lines.AddText("Points "));
        var panel = root.Add<_Sc_playerInfosDisplay>();
        var group = root.Add(new UiGroup { Alpha = 0 });
        root.Add<_Sc_UIcoverManager>();
        Scene.Add(root);
        host.Frames();

        panel.getInfos(1, 0, 0, 0, 0);
        // A second call must replace the first figure and keep the word before it: "Level 1"
        // becomes "Level 7", not "Level 17".
        panel.getInfos(7, 2, 0, 0, 0);

        Assert.Equal(("Level 7", "Points 2", 1), (level.Text, points.Text, group.Alpha));
    }

    [Fact]
    public void AReadyKorvanIsNamedWhileTheBorderFlashes()
    {
        host.StartServices();
        root.Animated(Controllers.FollowTriggers("Close", "Start"));
        var name = root.AddText("");
        var notice = root.Add(
            new _Sc_korvanReadyHud
            {
                screenBorderImage = Picture(),
                feedbackAlphaCurve = Curve.Linear((0, 0), (2, 1)),
                korvanName = name.Localised(),
            }
        );
        Scene.Add(root);
        host.Frames();

        // The hero's name is passed as a text key, so the label is compared with the text looked
        // up for it.
        notice.korvanReady(Heroes.All[0].HeroName);
        host.Seconds(0.5f);
        Assert.Equal((Texts.Get(Heroes.All[0].HeroName), "Start"), (name.Text, notice.myAnimator.StateName()));
        // This makes 1.5 seconds since the call, by which time the border is clear and the
        // animator has moved from Start to Close.
        host.Seconds(1);
        Assert.Equal((0, "Close"), (notice.screenBorderImage.Alpha, notice.myAnimator.StateName()));
    }

    private Image Picture() => root.AddImage("icons/heart");
}
