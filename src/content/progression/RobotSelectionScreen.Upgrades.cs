namespace Korvan.Content;

public static partial class RobotSelectionScreen
{
    private const float UpgradeSide = 132;
    private static readonly string[] TabKeys = ["selectPrimary", "selectSecondary"];

    private static _Sc_ComposUpOngletManager AddUpgrades(Entity root, SelectionPerso screen, UiGroup robots)
    {
        var contents = root.AddPanel(820, 796).At(Right, 8).AddGroup("Upgrades");
        var panel = contents.Entity;
        panel.Add(new ShownWhile(contents, () => !screen.IsPreviewing) { LeastAlpha = 0.2f });
        var manager = panel.Add(
            new _Sc_ComposUpOngletManager { _playButton = screen._playButton, _korvansButtonCanvs = robots }
        );
        var data = panel.Add<_Sc_KorvansComposUpData>();
        panel.AddLocalised("selectUpgrades", TextStyles.Heading, 460).Aligned(Anchor.Left).At(Anchor.TopLeft, 48, -36);
        var tabs = panel.AddRow(12).At(Anchor.Top, 0, -108);
        var description = manager._composupDescription = AddDescription(panel);

        var rows = TabKeys.Select((key, attack) => AddTab(panel, tabs, manager, key, attack)).ToList();
        for (int number = 0; number < Balance.Mastery.UpgradeLevels.Count; number++)
        {
            int attack = Heroes.AttackOf(number);
            var button = AddUpgradeButton(rows[attack], number);
            (button.type, button._ongletmanager, button._composupDescription) = (attack, manager, description);
            manager.ComposUpGroupTable[attack].buttons.Add(button);
            data.composUpbuttonList.Add(button._composUpSettings);
        }
        return manager;
    }

    /// <returns>The row for the tab's upgrade buttons.</returns>
    private static Entity AddTab(Entity panel, Entity tabs, _Sc_ComposUpOngletManager manager, string key, int attack)
    {
        var button = tabs.AddTile(356, 72).Voiced();
        var pointer = button.Entity.AddImage("ui/arrow", 34).At(Anchor.Top, 0, 12).Entity;
        (pointer.LocalAngle, pointer.Active) = (-90, false);
        var tab = button.Entity.Add(
            new _Sc_OnselectComposUpOnglet
            {
                type = attack,
                _ongletsManager = manager,
                titleText = button.Entity.AddLocalised(key, TextStyles.Unselected, 320),
                pointer = pointer,
                underline = button
                    .Entity.AddImage(null)
                    .Tinted(Palette.Highlight)
                    .Sized(280, 4)
                    .At(Anchor.Bottom, 0, 10)
                    .Entity,
                highLightColor = Palette.Highlight,
                noHighLightColor = Palette.TextSecondary,
            }
        );
        button.Clicked += tab.Press;

        var page = panel.AddGroup(key);
        var row = page.Entity.AddRow(16).At(0, -22);
        page.Entity.Animated(Opening("ComposupGroupOpen", row.Pop(0.9f)));
        page.Entity.Add<_Sc_ComposUpOngletAnim>();
        manager.ComposUpGroupTable.Add(
            new()
            {
                groupName = key,
                canvasGroup = page,
                _ongletButton = tab,
                attackIcon = page.Entity.AddImage("title/emblem", 104).At(Anchor.TopLeft, 52, -208),
                attackTitle = page
                    .Entity.AddText("", TextStyles.Button, 590)
                    .Aligned(Anchor.Left)
                    .At(Anchor.TopLeft, 176, -204)
                    .Localised(),
                attackText = page
                    .Entity.AddParagraph("", 590, 76, TextStyles.Secondary)
                    .At(Anchor.TopLeft, 176, -248)
                    .Localised(),
            }
        );
        return row;
    }

    private static AnimatorController Opening(string state, Clip clip)
    {
        var controller = new AnimatorController().Parameter("hide").Parameter("idle");
        controller.State("rest").To(state, When.True("open"));
        controller.State(state).Plays(clip).Then("rest", When.False("open"));
        return controller;
    }

