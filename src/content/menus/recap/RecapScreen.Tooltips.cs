namespace Korvan.Content;

// A tooltip's root is put on what it explains, and its panel stands to one side of that.
public static partial class RecapScreen
{
    private const float TooltipWidth = 480;
    private const float TooltipText = TooltipWidth - 64;

    private static Template SlotTooltip =>
        new(
            "Slot tooltip",
            root =>
            {
                var panel = root.Sized(0).AddPanel(TooltipWidth, 230).At(Anchor.Top, 0, -SlotSide / 2 - 30).PoppingIn();
                var (look, name) = panel.AddRarityHeading(TooltipText);
                var rarity = panel
                    .AddText("", TextStyles.Caption with { Size = 18 })
                    .At(Anchor.Top, 0, -82)
                    .Localised();
                root.Add(new ChipTooltip { Banner = new(look, name, rarity), Description = AddExplanation(panel, 96) });
            }
        );

    private static Template EntryTooltip =>
        new(
            "Inventory tooltip",
            root =>
            {
                var panel = root.Sized(0).AddPanel(TooltipWidth, 150).At(Anchor.Right, -EntryWidth / 2 - 8).PoppingIn();
                root.Add(new InfoCard { Description = AddExplanation(panel, 102) });
            }
        );

    private static Template PassiveTooltip =>
        new(
            "Passive tooltip",
            root =>
            {
                var panel = root.Sized(0).AddPanel(TooltipWidth, 230).At(Anchor.Bottom).PoppingIn();
                var banner = panel.AddPatch(Palette.Attack, TooltipText, 52).At(Anchor.Top, 0, -24);
                var title = banner.Entity.AddText("", TextStyles.Button with { Color = Palette.Ink }, TooltipText - 30);
                root.Add(
                    new InfoCard
                    {
                        Backdrop = banner,
                        Title = title.Localised(),
                        Description = AddExplanation(panel, 120),
                    }
                );
            }
        );

    private static _Sc_LoadTextlanguage AddExplanation(Entity panel, float height) =>
        panel
            .AddParagraph("", TooltipText, height, TextStyles.Body with { Size = 24, LineHeight = 1.2f })
            .Aligned(Anchor.Centre)
            .At(Anchor.Bottom, 0, 24)
            .Localised();
}
