/*
 * Brings the HUD into set states during a run. Most scenarios are layered: Begin starts the run,
 * Seasoned fills the HUD on top of it, BossBar adds the boss's bar and notices, and Crowded adds
 * still more, so a change to Seasoned shows in all that call it. The touch variants run their base
 * scenario and then tap the screen. State is pushed straight into the singletons of the running
 * game, so a run must be started before any of them is used.
 */
namespace Korvan.Tools;

/// <summary>The HUD in the middle of a run.</summary>
public static class HudScenarios
{
    /// <summary>Starts a run and waits until the HUD has finished opening.</summary>
    public static Sc_Cerveau Begin(Host host)
    {
        var hub = host.StartRun();
        host.Seconds(3);
        return hub;
    }

    /// <summary>The pilot has just hit two enemies.</summary>
    [Scenario("hud-hits")]
    public static void Hits(Host host)
    {
        var arena = host.StartArena(0, "fight-hall");
        // Both enemies are added asleep, so they do not start a fight of their own during the
        // three seconds before the hits.
        var poisoned = arena.AddEnemy("kiln", new(14, 4), awake: false);
        var struck = arena.AddEnemy("tusker", new(-14, 4), awake: false);
        host.Seconds(3);
        // One hit leaves damage over time and the other has a full critical chance, so two kinds
        // of hit are on screen at once. The short wait at the end keeps their feedback in view.
        poisoned.DealDamage(Hit.Plain(7) with { isDot = true, dotDamages = 2, dotDuration = 5 });
        struck.DealDamage(Hit.Plain(9) with { critChance = 100, critBonus = 100 });
        arena.Player._sc_piloteHealth.DealDamage();
        arena.Player._sc_piloteHealth.healFeedback(1);
        host.Seconds(0.25f);
    }

    /// <summary>Enemies stand behind the corners of the HUD.</summary>
    [Scenario("hud-visitors")]
    public static void Visitors(Host host)
    {
        // Seasoned ends with both prompts up, so they are taken down again before the enemies are
        // placed.
        Seasoned(host);
        _Sc_DisplayInputs.instance.UnDisplay();
        _Sc_DisplayInputs.instance.UnDisplayRecycle();
        Pause.instance.inCombat = true;
        // The pairs are fractions of the screen, turned into world positions through the main
        // camera, so the dummies land behind the HUD at any resolution. On 1920 by 1080 the first
        // pair is pixel (249.6, 961.2).
        foreach (var (x, y) in new[] { (0.13f, 0.89f), (0.21f, 0.91f), (0.15f, 0.05f), (0.9f, 0.06f) })
            host.SpawnDummy(Camera.Main!.ScreenToWorld(Screen.Size * new Vector2(x, y))).DealDamage(Hit.Plain(7));
        host.Seconds(1);
    }

    /// <summary>The five rooms nearest to the start have been cleared, the nearest last.</summary>
    [Scenario("minimap")]
    public static void Minimap(Host host)
    {
        var hub = Begin(host);
        hub._sc_piloteHealth.godMode = true;
        // The requirement is kept in two places and the gauge has its own maximum, so all three
        // are set to 1000 together. The high figure leaves room for the experience from several
        // fights.
        PlayerXP.instance.BaseRequiredXp = hub._sc_playerExperience.requiredXp = 1000;
        _Sc_experiencGaugeHud.instance.setMax(1000);
        var rooms = Scene.All<_Sc_TriggerSalleEnemies>(includeInactive: true);
        // Sorted by distance, the first room is skipped and the next five are visited from the
        // farthest to the nearest: ranks 5, 4, 3, 2, 1. Reverse reads the whole sorted sequence
        // before the first pass, so the distances are those from the starting place and moving the
        // pilot cannot change the order.
        foreach (var room in rooms.OrderBy(room => room.Entity.DistanceTo(hub.Entity)).Skip(1).Take(5).Reverse())
        {
            host.MovePlayer(room.Position);
            host.Seconds(1);
            // A room that starts no fight on entry is only walked into; WinFight is called just
            // for those that do.
            if (Pause.instance.inCombat)
                host.WinFight(room);
            host.Seconds(3);
        }
    }

