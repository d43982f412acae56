namespace Korvan.Tests;

/// <summary>Choosing, copying and deleting save slots.</summary>
public sealed class SaveMenuTests : IDisposable
{
    private const int NanitesLine = 1;

    private readonly Host host = new();

    private static _Sc_SaveMenu Menu => _Sc_SaveMenu.instance;

    /// <summary>Each slot's nanites as its card shows them, or "empty".</summary>
    private static string Cards =>
        string.Join(
            ",",
            Menu.slots.Select(slot =>
                slot.EmptyPart.Active ? "empty" : slot.SummaryLines[NanitesLine].Value.Text.Trim()
            )
        );

    private string Away => $"{host.DataFolder}-away";

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Touch)]
    public void CopyingAndDeletingTouchNoOtherSlot(InputDevice device)
    {
        MenuScenarios.StartWithTwoSaves(host);
        var user = new MenuUser(host, device);
        user.Use("menuSaves");
        Assert.Equal("340,12,empty", Cards);

        user.Do("Detail", () => MenuUser.Control("saveMenuDetail"));
        Assert.True(Menu.slots[0].Detail.ActiveInScene);
        user.Use(Menu.slots[0].Detail.GetInChildren<Button>()!.Entity);

        user.Do("Copy", () => MenuUser.Control("saveMenuCopy"));
        user.Reach(Menu.saveSlotButtonsList[2].Entity);
        user.Settle();
        user.Use("menuYes");
        Assert.Equal("340,12,340", Cards);

        user.Reach(Menu.saveSlotButtonsList[1].Entity);
        user.Do("Delete", () => MenuUser.Control("saveMenuDelete"));
        user.Use("menuYes");
        Assert.Equal("340,empty,340", Cards);
        Assert.Equal(1, _Sc_OptionsToSave.instance.lastSaveFileUsed);
        Assert.False(Menu.commandesIndications.Active);

        user.Back();
        Assert.False(Menu.Entity.Active);
    }

    [Fact]
    public void OpeningTheMenuKeepsTheSlotInUse()
    {
        MenuScenarios.SaveSlots(host);
        var user = new MenuUser(host);
        user.Reach(Menu.saveSlotButtonsList[1].Entity);
        user.Back();

        user.Use("menuSaves");

        Assert.Same(Menu.saveSlotButtonsList[1].Entity, UiEvents.Selected);
        Assert.Equal(
            (1, 1, 12),
            (
                _Sc_OptionsToSave.instance.lastSaveFileUsed,
                _Sc_DataToSave.instance.currentSlot,
                _Sc_DataToSave.instance.psymAccumulated
            )
        );
    }

    [Theory]
    [InlineData(1, "Overwrite save slot")]
    [InlineData(2, "Copy to save slot")]
    public void AKeyOnTheCopysTargetLeadsToTheQuestion(int target, string question)
    {
        MenuScenarios.SaveSlots(host);
        var user = new MenuUser(host);
        user.Tap("Copy");

        user.Use(Menu.saveSlotButtonsList[target].Entity);

        Assert.Equal(
            (question, $"{target + 1}"),
            (Menu.copyQuestion.Start.textToSet!.Text, Menu.copyQuestion.Number.Text)
        );
        Assert.Same(Menu.copyDefaultButton, UiEvents.Selected);
    }

    [Fact]
    public void TheMainMenuWarnsForAsLongAsTheSlotCannotBeSaved()
    {
        var panel = host.StartMainMenu().m_MainMenu;
        var warning = Scene.Find<_Sc_SaveFileActiveText>()!.warning;
        Assert.False(warning.Active);

        var obstacle = Directory.CreateDirectory(DataFiles.PathOf("slot0.krvn.tmp"));
        panel.Active = false;
        panel.Active = true;
        Assert.NotEmpty(host.TakeErrors());
        Assert.True(warning.Active);

        obstacle.Delete();
        host.Until(() => !warning.Active);
    }

    [Fact]
    public void SavesThatTurnUpUnderTheMenuAreTakenUpWithTheirOptions()
    {
        host.StartServices();
        (_Sc_OptionsToSave.instance.languageUsed, _Sc_OptionsToSave.instance.lastSaveFileUsed) = (4, 2);
        _Sc_OptionsToSave.instance.saveOptions();
        (_Sc_DataToSave.instance.currentSlot, _Sc_DataToSave.instance.winNumber) = (2, 9);
        _Sc_DataToSave.instance.Save();
        TakeDiskAway();

        using var launch = new Host(dataFolder: host.DataFolder);
        var panel = launch.StartMainMenu().m_MainMenu;
        Assert.Equal(0, _Sc_DataToSave.instance.winNumber);
        BringDiskBack();
        panel.Active = false;
        panel.Active = true;

        Assert.Equal((2, 9), (_Sc_DataToSave.instance.currentSlot, _Sc_DataToSave.instance.winNumber));
        Assert.Equal("Spielstand : 3", Scene.Find<_Sc_SaveFileActiveText>()!.Require<Label>().Text);
    }

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    [InlineData(InputDevice.Touch)]
    public void NoCopyReplacesAGameThatTurnsUpUnderTheOpenMenuUnseen(InputDevice device)
    {
        MenuScenarios.StartWithTwoSaves(host);
        TakeDiskAway();
        using var launch = new Host(dataFolder: host.DataFolder);
        launch.StartMainMenu();
        var user = new MenuUser(launch, device);
        user.Use("menuSaves");
        user.Do("Copy", () => MenuUser.Control("saveMenuCopy"));
        Assert.Equal("0,empty,empty", Cards);

        BringDiskBack();
        user.Reach(Menu.saveSlotButtonsList[1].Entity);
        user.Settle();
        user.Use("menuYes");
        Assert.Equal("340,12,empty", Cards);

        File.Copy(DataFiles.PathOf("slot1.krvn"), DataFiles.PathOf("slot2.krvn"), overwrite: true);
        user.Reach(Menu.saveSlotButtonsList[2].Entity);
        Assert.Equal("340,12,12", Cards);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void WhatWasPlayedWithoutTheDiskIsKeptThoughTheGameIsLeftAsSoonAsItIsBack(bool inRun)
    {
        host.StartServices();
        _Sc_DataToSave.instance.winNumber = 9;
        _Sc_DataToSave.instance.Save();
        TakeDiskAway();

        using var launch = new Host(dataFolder: host.DataFolder);
        if (inRun)
            launch.StartRun();
        else
            launch.StartMainMenu();
        _Sc_DataToSave.instance.winNumber = 1;
        _Sc_DataToSave.instance.Save();
        BringDiskBack();
        launch.World.Dispose();

        Assert.Single(Directory.GetFiles(host.DataFolder, "slot0.krvn.bad"));
    }

    [Fact]
    public void TheMainMenuTellsWhereADamagedSlotWasPut()
    {
        DataFiles.Write("slot0.krvn", "half a sa");

        host.StartMainMenu();

        var warning = Scene.Find<_Sc_SaveFileActiveText>()!.warning;
        Assert.Equal((true, "Save set aside as slot0.krvn.bad"), (warning.Active, warning.Require<Label>().Text));
    }

    [Fact]
    public void LeavingTheMenuEndsCopyMode()
    {
        MenuScenarios.SaveSlots(host);
        var user = new MenuUser(host);
        user.Tap("Copy");
        user.Back();

        user.Use("menuSaves");
        user.Reach(Menu.saveSlotButtonsList[1].Entity);

        Assert.False(Menu.copyCheckerCanvas.Active);
        Assert.Equal(12, _Sc_DataToSave.instance.psymAccumulated);
    }

    [Fact]
    public void MinutesOfRandomPressesLeaveEachCardTrueToItsFileAndAWayOut()
    {
        MenuScenarios.SaveSlots(host);
        var (menu, user) = (Scene.Find<MainMenu>()!, new MenuUser(host));
        Key[] keys =
        [
            Key.Enter,
            Key.Enter,
            Key.Escape,
            Key.C,
            Key.Delete,
            Key.E,
            Key.Up,
            Key.Down,
            Key.Left,
            Key.Right,
        ];
        menu.m_ButtonPlay.ClearListeners();
        menu.m_Tutorial.ClearListeners();

        user.Fumble(
            seed: 1,
            seconds: 300,
            keys,
            () =>
                Assert.True(UiEvents.Selected is { ActiveInScene: true }, $"The focus is on {UiEvents.Selected?.Path}.")
        );

        var shown = Cards;
        Menu.displaySaveData();
        Assert.Equal(shown, Cards);
        for (var presses = 0; presses < 3 && !menu.m_ConfirmExit.Active; presses++)
            user.Back();
        Assert.True(menu.m_ConfirmExit.Active);
    }

    [Theory]
    [InlineData(3723, true, " 01:02:03")]
    [InlineData(3723.25f, false, " 62:03<size=70%>:25</size>")]
    [InlineData(0, false, " --:--:--")]
    public void TimesReadAsClocks(float seconds, bool hourClock, string shown) =>
        Assert.Equal(shown, SlotPanels.setTime(seconds, hourClock));

    private void TakeDiskAway()
    {
        host.World.Dispose();
        Directory.Move(host.DataFolder, Away);
    }

    private void BringDiskBack()
    {
        Directory.Delete(host.DataFolder, recursive: true);
        Directory.Move(Away, host.DataFolder);
    }
}
