namespace Korvan.Tests;

/// <summary>The cheat panel and the debug keys.</summary>
public sealed class DeveloperToolsTests : IDisposable
{
    private readonly Host host = new();

    private static CheatGeneral Panel => CheatGeneral.instance;

    private static Sc_Cerveau Hub => Sc_Cerveau.instance;

    public void Dispose() => host.Dispose();

    [Fact]
    public void AnOrdinaryLaunchHasNoneOfIt()
    {
        host.StartRun();
        foreach (var key in (Key[])[Key.Backquote, Key.G, Key.H])
            host.Input.Tap(key);
        host.Frames(3);

        Assert.False(
            CheatGeneral.Exists || DebugInfo.Exists || Hub._sc_piloteHealth.godMode || Passive.Has(Passive.A001)
        );
    }

    [Fact]
    public void EachTabGrantsWhatItLists()
    {
        DeveloperScenarios.CheatPanel(host);
        var crebuks = _Sc_moneyManager.instance.crebuksCount;
        Panel.m_ButtonAddMoney.Press();
        Assert.Equal(crebuks + 1000, _Sc_moneyManager.instance.crebuksCount);

        Assert.Equal(PressLastOf(tab: 1), Hub.sc_player_fire.myWeaponData!.weaponName);
        Assert.Equal(PressLastOf(tab: 2), Hub._sc_tacticalAbilityLauncher._sc_tacticalAbility!.abilityName);
        Assert.Equal(PressLastOf(tab: 3), Assert.Single(Sc_ChipSlots.instance.puceInventoryList).puceName);
        PressLastOf(tab: 3);
        Assert.Empty(Sc_ChipSlots.instance.puceInventoryList);

        var name = PressLastOf(tab: 4);
        PressLastOf(tab: 4);
        var learnt = Assert.Single(Sc_EndStats.instance.ListPassif);
        Assert.True(learnt.passiveName == name && Passive.Has(learnt.passiveRef));
    }

    [Fact]
    public void TheLevelCheatReachesTheHudAndTheSwitchesOutlastANewBiome()
    {
        DeveloperScenarios.CheatPanel(host);
        var damage = Hub.sc_player_fire.damage;
        Panel.m_ButtonAddSkillPoint.Press();
        var gauge = _Sc_experiencGaugeHud.instance;
        Assert.Equal(("2", Hub._sc_playerExperience.requiredXp), (gauge.currentLevelText.Text, gauge.experienceMax));

        Panel.m_ButtonGodMode_On.Press();
        Panel.m_ButtonOneShotKill_On.Press();
        host.LoadBiome();
        host.UntilPlayable();
        Assert.Equal((true, 1000), (Hub._sc_piloteHealth.godMode, Hub.sc_player_fire.damage));

        Panel.m_ButtonGodMode_Off.Press();
        Panel.m_ButtonOneShotKill_Off.Press();
        host.Frames(2);
        Assert.Equal((false, damage), (Hub._sc_piloteHealth.godMode, Hub.sc_player_fire.damage));
    }

    [Fact]
    public void ARoomButtonLeadsToTheRoomThatItNames()
    {
        DeveloperScenarios.CheatPanel(host);
        var button = Panel.m_RoomButton[3];
        var room = Scene.FindByName(button.Entity.GetInChildren<Label>()!.Text)!.Require<DungeonTile>();

        button.Press();

        Assert.True(room.Placement.Bounds.Contains(Hub.Position));
        Assert.False(Panel.m_MainCanvas.Active);
        Assert.True(Panel.m_ButtonGoToBossRoom.Interactable && Panel.m_ButtonGoToShopRoom.Interactable);
    }

    [Fact]
    public void EveryRoomOfTheTutorialCanBeJumpedToInTurn()
    {
        App.IsDeveloper = true;
        host.StartRun(tutorial: true);
        var buttons = Panel.m_RoomButton.Where(button => button.Entity.Active).Skip(1).ToList();
        Assert.Equal(11, buttons.Count);

        foreach (var button in buttons)
        {
            var room = Scene.FindByName(button.Entity.GetInChildren<Label>(includeInactive: true)!.Text)!;
            Panel.Show(true);
            button.Press();
            host.Seconds(0.5f);
            Assert.True(room.Require<DungeonTile>().Placement.Bounds.Contains(Hub.Position), room.Name);
        }
        Assert.True(_Sc_TutorialProgression.instance.unlockedChip);
    }

    [Fact]
    public void AKeyThatAlsoPlaysNeedsControl()
    {
        DeveloperScenarios.CheatPanel(host);
        var freeCamera = Scene.Find<_Sc_debugMoveCam>()!;
        host.Input.Tap(Key.G);
        host.Input.Tap(Key.W);
        host.Frames(3);
        Assert.True(Hub._sc_piloteHealth.godMode);
        Assert.False(freeCamera.debugCamIsActive);

        host.Input.Press(Key.LeftControl);
        host.Input.Tap(Key.W);
        host.Frames(30);
        Assert.True(freeCamera.debugCamIsActive);
    }

    [Fact]
    public void APrototypeBulletHurtsPoisonsAndSlows()
    {
        DeveloperScenarios.Prototypes(host);
        var dido = Scene.Find<TestFindClasses>()!.Dido!;
        var health = dido.Require<Health_Player>();

        host.Until(() => health.currentHealth < 100);
        Assert.Equal(75, health.currentHealth);
        Assert.True(dido.Require<FoeStatus>().IsSlowed);

        host.Seconds(2.1f);
        Assert.Equal(55, health.currentHealth);
    }

    [Fact]
    public void APrototypeHealthDrainsHealsDiesAndComesBack()
    {
        var health = host.Spawn(new Health_Player());
        health.Entity.Add(new _Sc_DeathCount { currentCharaAlive = 2 });
        (Action Do, float Seconds, float Left)[] steps =
        [
            (() => { }, 0.1f, 100),
            (() => health.Dot(1, 40, ticks: 0), 1.1f, 60),
            (() => health.Hot(0.5f, 10, ticks: 2), 1.1f, 80),
            (() => health.Hot(1, 10, ticks: 0), 1.1f, 90),
            (health.Repair, 0, 100),
            (() => health.ReceiveDamage(500), 0, 0),
            (() => health.ReceiveHeal(50), 0, 0),
            (() => health.Run(health.AutoRezLoop()), 10.1f, 105),
        ];

        foreach (var (act, seconds, left) in steps)
        {
            act();
            host.Seconds(seconds);
            Assert.Equal(left, health.currentHealth, 1f);
        }
    }

    [Fact]
    public void TheOlderControllerWalksAndDashesOncePerCooldown()
    {
        DeveloperScenarios.Prototypes(host);
        var dash = Scene.Find<_Sc_dash>()!;
        host.Input.Press(Key.D);
        host.Seconds(0.5f);
        Assert.True(dash.Position.X > 5);

        foreach (var dashes in (bool[])[true, false])
        {
            host.Input.Tap(Key.Space);
            host.Frames(2);
            Assert.Equal(dashes, dash.dashing);
            host.Seconds(0.3f);
        }
    }

    /// <summary>Presses the last entry of a tab, and answers its name's key.</summary>
    private string PressLastOf(int tab)
    {
        Panel.Show(true);
        Panel.m_Panels[tab].m_Button.Press();
        host.Frames(2);
        var entry = Panel.m_Panels[tab].m_Root.GetAllInChildren<WeaponButton>()[^1];
        entry.m_Button.Press();
        host.Frames(2);
        return entry.m_Info.key;
    }
}
