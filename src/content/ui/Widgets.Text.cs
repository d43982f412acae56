namespace Korvan.Content;

public static partial class Widgets
{
    /// <summary>How far a longer translation may shrink to stay in its box.</summary>
    private const float SmallestText = 0.6f;

    /// <summary>One line, which shrinks to fit if the object has a size.</summary>
    public static Label AsText(this Entity entity, string text, TextStyle? style = null) =>
        entity.Add(
            new Label
            {
                Text = text,
                Style = style ?? TextStyles.Body,
                ShrinksTo = SmallestText,
            }
        );

    /// <summary>One line whose rectangle follows the text's width.</summary>
    public static Label AddText(this Entity parent, string text, TextStyle? style = null)
    {
        var label = parent.AddText(text, style, 0);
        label.ShrinksTo = 1;
        label.Entity.Add(new FitToText { Label = label });
        return label;
    }

    /// <summary>One line in a box of a fixed width, shrunk to fit if need be.</summary>
    public static Label AddText(this Entity parent, string text, TextStyle? style, float width)
    {
        var label = parent.AddChild("Text").AsText(text, style);
        return label.Sized(width, label.FontSize * label.Style.LineHeight);
    }

    /// <summary>Wrapped text from the top left. Given a height it shrinks to fit; without one it grows downwards.</summary>
    public static Label AddParagraph(
        this Entity parent,
        string text,
        float width,
        float height = 0,
        TextStyle? style = null
    )
    {
        var label = parent.AddChild("Paragraph").AsText(text, style).Aligned(Anchor.TopLeft).Sized(width, height);
        label.Wraps = true;
        if (height > 0)
            return label;

        label.ShrinksTo = 1;
        label.Entity.Add(new FitToText { Label = label });
        return label;
    }

    /// <summary>A translated line on a patch of ink that is as wide as it, to be read over any floor.</summary>
    public static Entity AddCaption(this Entity parent, string key, float size = 22)
    {
        var patch = parent.AddPatch(Palette.Ink.WithAlpha(0.72f), 0, 0).Entity;
        patch
            .AsStack(vertical: false, 0, padding: new Insets(14, 4))
            .AddLocalised(key, TextStyles.Button with { Size = size });
        return patch;
    }

    /// <summary>A menu's name between two brass flourishes, which are its children.</summary>
    public static Label AddTitle(this Entity parent, string text, TextStyle? style = null, float flourish = 200)
    {
        const float Gap = 20;
        var label = parent.AddText(text, style ?? TextStyles.Title);
        label.Entity.AddFlourish(flourish).At(Anchor.Left, -Gap).Mirrored();
        label.Entity.AddFlourish(flourish).At(Anchor.Right, Gap + flourish);
        return label;
    }

    /// <summary>A name on the left (child 0) and a value on the right (child 1).</summary>
    public static Readout AddStat(this Entity parent, string name, string value, float width)
    {
        var row = parent.AddChild("Stat").Sized(width, 36);
        row.AddText(name, TextStyles.Secondary, width * 0.65f).Aligned(Anchor.Left).At(Anchor.Left);
        var shown = row.AddText(value, TextStyles.Value, width * 0.35f).Aligned(Anchor.Right).At(Anchor.Right);
        return row.Add(new Readout { Value = shown });
    }

    /// <summary>A row of an icon (child 0) and an outlined number (child 1).</summary>
    public static Readout AddCounter(this Entity parent, string icon, string value, float side = 48)
    {
        var row = parent.AddRow(6);
        row.AddImage(icon, side);
        return row.Add(new Readout { Value = row.AddText(value, TextStyles.Hud) });
    }
}
