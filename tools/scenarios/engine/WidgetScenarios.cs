/*
 * Puts the widgets of the kit on one screen and holds them in chosen states. Sampler builds the
 * screen entity with the Add helpers, adds it to the scene, and only then selects, presses and
 * changes the widgets that the helpers returned. Spotlit runs Sampler first and lays a hint and an
 * open log console over the result.
 */
namespace Korvan.Tools;

/// <summary>Every widget of the kit on one screen.</summary>
public static class WidgetScenarios
{
    [Scenario("widgets")]
    public static void Sampler(Host host)
    {
        host.Spawn(
            new Camera
            {
                IsMain = true,
                Size = 35,
                Background = Color.Hex(0x24343f),
            }
        );
        // The tree is put together outside the scene and enters it whole at Scene.Add, so no frame
        // runs with half of the widgets.
        var screen = new Entity("Widgets").AsScreen();
        screen.AddTitle("Workshop").At(Anchor.Top, 0, -24);
        var (focused, pressed) = AddMenu(screen);
        AddSettings(screen);
        AddCard(screen);
        var bar = AddGauges(screen);
        screen.AddTouchStick("Horizontal", "Vertical").Sized(280).At(Anchor.BottomLeft, 30, 20);
        screen.AddTouchButton("Ability", "icons/ability-bomb").At(Anchor.BottomLeft, 340, 40);
        Scene.Add(screen);
        host.Spawn(new Label { Text = "12", Style = TextStyles.Damage }, new(-41, -20));
        host.Spawn(new Label { Text = "48", Style = TextStyles.Critical }, new(-35, -19));

        // The focus gets half a second to settle before the next two changes. The bar's drop from
        // 0.75 to 0.55 and the press are followed by just three frames, so both are seen soon
        // after they begin.
        focused.Select();
        host.Seconds(0.5f);
        bar.Value = 0.55f;
        pressed.Press();
        host.Frames(3);
    }

    [Scenario("widgets-spotlight")]
    public static void Spotlit(Host host)
    {
        Sampler(host);
        // Relies on the sliders that Sampler has added; without one in the scene the index would
        // throw.
        Scene.All<Slider>()[0].Select();
        var over = new Entity("Hint").AsScreen(order: 1);
        over.AddSpotlight(0).Sized(720, 100).At(Anchor.Top, 20, -238).IsRound = false;
        Scene.Add(over);
        // The two indexers step down from the console's own entity to the part that is stretched,
        // so this line depends on how the console nests its children. It is spawned before the two
        // log calls below, which give it lines to show.
        host.Spawn(new LogConsole { IsOpen = true }).Entity[0][0].Spanning(Anchor.BottomLeft, Anchor.Centre);
        Log.Info("The console keeps the latest lines.");
        Log.Warning("Warnings stand out.");
        host.Seconds(0.5f);
    }

    /// <summary>
    /// Returns the two buttons that Sampler drives later, one to hold the focus and one to be
    /// pressed. The others stay as built, including one that takes no input and one with a long
    /// accented label and a height of its own.
    /// </summary>
    private static (Button Focused, Button Pressed) AddMenu(Entity screen)
    {
        var menu = screen.AddMenu(8).At(Anchor.TopLeft, 40, -130).PoppingIn();
        menu.AddText("Paused", TextStyles.Heading);
        menu.AddDivider(380);
        var focused = menu.AddButton("Resume", width: 380);
        menu.AddButton("Settings", width: 380);
        var pressed = menu.AddButton("New run", width: 380);
        menu.AddButton("Continue", width: 380).Interactable = false;
        menu.AddButton("Zurück zum Hauptmenü", width: 380, height: 68);
        return (focused, pressed);
    }

    private static void AddSettings(Entity screen)
    {
        const float Width = 680;
        var menu = screen.AddMenu(8).At(Anchor.Top, 20, -130);
        menu.AddOptionRow(new Selectable(), "Language", "日本語", Width);
        menu.AddSlider("Music", 0.7f, width: Width);
        menu.AddSlider("Effects", 0.3f, width: Width);
        var list = menu.AddScrollList(Width, 220);
        foreach (var chip in new[] { "flame", "chain", "split", "freeze" })
        {
            // Rows are 20 units narrower than the list, 660 against 680. Four rows of 80 need at
            // least 320 units of height while the list has 220, so there is something to scroll.
            var row = list.Content.Entity.AddTile(Width - 20, 80).Entity;
            row.AddImage($"icons/chips/{chip}", 60).At(Anchor.Left, 16);
            row.AddText(chip, TextStyles.Unselected).At(Anchor.Left, 92);
            row.AddCounter("icons/scrap", "12", 40).At(Anchor.Right, -24);
        }
        // One string mixes an icon, bold, colour and italic tags with a Chinese sentence that has
        // no spaces, so wrapping at Width is tried on both kinds of script.
        menu.AddParagraph(
            "Press <icon=icons/key> to open. <b>Burning</b> foes take <color=yellow>25%</color> more damage, <i>and pass the fire on</i>. 燃烧的敌人会把火焰传给周围的敌人。",
            Width
        );
    }

    private static void AddCard(Entity screen)
    {
        var card = screen.AddCard("Sunspike", "icons/weapon-pistol", IconFrame.Epic).At(Anchor.TopRight, -40, -130);
        // Indices 2 and 3 pick parts of the card by position, so they must follow any change in
        // the order in which the card builds its children.
        card[2].AddText("Epic pistol", TextStyles.Caption).Tinted(Palette.Epic);
        card[2].AddStat("Damage", "12", 340);
        card[2].AddStat("Fire rate", "4.5", 340);
        card[2].AddText("Every fifth shot pierces.").Tinted(Palette.Highlight);
        card[3].AddCounter("icons/crebuk", "120");
    }

    private static Bar AddGauges(Entity screen)
    {
        var icons = screen.AddRow(8).At(Anchor.Bottom, 20, 170);
        // Frames below Attack share one weapon icon. The rest take theirs from the enum name in
        // lower case, so Attack asks for "icons/passive-attack", and a new value from there on
        // needs an icon named to match.
        foreach (var frame in Enum.GetValues<IconFrame>())
            icons.AddIcon(
                frame < IconFrame.Attack ? "icons/weapon-rifle" : $"icons/passive-{frame}".ToLowerInvariant(),
                frame
            );

        var dials = screen.AddGrid(3, new Vector2(110)).At(Anchor.BottomRight, -80, 50);
        // The fill grows by 0.17 a step, from 0.08 at the first dial to 0.93 at the last. Even
        // dials fill clockwise and odd ones the other way; the first three use the disc and the
        // last three the round button.
        for (var i = 0; i < 6; i++)
        {
            var dial = dials.AddImage(i < 3 ? "ui/disc" : "ui/round-button");
            (dial.Fill, dial.FillMode) = (
                0.08f + 0.17f * i,
                i % 2 == 0 ? FillMode.Clockwise : FillMode.CounterClockwise
            );
        }

        var bars = screen.AddColumn().At(Anchor.Bottom, 20, 40);
        var health = bars.AddBar(Palette.Heart, 700, 40, 0.75f);
        bars.AddBar(Palette.Energy, 700, value: 0.4f);
        bars.AddBar(Palette.Mint, 700, 18, 0.9f);
        // Only this bar is returned, because Sampler lowers it once the screen is up.
        return health;
    }
}
