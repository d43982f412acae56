/*
 * Opens each menu with enough behind it to fill it. The Start methods prepare a state, with two
 * saves, an equipped run or an explored map, and a scenario then opens its menu through MenuUser
 * or the Open helper, both of which wait for it to settle. Recap and SaveSlots are themselves the
 * base of further scenarios, reached through RecapTab and SlotCommand. The state has to be ready
 * before the menu opens, so the order of the calls matters.
 */
namespace Korvan.Tools;

/// <summary>Each menu, open and with something to show.</summary>
public static class MenuScenarios
{
    [Scenario("options")]
    public static void Options(Host host)
    {
        host.StartMainMenu();
        new MenuUser(host).Use("menuSettings");
    }

    [Scenario("save-slots")]
    public static void SaveSlots(Host host)
    {
        StartWithTwoSaves(host);
        new MenuUser(host).Use("menuSaves");
    }

    [Scenario("save-details")]
    public static void SaveDetails(Host host) => SlotCommand(host, "Detail");

    [Scenario("save-copy")]
    public static void SaveCopy(Host host)
    {
        SlotCommand(host, "Copy");
        // Choosing Copy leaves the menu waiting for a target, and index 1 names the second slot as
        // that target.
        new MenuUser(host).Use(_Sc_SaveMenu.instance.saveSlotButtonsList[1].Entity);
    }

    [Scenario("save-delete")]
    public static void SaveDelete(Host host) => SlotCommand(host, "Delete");

    [Scenario("pause")]
    public static void PauseMenu(Host host) => Open(StartEquipped(host), "Pause");

    [Scenario("toast")]
    public static void Toast(Host host)
    {
        host.StartRun();
        SystemMessage.instance.DisplayMessage(SystemMessage.NoKey);
        host.Seconds(0.5f);
    }

    [Scenario("map")]
    public static void Map(Host host)
    {
        Open(StartExplored(host), "Map");
        var map = FullMapMenu.instance;
        // The mean of the room positions: (0, 0), (10, 0) and (20, 6) give (10, 2). The room
        // nearest to it gets the selection through its first child. Aggregate throws on an empty
        // list, so the rooms must have been sent to the map, as StartExplored does.
        var middle = map.posList.Aggregate(Vector2.Add) / map.posList.Count;
        UiEvents.Select(map.goList.MinBy(room => Vector2.Distance(room.Position, middle))![0]);
        host.Seconds(0.3f);
    }

    [Scenario("recap")]
    public static void Recap(Host host)
    {
        StartEquipped(host);
        // The length of the list doubles as the index into the pool and grows with each pass. From
        // an empty list the picks are 0, 1, 2 and 3, so the attack branch, named twice, gives two
        // different entries. Each pool must be long enough for its index.
        foreach (
            var branch in (int[])
                [Passive.AttackBranch, Passive.EnergyBranch, Passive.SurvivalBranch, Passive.AttackBranch]
        )
            Sc_EndStats.instance.ListPassif.Add(PassivePools.Of(branch)[Sc_EndStats.instance.ListPassif.Count]);
        Open(host, "Options");
    }

    [Scenario("passive-tooltip")]
    public static void PassiveTooltip(Host host)
    {
        Recap(host);
        // The recap must already be open and settled, since the mouse is moved to where the icon
        // is drawn at that moment.
        host.Input.MoveMouse(Scene.All<PersoRecap_OnHoverSkill>()[0].Entity.UiRect.Bounds.Centre);
        host.Seconds(0.6f);
    }

    [Scenario("chip-mark")]
    public static void ChipMark(Host host)
    {
        Recap(host);
        host.Input.MoveMouse(PersoRecapScreen.instance.chipContours[0].UiRect.Bounds.Centre);
        host.Seconds(0.3f);
    }

    [Scenario("chip-tooltip")]
    public static void ChipTooltip(Host host) => RecapTab(host, 1);

    [Scenario("chip-removal")]
    public static void ChipRemoval(Host host)
    {
        // The tab has to be showing before the action is tapped, because the same key does other
        // things in other menus.
        RecapTab(host, 1);
        Open(host, "Copy");
    }

