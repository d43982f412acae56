namespace Korvan.Content;

/// <summary>The screen that shows the player's build: its frame, its tabs and their slides.</summary>
public static partial class RecapScreen
{
    private const float Width = 1720;
    private const float Height = 820;
    private const float SlideDistance = 70;
    private const float SlideSeconds = 0.16f;

    private static readonly (string TitleKey, string Slide)[] Tabs =
    [
        ("recapPilot", "vevid"),
        ("recapWeapon", "weapon"),
        ("recapKorvan", "korvan"),
        ("menuSettings", "settings"),
    ];

    public static void AddTo(Entity scene)
    {
        var screen = scene.AddChild("Recap").AsScreen(ScreenOrder.Menus);
        var recap = screen.Add(
            new PersoRecapScreen
            {
                rarityColors = new(Palette.Common, Palette.Epic, Palette.Legendary),
                emptyChipColor = Color.Clear,
                survivalistColor = Palette.Survival,
                soldierColor = Palette.Attack,
                scientistColor = Palette.Energy,
                imageVide = Art.Sprite("ui/chip-socket"),
                emptyComposupSprite = Art.Sprite("ui/chip-socket"),
                passiveButton = PassiveIcon,
                tooltipPrefab = PassiveTooltip,
            }
        );

        var main = screen.AddGroup("Main");
        main.Alpha = 0;
        recap.mainPanel = main.Entity;
        main.Entity.AddDimmer(0.5f);
        AddTitles(main.Entity, recap);
        var footer = main.Entity.AddFooter();
        footer.AddBackHint();

        var panel = main.Entity.AddPanel(Width, Height).At(0, -20);
        var pages = panel.AddGroup("Pages");
        AddPilotTab(recap.pilotPanel = pages.Entity.AddBox("Pilot"), recap);
        AddWeaponTab(recap.weaponPanel = pages.Entity.AddBox("Weapon"), recap);
        AddKorvanTab(recap.botPanel = pages.Entity.AddBox("Korvan"), recap);
        recap.settingsPanel = pages.Entity.AddColumn(10);
        recap.settingsPanel.Active = false;
        OptionsScreen.AddRows(recap.settingsPanel);

        var tooltips = pages.Entity.AddGroup("Tooltips");
        tooltips.BlocksPointer = false;
        recap.ToolTipsParent = recap.PassifToolTipParent = tooltips.Entity;

        var controller = Controllers.Panel(panel, a => main.Alpha = a, kind: ParameterKind.Trigger, seconds: 0.15f);
        AddSlides(controller.AddLayer(), pages);
        screen.Animated(controller, realTime: true);
        // The screen is moved by the driver's triggers alone.
        controller.Ignoring(screen.Add<_Sc_persoRecapMenuAnimations>().Parameters);
    }

    private static void AddTitles(Entity main, PersoRecapScreen recap)
    {
        var row = main.AddRow(14).At(0, 445);
        row.AddGlyph(ActionType.NextLeft, 60);
        foreach (var (index, (key, _)) in Tabs.Index())
        {
            var place = row.AddChild("Tab").Sized(320, 80);
            var tab = place.AddTile(320, 80, () => recap.changeMenu(index)).Voiced();
            AddLift(place, tab);
            tab.Entity.Name = key;
            tab.Entity.AddLocalised(key, TextStyles.Unselected, 280);
            var bar = tab.Entity.AddPatch(Palette.Highlight, 200, 6).At(Anchor.Bottom, 0, 12);
            tab.Entity.Add(new _Sc_changeFontMaterial { selectedBarre = bar });
            recap.TitlesButtons.Add(tab);
        }
        row.AddGlyph(ActionType.Detail, 60);
    }

    /// <summary>A tab's title rises while it has the focus.</summary>
    private static void AddLift(Entity place, Button tab)
    {
        var rect = tab.Entity.UiRect;
        Clip Rise(float from, float to) => new Clip().Vector(v => rect.Offset = v, (0, 0, from), (0.1f, 0, to));
        var looks = Controllers.Pulses("Rest", "Select").With("Rest", Rise(0, 0)).With("Select", Rise(0, 6));
        place.Animated(looks, realTime: true);
        var driver = tab.Entity.Add<_Sc_persoRecapTitleButtonAnimation>();
        tab.Selected += driver.setButtonSelect;
        tab.Deselected += driver.setButtonUnSelect;
    }

    private static void AddSlides(AnimatorLayer layer, UiGroup pages)
    {
        var rect = pages.Entity.UiRect;
        layer.State("still").Plays(new Clip());
        foreach (var (_, slide) in Tabs)
        {
            Add(slide, SlideDistance);
            Add($"{slide}_bwd", -SlideDistance);
        }

        void Add(string trigger, float from)
        {
            var clip = new Clip()
                .Eased(Ease.Out)
                .Float(a => pages.Alpha = a, (0, 0.1f), (SlideSeconds, 1))
                .Vector(v => rect.Offset = v, (0, from, 0), (SlideSeconds, 0, 0));
            layer.Any(trigger, When.Trigger(trigger)).State(trigger).Plays(clip).Then("still");
        }
    }

    /// <summary>A plate with a small heading in its upper left corner.</summary>
    private static Entity AddSection(this Entity page, string key, float width, float height)
    {
        var plate = page.AddPlate(width, height);
        plate.AddLocalised(key, TextStyles.Caption with { Color = Palette.Brass }).At(Anchor.TopLeft, 28, -18);
        return plate;
    }

    /// <summary>An item's picture in a pool of light that takes its colour.</summary>
    private static (Image Glow, Image Picture) AddShowcase(this Entity parent, float side, float x, float y)
    {
        var light = parent.AddChild("Showcase").Sized(side).At(Anchor.Left, x, y);
        var halo = light.AddGroup("Halo");
        halo.Alpha = 0.6f;
        return (halo.Entity.AddImage("fx/glow", side * 1.5f), light.AddImage("ui/chip-socket", side));
    }
}
