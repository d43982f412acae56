namespace Korvan.Content;

/// <summary>The screen of the upgrade bench.</summary>
public static class UpgradeMenu
{
    private const float Suspense = 0.8f;

    public static void AddTo(Entity scene)
    {
        var screen = scene.AddChild("Weapon upgrade menu").AsScreen(ScreenOrder.Menus);
        var group = screen.Add(new UiGroup { Alpha = 0, BlocksPointer = false });
        screen.AddDimmer(0.55f);
        var page = screen.AddBox("Page");
        page.AddTitle("").At(0, 450).Localised("stationUpgrade");
        page.AddHint(ActionType.UICancel, "menuBack", () => PlayerInput.instance.Cancel()).At(0, -450);
        var panel = page.AddPanel(1240, 760).At(0, -20);

        var menu = new _Sc_weaponUpgradeMenu
        {
            canBeOpen = true,
            ChipSlotContourLockColor = Palette.Iron,
            ChipSlotFondLockColor = Palette.Ink,
            ChipSlotFondColor = Palette.IronShade,
            ferailleButtonOn = Color.White,
            ferailleButtonOff = Palette.TextDisabled,
        };
        (menu.look, menu.weaponName) = panel.AddRarityHeading(1160);
        panel.AddHalo(Palette.Cobalt.WithAlpha(0.5f), 380).At(-460, 160);
        menu.weaponPicto = panel.AddImage("icons/gun-cadet", 220).At(-460, 160);
        var slots = panel.AddRow(22).At(120, 160);
        menu.chipSlots = [.. Enumerable.Range(0, _Sc_weaponData.MostSlots).Select(_ => AddSlot(slots))];
        panel.AddDivider(1100).At(0, 30);
        AddScrap(panel.AddSection(-390, "upgradeScrap"), menu);
        AddOdds(panel.AddSection(0, "upgradeChance"), menu);
        AddPrice(panel.AddSection(390, "upgradeCost"), menu);

        void Show(float alpha) => (group.Alpha, group.BlocksPointer) = (alpha, alpha > 0);
        screen.Animated(Controllers.Panel(page, Show, seconds: 0.25f), realTime: true);
        screen.Add<_Sc_weaponUpgradeMenuAnimations>();
        screen.Add(menu);
    }

    private static Entity AddSection(this Entity panel, float x, string key)
    {
        var plate = panel.AddPlate(370, 330).At(x, -170);
        plate.AddText("", TextStyles.Caption, 330).At(Anchor.Top, 0, -20).Localised(key);
        return plate;
    }

    private static void AddScrap(Entity plate, _Sc_weaponUpgradeMenu menu)
    {
        menu.ferailleNumber = plate.AddCounter("icons/scrap", "0").Value;
        menu.ferailleNumber.Entity.Parent!.At(0, 20);
        (menu.minusButton, menu.minusBackground) = AddStep(plate, -125, "icons/minus", invest: false);
        (menu.plusButton, menu.plusBackground) = AddStep(plate, 125, "icons/plus", invest: true);
        menu.ferailleInfo = plate.AddBalance("icons/scrap");
    }

    private static (Button, Graphic) AddStep(Entity plate, float x, string sign, bool invest)
    {
        var holder = plate.AddHolder(x);
        var face = holder.AddChild("Step").Sized(84);
        var button = face.AsTile(new Button(), swell: 0.08f).Voiced();
        face.Add(new _Sc_weaponUpgradeFerailleButtonAnimations { invest = invest });
        return (button, face.AddImage(sign, 56));
    }

    private static void AddOdds(Entity plate, _Sc_weaponUpgradeMenu menu)
    {
        Image Ring(Color color)
        {
            var ring = plate.AddImage("ui/odds-ring", 250).Tinted(color).At(0, -20);
            ring.FillMode = FillMode.Clockwise;
            return ring;
        }
        Ring(Palette.Iron);
        menu.circleFerailleSuccess = Ring(Palette.Mint);
        menu.circleBaseSuccess = Ring(Palette.Saffron);
        plate.AddImage("ui/odds-dial", 250).At(0, -20);
        menu.successTextNumber = plate.AddText("", TextStyles.Hud with { Size = 52 }, 170).At(0, -20);
    }

