namespace Korvan.Content;

/// <summary>The end-of-run screen: how far the run got, then either its figures or its loadout and times.</summary>
public static class EndScreen
{
    private const float PanelWidth = 640;
    private const float PanelHeight = 470;
    private const float RowWidth = 550;

    public static void AddTo(Entity scene)
    {
        var screen = scene.AddChild("End of run").AsScreen(ScreenOrder.Menus);
        var page = screen.AddGroup("Page");
        var root = page.Entity;
        root.AddDimmer(0.1f);
        var menu = new MenuFin { mainBkg = root };
        var victory = AddVerdict(root, "endWon", "title/emblem", Palette.Gold);
        menu.winArt.Add(victory);
        menu.loseArt.Add(AddVerdict(root, "endLost", "icons/map/boss", Palette.Heart));
        AddProgress(root);

        var figures = root.AddGroup("Figures");
        AddRun(AddSection(figures.Entity, "endRun", side: -1));
        AddPilot(AddSection(figures.Entity, "endPilot", side: 1));
        var details = root.AddGroup("Details");
        AddLoadout(AddSection(details.Entity, "endLoadout", side: -1));
        AddTimes(AddSection(details.Entity, "endTimes", side: 1));

        var row = root.AddRow(8).At(0, -440);
        menu.buttons.Add(row.AddKeyButton("endPlayAgain", menu.PlayAgain, 400));
        menu.buttons.Add(row.AddKeyButton("endNext", menu.Next, 400));
        menu.buttons.Add(row.AddKeyButton("endDetails", menu.ShowDetails, 400));
        menu.buttons.Add(row.AddKeyButton("endMainMenu", menu.BackToMenu, 400));

        var driver = menu._sc_gameOverMenuAnim = screen.Add<_Sc_gameOverMenuAnim>();
        var controller = Controllers
            .Panel(figures.Entity, alpha => page.Alpha = alpha, "Start", "Close", seconds: 0.4f)
            .Parameter("isOpened");
        controller
            .State("Start")
            .OnEnter(_ =>
            {
                if (victory.Active)
                    Sounds.GameWon.PlayFlat();
                else
                    driver.playPopSound();
            });
        var views = controller.AddLayer();
        views.State("figures").Plays(Swap(figures, details)).To("details", When.True("showDetails"));
        views.State("details").Plays(Swap(details, figures)).To("figures", When.False("showDetails"));
        page.Alpha = 0;
        screen.Animated(controller, realTime: true);
        screen.Add(menu);
    }

    private static Clip Swap(UiGroup shown, UiGroup hidden) =>
        new Clip().Float(alpha => hidden.Alpha = alpha, (0, 0)).Float(alpha => shown.Alpha = alpha, (0, 0), (0.2f, 1));

    private static Entity AddVerdict(Entity page, string key, string icon, Color color)
    {
        var verdict = page.AddBox(key);
        verdict.AddHalo(color.WithAlpha(0.45f), 520).At(0, 440);
        verdict.AddImage(icon, 104).At(0, 464);
        verdict.AddHeadline(key).Tinted(color).At(0, 372);
        return verdict;
    }

    private static void AddProgress(Entity page)
    {
        const float Width = 1000;
        var panel = page.AddChild("Progress").Sized(Width, 120).At(0, 236);
        var bar = panel.AddBar(Palette.Saffron, Width, 22).At(Anchor.Bottom, 0, 20);
        bar.Enabled = bar.Trail.Enabled = false;
        var infos = new _Sc_gameOverBiomeInfos
        {
            biomeName = panel.AddText("", TextStyles.Button.Outlined()).At(Anchor.Top).Localised(),
            barreProgression = bar.Fill,
        };
        for (int biome = 1; biome <= _Sc_DataToSave.BiomeCount; biome++)
        {
            Entity Mark(Color tint) =>
                bar
                    .Entity.AddImage("ui/map-room", 52)
                    .Tinted(tint)
                    .At(Width * ((float)biome / _Sc_DataToSave.BiomeCount - 0.5f), 0)
                    .Entity;
            infos.squares.Add((Mark(Palette.Iron), Mark(Color.White)));
        }
        panel.Add(infos);
    }

