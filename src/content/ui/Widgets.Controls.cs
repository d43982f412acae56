namespace Korvan.Content;

public static partial class Widgets
{
    private const float ButtonHeight = 92;
    private const float RowHeight = 68;
    private const float RowMargin = 28;

    private static readonly StateColors OnSaffron = new(Palette.Text, Palette.Ink, Palette.Ink, Palette.TextDisabled);
    private static readonly StateColors Shaded = new(
        Color.White,
        Color.White,
        Color.Hex(0xc8b4a0),
        Color.Hex(0x8884a0, 0.6f)
    );

    /// <summary>The pointed menu button; child 0 is its label.</summary>
    public static Button AddButton(
        this Entity parent,
        string text,
        Action? onClick = null,
        float width = 420,
        float height = ButtonHeight
    ) => parent.AddChild("Button").AsButton(new Button(), text, width, height).OnClicked(onClick);

    /// <summary>Makes an object a menu button around any kind of control, and appends its label.</summary>
    public static T AsButton<T>(
        this Entity entity,
        T control,
        string text,
        float width = 420,
        float height = ButtonHeight
    )
        where T : Selectable
    {
        var scale = height / ButtonHeight;
        var label = entity
            .Sized(width, height)
            .AddChild("Text")
            .AsText(text, TextStyles.Button)
            .Stretched(new Insets(62 * scale, 0, 62 * scale, 14 * scale));
        label.FontSize *= scale;
        entity.AsCapped("ui/button-normal", 60, height);
        entity.AddControl(
            control,
            new ControlLook
            {
                Faces = Sprites("button-normal", "button-focus", "button-pressed", "button-disabled"),
                Lettering = label,
                LetteringColors = OnSaffron,
            }
        );
        return control;
    }

    /// <summary>Makes an object a plate that lights up, around any kind of control: a list row, a slot, a tab, a choice.</summary>
    public static T AsTile<T>(this Entity entity, T control, float swell = 0.02f)
        where T : Selectable
    {
        control.Target = entity.AsSliced("ui/plate", PlateCorner);
        entity.AddControl(
            control,
            new ControlLook { Faces = Sprites("plate", "plate-focus", "plate-focus", "plate"), Swell = swell }
        );
        return control;
    }

    public static Button AddTile(this Entity parent, float width, float height, Action? onClick = null) =>
        parent.AddChild("Tile").Sized(width, height).AsTile(new Button()).OnClicked(onClick);

    /// <summary>Makes whatever the object shows, such as a card or an icon, swell and glow as a control.</summary>
    public static T AsControl<T>(this Entity entity, T control, float swell = 0.08f)
        where T : Selectable
    {
        control.Target = entity.Get<Image>();
        entity.AddControl(control, new ControlLook { Swell = swell });
        return control;
    }

    /// <summary>A picture to click that stays out of navigation, such as a close button.</summary>
    public static Button AddIconButton(this Entity parent, string sprite, float side, Action? onClick = null) =>
        parent
            .AddImage(sprite, side)
            .Entity.AsControl(new Button { Navigation = Navigation.None }, 0.18f)
            .OnClicked(onClick);

    /// <summary>A name and a value between arrows, on a tile that is made the given control.</summary>
    public static OptionRow AddOptionRow(
        this Entity parent,
        Selectable control,
        string name,
        string value,
        float width = 760
    )
    {
        const float Arrow = 44;
        var row = parent.AddNamedRow(control, name, width, out var title);
        var span = width * 0.45f;
        var shown = row.AddText(value, TextStyles.Value, span - 2 * Arrow).At(Anchor.Right, -RowMargin - Arrow);
        var previous = row.AddIconButton("ui/arrow", Arrow)
            .At(Anchor.Right, Arrow - RowMargin - span)
            .Pivoted(Anchor.Centre)
            .Mirrored();
        var next = row.AddIconButton("ui/arrow", Arrow).At(Anchor.Right, -RowMargin).Pivoted(Anchor.Centre);
        return new OptionRow(row, title, shown, previous, next);
    }

    /// <summary>A row with a name (child 0) and a groove (child 1).</summary>
    public static Slider AddSlider(
        this Entity parent,
        string name,
        float value,
        Action<float>? onChange = null,
        float width = 760
    )
    {
        const float Height = 28;
        var slider = new Slider();
        var row = parent.AddNamedRow(slider, name, width, out _);
        var groove = row.AddGroove("Groove", Height)
            .Sized(width * 0.45f - Height, Height)
            .At(Anchor.Right, -RowMargin - Height / 2);
        slider.Track = groove.UiRect;
        slider.Fill = groove.AddGrooveFill(Palette.Saffron, Height);
        slider.Handle = groove.AddImage("ui/handle", 52).UiRect;
        slider.SetSilently(value);
        slider.Changed += onChange;
        return slider;
    }

    /// <summary>The stick rests in the middle of its rectangle, which is the zone that takes the finger.</summary>
    public static TouchStick AddTouchStick(this Entity parent, string horizontal, string vertical)
    {
        var zone = parent.AddChild("Stick").Sized(560);
        var ring = zone.AddImage("ui/stick-base");
        var knob = ring.Entity.AddImage("ui/round-button", 112);
        knob.Entity.AddImage("ui/handle", 56);
        return zone.Add(
            new TouchStick
            {
                Horizontal = horizontal,
                Vertical = vertical,
                Base = ring.UiRect,
                Knob = knob.UiRect,
            }
        );
    }

    /// <summary>A round button that plays an input action; child 0 is its icon.</summary>
    public static TouchButton AddTouchButton(this Entity parent, string action, string icon, float side = 140)
    {
        var face = parent.AddImage("ui/round-button", side).Entity;
        face.AddImage(icon, side * 0.6f);
        return face.AsControl(new TouchButton { Action = action });
    }

    private static Entity AddNamedRow(this Entity parent, Selectable control, string name, float width, out Label title)
    {
        var row = parent.AddChild(name).Sized(width, RowHeight);
        title = row.AddText(name, TextStyles.Body, width * 0.55f - 2 * RowMargin)
            .Aligned(Anchor.Left)
            .At(Anchor.Left, RowMargin);
        row.AsTile(control, 0.012f);
        return row;
    }

    private static void AddControl(this Entity entity, Selectable control, ControlLook look)
    {
        control.SelectsOnHover = true;
        control.Colors = Shaded;
        if (control.Entity is null)
            entity.Add(control);
        entity.Add(look);
    }

    private static Button OnClicked(this Button button, Action? onClick)
    {
        button.Clicked += onClick;
        return button;
    }

    private static Sprite[] Sprites(params string[] names) => [.. names.Select(name => Art.Sprite($"ui/{name}"))];
}