    private static _Sc_OnSelectComposUpButton AddUpgradeButton(Entity row, int number)
    {
        var button = row.AddTile(UpgradeSide, UpgradeSide);
        var tile = button.Entity;
        button.Selected += () => Sounds.Hover.PlayFlat();
        var rest = tile.AddImage("ui/chip-rim", UpgradeSide - 8).Tinted(Palette.Iron.WithAlpha(0.6f)).Entity;
        var contour = tile.AddImage("ui/chip-rim", UpgradeSide + 8).Tinted(Palette.Mint).Entity;
        contour.Animated(
            Controllers
                .FollowBools("idle", "bump", "close")
                .With("bump", contour.Bump(1.2f))
                .With("close", new Clip().Scale(contour, (0, 1), (0.2f, 0.6f)))
        );
        var level = tile.AddRow(6).At(Anchor.Bottom, 0, -34);
        level.AddLocalised("hudLevelShort", TextStyles.Caption);
        level.AddText($"{Balance.Mastery.UpgradeLevels[number]}", TextStyles.Caption);

        var upgrade = tile.Add(
            new _Sc_OnSelectComposUpButton
            {
                equippedContour = contour.Add(new UiGroup { Alpha = 0 }),
                unEquippedContour = rest.Add<UiGroup>(),
                contourAnim = contour.Add<_Sc_ComposUpContourAnim>(),
                _composUpSettings = tile.Add(
                    new _Sc_ComposUpButtonSettings
                    {
                        picto = tile.AddImage("icons/padlock", 96),
                        status = tile.AddImage("icons/padlock", 48).At(Anchor.BottomRight, -6, 6),
                        lockImage = Art.Sprite("icons/padlock"),
                        unknownText = tile.AddText("?", TextStyles.Title with { Color = Palette.TextDisabled }, 80),
                    }
                ),
                orderBadge = tile.AddText("", TextStyles.Hud with { Size = 22, Color = Palette.Mint }, 90)
                    .At(Anchor.Top, 0, 34),
            }
        );
        button.Clicked += upgrade.Press;
        return upgrade;
    }

    private static _Sc_ComposUpDescription AddDescription(Entity panel)
    {
        var plate = panel.AddPlate(724, 200).At(Anchor.Bottom, 0, 44).Pivoted(Anchor.Centre);
        plate.Animated(Opening("ComposUpDescriBump", plate.Bump(1.02f)));
        plate.Add<_Sc_ComposupDescriptionAnim>();
        return plate.Add(
            new _Sc_ComposUpDescription
            {
                title = plate
                    .AddText("", TextStyles.Selected, 660)
                    .Aligned(Anchor.Left)
                    .At(Anchor.TopLeft, 32, -22)
                    .Localised("selectHelp"),
                description = plate.AddParagraph("", 660, 112).At(Anchor.TopLeft, 32, -68).Localised("selectHelpText"),
            }
        );
    }

    private static _Sc_NanitesDisplay AddNanites(Entity root)
    {
        var counter = root.AddCounter("icons/nanite", "0", 56).At(Right + 300, 344);
        var spent = counter
            .Entity.AddText("", TextStyles.Hud with { Color = Palette.Heart }, 120)
            .Floating()
            .At(Anchor.Left, -124);
        counter.Entity.Animated(
            Controllers
                .FollowBools("idle", "bump")
                .With("idle", spent.Opacity((0, 0)))
                .With("bump", counter.Entity.Bump().Float(alpha => spent.Alpha = alpha, (0.6f, 1), (1, 0)))
        );
        return counter.Entity.Add(new _Sc_NanitesDisplay { nanitesText = counter.Value, spentNanitesText = spent });
    }

