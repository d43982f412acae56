namespace Korvan.Content;

/// <summary>The looks of single things that stand in a room. Each is built with its foot at the given local place.</summary>
public static class Scenery
{
    /// <summary>Props are not lit, so this cool tint settles them into the room.</summary>
    public static readonly Color PropTint = Color.Hex(0xdce0f0);

    /// <summary>A chest or a barrel sorts by its far edge, so that it does not swallow a hero who stands in its place.</summary>
    public const float PropDepth = 2.5f;

    /// <summary>What the room's light leaves on an enemy's edge.</summary>
    public static readonly Color RimLight = Color.Hex(0xffe8d0, 0.7f);

    private const float BrazierHeight = 4.2f;
    private const float HiddenAlpha = 0.9f;

    private static readonly Rect BehindFlame = new(-2, 3, 4, 3);

    /// <summary>How far behind a tall prop someone still counts as behind it.</summary>
    private const float BehindDepth = 4;

    /// <summary>A picture that sorts among the actors, with its shadow as child 0.</summary>
    public static Entity Prop(Sprite sprite, Vector2 place = default)
    {
        var prop = new Entity("Prop") { LocalPosition = place };
        prop.Add(new SpriteRenderer { Sprite = sprite, Color = PropTint });
        prop.AddChild("Shadow", new Vector2(0.3f, -0.4f))
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/shadow"),
                    Size = new Vector2(1.05f, 0.42f) * sprite.Size.X,
                    SortingLayer = SortingLayer.Shadows,
                }
            );
        return prop;
    }

    /// <summary>A prop that turns a little see-through while someone stands behind it.</summary>
    public static Entity TallProp(Sprite sprite, Vector2 place = default)
    {
        Entity prop = Prop(sprite, place);
        var behind = new Rect(-0.2f * sprite.Size.X, sprite.Bounds.Max.Y, 0.4f * sprite.Size.X, BehindDepth);
        FadeWhenBehind(prop, behind, HiddenAlpha, prop.Require<SpriteRenderer>());
        return prop;
    }

    /// <summary>In the archive the frost has spared one statue, and grown around the foot of the next.</summary>
    public static Entity Statue(BiomeKit kit, Vector2 place)
    {
        if (kit != BiomeKit.Archive)
            return TallProp(kit["statue"], place);

        var statue = new Entity("Statue") { LocalPosition = place };
        Entity looks = statue.AddChild("Visuals").AddChild("Looks");
        looks.AddChild(TallProp(kit["statue"]));
        looks.AddChild(TallProp(kit["statue"])).AddChild(Clump(kit, new(-2.6f, -1.3f), scale: 0.7f));
        looks.AddChild(TallProp(kit["statue"])).AddChild(Clump(kit, new(2.8f, -1.3f), scale: 0.55f));
        statue.Add<_Sc_statueVisualRandomize_biome3>();
        return statue;
    }

    /// <summary>Specks rise from it, or it wears a halo.</summary>
    public static Entity Landmark(BiomeKit kit, Vector2 place)
    {
        Entity landmark = TallProp(Art.Sprite(kit.Landmark), place);
        landmark.Add(
            new Light
            {
                Color = kit.LampLight,
                Intensity = 0.5f,
                Radius = 15,
            }
        );
        Entity air = landmark.AddChild("Air", new(0, 5));
        air.AddChild("Specks").Rise(kit.Motes, 6, EffectRecipes.Forever, "mote");
        air.AddChild("Halo", new(0, 3)).Glow(kit.LampLight.Faded(0.2f), 16);
        air.Add<_Sc_choseRandomFx>();
        return landmark;
    }

    public static Entity Clump(BiomeKit kit, Vector2 place, float scale)
    {
        var clump = new Entity("Clump") { LocalPosition = place, LocalScale = new Vector2(scale) };
        clump.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite(Rng.Visual.Pick(kit.Clumps)),
                FlipX = Rng.Visual.Value < 0.5f,
                Color = PropTint,
                Veil = Veils.Prop,
            }
        );
        return clump;
    }

    public static Entity Brazier(BiomeKit kit, Vector2 place)
    {
        Entity brazier = ColdBrazier(kit, place);
        brazier.Add(LampLight(kit, radius: 23));
        brazier.AddChild(BrazierFlame(kit));
        return brazier;
    }

    public static Entity ColdBrazier(BiomeKit kit, Vector2 place)
    {
        Entity brazier = Prop(Art.Sprite(kit.Brazier), place);
        brazier.Add(new SortingGroup());
        return brazier;
    }

    /// <summary>It turns sheer while the player stands behind it, but burns on.</summary>
    public static Entity BrazierFlame(BiomeKit kit)
    {
        Entity fire = Flame(kit, BrazierHeight * Maths.Up, scale: 1.25f);
        foreach (SpriteRenderer picture in fire.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            FadeWhenBehind(fire, BehindFlame, Veils.Flame.Alpha, picture).onlyForPlayer = true;
        return fire;
    }

    /// <param name="foot">The middle of its pool of light.</param>
    /// <param name="bracket">Where it hangs, from there.</param>
    public static Entity WallLamp(BiomeKit kit, Vector2 foot, Vector2 bracket)
    {
        var lamp = new Entity("Lamp") { LocalPosition = foot };
        lamp.Add(new SortingGroup { SortingLayer = SortingLayer.Background });
        lamp.Add(LampLight(kit, radius: 18));
        lamp.AddChild(Flame(kit, bracket, scale: 1))
            .Add(
                new Light
                {
                    Color = kit.LampLight,
                    Intensity = 0.4f,
                    Radius = 8,
                    Squash = 1.1f,
                }
            );

        ArtPart bowl = Art.Sprite($"{kit.Lamp}#bowl").Part!;
        lamp.AddChild("Bowl", bowl.Pivot + bracket).Add(new SpriteRenderer { Sprite = bowl.Sprite });
        return lamp;
    }

    private static _Sc_RenderWallInvisible FadeWhenBehind(
        Entity thing,
        Rect behind,
        float share,
        SpriteRenderer picture
    ) =>
        thing
            .AddChild("Behind")
            .AsZone(behind)
            .Add(
                new _Sc_RenderWallInvisible
                {
                    objectsprite = picture,
                    feedBackDuration = 0.15f,
                    feedbackAlphaCurve = Curve.Linear((0, picture.Color.A), (0.2f, share * picture.Color.A)),
                    alphaCurveEndGame = Curve.Constant(picture.Color.A),
                }
            );

    private static Light LampLight(BiomeKit kit, float radius) =>
        new()
        {
            Color = kit.LampLight,
            Intensity = 0.8f,
            Radius = radius,
            Flicker = 0.06f,
            Pool = 0.25f,
        };

    private static Entity Flame(BiomeKit kit, Vector2 place, float scale)
    {
        var fire = new Entity("Fire") { LocalPosition = place, LocalScale = new Vector2(scale) };
        fire.AddChild("Glow", new Vector2(0, 1.6f))
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/glow"),
                    Size = new Vector2(10),
                    Color = kit.LampLight.Faded(0.5f),
                    Blend = Blend.Additive,
                }
            );

        ArtPart part = Art.Sprite($"{kit.Lamp}#flame").Part!;
        Entity flame = fire.AddChild("Flame", part.Pivot);
        flame.Add(new SpriteRenderer { Sprite = part.Sprite, Veil = Veils.Flame });
        flame.Add(new SceneryMotion { Flutter = 0.1f });
        return fire;
    }
}