    private static void AddPrice(Entity plate, _Sc_weaponUpgradeMenu menu)
    {
        menu.priceTag = plate.AddChild("Price").At(0, 72);
        menu.crebukPrice = menu.priceTag.AsPriceTag();
        menu.noSlotsLeft = plate
            .AddParagraph("", 330, 66, TextStyles.Secondary)
            .Aligned(Anchor.Centre)
            .At(0, 72)
            .Localised(SystemMessage.NoSlotsLeft)
            .Entity;
        var holder = plate.AddHolder(0).At(0, -14);
        menu.priceButton = holder.AddKeyButton("upgradeTry", width: 330);
        menu.priceButton.Entity.Add<_Sc_weaponUpgradePriceButtonAnimations>();
        menu.crebukInfo = plate.AddBalance("icons/crebuk");
    }

    private static Label AddBalance(this Entity plate, string coin)
    {
        var row = plate.AddRow(10).At(Anchor.Bottom, 0, 30);
        row.AddText("", TextStyles.Secondary).Localised("upgradeOwned");
        return row.AddCounter(coin, "", 36).Value;
    }

    /// <summary>The parent of a button, which dips when that is clicked.</summary>
    private static Entity AddHolder(this Entity plate, float x)
    {
        var holder = plate.AddChild("Holder").Sized(0).At(x, 20);
        var controller = Controllers
            .FollowBools("Idle", "Highlight", "Clicked")
            .With("Highlight", holder.Still())
            .With("Clicked", new Clip().Scale(holder, (0, 0.88f), (0.2f, 1)));
        holder.Animated(controller, realTime: true);
        return holder;
    }

    private static UpgradeSlotView AddSlot(Entity row)
    {
        var contour = row.AddPatch(Color.White, 150, 150);
        var slot = contour.Entity;
        var background = slot.AddPatch(Palette.Ink, 138, 138);
        slot.AddImage("ui/chip-socket", 104);
        var icon = slot.AddImage("ui/chip-socket", 126);
        var padlock = slot.AddImage("icons/padlock", 80).Entity;
        var mark = slot.AddImage("ui/arrow", 52).At(0, 104).Entity;
        mark.LocalAngle = -90;
        var flash = slot.AddImage("fx/glow", 420);
        (flash.Blend, flash.Alpha) = (Blend.Additive, 0);

        // The lock strains for as long as the bench keeps the outcome back.
        Clip Outcome(Color color, float swell) =>
            new Clip()
                .Angle(
                    padlock,
                    (0, 0),
                    (0.15f, 6),
                    (0.3f, -8),
                    (0.42f, 10),
                    (0.52f, -12),
                    (0.6f, 14),
                    (0.68f, -16),
                    (0.74f, 18),
                    (Suspense, 0)
                )
                .Scale(slot, (0, 1), (Suspense - 0.02f, 0.9f), (Suspense + 0.06f, swell), (Suspense + 0.4f, 1))
                .Tint(
                    tint => flash.Color = tint,
                    (0, color.WithAlpha(0)),
                    (Suspense - 0.05f, color.WithAlpha(0)),
                    (Suspense, color),
                    (Suspense + 0.6f, color.WithAlpha(0))
                );
        var controller = Controllers
            .FollowBools("idle", "unlock", "unlockCritic", "unlockFail")
            .With("unlock", Outcome(Palette.Mint, 1.25f))
            .With("unlockCritic", Outcome(Palette.Gold, 1.5f))
            .With("unlockFail", Outcome(Palette.Heart, 0.8f));
        slot.Animated(controller, realTime: true);
        return new(slot.Add<_Sc_weaponUpgradeChipSlotAnimations>(), contour, background, icon, padlock, mark);
    }
}