    private static Entity AddSection(Entity view, string key, int side)
    {
        var panel = view.AddPanel(PanelWidth, PanelHeight).At(side * (PanelWidth / 2 + 16), -100);
        panel.AddLocalised(key, TextStyles.Selected, RowWidth).At(Anchor.Top, 0, -26);
        return panel.AddColumn(4, Anchor.Top).At(Anchor.Top, 0, -76);
    }

    private static ResultRow AddResult(Entity list, string key, string icon, float height = 68)
    {
        var row = list.AddChild(key).Sized(RowWidth, height);
        row.AddImage(icon, height * 0.75f).At(Anchor.Left);
        row.AddLocalised(key, TextStyles.Body, 290 - height).Aligned(Anchor.Left).At(Anchor.Left, height);
        var mark = row.AddPatch(Palette.Gold, 104, 28).At(Anchor.Right, -146).Entity;
        mark.AddLocalised("endRecord", TextStyles.Caption with { Size = 17, Color = Palette.Ink }, 92);
        return new(
            row.Add<UiGroup>(),
            row.AddText("0", TextStyles.Value, 140).Aligned(Anchor.Right).At(Anchor.Right),
            mark
        );
    }

    private static void AddRun(Entity list) =>
        list.Add(
            new _Sc_gameOverGameInfos
            {
                timeValue = AddResult(list, "endTime", "icons/hourglass"),
                roomsValue = AddResult(list, "endRooms", "icons/map/start"),
                enemiesValue = AddResult(list, "endEnemies", "icons/weapon-pistol"),
                bossesValue = AddResult(list, "endBosses", "icons/map/boss"),
                crebuksValue = AddResult(list, "endCrebuks", "icons/crebuk"),
            }
        );

    private static void AddPilot(Entity list) =>
        list.Add(
            new _Sc_gameOverPlayerInfos
            {
                levelValue = AddResult(list, "levelSystemLevel", "icons/pilot"),
                survivalValue = AddResult(list, "branchSurvival", "icons/passive-survival"),
                soldierValue = AddResult(list, "branchAttack", "icons/passive-attack"),
                scientistValue = AddResult(list, "branchEnergy", "icons/passive-energy"),
                nanitesValue = AddResult(list, "endNanites", "icons/nanite"),
            }
        );

    private static void AddLoadout(Entity list)
    {
        LoadoutEntry Entry(float height)
        {
            var row = list.AddChild("Entry").Sized(RowWidth, height);
            var name = row.AddText("", TextStyles.Body, 460).Aligned(Anchor.Left).At(Anchor.Left, 80);
            Image Picture(string sprite) => row.AddImage(sprite, height).At(Anchor.Left, 32 - height / 2);
            return new(
                row.Add<UiGroup>(),
                Picture("ui/chip-socket"),
                name.Localised(),
                Picture("icons/padlock").Entity
            );
        }

        var infos = new _Sc_gameOverLoadoutInfos { weapon = Entry(62), videImage = Art.Sprite("ui/chip-socket") };
        for (int i = 0; i < _Sc_weaponData.MostSlots; i++)
            infos.puceSlotList.Add(Entry(42));
        infos.ability = Entry(62);
        list.Add(infos);
    }

    private static void AddTimes(Entity list)
    {
        const float Height = 41;
        var infos = list.Add<_Sc_gameOverSpeedrunInfos>();
        for (int biome = 0; biome < _Sc_DataToSave.BiomeCount; biome++)
            infos.rows.Add(
                (
                    AddResult(list, $"nameBiome{biome + 1}", "icons/hourglass", Height),
                    AddResult(list, Hud.NameKey((BossId)biome), "icons/map/boss", Height)
                )
            );
    }
}
