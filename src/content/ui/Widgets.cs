namespace Korvan.Content;

/// <summary>
/// The kit that the HUD and the menus are built from. <c>AddX</c> appends a child; <c>AsX</c> dresses the object itself,
/// for layouts whose children are fixed.
/// </summary>
public static partial class Widgets
{
    private const float PanelCorner = 48;
    private const float PlateCorner = 24;

    /// <param name="underShots">Whether it is up in a fight, and must then hide no enemy shot.</param>
    public static Entity AsScreen(this Entity entity, int order = 0, bool underShots = false)
    {
        entity.Add(new Canvas { SortingOrder = order, LiesUnderAlerts = underShots });
        return entity;
    }

    /// <summary>At the default scale, the kit looks about as large in a fight as on the screen.</summary>
    public static Entity AsWorldCanvas(this Entity entity, float scale = 0.05f, int order = 0)
    {
        entity.LocalScale = new Vector2(scale);
        entity.Add(new Canvas { InWorld = true, SortingOrder = order });
        return entity;
    }

    /// <summary>An empty rectangle that covers its parent.</summary>
    public static Entity AddBox(this Entity parent, string name = "Box") => parent.AddChild(name).Stretched();

    /// <summary>An empty rectangle that covers its parent, with a group to fade or lock it by.</summary>
    public static UiGroup AddGroup(this Entity parent, string name = "Group") => parent.AddBox(name).Add(new UiGroup());

    /// <summary>Shows a sprite in its own shape, or a flat colour if given none.</summary>
    public static Image AsImage(this Entity entity, string? sprite) =>
        entity.Add(new Image { Sprite = sprite is null ? null : Art.Sprite(sprite), KeepsAspect = sprite is not null });

    /// <summary>A picture at the size it was drawn.</summary>
    public static Image AddImage(this Entity parent, string? sprite)
    {
        var image = parent.AddChild(sprite?[(sprite.LastIndexOf('/') + 1)..] ?? "Image").AsImage(sprite);
        image.SetNativeSize();
        return image;
    }

    public static Image AddImage(this Entity parent, string? sprite, float side) => parent.AddImage(sprite).Sized(side);

    public static Image AsSliced(this Entity entity, string sprite, Insets border) =>
        entity.Add(new Image { Sprite = Art.Sprite(sprite), Border = border });

    /// <summary>The plate with a bronze edge and brass clasps that menus stand on.</summary>
    public static Entity AsPanel(this Entity entity)
    {
        entity.AsSliced("ui/panel", PanelCorner).TakesPointer = true;
        return entity;
    }

    public static Entity AddPanel(this Entity parent, float width, float height) =>
        parent.AddChild("Panel").AsPanel().Sized(width, height);

    /// <summary>A panel's edge and clasps alone, around its parent but for a margin.</summary>
    public static Image AddFrame(this Entity parent, float margin) =>
        parent.AddChild("Frame").AsSliced("ui/panel-frame", PanelCorner).Stretched(margin);

    /// <summary>A quiet sunken plate, for a section of a panel.</summary>
    public static Entity AddPlate(this Entity parent, float width, float height) =>
        parent.AddChild("Plate").AsSliced("ui/plate", PlateCorner).Sized(width, height).Entity;

    /// <summary>A flat cut-corner patch of colour.</summary>
    public static Image AddPatch(this Entity parent, Color color, float width, float height) =>
        parent.AddChild("Patch").AsSliced("ui/chamfer", 12).Tinted(color).Sized(width, height);

    /// <summary>An item's card, 440 by 600. Children: 0 framed icon, 1 name, 2 a column for details, 3 a row at the foot.</summary>
    public static Entity AddCard(this Entity parent, string name, string? icon, IconFrame frame)
    {
        var card = parent.AddImage("ui/card").Entity;
        card.AddIcon(icon, frame, 200).At(Anchor.Top, 0, -22);
        card.AddText(name, TextStyles.Heading with { Color = Palette.Text }, 380).At(Anchor.Top, 0, -242);
        card.AddColumn(8, Anchor.Top).At(Anchor.Top, 0, -310);
        card.AddRow(10).At(Anchor.BottomLeft, 40, 26);
        return card;
    }

    /// <summary>A frame, with the icon as its child 0.</summary>
    public static Entity AddIcon(this Entity parent, string? icon, IconFrame frame, float side = 128)
    {
        var framed = parent.AddImage(frame.SpriteName(), side).Entity;
        var picture = framed.AddImage(icon).Spanning(new Vector2(0.2f), new Vector2(0.8f));
        picture.KeepsAspect = true;
        picture.Enabled = icon is not null;
        return framed;
    }

    public static string SpriteName(this IconFrame frame) =>
        $"ui/{(frame < IconFrame.Attack ? "frame" : "branch")}-{frame.ToString().ToLowerInvariant()}";

    /// <summary>Darkens all of its parent and keeps the pointer from what lies behind.</summary>
    public static Image AddDimmer(this Entity parent, float strength = 0.8f) =>
        parent.AddBox("Dimmer").Add(new Image { Color = Palette.Ink.WithAlpha(strength), TakesPointer = true });

    /// <summary>Darkens the screen around its own rectangle.</summary>
    public static Spotlight AddSpotlight(this Entity parent, float side) =>
        parent.AddChild("Spotlight").Add(new Spotlight()).Tinted(Palette.Ink.WithAlpha(0.7f)).Sized(side);

    /// <summary>A brass rule with gems in its middle.</summary>
    public static Entity AddDivider(this Entity parent, float width)
    {
        var divider = parent.AddRow(0);
        divider.AddFlourish(width / 2).Mirrored();
        divider.AddFlourish(width / 2);
        return divider;
    }

    /// <summary>Children: 0 trail, 1 fill.</summary>
    public static Bar AddBar(this Entity parent, Color color, float width, float height = 28, float value = 1)
    {
        var track = parent.AddGroove("Bar", height).Sized(width, height);
        return track.Add(
            new Bar
            {
                Trail = track.AddGrooveFill(Palette.Ivory, height),
                Fill = track.AddGrooveFill(color, height),
                Value = value,
            }
        );
    }

    private static Image AddFlourish(this Entity parent, float width) =>
        parent.AddChild("Flourish").AsSliced("ui/flourish", new Insets(84, 0, 0, 0)).Sized(width, 32);

    private static Entity AddGroove(this Entity parent, string name, float height) =>
        parent.AddChild(name).AsCapped("ui/bar-track", 14, height).Entity;

    private static Image AddGrooveFill(this Entity groove, Color color, float height) =>
        groove.AddBox("Fill").AsCapped("ui/bar-fill", 14, height).Tinted(color);

    /// <summary>A sprite that stretches between two ends, which keep their shape at the given height.</summary>
    private static Image AsCapped(this Entity entity, string sprite, float cap, float height)
    {
        var image = entity.AsSliced(sprite, new Insets(cap, 0));
        image.BorderScale = height / image.Sprite!.SourceSize.Y;
        return image;
    }
}
