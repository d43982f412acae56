namespace Korvan.Content;

/// <summary>The looks of single things that stand in a room. Each is built with its foot at the given local place.</summary>
public static class Scenery
{
    /// <summary>Props are not lit, so this cool tint settles them into the room.</summary>
    public static readonly Color PropTint = Color.Hex(0xdce0f0);

    private const float BrazierHeight = 4.2f;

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

    public static Entity Clump(BiomeKit kit, Vector2 place, float scale)
    {
        var clump = new Entity("Clump") { LocalPosition = place, LocalScale = new Vector2(scale) };
        clump.Add(new SpriteRenderer { Sprite = Art.Sprite(kit.Clump), Color = PropTint });
        return clump;
    }

    public static Entity Brazier(BiomeKit kit, Vector2 place)
    {
        Entity brazier = Prop(Art.Sprite(kit.Brazier), place);
        brazier.Add(new SortingGroup());
        brazier.Add(LampLight(kit, radius: 22));
        brazier.AddChild(Flame(kit, BrazierHeight, scale: 1.25f));
        return brazier;
    }

    public static Entity WallLamp(BiomeKit kit, Vector2 foot, float height)
    {
        var lamp = new Entity("Lamp") { LocalPosition = foot };
        lamp.Add(new SortingGroup { SortingLayer = SortingLayer.Background });
        lamp.Add(LampLight(kit, radius: 17));
        lamp.AddChild(Flame(kit, height, scale: 1))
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
        lamp.AddChild("Bowl", bowl.Pivot + new Vector2(0, height)).Add(new SpriteRenderer { Sprite = bowl.Sprite });
        return lamp;
    }

    private static Light LampLight(BiomeKit kit, float radius) =>
        new()
        {
            Color = kit.LampLight,
            Intensity = 0.8f,
            Radius = radius,
            Flicker = 0.06f,
            Pool = 0.25f,
        };

    private static Entity Flame(BiomeKit kit, float height, float scale)
    {
        var fire = new Entity("Fire") { LocalPosition = new Vector2(0, height), LocalScale = new Vector2(scale) };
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
        flame.Add(new SpriteRenderer { Sprite = part.Sprite });
        flame.Add(new SceneryMotion { Flutter = 0.1f });
        return fire;
    }
}
