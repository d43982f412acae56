/*
 * Builds the cheat panel, hidden at first, as five pages that are each a titled box with a scroll
 * list of button grids. AddTo is the way in: it puts CheatGeneral on the screen's root, then makes
 * a tab for weapons, abilities, chips and passives and fills its Groups with pairs of assets and
 * the grid meant for them. What a button does is left to the tab classes, apart from Credits and
 * Test scene, which get their click handlers here. A page has to exist before its tab is attached,
 * because AddPage sets the m_Root that the tab is added to.
 */
namespace Korvan.Content;

/// <summary>The cheat panel. Only testers read it, so its own words are not translated.</summary>
public static class CheatScreen
{
    private const float Width = 1800;
    private const float PageHeight = 820;
    /// <summary>
    /// Number of room buttons made in advance. AddGeneralPage gives them neither text nor a
    /// handler, only a shared parent in m_RoomRoot.
    /// </summary>
    private const int RoomButtons = 40;

    /// <summary>
    /// Indexed by the rarity number of weapons, abilities and chips, so the order must follow those
    /// numbers: 0 is Common, 2 is Legendary. A rarity with no entry here fails when a weapon
    /// heading is built.
    /// </summary>
    private static readonly string[] Rarities = ["Common", "Epic", "Legendary"];
    /// <summary>
    /// Indexed by weaponType in the same way, so type 1 with rarity 2 gives the heading "Rifles:
    /// Legendary".
    /// </summary>
    private static readonly string[] WeaponKinds = ["Pistols", "Rifles", "Shotguns", "Snipers"];
    /// <summary>
    /// The position of each title is the number handed to Passives.Of, so reordering the titles
    /// would put passives under the wrong heading.
    /// </summary>
    private static readonly string[] Branches = ["Survival", "Attack", "Energy"];

    private static readonly Template TabButton = new(
        "Tab",
        root =>
        {
            // The sliced image is kept in a variable because the button needs it as the Target of
            // its four colours.
            var face = root.AsSliced("ui/chamfer", 12).Sized(300, 56);
            root.Add(
                new Button
                {
                    Target = face,
                    Colors = new(Palette.Iron, Palette.IronLight, Palette.IronShade, Palette.Iron),
                    Navigation = Navigation.None,
                }
            );
            root.AddText("", TextStyles.Button.Outlined());
        }
    );

    private static readonly Template ItemButton = new(
        "Item",
        root =>
        {
            var button = root.Sized(280, 64).AsTile(new Button { Navigation = Navigation.None });
            // WeaponButton serves all four item tabs, not just weapons. Its icon, text and mark
            // take 52, 176 and 22 of the 280 width, which leaves 30 for the gaps, so widening one
            // means narrowing another.
            root.Add(
                new WeaponButton
                {
                    m_Button = button,
                    m_Icon = root.AddImage("ui/handle", 52).At(Anchor.Left, 8),
                    m_Info = root.AddText("", TextStyles.Secondary, 176)
                        .Aligned(Anchor.Left)
                        .At(Anchor.Left, 68)
                        .Localised(),
                    m_Select = root.AddImage("ui/handle", 22).Tinted(Palette.Mint).At(Anchor.Right, -10),
                }
            );
        }
    );

    public static void AddTo(Entity scene)
    {
        var root = scene.AddChild("Cheats").AsScreen(ScreenOrder.Cheats);
        // The panel is 80 wider than its pages and 180 taller than PageHeight, which leaves room
        // for the row of tab buttons and the margins.
        var panel = root.AddPanel(Width + 80, 1000);
        // Only the panel is switched off. The CheatGeneral component sits on the root above it, so
        // its own object stays active and can show the panel again.
        panel.Active = false;
        var general = root.Add(
            new CheatGeneral
            {
                m_BuildForReview = App.IsDeveloper,
                m_MainCanvas = panel,
                m_PanelsRoot = panel.AddRow().At(Anchor.Top, 0, -44),
                m_PanelButtonPrefab = TabButton,
                m_GrenadeAbility = AbilityBook.First,
                m_TutorialObjectives = Objectives.All,
                m_Color = Palette.SaffronShade,
            }
        );
        AddGeneralPage(general, AddPage(panel, general, "General"));

        // The page variable is declared here and overwritten by each later AddItems call, so a
        // tab's groups must be added before the next tab is made.
        var weapons = AddItems<CheatWeapons>(panel, "Weapons", Palette.Cobalt, out var page);
        // Weapons are grouped by a pair, and pairs sort by type first and rarity second: all
        // pistols from common to legendary, then rifles. A pair that no weapon has gets no
        // heading, unlike the fixed titles of the other tabs.
        foreach (
            var group in Weapons
                .All.GroupBy(weapon => (weapon.weaponType, weapon.weaponRarity))
                .OrderBy(group => group.Key)
        )
            weapons.Groups.Add(
                (group, AddGroup(page, $"{WeaponKinds[group.Key.weaponType]}: {Rarities[group.Key.weaponRarity]}"))
            );

        var abilities = AddItems<CheatAbilities>(panel, "Abilities", Palette.Clay, out page);
        AddGroups(abilities, page, Rarities, AbilityBook.OfRarity);

        var chips = AddItems<CheatChips>(panel, "Chips", Palette.Plum, out page);
        chips.m_Selected = page.AddStat("Chips in the inventory", "0", 420).Value;
        // The filter is lazy, so Chips.All is read when the group is enumerated and not while the
        // panel is being built.
        AddGroups(chips, page, Rarities, rarity => Chips.All.Where(chip => chip.rarity == rarity));

        var passives = AddItems<CheatPassives>(panel, "Passives", Palette.BrassShade, out page);
        passives.m_ButtonUnlockAll = AddCheat(page, "Unlock all");
        AddGroups(passives, page, Branches, Passives.Of);

        // One template is shared by the four tabs, so a change to ItemButton shows on all of them.
        weapons.m_ButtonPrefab = abilities.m_ButtonPrefab = chips.m_ButtonPrefab = passives.m_ButtonPrefab = ItemButton;
        // The general tab is listed among the panels that it controls. A new tab must be added
        // here as well as being built above.
        general.m_Panels = [general, weapons, abilities, chips, passives];
    }

