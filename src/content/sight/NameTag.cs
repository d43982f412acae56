namespace Korvan.Content;

/// <summary>
/// Stands in for a card in a fight: a line with the name and the pips of its rarity. It lies under whoever fights, beside
/// its thing and where nothing stands, and is gone wherever there is no such place.
/// </summary>
public sealed class NameTag : UiComponent
{
    private const float Gap = 0.5f;

    /// <summary>Around a pickup, and with its picture in it.</summary>
    private static readonly Rect Thing = new(-2.4f, -1, 4.8f, 6.2f);

    /// <summary>Towards which sides of the thing it may lie, the best first.</summary>
    private static readonly Vector2[] Sides =
    [
        new(0, -1),
        new(0, 1),
        new(1, 0),
        new(-1, 0),
        new(1, -1),
        new(-1, -1),
        new(1, 1),
        new(-1, 1),
    ];

    private readonly Image[] pips = new Image[Rarity.Legendary + 1];
    private WorldCard card = null!;
    private UiGroup cardGroup = null!;
    private Canvas canvas = null!;
    private SortingLayer usualLayer;
    private Label text = null!;

    /// <param name="group">Shows the card.</param>
    public static void AddTo(Entity parent, WorldCard card, UiGroup group)
    {
        var plate = parent.AddPatch(Palette.Ink.WithAlpha(0.86f), 0, 0).Entity;
        plate.AsStack(vertical: false, 6, padding: new Insets(14, 4));
        var own = plate.Add(new UiGroup { Alpha = 0 });
        var canvas = parent.Require<Canvas>();
        var tag = new NameTag
        {
            card = card,
            cardGroup = group,
            canvas = canvas,
            usualLayer = canvas.SortingLayer,
        };
        plate.Add(
            new GivesWay(Manners.NameTag, () => plate.UiRect.Bounds, alpha => own.Alpha = alpha)
            {
                Places = new(Sides.Length, tag.BoxAt, box => plate.Position = box.Centre),
            }
        );
        for (int rarity = 0; rarity < tag.pips.Length; rarity++)
            tag.pips[rarity] = plate.AddImage("ui/pip", 15);
        tag.text = plate.AddText("", TextStyles.Button with { Size = 24 });
        plate.Add(tag);
    }

    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        // The card of a passive that has just been learnt lies where this one would.
        bool isLearning = MenuPassif.Exists && MenuPassif.instance.init;
        cardGroup.Alpha = Combat.IsOn || isLearning ? 0 : 1;
        canvas.SortingLayer = Combat.IsOn ? SortingLayer.Background : usualLayer;
        if (Combat.IsOn)
            Copy();
    }

    private void Copy()
    {
        string name = card._sc_loadTextLanguageName.textToSet!.Text;
        var color = card.look.ColorOf(card.look.Shown);
        if (text.Text == name && text.Color == color)
            return;
        (text.Text, text.Color) = (name, color);
        foreach (var (rarity, pip) in pips.Index())
        {
            pip.Entity.Active = rarity <= card.look.Shown;
            pip.Color = text.Color;
        }
        UiLayout.Rebuild(Entity);
    }

    private Rect BoxAt(int side) =>
        Places.Beside(Thing.Moved(CardSpots.ThingOf(card)), Sides[side], UiRect.Bounds.Size, Gap);
}
