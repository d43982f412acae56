namespace Korvan.Content;

/// <summary>The game's type, in canvas units.</summary>
public static class TextStyles
{
    private const float InkOutline = 0.12f;

    public static readonly TextStyle Body = new()
    {
        Size = 26,
        Color = Palette.Text,
        OutlineColor = Palette.Ink,
        LineHeight = 1.3f,
    };
    public static readonly TextStyle Secondary = Body with { Size = 23, Color = Palette.TextSecondary };
    public static readonly TextStyle Value = Body with { Size = 28, Weight = FontWeight.Bold };
    public static readonly TextStyle Caption = Value with
    {
        Size = 21,
        Capitals = true,
        Tracking = 0.07f,
        Color = Palette.TextSecondary,
    };
    public static readonly TextStyle Button = Value with { Size = 30, Capitals = true, Tracking = 0.05f };
    public static readonly TextStyle Heading = Button with { Size = 36, Color = Palette.Highlight };
    public static readonly TextStyle Title = Button with { Size = 58, Tracking = 0.08f, Outline = 0.08f };

    /// <summary>The entry of a list or the tab that is in use, and the others.</summary>
    public static readonly TextStyle Selected = Button with { Size = 26, Color = Palette.Highlight };
    public static readonly TextStyle Unselected = Selected with { Color = Palette.TextSecondary };

    /// <summary>Counters and prompts that stand over the world.</summary>
    public static readonly TextStyle Hud = (Value with { Size = 30 }).Outlined();

    /// <summary>Sized in world units, for labels without a canvas.</summary>
    public static readonly TextStyle World = Hud with { Size = 1.5f };
    public static readonly TextStyle Damage = World with
    {
        Size = 1.85f,
        Slanted = true,
        Color = Color.White,
        Outline = 0.16f,
    };
    public static readonly TextStyle Critical = Damage with
    {
        Size = 3.3f,
        Color = Palette.Highlight,
        Outline = InkOutline,
    };

    /// <summary>All that a fight can show: any text of the HUD, of a card or of a banner, and numbers that swell.</summary>
    public static IEnumerable<Lettering> InFights()
    {
        const string Figures = "0123456789+-%!.:/x";
        const float SwollenFigure = 160;
        // Code adds signs and the names of keys, which no table of texts need have.
        string letters = Texts.Alphabet + string.Concat(Enumerable.Range('!', '~' - ' ').Select(code => (char)code));
        string verdicts = (Texts.Get("hudVictory") + Texts.Get("hudDefeat")).ToUpperInvariant();
        return
        [
            new(Figures, Damage, SwollenFigure),
            new(Figures, Hud, SwollenFigure),
            new(letters, Hud, Heading.Size * 1.5f),
            new(Glyphs.Legends, Value with { Weight = KeyCaps.Weight }, Heading.Size * 1.5f),
            new(letters, Body, Heading.Size),
            new(letters, Title, Title.Size * 1.5f),
            new(verdicts, Title, SwollenFigure),
        ];
    }

    /// <summary>The same type with the ink outline that it needs over the world.</summary>
    public static TextStyle Outlined(this TextStyle style) =>
        style with
        {
            Outline = InkOutline,
            OutlineColor = Palette.Ink,
        };
}