    [Scenario("chip-inventory")]
    public static void ChipInventory(Host host)
    {
        RecapTab(host, 1);
        new MenuUser(host).Use(PersoRecapScreen.instance.Slots[1].Entity);
    }

    [Scenario("recap-korvan")]
    public static void RecapKorvan(Host host) => RecapTab(host, 2);

    [Scenario("recap-settings")]
    public static void RecapSettings(Host host) => RecapTab(host, 3);

    [Scenario("curtain")]
    public static void Curtain(Host host)
    {
        host.StartRun();
        Pause.instance.enableFadeUpComponent();
        // The wait that follows is shorter than the one menus are given to settle, so the curtain
        // is seen on its way.
        _Sc_FadeInUp.instance.setState(1);
        host.Seconds(0.65f);
    }

    [Scenario("credits")]
    public static void Credits(Host host)
    {
        host.StartRun();
        _Sc_roundManager.instance.ShowCredits();
        host.Seconds(14);
    }

    /// <summary>The main menu, with a long game in the first slot, a short one in the second and none in the third.</summary>
    public static void StartWithTwoSaves(Host host)
    {
        host.StartServices();
        // One object is written out twice with a different current slot. The second slot is saved
        // first, so the wins, temple and times set afterwards reach only the first slot, which is
        // also the one left current.
        var slot = _Sc_DataToSave.instance;
        (slot.currentSlot, slot.psymAccumulated, slot.deathNumber, slot.totalPlayTime) = (1, 12, 2, 900);
        slot.Save();
        (slot.currentSlot, slot.psymAccumulated, slot.deathNumber, slot.totalPlayTime) = (0, 340, 27, 3723);
        (slot.winNumber, slot.templeReached, slot.bestTime, slot.bossesTimeScore[1]) = (3, 4, 3723.25f, 125.5f);
        slot.Save();
        // The menu is loaded after both saves are written, so it finds them.
        Scenes.LoadNow(SceneLoader.MenuScene);
        host.Frames(2);
    }

    /// <summary>A run with a weapon of three slots or more, a chip in the first and six in the bag.</summary>
    public static Host StartEquipped(Host host)
    {
        host.StartRun();
        // First throws when no weapon has exactly three slots, so a change to the weapon list can
        // stop every scenario that starts here.
        Sc_Cerveau.instance.sc_player_fire.myWeaponData = Weapons
            .All.First(weapon => weapon.puceSlotNumber == 3)
            .Copy();
        var chips = Sc_ChipSlots.instance;
        chips.forceEquipChip(0, Chips.Epic[0]);
        // Three common chips, two epic and one legendary make six. Skip(1) leaves out the epic
        // chip that was just equipped, so it is not in the bag as well.
        chips.puceInventoryList.AddRange([.. Chips.Common.Take(3), .. Chips.Epic.Skip(1).Take(2), Chips.Legendary[0]]);
        return host;
    }

    /// <summary>A run with every room on the map.</summary>
    public static Host StartExplored(Host host)
    {
        StartEquipped(host);
        // Inactive rooms are included, since those not yet visited may be switched off. Each
        // room's floor drawing is made active before the room is sent to the map, and reward rooms
        // are passed over.
        foreach (var room in Scene.All<SendToMapList>(includeInactive: true).Where(room => !room.isRewardRoom))
        {
            room.Entity[MapDrawingLayout.Floor].Active = true;
            room.sendToMap(fromS301: false);
        }
        Scene.All<_Sc_DoorSystem>(includeInactive: true).ForEach(doors => doors.ActivateMapLayerObjects());
        return host;
    }

    private static void Open(Host host, string action)
    {
        // Settling after the tap lets a caller use the menu at once.
        host.Input.Tap(action);
        new MenuUser(host).Settle();
    }

    private static void SlotCommand(Host host, string action)
    {
        SaveSlots(host);
        Open(host, action);
    }

    private static void RecapTab(Host host, int tab)
    {
        // Every tab is reached through the recap, which opens the run's menu with passives and
        // chips in it; tab is the index of the title button.
        Recap(host);
        new MenuUser(host).Use(PersoRecapScreen.instance.TitlesButtons[tab].Entity);
    }
}