    private static void AddPurchase(Entity root, _Sc_ComposUpOngletManager manager)
    {
        var dialog = root.AddGroup("Purchase");
        dialog.Alpha = 0;
        dialog.Entity.AddDimmer(0.75f);
        var panel = dialog.Entity.AddPanel(700, 640);
        var offer = panel.AddGroup("Offer");
        var page = offer.Entity;
        var price = page.AddCounter("icons/nanite", "0").At(0, -120);
        var purchase = new _Sc_UnlockCompsUp
        {
            _ongletManager = manager,
            composUpPicto = page.AddImage("icons/padlock", 150).At(0, 200),
            composUpName = panel.AddText("", TextStyles.Heading, 600).At(0, 84).Localised(),
            composUpDes = panel.AddParagraph("", 580, 120).Aligned(Anchor.Top).At(0, -14).Localised(),
            priceText = price.Value,
            buyButton = page.AddKeyButton("selectBuy").At(0, -206),
            unlockSound = Sounds.PartUnlock,
            ComposUpPriceTable =
            [
                .. Balance.Mastery.UpgradeLevels.Select(level => new _Sc_UnlockCompsUp.composUpPrice
                {
                    levelRequired = level,
                    composUpCost = Balance.Mastery.FirstUpgradePrice,
                }),
            ],
        };
        page.AddBackHint().At(0, -276);
        var lack = page.AddLocalised("selectTooDear", TextStyles.Caption with { Color = Palette.Rose }, 600).At(0, -76);
        var light = panel.AddHalo(Palette.Nanite, 900).At(0, 200);
        purchase.composUpPictoBig = panel.AddImage("icons/padlock", 150).At(0, 200);
        var verdict = panel
            .AddLocalised("selectUnlocked", TextStyles.Title with { Color = Palette.Mint }, 600)
            .At(0, -180);

        var buy = purchase.buyButton.Entity.Add(
            new _Sc_OnSelectBuyComposUp { _unlock = purchase, _naniteDisplay = AddNanites(root) }
        );
        purchase.buyButton.Clicked += buy.UseFunction;
        purchase.buyButton.Navigation = Navigation.None;

        void Fade(float alpha) => dialog.Alpha = alpha;
        Clip Offering(Clip clip) =>
            clip.Flag(offer.Show, (0, true))
                .Float(alpha => light.Alpha = verdict.Alpha = lack.Alpha = alpha, (0, 0))
                .Scale(purchase.composUpPictoBig.Entity, (0, 1));

        dialog.Entity.Animated(
            Controllers
                .FollowBools("hidden", "open", "idle", "close", "bought", "notEnough")
                .With("hidden", new Clip().Float(Fade, (0, 0)))
                .With("open", Offering(panel.Pop(0.9f).Eased(Ease.Out).Float(Fade, (0, 0), (0.15f, 1))))
                .With("close", new Clip().Float(Fade, (0, 1), (0.15f, 0)))
                .With("notEnough", Refusal(price, lack).Event(0, () => Sounds.Denied.PlayFlat()))
                .With(
                    "bought",
                    Unlocking(purchase.composUpPictoBig.Entity, light, verdict)
                        .Flag(offer.Show, (0, false))
                        .Float(Fade, (3.9f, 1), (4.2f, 0))
                )
        );
        dialog.Entity.Add(purchase);
    }

    private static Clip Refusal(Readout price, Label lack) =>
        price
            .Entity.Bump(1.4f)
            .Float(alpha => lack.Alpha = alpha, (0, 1))
            .Tint(tint => price.Value.Color = tint, (0, Palette.Rose), (0.6f, Palette.Text));

    /// <summary>The part trembles as the light gathers, and bursts free with the unlocking sound.</summary>
    private static Clip Unlocking(Entity part, Image light, Label verdict) =>
        light
            .Opacity((0, 0), (1.55f, 0.5f), (1.6f, 1), (2.6f, 0.35f))
            .Float(alpha => verdict.Alpha = alpha, (1.6f, 0), (1.8f, 1))
            .Angle(part, [.. Enumerable.Range(0, 17).Select(i => (i * 0.1f, i == 16 ? 0 : (i % 2 * 2 - 1) * i * 0.6f))])
            .Scale(part, (0, 1), (1.55f, 0.8f), (1.65f, 1.6f), (1.9f, 1.2f));
}
