namespace Korvan.Content;

/// <summary>The save slots: a card for each, a sheet of records, and the questions asked before copying or deleting.</summary>
public static class SaveSlotsScreen
{
    private const float CardWidth = 500;
    private const float CardHeight = 620;
    private const float CardPitch = 550;
    private const float LineWidth = 410;
    private const int SummaryLineCount = 6;
    private const int DetailLineCount = 9;

    public static _Sc_SaveMenu AddTo(Entity panels)
    {
        var root = panels.AddBox("Save slots");
        root.Active = false;
        var menu = root.Add(new _Sc_SaveMenu { lockedlColor = Palette.Cyan });
        root.AddDimmer(0.6f);
        root.AddHeadline("menuSaves");
        var cards = root.AddBox("Cards").PoppingIn();

        var footer = root.AddFooter();
        footer.AddBackHint();
        var commands = menu.commandesIndications = footer.AddRow(40);
        commands.AddHint(ActionType.Detail, "saveMenuDetail", () => GameEvents.Send(GameEvents.Events.Detail));
        commands.AddHint(ActionType.Copy, "saveMenuCopy", () => GameEvents.Send(GameEvents.Events.Copy));
        commands.AddHint(ActionType.Delete, "saveMenuDelete", () => GameEvents.Send(GameEvents.Events.Delete));

        menu.copyModeMarker = root.AddLocalised("saveMenuCopyMode", TextStyles.Heading with { Color = Palette.Cyan })
            .At(0, -350)
            .Entity;
        var sheets = menu.detailCanvas = root.AddBox("Details");
        sheets.AddDimmer(0.7f);
        menu.copyModeMarker.Active = sheets.Active = false;

        for (var slot = 0; slot < _Sc_DataToSave.SlotCount; slot++)
            menu.slots.Add(AddSlot(cards, sheets, menu, slot));
        AddCopyQuestion(root, menu);
        AddDeleteQuestion(root, menu);
        return menu;
    }

    private static SlotPanels AddSlot(Entity cards, Entity sheets, _Sc_SaveMenu menu, int slot)
    {
        var card = cards.AddChild($"Slot {slot + 1}").Sized(CardWidth, CardHeight).At((slot - 1) * CardPitch, 30);
        var button = card.AddChild("Button")
            .Stretched(-12)
            .AsTile(new _Sc_OnSelectSaveFile { slotNum = slot }, swell: 0);

        // Focus loads the slot, which a passing mouse must not do.
        button.SelectsOnHover = false;
        menu.saveSlotButtonsList.Add(button);
        var frame = card.AddPanel(CardWidth, CardHeight).Require<Image>();
        frame.TakesPointer = false;
        button.highlight = AddInUseTag(card);
        AddSlotName(card, slot, TextStyles.Heading).At(Anchor.Top, 0, -44);

        AddNod(card, button);

        var filled = card.AddBox("Game");
        filled.AddImage("title/emblem", 150).At(Anchor.Top, 0, -98);
        var date = filled.AddText("", TextStyles.Secondary).At(Anchor.Top, 0, -252);
        filled.AddDivider(LineWidth).At(Anchor.Top, 0, -288);
        var summary = AddLines(filled.AddColumn(6).At(Anchor.Top, 0, -328), SummaryLineCount);

        var empty = card.AddBox("Empty");
        empty.AddImage("title/wheel", 300).Tinted(Color.White.WithAlpha(0.18f)).At(0, 20);
        empty.AddLocalised("saveMenuEmpty", TextStyles.Unselected).At(0, -190);

        var sheet = sheets.AddMenu(16).PoppingIn();
        AddSlotName(sheet, slot, TextStyles.Title);
        var sheetDate = sheet.AddText("", TextStyles.Secondary);
        sheet.AddDivider(2 * LineWidth);
        var columns = sheet.AddRow(80, Anchor.Top);
        var details = AddLines(columns.AddColumn(10), DetailLineCount);
        var records = columns.AddColumn(10);
        var bosses = AddLines(records, _Sc_DataToSave.BiomeCount);
        records.AddDivider(LineWidth).Sized(LineWidth, 36);
        var biomes = AddLines(records, _Sc_DataToSave.BiomeCount);
        sheet.AddKeyButton("menuBack", menu.CloseDetailCanvas, width: 320);

        return new SlotPanels
        {
            Frame = frame,
            FilledPart = filled,
            EmptyPart = empty,
            Dates = [date, sheetDate],
            SummaryLines = summary,
            Detail = sheet,
            DetailLines = details,
            BossTimes = bosses,
            BiomeTimes = biomes,
        };
    }

