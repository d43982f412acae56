/*
 * Builds the templates for money and energy that lie about in the dungeon, and two things that
 * hand money out. Coin lays down what the three currencies share and takes a delegate for their
 * worth, while Orb joins the same helpers, AsLoose and Shining, to movement and pickup components
 * of its own. The resting variants are derived from the finished coins by Rest, which switches
 * their movement off, and these are what Urn and AddPayout pass to their spawners. AddPayout
 * stores one more than the most it is given, so 5 becomes a maximumSpawn of 6.
 */
namespace Korvan.Content;

/// <summary>The coins of the three currencies, and the orb of energy.</summary>
public static class Coins
{
    /// <summary>
    /// Only this coin takes its worth and spread from the balance sheet; the other two are fixed at
    /// 1. Static fields initialise in textual order, so Crebuk and Nanite must stay above their
    /// resting variants, which would otherwise be derived from null.
    /// </summary>
    public static readonly Template Crebuk = Coin(
        "crebuk",
        Palette.Crebuk,
        () =>
            new()
            {
                crebuksValue = Balance.Drops.CoinValue,
                randomRange = Balance.Drops.CoinSpread,
                pickUpSound = Sounds.CoinPickup,
            }
    );
    public static readonly Template Nanite = Coin(
        "nanite",
        Palette.Nanite,
        () =>
            new()
            {
                nanitesValue = 1,
                randomRange = 1,
                pickUpSound = Sounds.CoinPickupLarge,
            }
    );
    public static readonly Template Scrap = Coin(
        "scrap",
        Palette.Scrap,
        () =>
            new()
            {
                ferailleValue = 1,
                randomRange = 1,
                pickUpSound = Sounds.CoinPickupLarge,
            }
    );

    /// <summary>Coins that stay where they are laid, for props and room rewards.</summary>
    public static readonly Template RestingCrebuk = Crebuk.With(Rest);
    public static readonly Template RestingNanite = Nanite.With(Rest);

    public static readonly Template Orb = new(
        "Energy orb",
        root =>
        {
            root.AsLoose(Tags.PsymRemain, radius: 2);
            root.AddChild("Visual").Shining("loot/energy-orb", Palette.Energy, 0.8f);
            root.AddChild("Floor box").KeepingOnFloor();
            root.Add(
                new _Sc_psymRemainsMovement
                {
                    minForce = 25,
                    maxForce = 55,
                    moneySpeed = 40,
                }.AnyWay()
            );
            // The cast drops any fraction, so a remain of 2.7 would be worth 2.
            root.Add(new _Sc_psymRemainsPickUp { psymValue = (int)Balance.Energy.Remain });
        }
    );

    /// <summary>A glinting pot that breaks at a touch or a shot, and may leave a few coins lying.</summary>
    public static Template Urn(string picture) =>
        new(
            "Coin urn",
            root =>
            {
                var pot = root.AddChild("Picture").Shadow(5.5f);
                pot.Add(new SpriteRenderer { Sprite = Art.Sprite(picture) });
                pot.Shifted(rim => rim.Glint(Palette.Crebuk, 4, EffectRecipes.Forever), offset: PickupParts.Lift);
                // The shards are a sibling of the pot, so shrinking the pot does not shrink them.
                // They start switched off, which holds back debris and dust until the breaking
                // clip turns them on.
                var shards = root.AddChild("Shards").Off().Debris(FxColor.Clay, 9, 7).Puff(FxColor.Dust, 6);
                // At 0 seconds the pot swells to 1.2, the shards come on and the sound plays; by
                // 0.08 seconds the pot has shrunk to nothing.
                var breaking = new Clip()
                    .Scale(pot, (0, 1.2f), (0.08f, 0))
                    .Active(shards, (0, true))
                    .Event(0, () => Sounds.PotBreak.PlayAt(root.Position));
                pot.Animated(Controllers.FollowBools("idle", "death").With("death", breaking));
                root.AsZone(radius: 2.5f, Layers.Prop)
                    .Add(
                        new _Sc_spawnMoney
                        {
                            moneyToSpawn = RestingCrebuk,
                            maxLootNumber = 4,
                            areaSize = 4,
                        }
                    );
            }
        );

