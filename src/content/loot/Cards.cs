namespace Korvan.Content;

/// <summary>The cards that describe pickups. They stand in the world, on their lower edge.</summary>
public static class Cards
{
    /// <summary>From a pickup to its card.</summary>
    public static readonly Vector2 Offset = new(0, 7);

    private const float Width = 600;
    private const float Height = 250;

    /// <summary>The least that the picture needs, and what a card has besides its description.</summary>
    private const float LeastHeight = 210;
    private const float AroundText = 152;
    private const float Margin = 30;
    private const float TextLeft = 150;

    public static readonly Template Item = new("Item card", root => root.AsCard(new _Sc_itemPopUp()));
    public static readonly Template Chip = new("Chip card", root => root.AsCard(new _Sc_pucePopUp()));

    public static readonly Template Ability = new(
        "Ability card",
        root =>
        {
            var card = new _Sc_ctPopUp();
            card.abilityNumberOfUse = root.AsCard(card)
                .AddText("", TextStyles.Caption with { Color = Palette.Text, Capitals = false });
        }
    );

    public static readonly Template Weapon = new(
        "Weapon card",
        root =>
        {
            var card = new _Sc_weaponPopUp();
            var details = root.AsCard(card);
            details.AddImage("icons/passive-attack", 30);
            card.weaponDamage = details.AddText("", TextStyles.Value with { Size = 24 });

            // Under the picture, since a long name of a kind leaves no room for all five in the row.
            var body = details.Parent!;
            body.Require<FitToText>().Minimum = Height;
            var slots = body.AddRow(0).At(Anchor.BottomLeft).Pivoted(Anchor.Centre);
            slots.UiRect.Offset = new(84, 40);
            card.chipSlots =
            [
                .. Enumerable.Range(0, _Sc_weaponData.MostSlots).Select(_ => slots.AddImage("ui/slot-mark", 23).Entity),
            ];

            var deal = new Clip().Eased(Ease.OutBack);
            foreach (var (index, slot) in card.chipSlots.Index())
                deal.Scale(slot, (0.06f * index, 0), (0.06f * index + 0.2f, 1));
            card.infosAnimator = details.Animated(Controllers.Playing(deal, "weaponPopUpInfosStart"));
        }
    );

    public static readonly Template Reload = new(
        "Reload card",
        root =>
        {
            var card = new _Sc_reloadCtPopUp { videSprite = Art.Sprite("ui/chip-socket") };
            var body = root.AddCardBody(card, 210, around: new(-5, -3, 10, 14));
            card.hexaContour = body.AddPatch(Palette.Common, 104, 104).At(Anchor.BottomLeft, Margin, 22);
            card.hexaContour.Entity.AddPatch(Palette.Ink, 94, 94);
            card.ctPicto = card.hexaContour.Entity.AddImage("ui/chip-socket", 88);
            card.abilityNumberOfUse = body.AddText("", TextStyles.Hud with { Size = 44 }, 110)
                .At(Anchor.BottomLeft, TextLeft - 10, 46);
            card.priceGroup = body.AddRow(14).At(Anchor.BottomRight, -Margin, 50);
            card.priceGroup.AddText("", TextStyles.Body, 150).Aligned(Anchor.Right).Localised("reloadOneMore");
            card.feraillePrice = card.priceGroup.AddChild("Price").AsPriceTag("icons/scrap");
            card.emptyDescription = body.AddParagraph("", 310, 90, TextStyles.Secondary)
                .Aligned(Anchor.Left)
                .At(Anchor.BottomRight, -Margin, 28)
                .Localised("reloadNoAbility")
                .Entity;

            var uses = card.abilityNumberOfUse.Entity.Pivoted(Anchor.Centre);
            var controller = new AnimatorController();
            controller.State("idle");
            controller
                .State("ReloadCT_PopUpParentActivation")
                .Plays(new Clip().Scale(uses, (0, 1), (0.08f, 1.6f), (0.35f, 1)));
            controller.State("ReloadCT_PopUpParentActivationNoMoney").Plays(Shudder(card.priceGroup));
            card.myAnimator = body.Animated(
                controller
                    .Any("idle", When.True("idle"))
                    .Any("ReloadCT_PopUpParentActivation", When.True("activation"))
                    .Any("ReloadCT_PopUpParentActivationNoMoney", When.True("activationNoMoney"))
            );
            root.Add(card);
        }
    );

