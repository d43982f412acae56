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
