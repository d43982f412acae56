namespace Korvan.Tests;

/// <summary>With everything up at once, each widget keeps to the window and to its own place.</summary>
public sealed class HudLayoutTests
{
    private static readonly Vector2[] WindowSizes = [new(1920, 1080), new(1280, 800), new(2560, 1080), new(1280, 720)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NothingIsCutOffOrOverlapsAsTheWindowIsResized(bool byTouch)
    {
        using var host = new Host();
        if (byTouch)
            HudScenarios.CrowdedByTouch(host);
        else
            HudScenarios.Crowded(host);
        var objective = _Sc_onBoardingObjectiveHud.instance;
        var bossBar = _Sc_HealthBossDisplay.instance;
        bossBar.exteriorfade(active: false);
        objective.setNewObjective(new() { ObjectiveTextTitle = "hudDamage" });
        AssertTidy(host);

        // The name line and the experience gauge take turns in one place.
        var nameLine = _Sc_pilotPortrait.instance.nameText.Entity;
        Assert.False(nameLine.Active);
        _Sc_experiencGaugeHud.instance.mainParent.Alpha = 0;

        // Only a real run, which has no objectives, has bosses and can gather so many shields.
        objective.idleVideAnim();
        bossBar.exteriorfade(active: true);
        for (int i = 0; i < 40; i++)
            Sc_Cerveau.instance._sc_piloteHealth.addShield(1, usefx: false);
        AssertTidy(host);
        Assert.True(nameLine.Active);
    }

    private static void AssertTidy(Host host)
    {
        foreach (var size in WindowSizes)
        {
            Screen.Size = size;
            host.Seconds(0.9f);
            var window = new Rect(Vector2.Zero, size);
            var parts = Widgets()
                .SelectMany(
                    (widget, id) => widget.SelectMany(Drawn).Select(part => (id, part.Entity.Path, part.UiRect.Bounds))
                )
                .ToList();

            Assert.True(parts.DistinctBy(part => part.id).Count() >= 13);
            Assert.Empty(parts.Where(part => !window.Contains(part.Bounds)).Select(part => part.Path));
            string[] clashes =
            [
                .. from a in parts
                from b in parts
                where a.id < b.id && a.Bounds.Overlaps(b.Bounds)
                select $"{size}: {a.Path} {a.Bounds} on {b.Path} {b.Bounds}",
            ];
            Assert.True(clashes.Length == 0, string.Join('\n', clashes));
        }
    }

    /// <summary>The objects of one entry are drawn over each other on purpose.</summary>
    private static Entity[][] Widgets()
    {
        var touch = PlayerInput.instance;
        return
        [
            [
                _Sc_energieRobotHud.instance.Entity,
                _Sc_experiencGaugeHud.instance.mainParent.Entity.Parent!,
                touch.m_ButtonSwitch,
                touch.m_ButtonShield,
            ],
            [_Sc_AbilitiesHud.instance.Entity, _Sc_radialCoolDown.instance.Entity],
            [_Sc_viePiloteHud.instance.Entity],
            [_Sc_pilotPortrait.instance.Entity, touch.m_ButtonInventory],
            [_Sc_pilotPortrait.instance.nameText.Entity],
            [_Sc_moneyManager.instance.Entity],
            [_Sc_CanvasMiniMapHudAnim.instance.Entity],
            [_Sc_ChronometreHudAnimator.instance.Entity],
            [_Sc_TimeStamps.instance.Entity],
            [_Sc_levelUpNotif.instance.Entity],
            [_Sc_onBoardingObjectiveHud.instance.Entity],
            [_Sc_tutoNotif.instance.Entity],
            [_Sc_HealthBossDisplay.instance.Entity],
            [_Sc_DisplayInputs.instance.Entity],
            [SystemMessage.instance.Entity],
            [Scene.All<Canvas>().Single(canvas => canvas.Entity.Name == "Menu shortcuts").Entity],
            .. touch
                .m_VirtualGamepad.Entity.Children.ToArray()
                .Except([touch.m_ButtonSwitch, touch.m_ButtonShield, touch.m_ButtonInventory])
                .Select(control => new[] { control }),
        ];
    }

    private static IEnumerable<Graphic> Drawn(Entity widget) =>
        widget
            .GetAllInChildren<Graphic>()
            .Where(part =>
                part is { IsRunning: true, Alpha: > 0 } and not Image { Blend: Blend.Additive } && IsShown(part.Entity)
            );

    private static bool IsShown(Entity? entity) =>
        entity is null || (entity.Get<UiGroup>() is not { Alpha: 0 } && IsShown(entity.Parent));
}
