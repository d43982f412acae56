namespace Korvan.Content;

// A tooltip's root is put on what it explains, and its panel stands to one side of that.
public static partial class RecapScreen
{
    private const float TooltipWidth = 480;
    private const float TooltipText = TooltipWidth - 64;
    private const float NotesText = WeaponWidth - 64;

    private static Template SlotTooltip(Entity notes) =>
        new(
            "Slot tooltip",
            root =>
            {
                var panel = AddNote(root, notes);
                var (look, name) = panel.AddRarityHeading(NotesText);
                var rarity = panel
                    .AddText("", TextStyles.Caption with { Size = 18 })
                    .At(Anchor.Top, 0, -78)
                    .Localised();
                root.Add(
                    new ChipTooltip
                    {
                        Banner = new(look, name, rarity),
                        Description = AddExplanation(panel, 60, NotesText),
                    }
                );
            }
        );

    private static Template EntryTooltip(Entity notes) =>
        new(
            "Inventory tooltip",
            root =>
            {
                var panel = AddNote(root, notes);
                root.Add(
                    new InfoCard
                    {
                        Title = panel.AddText("", TextStyles.Heading, NotesText).At(Anchor.Top, 0, -30).Localised(),
                        Description = AddExplanation(panel, NotesHeight - 108, NotesText),
                    }
                );
            }
        );

    /// <summary>On the weapon's page the panel lies on the plate under the slots, where it hides nothing that is being compared.</summary>
    private static Entity AddNote(Entity root, Entity notes)
    {
        var panel = root.Sized(0).AddPanel(WeaponWidth, NotesHeight);
        panel.Add(new DockedAt(notes));
        return panel;
    }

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

    private static _Sc_LoadTextlanguage AddExplanation(Entity panel, float height, float width = TooltipText) =>
        panel
            .AddParagraph("", width, height, TextStyles.Body with { Size = 24, LineHeight = 1.2f })
            .Aligned(Anchor.Centre)
            .At(Anchor.Bottom, 0, 24)
            .Localised();
}