    /// <summary>Makes the object pay out that many resting coins when its room is cleared.</summary>
    public static _Sc_bossRoomSpawnMoney AddPayout(this Entity room, int fewest, int most) =>
        room.Add(
            new _Sc_bossRoomSpawnMoney
            {
                crebukObj = RestingCrebuk,
                naniteObj = RestingNanite,
                minimumSpawn = fewest,
                maximumSpawn = most + 1,
            }
        );

    /// <summary>
    /// The value is a delegate so that each run of the recipe attaches a new pickup component
    /// instead of sharing one. The name is also part of the picture's path: "nanite" draws
    /// icons/nanite, so renaming a coin here means renaming its icon.
    /// </summary>
    private static Template Coin(string name, Color color, Func<_Sc_moneyPickUp> value) =>
        new(
            name,
            root =>
            {
                root.AsLoose(Tags.CashPrize, radius: 1.2f);
                root.AddChild("Visual").Shining($"icons/{name}", color, 0.48f);
                // The wake has to be added before its emitter can be looked up at the layout's
                // path. With PlayOnEnable off, the trail does not start merely because the coin is
                // enabled.
                root.Wake(color, 0.9f, "spark", spacing: 2.5f)[PickupLayout.Coin.Trail]
                    .Require<Emitter>()
                    .PlayOnEnable = false;
                root.Add(
                    new _Sc_moneyMovement
                    {
                        minForce = 25,
                        maxForce = 60,
                        moneySpeed = 70,
                        attractScale = new(1.25f),
                        attractScale2 = new(0.75f),
                    }.AnyWay()
                );
                root.Add(value());
            }
        );

    /// <summary>
    /// Works only on a template that already has _Sc_moneyMovement, as those from Coin do, because
    /// it looks the component up and does not add it.
    /// </summary>
    private static void Rest(Entity coin) => coin.Require<_Sc_moneyMovement>().hasMovement = false;

    /// <summary>
    /// The damping makes a push die away, and the circle is a trigger, so it reports overlaps
    /// without blocking anything.
    /// </summary>
    private static void AsLoose(this Entity root, string tag, float radius)
    {
        (root.Tag, root.Layer) = (tag, Layers.Pickup);
        root.Add(new Body { Mass = 1, Damping = 9 });
        root.Add(new CircleCollider { Radius = radius, IsTrigger = true });
    }

    /// <summary>
    /// Needs a child of its own because an entity has one layer, and the root's is already
    /// Layers.Pickup. Unlike the root's trigger, this circle is solid.
    /// </summary>
    private static void KeepingOnFloor(this Entity box)
    {
        box.Layer = Layers.LooseItem;
        box.Add(new CircleCollider { Radius = 0.8f });
    }

    /// <summary>A picture that hops up when it appears, and then turns about its upright axis.</summary>
    private static void Shining(this Entity visual, string picture, Color color, float size)
    {
        // Only Hop is moved by the jump, so the shadow and the ground glow, made on the object
        // above it, stay on the floor. Face lies one level deeper, which keeps the turn's scaling
        // apart from the jump's movement.
        var hop = visual
            .Shadow(1.8f, drop: 1.5f)
            .Glow(color.WithAlpha(0.4f), 4.5f, SortingLayer.Ground)
            .AddChild("Hop");
        var face = hop.AddChild("Face");
        var sprite = Art.Sprite(picture);
        face.Add(
            new SpriteRenderer
            {
                Sprite = sprite,
                Size = sprite.Size * size,
                Veil = Veils.Find,
            }
        );
        // Each key is a time followed by x and y: up to 2.6 at 0.16 seconds, down at 0.34, a
        // smaller bounce to 0.7 at 0.44, and at rest from 0.54.
        var controller = Controllers.Playing(
            new Clip().Position(hop, (0, 0, 0), (0.16f, 0, 2.6f), (0.34f, 0, 0), (0.44f, 0, 0.7f), (0.54f, 0, 0))
        );
        // A layer of its own lets the turn loop every 0.9 seconds independently of the hop. The
        // turn is an illusion: the face narrows to 0.3 of its width at 0.6 seconds and widens
        // again at full height.
        controller
            .AddLayer()
            .State("turn")
            .Plays(new Clip(0.9f, loop: true).Scale(face, (0, 1, 1), (0.3f, 1, 1), (0.6f, 0.3f, 1), (0.9f, 1, 1)));
        visual.Animated(controller);
    }
}
