namespace Korvan.Content;

/// <summary>What the templates of all pickups are made of.</summary>
public static class PickupParts
{
    /// <summary>From the floor to the middle of an item that floats over it.</summary>
    public static readonly Vector2 Lift = new(0, 2.4f);

    private const float Reach = 9;

    public static Color ColorOf(int rarity) => Rarity.Choose(rarity, Palette.Common, Palette.Epic, Palette.Legendary);

    /// <summary>A picture that bobs and sways in the air.</summary>
    public static RigData Floating(string sheet) =>
        new RigData(sheet).Clip(
            new RigClip("idle", Move.Still, 1.8f)
                .Shift(RigClip.Whole, (0, 0, -0.25f), (0.5f, 0, 0.25f), (1, 0, -0.25f))
                .Turn(RigClip.Whole, (0, 0), (0.25f, 4), (0.75f, -4), (1, 0))
        );

    /// <summary>Makes the object a pickup: its body, its trigger and its price bubble, at the places of the kind's layout.</summary>
    public static T AsPickup<T>(
        this Entity root,
        T pickup,
        string tag,
        ChildPath trigger,
        ChildPath pricedTrigger,
        ChildPath priceBubble
    )
        where T : PricedPickUp
    {
        root.Layer = Layers.LooseItem;
        root.Add(new Body { Mass = 1, Damping = 8 });
        root.Add(new _Sc_pickUpMovement { fromChestMinForce = 70, fromChestMaxForce = 85 }.AnyWay());
        pickup.myColl = root.Add(new BoxCollider { Size = new(2.5f) });
        root.Add(new DropSpacing(pickup));

        var reach = root.Ensure(trigger, "Trigger");
        (reach.Tag, reach.Layer) = (tag, Layers.Pickup);
        pickup.myTrigger = reach.Add(new BoxCollider { Size = new(Reach), IsTrigger = true });
        pickup.triggerPickUpPrice = root.Ensure(pricedTrigger, "Trigger when priced");
        pickup.triggerPickUpPrice.LocalPosition = new(0, -1.5f);
        pickup.priceBubble = root.Ensure(priceBubble, "Price");
        pickup.priceBubble.Parent!.AsWorldCanvas().LocalPosition = new(0, -3);
        pickup._sc_crebukPriceText = pickup.priceBubble.GivingWay(Manners.Label).AsPriceTag().AsPriceLabel();
        pickup.priceBubble.Active = false;
        pickup.fxOffset = Lift;

        var holder = pickup is ItemPickUp ? reach : root;
        holder.Add(MoneyTexts.Display());
        return holder.Add(pickup);
    }

    /// <summary>A coin and a sum on a dark plate. Children: 0 plate, 1 coin, 2 the sum, which is returned.</summary>
    public static Label AsPriceTag(this Entity tag, string coin = "icons/crebuk")
    {
        tag.Sized(140, 48);
        var ground = tag.AddPatch(Palette.Ink.WithAlpha(0.85f), 0, 0).Stretched();
        tag.AddImage(coin, 40).At(Anchor.Left, 6);
        var price = tag.AddText("", TextStyles.Hud, 88).At(Anchor.Right, -6);
        tag.Add(new PriceGround(price, ground));
        return price;
    }

    public static _Sc_objectPriceText AsPriceLabel(this Label label, bool isNanite = false, bool isOnMachine = false) =>
        label.Entity.Add(
            new _Sc_objectPriceText
            {
                isNanite = isNanite,
                isOnMachine = isOnMachine,
                cantBuyColor = Palette.Heart,
                bonusColor = Palette.Mint,
                wantedColor = Palette.Steel,
            }
        );

    /// <summary>Floats the picture over the object's place on the floor.</summary>
    public static Rig AsFloating(this Entity visual, RigData picture, float size = 1)
    {
        visual.LocalPosition = Lift;
        var rig = visual.AddRig(picture, size);
        (rig.Renderer.SortOffset, rig.Renderer.Veil) = (-Lift.Y - 1, Veils.Find);
        visual.Add(new PeeksOut(rig));
        return rig;
    }

    /// <summary>The shadow, the light and the glints that make an item stand out.</summary>
    /// <param name="worth">How far its light reaches: 1 for a common find.</param>
    public static Entity Spotlit(this Entity spot, Color color, float worth = 1)
    {
        spot.Add(new PrizeLight(color, worth));
        return spot.Shadow(3.6f).Shifted(above => above.Glint(color, 4.5f, EffectRecipes.Forever), offset: Lift);
    }

    /// <summary>The lasting glow of a rarity, in which sparks rise around the rarer ones.</summary>
    public static Entity RarityGlow(this Entity spot, int rarity) =>
        rarity == Rarity.Common
            ? spot.Spotlit(ColorOf(rarity), worth: 1.25f)
            : spot.Spotlit(ColorOf(rarity), worth: 1.35f + 0.2f * rarity)
                .Emit(
                    "mote",
                    ColorOf(rarity),
                    new()
                    {
                        Rate = 5 * rarity,
                        Duration = EffectRecipes.Forever,
                        Lifetime = (0.7f, 1.2f),
                        Size = (0.4f, 0.8f),
                        Area = new(4.5f, 1.5f),
                        Rise = 9,
                        Glow = 0.5f,
                    }
                );

    /// <summary>Lets the push go in any direction.</summary>
    public static T AnyWay<T>(this T motion)
        where T : LooseMotion
    {
        motion.minValueX = motion.minValueY = -1;
        return motion;
    }
}