    private static Entity AddPage(Entity panel, CheatPanel tab, string title)
    {
        tab.m_Root = panel.AddBox(title);
        // What is returned is the content of the scroll list, not the box, so whatever callers add
        // will scroll.
        return tab.m_Root.AddScrollList(Width, PageHeight).At(Anchor.Bottom, 0, 50).Content.Entity;
    }

    private static T AddItems<T>(Entity panel, string title, Color color, out Entity page)
        where T : CheatPanel, new()
    {
        // The tab is created loose, since AddPage must first write its m_Root; only then is it
        // attached to that same box.
        var tab = new T { m_Color = color };
        page = AddPage(panel, tab, title);
        return tab.m_Root.Add(tab);
    }

    private static void AddGroups<T>(CheatItems<T> tab, Entity page, string[] titles, Func<int, IEnumerable<T>> assets)
    {
        // The index of a title doubles as the key for its assets: with Rarities, "Epic" asks for
        // the assets of number 1.
        foreach (var (index, title) in titles.Index())
            tab.Groups.Add((assets(index), AddGroup(page, title)));
    }

    private static Entity AddGroup(Entity page, string title)
    {
        page.AddText(title, TextStyles.Caption);
        // Six columns of 280 take 1680 of the 1800 page width, leaving 120 for spacing. The cell
        // size matches ItemButton and AddCheat, so change the three together.
        return page.AddGrid(columns: 6, new(280, 64));
    }

    private static Button AddCheat(Entity parent, string text)
    {
        var button = parent.AddButton(text, width: 280, height: 64);
        button.Navigation = Navigation.None;
        return button;
    }

    private static void AddGeneralPage(CheatGeneral general, Entity page)
    {
        var player = AddGroup(page, "Player");
        general.m_ButtonOneShotKill_On = AddCheat(player, "One-shot kill");
        general.m_ButtonOneShotKill_Off = AddCheat(player, "One-shot off");
        general.m_ButtonGodMode_On = AddCheat(player, "God mode");
        general.m_ButtonGodMode_Off = AddCheat(player, "God mode off");
        general.m_ButtonAddMoney = AddCheat(player, "Money");
        general.m_ButtonAddEnergy = AddCheat(player, "Energy");
        general.m_ButtonAddSkillPoint = AddCheat(player, "Level");
        general.m_ButtonAddExperience = AddCheat(player, "Korvan XP");

        general.m_ButtonRateApp = AddCheat(player, "Rate");
        general.m_ButtonRateApp.Entity.Add<DisableIfStandalone>();

        var jumps = AddGroup(page, "Go to");
        general.m_ButtonGoToBossRoom = AddCheat(jumps, "Boss");
        general.m_ButtonGoToShopRoom = AddCheat(jumps, "Shop");
        general.m_ButtonGoToRewardRoom = AddCheat(jumps, "Reward room");
        var loader = general.Entity.Add<SimpleLoadScene>();
        // DebugTests is looked up at the click, not now, because it belongs to the biome scene.
        // Where there is none, the click does nothing.
        AddCheat(jumps, "Credits").Clicked += () => Scene.Find<DebugTests>()?.ButtonClick();
        AddCheat(jumps, "Test scene").Clicked += () =>
        {
            // The panel is closed and time set back to normal speed before loading, so that a
            // stopped clock is not carried into the test scene.
            general.Show(false);
            Time.Scale = 1;
            // The loader takes a position, so the name is turned into one. TestScene.Name must
            // therefore be listed in Scenes.Names, or IndexOf gives -1.
            loader.LoadSceneAt(Scenes.Names.ToList().IndexOf(TestScene.Name));
        };

        general.m_RoomRoot = AddGroup(page, "Rooms");
        for (var room = 0; room < RoomButtons; room++)
            AddCheat(general.m_RoomRoot, "");

        var swipe = AddGroup(page, "Swipe distance");
        general.m_ButtonSensitivityMinus = AddCheat(swipe, "-");
        // The value is as wide as one grid cell, so it sits between the minus and plus buttons
        // like a third button.
        general.m_SensitivityValue = swipe.AddText("", TextStyles.Heading, 280);
        general.m_ButtonSensitivityPlus = AddCheat(swipe, "+");
    }
}