    /// <summary>A banner in the colour of a rarity, with a name on it, along the top of a panel.</summary>
    public static (RarityLook Look, _Sc_LoadTextlanguage Name) AddRarityHeading(this Entity panel, float width)
    {
        var banner = panel.AddPatch(Palette.Common, width, 52).At(Anchor.Top, 0, -22);
        var fret = Palette.Ink.WithAlpha(0.12f);
        var look = new RarityLook
        {
            commonColor = Palette.Common,
            epicColor = Palette.Epic,
            legendaryColor = Palette.Legendary,
            titleHeader = banner,
            backgroundPattern = banner.Entity.AddImage("ui/card-fret").Tinted(fret).At(Anchor.Left, 6).Entity,
            backgroundPattern2 = banner.Entity.AddImage("ui/card-fret").Tinted(fret).At(Anchor.Right, -6).Entity,
            legendaryDeco = panel.AddImage("ui/card-crown").At(Anchor.Top, 0, 46).Entity,
        };
        return (
            look,
            banner.Entity.AddText("", TextStyles.Button with { Color = Palette.Ink }, width - 40).Localised()
        );
    }

    /// <summary>A quick shake of the head.</summary>
    public static Clip Shudder(Entity widget, float start = 0) =>
        new Clip().Angle(
            widget,
            (start, 0),
            (start + 0.05f, 4),
            (start + 0.13f, -4),
            (start + 0.21f, 2),
            (start + 0.3f, 0)
        );

    /// <summary>Appends the panel with its heading, and the tag that stands in for it in a fight.</summary>
    private static Entity AddCardBody(this Entity root, WorldCard card, float height, Rect around)
    {
        var frame = root.AsWorldCanvas(order: 10).Sized(0).AddGroup();
        var panel = frame.Entity.AddPanel(Width, height).At(Anchor.Bottom);
        panel.Add<PopIn>();
        (card.look, card._sc_loadTextLanguageName) = panel.AddRarityHeading(Width - 2 * Margin);
        panel.Add(
            new GivesWay(Manners.Card, () => frame.Alpha > 0 ? PictureOf(card, panel) : null)
            {
                Places = new CardSpots(card, panel, around).Places,
            }
        );
        NameTag.AddTo(root, card, frame);
        return panel;
    }

    /// <summary>The panel, with the price that hangs from it.</summary>
    private static Rect PictureOf(WorldCard card, Entity panel) =>
        card is PickUpCard { priceBubble: { Active: true } price }
            ? panel.UiRect.Bounds.Union(price.UiRect.Bounds)
            : panel.UiRect.Bounds;

    /// <summary>Builds what all four kinds share, and gives the row that starts with the kind and rarity.</summary>
    private static Entity AsCard(this Entity root, PickUpCard card)
    {
        var body = root.AddCardBody(card, Height, around: new(-3, -1.5f, 6, 8.5f));
        body.Require<Image>().TakesPointer = false;
        card.icon = body.AddImage("ui/chip-socket", 104).At(Anchor.TopLeft, 32, -78);
        var details = body.AddRow(8).At(Anchor.TopLeft, TextLeft, -82);
        card.typeAndRarityText = details.AddText("", TextStyles.Caption with { Size = 18 }).Localised();
        var description = body.AddParagraph(
                "",
                Width - TextLeft - Margin,
                106,
                TextStyles.Body with
                {
                    Size = 24,
                    LineHeight = 1.2f,
                }
            )
            .At(Anchor.TopLeft, TextLeft, -118);
        card._sc_loadTextLanguageDescription = description.Localised();
        body.Add(
            new FitToText
            {
                Label = description,
                Margin = AroundText,
                Minimum = LeastHeight,
            }
        );
        card.priceBubble = body.AddChild("Price");
        card.priceText = card.priceBubble.AsPriceTag();
        card.priceBubble.At(Anchor.Bottom, 0, -28);
        root.Add(card);
        return details;
    }
}