    /// <summary>A card swells for a moment when it is chosen.</summary>
    private static void AddNod(Entity card, Selectable button)
    {
        const int Opening = 1,
            Resting = 2;
        const float Seconds = 0.2f;
        var looks = Controllers
            .FollowBools("idle", "open", "close")
            .With("idle", new Clip())
            .With("close", new Clip())
            .With("open", new Clip().Scale(card, (0, 1), (Seconds / 3, 1.03f), (Seconds, 1)));
        card.Animated(looks);
        var driver = card.Add<_Sc_SaveFileAnimState>();
        button.Selected += () =>
        {
            driver.setState(Opening);
            driver.backToIdle(Resting, Seconds);
        };
    }

    private static Entity AddInUseTag(Entity card)
    {
        var tag = card.AddPatch(Palette.Saffron, 220, 44).At(Anchor.Top, 0, 16).Entity;
        tag.AddLocalised("saveMenuInUse", TextStyles.Caption with { Color = Palette.Ink }, 200);
        return tag;
    }

    private static Label AddSlotName(Entity parent, int slot, TextStyle style)
    {
        var name = parent.AddText("", style);
        name.Localised("mainMenuSave").extraData = $" {slot + 1}";
        return name;
    }

    private static SlotPanels.Line[] AddLines(Entity column, int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(_ => column.AddStat("", "", LineWidth))
                .Select(stat => new SlotPanels.Line(stat.Entity[0].Require<Label>().Localised(), stat.Value)),
        ];

    // A bar below the cards, not a dialog: the player may still move on to another slot.
    private static void AddCopyQuestion(Entity root, _Sc_SaveMenu menu)
    {
        var bar = menu.copyCheckerCanvas = root.AddPanel(CardWidth + 2 * CardPitch, 140).At(0, -370).PoppingIn();
        bar.Active = false;
        var row = bar.AddRow(24);
        menu.copyQuestion = AddQuestion(row);
        var bump = menu.copyQuestion.Number.Entity.Add(
            new _Sc_FontSizeCurve
            {
                myCurve = Curve.Smooth((0, 1), (0.3f, 1.3f), (1, 1)),
                animationSpeed = 4,
                delayTime = 0,
            }
        );
        var (yes, no) = AddAnswers(row, menu.copySlot, menu.cancelCopyFile);
        menu.copyDefaultButton = no.Entity;
        foreach (var slot in menu.saveSlotButtonsList)
        {
            slot.Down = no;
            slot.Selected += bump.launcAnimation;
            slot.Selected += () => yes.Up = no.Up = slot;
        }
    }

    private static void AddDeleteQuestion(Entity root, _Sc_SaveMenu menu)
    {
        var dialog = root.AddDialog("saveMenuDelete", out menu.deleteCheckerCanvas);
        menu.deleteQuestion = AddQuestion(dialog);
        menu.deleteDefaultButton = AddAnswers(dialog, menu.cleanSaveFile, menu.cancelCleanSaveFile).No.Entity;
    }

    private static SlotQuestion AddQuestion(Entity parent)
    {
        var style = TextStyles.Body with { Size = 32 };
        var row = parent.AddRow(10);
        var start = row.AddText("", style).Localised();

        // An ending brings its own space, in the languages that want one.
        var rest = row.AddRow(2);
        return new(start, rest.AddText("", TextStyles.Heading), rest.AddText("", style).Localised());
    }

    private static Button AddAnswer(Entity row, string key, Action onClick)
    {
        var place = row.AddChild(key).Sized(340, 92);
        place.AddImage("ui/arrow", 30).At(Anchor.Left, -8, 6).Entity.Active = false;
        var button = place.AddKeyButton(key, onClick, width: 300);
        button.Entity.Add<_Sc_OnSelectConfirmation>();
        return button;
    }

    private static (Button Yes, Button No) AddAnswers(Entity parent, Action confirm, Action cancel)
    {
        var row = parent.AddRow();
        var (yes, no) = (AddAnswer(row, "menuYes", confirm), AddAnswer(row, "menuNo", cancel));
        yes.Navigation = no.Navigation = Navigation.Explicit;
        (yes.Right, no.Left) = (no, yes);
        return (yes, no);
    }
}
