namespace Korvan.Content;

/// <summary>
/// Stands in for a card in a fight: a line with the name and the pips of its rarity. It lies under whoever fights, beside
/// its thing and where nothing stands, and is gone wherever there is no such place.
/// </summary>
public sealed class NameTag : UiComponent
{
    private const float Gap = 0.5f;

    /// <summary>How far a wall is drawn over the floor behind it.</summary>
    private const float WallRise = 1;

    /// <summary>So long it stays away once it has found no place, and so does not flicker.</summary>
    private const float AbsentSeconds = 0.4f;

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
    private UiGroup group = null!;
    private Placard placard = null!;
    private Label text = null!;
    private int side;
    private float absence;

    /// <summary>Whether it is wanted at all.</summary>
    public bool IsOn { get; set; }

    public static NameTag AddTo(Entity parent, WorldCard card)
    {
        var plate = parent.AddPatch(Palette.Ink.WithAlpha(0.86f), 0, 0).Entity;
        plate.AsStack(vertical: false, 6, padding: new Insets(14, 4));
        var group = plate.Add(new UiGroup { Alpha = 0 });
        var tag = new NameTag
        {
            card = card,
            group = group,
            placard = plate.Add(new Placard { Group = group }),
        };
        for (int rarity = 0; rarity < tag.pips.Length; rarity++)
            tag.pips[rarity] = plate.AddImage("ui/pip", 15);
        tag.text = plate.AddText("", TextStyles.Button with { Size = 24 });
        return plate.Add(tag);
    }

    protected override void OnLateFrame()
    {
        absence -= Time.Delta;
        if (!IsOn)
        {
            group.Alpha = absence = 0;
            return;
        }
        Copy();
        if (absence > 0)
            return;
        bool hasPlace = FindPlace();
        group.Alpha = hasPlace ? 1 : 0;
        absence = hasPlace ? 0 : AbsentSeconds;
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

    /// <summary>Keeps to its side for as long as that is free.</summary>
    private bool FindPlace()
    {
        if (TryPlace(side))
            return true;
        for (int other = 0; other < Sides.Length; other++)
        {
            if (!TryPlace(other))
                continue;
            side = other;
            return true;
        }
        return false;
    }

    private bool TryPlace(int place)
    {
        var thing = Thing.Moved(CardInView.ThingOf(card));
        var size = UiRect.Bounds.Size;
        var centre = thing.Centre + Sides[place] * (thing.Size / 2 + new Vector2(Gap) + size / 2);
        var box = Rect.Around(centre, size);
        if (!IsFree(box))
            return false;
        Entity.Position = centre;
        return true;
    }

    private bool IsFree(Rect box) =>
        Clutter.Under(box) <= 0
        && !Crosshair.IsIn(box)
        && !Placard.AnyIn(box, except: placard)
        && !box.CoversHero()
        && !box.CoversArrival()
        && !BarInCrowd.AnyIn(box)
        && SheerOverFight.Under(box) <= 0
        && !IsBehindWall(box);

    /// <summary>Whether the top of a wall to the south would cut it.</summary>
    private static bool IsBehindWall(Rect box)
    {
        var foot = box.Min - new Vector2(0, WallRise);
        for (int part = 0; part <= 2; part++)
            if (Physics.OverlapPoint(foot + new Vector2(part * box.Width / 2, 0), Masks.Walls) != null)
                return true;
        return false;
    }
}