    /// <summary>A pilot who has been hurt, shielded, armed and paid, with the energy for the Korvan.</summary>
    [Scenario("hud")]
    public static void Seasoned(Host host)
    {
        var hub = Begin(host);
        var pilot = hub._sc_piloteHealth;
        // The damage comes before the shield, so that the shield is not there to take it.
        pilot.DealDamage();
        pilot.addShield(1, usefx: false);
        // The slot count is changed on the copy that the pilot holds. Once the data is replaced,
        // checkWeapon has to run for the weapon to take it up, and the chips go in after that.
        hub.sc_player_fire.myWeaponData = Weapons.Named("sunspike").Copy();
        hub.sc_player_fire.myWeaponData.puceSlotNumber = 4;
        hub.sc_player_fire.checkWeapon();
        hub._sc_tacticalAbilityLauncher.changeAbility(AbilityBook.Named("grenade").Copy());
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("poison"));
        Sc_ChipSlots.instance.forceEquipChip(1, Chips.Named("chain"));
        LootScenarios.Give(crebuks: 248, scrap: 12);
        _Sc_KeysInventory.instance.addkey();
        hub._sc_playerExperience.gainXp(17);
        hub._sc_energieRobot.E021IncrementEnergy();
        host.Seconds(4);
        // The prompts come last, after the four seconds that the earlier gains have to play out,
        // and get half a second to appear.
        _Sc_DisplayInputs.instance.Display("interactionEquip");
        _Sc_DisplayInputs.instance.DisplayInputRecycle("interactionRecycle", 110);
        host.Seconds(0.5f);
    }

    [Scenario("hud-touch")]
    public static void ByTouch(Host host)
    {
        Seasoned(host);
        TakeUpTouch(host);
    }

    /// <summary>Everything that can be up at once: notice, dashboard, prompts and the boss's bar.</summary>
    [Scenario("boss-bar")]
    public static void BossBar(Host host)
    {
        Seasoned(host);
        _Sc_levelUpNotif.instance.DisplayLevelUp();
        _Sc_TimeStamps.instance.setStamps(isBiome: true, 312.25f);
        var bar = _Sc_HealthBossDisplay.instance;
        // The bar is opened for its boss before any value is sent to it. It rests at 800 of 1000
        // for 0.8 seconds, then falls to 640, and the scenario ends 0.2 seconds later, soon after
        // the drop from 80 to 64 percent.
        bar.Open((int)BossId.Vizav);
        bar.updateHealthBoss(800, 1000, hasRemnance: false);
        host.Seconds(0.8f);
        bar.updatePoisonStack(2, clean: false);
        bar.updateImpious(3, 10);
        bar.updateHealthBoss(640, 1000, hasRemnance: true);
        host.Seconds(0.2f);
    }

    /// <summary>The fullest that the screen can get, with a tip and a refusal on top of the boss's bar.</summary>
    [Scenario("hud-crowded")]
    public static void Crowded(Host host)
    {
        BossBar(host);
        _Sc_TimeStamps.instance.OpenDashboardButtonDown();
        _Sc_tutoNotif.instance.DisplayTutoBox(
            "Dash",
            "Nothing can hurt you while you dash.",
            ActionType.Dash,
            hasInputTip: true
        );
        // The display time is raised before the message is shown, so the refusal is still up when
        // the scenario ends.
        SystemMessage.instance.timeToDisplay = 60;
        SystemMessage.instance.DisplayMessage(SystemMessage.Wanted);
        GameEvents.ShowLevelUpButton?.Invoke(true);
        GameEvents.ShowDashButton?.Invoke(true);
        host.Seconds(0.5f);
    }

    [Scenario("hud-crowded-touch")]
    public static void CrowdedByTouch(Host host)
    {
        Crowded(host);
        TakeUpTouch(host);
    }

    [Scenario("hud-banner")]
    public static void Banner(Host host)
    {
        host.LoadBiome();
        // The pattern also fails while the instance is null, so the wait covers the time before
        // the banner exists as well as its fade to full alpha.
        host.Until(() => _Sc_LocationTitleDisplay.instance is { banner.Alpha: 1 }, 30);
        host.Seconds(1.5f);
    }

    [Scenario("hud-korvan")]
    public static void InTheKorvan(Host host)
    {
        Seasoned(host);
        _Sc_DisplayInputs.instance.UnDisplay();
        _Sc_DisplayInputs.instance.UnDisplayRecycle();
        // The switch needs the energy that Seasoned has given, and gets two seconds before the
        // ability is used from the Korvan.
        Sc_Cerveau.instance.SwitchButtonDown();
        host.Seconds(2);
        Sc_Cerveau.instance.AbilityButtonDown();
        host.Seconds(1);
    }

    [Scenario("hud-tip")]
    public static void Tip(Host host)
    {
        Seasoned(host);
        TutorialHelper.instance.SetArrowTarget(_Sc_energieRobotHud.instance.SwitchFillbar.Entity, useCircle: true);
        _Sc_tutoNotif.instance.DisplayTutoBox(
            Texts.Get("objectiveDash"),
            Texts.Get("tipDash"),
            ActionType.Dash,
            hasInputTip: true
        );
        host.Seconds(1.5f);
    }

    private static void TakeUpTouch(Host host)
    {
        // A real tap goes through the input, so the game itself finds out that touch is in use.
        host.Input.TouchTap(Screen.Size / 2);
        host.Seconds(0.5f);
    }
}
