namespace Korvan.Content;

/// <summary>Puts a card's panel where it hides the least: over its thing, or else under it or at a side.</summary>
/// <param name="around">The thing with its picture and its price, from its place on the floor.</param>
public sealed class CardInView(WorldCard card, Entity panel, Rect around, Placard placard) : Component
{
    private const float Gap = 1;

    /// <summary>What a place must save, as an area, to be worth the leap from another.</summary>
    private const float Inertia = 12;

    /// <summary>In the card's units: the price that hangs from the panel, and a legendary thing's crown on top of it.</summary>
    private const float PriceDrop = 30;
    private const float CrownRise = 44;

    /// <summary>The sides of the thing, each with the area that another must save to be better.</summary>
    private static readonly (Vector2 Side, float Cost)[] Places =
    [
        (new(0, 1), 0),
        (new(0, -1), 4),
        (new(1, 0), 12),
        (new(-1, 0), 12),
    ];

    private int place = -1;

    /// <summary>The place on the floor of what a card or its tag describes.</summary>
    public static Vector2 ThingOf(WorldCard card) => card.Entity.Parent?.Position ?? card.Position - Cards.Offset;

    protected override void OnEnabled() => place = -1;

    protected override void OnLateFrame()
    {
        float scale = Entity.Scale.Y;
        if (Camera.Main is not { } camera || scale <= 0)
            return;
        float drop = card is PickUpCard { priceBubble.Active: true } ? PriceDrop : 0;
        float rise = card.look.legendaryDeco.Active ? CrownRise : 0;
        var extent = (panel.UiRect.Size + new Vector2(0, drop + rise)) * scale;

        var (best, least, chosen) = (default(Rect), float.PositiveInfinity, place);
        for (int i = 0; i < Places.Length; i++)
        {
            var box = BoxAt(Places[i].Side, extent, camera.View);
            float cost = Places[i].Cost + HiddenBy(box) - (i == place ? Inertia : 0);
            if (cost < least)
                (best, least, chosen) = (box, cost, i);
        }
        place = chosen;
        var foot = (new Vector2(best.Centre.X, best.Min.Y) - Position) / scale;
        panel.At(Anchor.Bottom, foot.X, foot.Y + drop);
    }

    private static Rect Beside(Rect thing, Vector2 side, Vector2 extent) =>
        Rect.Around(thing.Centre + side * (thing.Size / 2 + new Vector2(Gap) + extent / 2), extent);

    private Rect BoxAt(Vector2 side, Vector2 extent, Rect view)
    {
        var thing = around.Moved(ThingOf(card));
        var box = Beside(thing, side, extent);
        if (Scene.Find<Clearing>()?.Bounds is { } hero && hero.Overlaps(box))
            box = box.Moved((Beside(thing.Union(hero), side, extent).Centre - box.Centre) * Vector2.Abs(side));
        return Rect.Around(Vector2.Clamp(box.Centre, view.Min + extent / 2, view.Max - extent / 2), extent);
    }

    private float HiddenBy(Rect box) =>
        Clutter.Under(box)
        + SheerOverFight.Under(box)
        + GivesWay.Under(box)
        + (Placard.AnyIn(box, except: placard) ? box.Width * box.Height : 0);
}
